namespace Corvalis.Brambleton;

/// <summary>What the maple corner's things are in each season.</summary>
[Sheet(Sheet)]
public sealed class LeafChestConfig
{
    const string Sheet = "MapleChest_IndexTable";

    public static readonly SheetColumns<LeafChestConfig> Columns = Declare();

    static Dictionary<string, LeafChestConfig>? s_types;

    readonly Dictionary<LeafActivityType, string> _names = [];
    string _type = "";

    static Dictionary<string, LeafChestConfig> Types => s_types ??= Columns.ReadAll(Sheet).ToDictionary(static type => type._type);

    /// <summary>Whoever asks next has the sheet read anew.</summary>
    public static void LoadLeafChestConfig() => s_types = null;

    /// <summary>What a chest is in a season; the chest itself where there is no other one.</summary>
    public static string GetLeafChestPrefabName(LeafActivityType season, string name) => Types.GetValueOrDefault(name)?._names.GetValueOrDefault(season) ?? name;

    /// <summary>What something is called in all seasons; itself if it is the same in each.</summary>
    public static string GetLeafChestTypeName(string name) => Types.Values.FirstOrDefault(type => type._names.ContainsValue(name))?._type ?? name;

    static SheetColumns<LeafChestConfig> Declare()
    {
        var columns = new SheetColumns<LeafChestConfig> { { "Type", type => ref type._type, Presence.Required } };
        foreach (var season in new[] { LeafActivityType.Winter, LeafActivityType.Summer, LeafActivityType.Autumn, LeafActivityType.Spring })
            columns.Add($"{season}Chest", (type, cell) => type._names[season] = cell.String, Presence.Filled);
        return columns;
    }
}
