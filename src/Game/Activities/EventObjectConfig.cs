namespace Corvalis.Brambleton;

/// <summary>The objects in which events differ.</summary>
public static partial class EventObjectConfig
{
    [NotBuilt]
    public static void LoadEventObjConfig() { }

    /// <summary>What a thing is in an event; the thing itself where there is no other one.</summary>
    [NotBuilt]
    public static string GetEventObjPrefabName(EventLevelID level, string name) => name;

    [NotBuilt]
    public static string GetFestivalObjPrefabName(FestivalLevelID level, string name) => name;
}
