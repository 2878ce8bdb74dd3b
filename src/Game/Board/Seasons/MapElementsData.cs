namespace Corvalis.Brambleton;

/// <summary>How the home camp looks for a part of the year.</summary>
/// <param name="From">The first day, as month and day.</param>
/// <param name="To">The day after the last. The same day as the first means the whole year.</param>
public sealed record MapElementsData((int Month, int Day) From, (int Month, int Day) To)
{
    public string MapPrefab { get; init; } = "BG_Level_Home_Ex_Root";
    public string DailyChestPrefab { get; init; } = MapElementsManager.Doorstep;
    public string DailyQuestPrefab { get; init; } = "SceneWorld_AirShop";
    public string FlyingADPrefab { get; init; } = MapElementsManager.AdBalloon;

    /// <summary>Stands in the panel of the land that leaves clear; there needn't be one.</summary>
    public string? MapleTree { get; init; }

    /// <summary>A row of the lights; null for the usual one.</summary>
    public string? Light { get; init; }

    /// <summary>The template that hangs before the view.</summary>
    public string? Air { get; init; }

    /// <summary>The ground that is laid in place of the map's. What isn't named stays.</summary>
    public IReadOnlyDictionary<string, string> Cells { get; init; } = new Dictionary<string, string>
    {
        ["Cell_Grass_Light"] = "Cell_Grass_Dark",
        ["Cell_Grass_Dark"] = "Cell_Grass_Light",
        ["Cell_Dirt_LightBrown"] = "Cell_Dirt_MottledBrown",
        ["Cell_Dirt_MottledBrown"] = "Cell_Dirt_LightBrown",
        ["Cell_Orange_Light"] = "Cell_Orange_Dark",
        ["Cell_Orange_Dark"] = "Cell_Orange_Light",
    };

    /// <summary>A season that began last year may still go on.</summary>
    public bool Contains(DateTime day) => ContainsFrom(day.Year, day) || ContainsFrom(day.Year - 1, day);

    bool ContainsFrom(int year, DateTime day)
    {
        bool endsNextYear = To.CompareTo(From) <= 0;
        return DateOf(year, From) <= day && day < DateOf(endsNextYear ? year + 1 : year, To);
    }

    /// <summary>Not every year has a 29th of February.</summary>
    static DateTime DateOf(int year, (int Month, int Day) date) =>
        new(year, date.Month, Math.Min(date.Day, DateTime.DaysInMonth(year, date.Month)));
}
