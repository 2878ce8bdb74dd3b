using System.Text.Json;

namespace Corvalis.Brambleton;

public static partial class QVSaveLoad
{
    /// <summary>Takes over what is saved of the player himself. A new one gets what all begin with.</summary>
    public static void LoadPlayer()
    {
        foreach (var step in StartUpSteps.All)
            if (step.Restores.Length > 0) step.Work();
    }

    /// <summary>A file with something in it that doesn't fit is set aside as it is: the next save won't have that any more.</summary>
    /// <returns>Null if there is no such file, or it can't be read.</returns>
    public static T? Load<T>(string file) where T : SaveRecord<T>, new()
    {
        if (QVSyncManager.Instance?.GetGameState(file) is not { IsEmpty: false } tree) return null;
        int misfits = FieldForms.Misfits;
        var record = SaveRecord<T>.From(tree);
        if (FieldForms.Misfits > misfits) QVSyncManager.Instance.SetAside(file);
        return record;
    }

    /// <summary>Reads the home camp once into nothing, while nobody waits for it: the first time takes far longer than all others. Any thread may do so.</summary>
    public static void WarmUp()
    {
        try
        {
            if (QVSyncManager.Instance?.ReadTexts([Consts.LEVEL_HOME]).GetValueOrDefault(Consts.LEVEL_HOME) is { } text)
                SaveRecord<SaveData_Level>.From(QVSyncObject.ReadFromIntKeyJson(text));
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or InvalidCastException)
        {
            // Whoever comes home hears of it, and the file is set aside.
        }
    }

    public static SaveData_PlayerData? LoadPlayerData() => Load<SaveData_PlayerData>(PLAYER);

    public static SaveData_OwnedMonsters? LoadMonsters() => Load<SaveData_OwnedMonsters>(MONSTERS);

    public static SaveData_Tutorial? LoadTutorial() => Load<SaveData_Tutorial>(TUTORIAL);

    public static SaveData_ObjectDefState? LoadObjectStates() => Load<SaveData_ObjectDefState>(OBJECT_STATES);

    public static SaveData_InnerMetrics? LoadMetrics() => Load<SaveData_InnerMetrics>(METRICS);

    public static SaveData_Settings? LoadSettings() => Load<SaveData_Settings>(SETTINGS);

    public static SaveData_Map_World? LoadWorldMap() => Load<SaveData_Map_World>(WORLD_MAP);

    public static SaveData_HomeStats? LoadHomeStats() => Load<SaveData_HomeStats>(HOME_STATS);

    public static SaveData_HomeStats? LoadIslandStats() => Load<SaveData_HomeStats>(ISLAND_STATS);

    public static SaveData_BringHome? LoadBringHomeData() => Load<SaveData_BringHome>(BRING_HOME);

    public static SaveData_HomeRewardList? LoadHomeRewardListData() => Load<SaveData_HomeRewardList>(HOME_REWARDS);

    public static SaveData_Level? LoadLevelData(string levelID) => Load<SaveData_Level>(GetLevelFileName(levelID));

    public static SaveData_LevelStats? LoadLevelStats(string levelID) => Load<SaveData_LevelStats>(GetLevelStatsFileName(levelID));

    /// <summary>Reads no more of a level than the version of the map that it was played on.</summary>
    public static SaveData_LevelVersion LoadLevelVersion(string levelID)
    {
        var file = QVSyncManager.Instance?.GetGameState(GetLevelFileName(levelID));
        if (file is not { IsEmpty: false }) EngineLog.Error($"Tried to load level version for empty file: {levelID}");
        return new() { version = file?.GetInt((int)SyncData_Level.Keys.MapVersion) ?? 0 };
    }

    /// <summary>Reads no more of a challenge than its clock.</summary>
    /// <returns>The seconds that are left; null if the player hasn't begun it.</returns>
    public static float? LoadTimeLeft(string levelID) =>
        QVSyncManager.Instance?.GetGameState(GetLevelFileName(levelID)) is { IsEmpty: false } file
        && file.GetFloat((int)SyncData_Level.Keys.TimeRemaining) is >= 0 and var left ? left : null;

    public static bool HasGameData(string levelID) => QVSyncManager.Instance?.GameStateHasData(GetLevelFileName(levelID)) ?? false;
}
