using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A breed of creatures, from the egg to the oldest.</summary>
[Sheet("Breeds")]
[Sheet("Breeds_Event")]
[Sheet("Breeds_DemonIsland")]
public sealed record ElvesBreed
{
    public static readonly SheetColumns<ElvesBreed> Columns = new()
    {
        { "Breed Chain ID", d => ref d.id, Required },
        { "Type", (d, cell) => d.type = cell.Enum<MonsterTypeID>(), Required },
        { "Rarity", (d, cell) => d.rarity = cell.Enum<RarityID>(), Required },
        { "Sort Order", d => ref d.sortOrder },
        { "Short Name Key", d => ref d.shortNameKey, Required },
        { "Update", d => ref d.isUpdate },
    };

    /// <summary>The term of its chain's name.</summary>
    public string id = "";
    public MonsterTypeID type;
    public RarityID rarity;

    /// <summary>The term that stands on its tab.</summary>
    public string shortNameKey = "";
    public int sortOrder;

    /// <summary>It has come to the game later. As long as the player doesn't know it, it stands before the others he doesn't know.</summary>
    public bool isUpdate;
}
