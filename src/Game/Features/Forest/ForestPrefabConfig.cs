namespace Corvalis.Brambleton;

/// <summary>The objects in which forests differ: what each is called everywhere, and what it is in each of them.</summary>
[Sheet(Sheet)]
public sealed class ForestPrefabConfig
{
    const string Sheet = "ForestPrefabs";

    public static readonly SheetColumns<ForestPrefabConfig> Columns = Declare();

    static Dictionary<string, ForestPrefabConfig>? s_types;

    readonly Dictionary<ForestType, string> _names = [];
    string _type = "";

    static Dictionary<string, ForestPrefabConfig> Types => s_types ??= Columns.ReadAll(Sheet).ToDictionary(static type => type._type);

    /// <summary>Whoever asks next has the sheet read anew. Most days, nobody does.</summary>
    public static void LoadForestPrefabConfig() => s_types = null;

    /// <summary>What a thing is in a forest; the thing itself where there is no other one.</summary>
    public static string GetForestObjPrefabName(ForestType forest, string name) => Types.GetValueOrDefault(name)?._names.GetValueOrDefault(forest) ?? name;

    static SheetColumns<ForestPrefabConfig> Declare()
    {
        var columns = new SheetColumns<ForestPrefabConfig> { { "Type", type => ref type._type, Presence.Required } };
        foreach (var forest in Enum.GetValues<ForestType>()) columns.Add($"{forest}", (type, cell) => type._names[forest] = cell.String, Presence.Filled);
        return columns;
    }
}
