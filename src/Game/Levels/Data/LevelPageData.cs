using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>One of the pages on which the player chooses a level.</summary>
public sealed class LevelPageData
{
    /// <summary>How many levels fit on it.</summary>
    public int PageCapacity;

    public int PageSize;
    public int PageOffset;
    public string PrefabPath = "";

    /// <summary>Where its buttons stand; null where the page says so itself.</summary>
    public List<Vector2>? BtnLocalPosition;

    public static readonly SheetColumns<LevelPageData> Columns = new()
    {
        { "Level Page Prefab", d => ref d.PrefabPath, Presence.Required },
        { "Page Pixel Size", d => ref d.PageSize },
        { "Page Offset", d => ref d.PageOffset },
        { "Level Capacity", d => ref d.PageCapacity, Presence.Required },
        { "Level Local Position", (d, cell) => d.BtnLocalPosition = ReadPlaces(cell), Presence.Filled },
    };

    /// <summary>"x,y|x,y" and so on. One mistake makes the whole page go without.</summary>
    static List<Vector2>? ReadPlaces(ExcelCell cell)
    {
        var places = new List<Vector2>();
        foreach (string place in cell.String.Split('|'))
        {
            if (place.Split(',') is not [var x, var y] || !TryRead(x, out int left) || !TryRead(y, out int up))
            {
                EngineLog.Error($"'{place}' is no place of a level's button.");
                return null;
            }
            places.Add(new(left, up));
        }
        return places;
    }

    static bool TryRead(string text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
}
