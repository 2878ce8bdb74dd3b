namespace Corvalis.Brambleton;

/// <remarks>Brings old saved games into the database, once.</remarks>
public static partial class QVSaveLoad
{
    public static bool IsMigrated => QVSyncManager.Instance is { IsEmpty: false };

    /// <summary>Whatever can't be read stays where it is.</summary>
    /// <returns>Whether all that could be read is safe.</returns>
    public static bool MigrateAllSaveFilesToSyncManager()
    {
        var action = new QVSyncAction(SyncType.Synchronous);
        foreach (var (name, data) in localManager!.LoadAllBinaryData())
            if (TryDeserialize(name, data) is { } record) action.Add(new SyncAction_ReplaceFile(name, record));

        if (action.Payload.Count == 0) return true;
        if (!QVSyncManager.Instance!.ApplyActionToGameState(action)) return false;
        foreach (var change in action.Payload) localManager.SetAside(change.File);
        return true;
    }

    static SaveRecord? TryDeserialize(string name, byte[] data)
    {
        try
        {
            var record = NewRecord(name);
            record.Read(new QVBinaryReader(new MemoryStream(data)));
            return record;
        }
        catch (Exception e) when (e is IOException or FormatException or ArgumentException)
        {
            EngineLog.Error($"[MIGRATE] Failed to deserialize: {name}: {e.Message}");
            return null;
        }
    }

    static SaveRecord NewRecord(string name) => name switch
    {
        PLAYER => new SaveData_PlayerData(),
        MONSTERS => new SaveData_OwnedMonsters(),
        TUTORIAL => new SaveData_Tutorial(),
        OBJECT_STATES => new SaveData_ObjectDefState(),
        METRICS => new SaveData_InnerMetrics(),
        SETTINGS => new SaveData_Settings(),
        Activity_BattlePass => new SaveData_BattlePassActivity(),
        WORLD_MAP => new SaveData_Map_World(),
        HOME_STATS or ISLAND_STATS => new SaveData_HomeStats(),
        BRING_HOME => new SaveData_BringHome(),
        HOME_REWARDS => new SaveData_HomeRewardList(),
        DRAGON_BOOK => new SaveData_ElvesBook(),
        _ when name.EndsWith("_stats") => new SaveData_LevelStats(),
        _ when name.StartsWith("Level_") => new SaveData_Level(),
        _ => throw new FormatException("Nobody knows what it is."),
    };
}
