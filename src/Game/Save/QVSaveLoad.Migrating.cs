namespace Corvalis.Brambleton;

/// <remarks>Brings old saved games into the database, once.</remarks>
public static partial class QVSaveLoad
{
    /// <summary>Some games have left the camp's figures under this name, too.</summary>
    const string DoubledHomeStats = "Level_Home_homeStats";

    public static bool IsMigrated => QVSyncManager.Instance is { IsEmpty: false };

    /// <summary>Whatever can't be read stays where it is.</summary>
    /// <returns>Whether all that could be read is safe.</returns>
    public static bool MigrateAllSaveFilesToSyncManager()
    {
        var files = DeserializeSaveDataIntoSyncObjects(localManager!.LoadAllBinaryData());
        if (files.Count == 0)
        {
            DEBUG.LogWarning("[MIGRATE] Player is already migrated or this is a new user.");
            return true;
        }
        if (!SaveAllSyncObjects(files))
        {
            EngineLog.Error("[MIGRATE] Failed to migrate save files! Local binary files will be preserved for now.");
            return false;
        }
        foreach (string name in files.Keys) localManager.SetAside(name);
        DEBUG.LogWarning("[MIGRATE] Migrated save files to local database.");
        return true;
    }

    /// <summary>Reads saved games in their compact form, by their names. What can't be read is left out.</summary>
    public static Dictionary<string, QVSyncObject> DeserializeSaveDataIntoSyncObjects(IReadOnlyDictionary<string, byte[]> files)
    {
        var trees = new Dictionary<string, QVSyncObject>();
        foreach (var (name, data) in files)
            if (name != DoubledHomeStats && TryDeserialize(name, data) is { } record) trees[name] = QVSyncObject.Of(record);
        return trees;
    }

    /// <returns>Null for what is no record, or can't be read.</returns>
    static SaveRecord? TryDeserialize(string name, byte[] data)
    {
        if (TryMakeRecord(name) is not { } record) return null;
        try
        {
            record.Read(new QVBinaryReader(new MemoryStream(data)));
            return record;
        }
        catch (Exception e) when (e is IOException or FormatException or ArgumentException)
        {
            EngineLog.Error($"[MIGRATE] Failed to deserialize: {name}: {e.Message}");
            return null;
        }
    }

    /// <returns>An empty record of the kind that lies in such a file; null for those that only their features know.</returns>
    internal static SaveRecord? TryMakeRecord(string name) => name switch
    {
        PLAYER => new SaveData_PlayerData(),
        MONSTERS => new SaveData_OwnedMonsters(),
        TUTORIAL => new SaveData_Tutorial(),
        OBJECT_STATES => new SaveData_ObjectDefState(),
        METRICS => new SaveData_InnerMetrics(),
        SETTINGS => new SaveData_Settings(),
        WORLD_MAP => new SaveData_Map_World(),
        HOME_STATS or ISLAND_STATS => new SaveData_HomeStats(),
        BRING_HOME => new SaveData_BringHome(),
        HOME_REWARDS => new SaveData_HomeRewardList(),
        PROFILE => new SaveData_UserModalPlayer(),
        _ when name.EndsWith("_stats") => new SaveData_LevelStats(),
        _ when name.StartsWith("Level_") => new SaveData_Level(),
        _ => Feature.NewRecord(name),
    };
}
