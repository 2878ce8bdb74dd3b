namespace Corvalis.Brambleton;

/// <summary>The objects in which events differ: what each is called everywhere, and what it is in each of them.</summary>
[Sheet(Sheet)]
public sealed class EventObjectConfig
{
    const string Sheet = "EventPrefabs_IndexTable";

    public static readonly SheetColumns<EventObjectConfig> Columns = Declare();

    static Dictionary<string, EventObjectConfig>? s_types;

    readonly Dictionary<EventLevelID, string> _names = [];
    string _type = "";

    static Dictionary<string, EventObjectConfig> Types => s_types ??= Columns.ReadAll(Sheet).ToDictionary(static type => type._type);

    /// <summary>Whoever asks next has the sheet read anew. Most days, nobody does.</summary>
    public static void LoadEventObjConfig() => s_types = null;

    /// <summary>What a thing is in an event; the thing itself where there is no other one.</summary>
    public static string GetEventObjPrefabName(EventLevelID level, string name) =>
        Types.GetValueOrDefault(name)?._names.GetValueOrDefault(level) ?? name;

    /// <summary>A festival is an event, too, under the same name.</summary>
    public static string GetFestivalObjPrefabName(FestivalLevelID level, string name) =>
        Enum.TryParse<EventLevelID>($"{level}", out var id) ? GetEventObjPrefabName(id, name) : name;

    static SheetColumns<EventObjectConfig> Declare()
    {
        var columns = new SheetColumns<EventObjectConfig> { { "Type", type => ref type._type, Presence.Required } };
        foreach (var level in Enum.GetValues<EventLevelID>().Where(static level => level > EventLevelID.NONE))
            columns.Add($"{level} Prefab", (type, cell) => type._names[level] = cell.String, Presence.Filled);
        return columns;
    }
}
