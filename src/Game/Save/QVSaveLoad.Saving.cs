namespace Corvalis.Brambleton;

public static partial class QVSaveLoad
{
    /// <summary>The home camp's things that wait for the player were written while he was in this level.</summary>
    static Level? _levelOfLatestGift;

    static bool _isWarm;

    /// <summary>Nothing is saved in a friend's camp, nor while it is being built.</summary>
    public static bool CanSave => !Game.HasFailed && !cloudDataWrittingToLocal && Game.GameState is not (GameStateID.LoadingFriendCamp or GameStateID.InFriendCamp);

    public static void Save(SaveRecord record, string file) => Apply(new QVSyncAction().Add(new SyncAction_ReplaceFile(file, record)));

    /// <summary>In a level, coins may not run ahead of the board: then all of it is saved together, and soon.
    /// While the game starts, nobody knows yet what the player has.</summary>
    public static void SavePlayerData()
    {
        if (Game.InLevelOrHome && !Game.IsChangingScenes) Game.SaveLevelOrCamp();
        else if (Game.IsLoaded) Save(SaveData_PlayerData.GetSaveDataObject(), PLAYER);
    }

    public static void SaveMonsters(SaveData_OwnedMonsters record) => Save(record, MONSTERS);

    public static void SaveTutorial(SaveData_Tutorial record) => Save(record, TUTORIAL);

    public static void SaveObjectStates(SaveData_ObjectDefState record) => Save(record, OBJECT_STATES);

    public static void SaveMetrics(SaveData_InnerMetrics record) => Save(record, METRICS);

    public static void SaveSettings(SaveData_Settings record) => Save(record, SETTINGS);

    public static void SaveWorldMap(SaveData_Map_World record) => Save(record, WORLD_MAP);

    public static void SaveHomeStats(SaveData_HomeStats record) => Save(record, HOME_STATS);

    public static void SaveIslandStats(SaveData_HomeStats record) => Save(record, ISLAND_STATS);

    public static void SaveHomeRewardListData(SaveData_HomeRewardList record) => Save(record, HOME_REWARDS);

    public static void SaveLevelData(SaveData_Level record, string levelID) => Save(record, GetLevelFileName(levelID));

    public static void SaveLevelStats(SaveData_LevelStats record, string levelID) => Save(record, GetLevelStatsFileName(levelID));

    public static void SaveBringHomeData(SaveData_BringHome record)
    {
        _levelOfLatestGift = Game.CurrentLevel;
        Save(record, BRING_HOME);
    }

    public static void SaveEssentials() => Apply(Essentials());

    /// <summary>Saves once to nowhere, while no frame is seen: the first time takes as long as all others together.</summary>
    public static IEnumerable<Wait?> WarmUp(Level level)
    {
        if (_isWarm || QVSyncManager.Instance is null) yield break;
        _isWarm = true;
        foreach (var change in WithLevel(level).Payload)
        {
            if (FrameLoop.IsStepLong) yield return null;
            change.ToCommand().Dispose();
        }
    }

    /// <summary>Saves a place together with the player.</summary>
    public static void SaveLevel(Level level) => Apply(WithLevel(level));

    /// <summary>What a level has brought is saved in the moment in which the level itself goes.</summary>
    /// <param name="gifts">What waits at home now, if the player has won something.</param>
    public static void SaveEndOfLevel(Level level, SaveData_BringHome? gifts)
    {
        var action = Essentials();
        if (level.Data.Saves)
            action.Add(new SyncAction_ReplaceFile(GetLevelStatsFileName(level.ID), level.Data.GetSaveDataObject()))
                .Add(new SyncAction_ClearFile(GetLevelFileName(level.ID)));
        if (gifts is not null) action.Add(new SyncAction_ReplaceFile(BRING_HOME, gifts));
        Apply(action);
    }

    /// <summary>The home camp has taken in what waited there for the player. So that goes in the same moment, or it would come again.</summary>
    public static void SaveCamp(Level level)
    {
        var action = WithLevel(level);
        if (level.GetHomeStatsSaveDataObject() is { } stats) action.Add(new SyncAction_ReplaceFile(HOME_STATS, stats));
        if (_levelOfLatestGift != level) action.Add(new SyncAction_ClearFile(BRING_HOME));
        Apply(action);
    }

    public static void SaveIsland(Level level)
    {
        var action = WithLevel(level);
        if (level.GetIslandStatsSaveDataObject() is { } stats) action.Add(new SyncAction_ReplaceFile(ISLAND_STATS, stats));
        Apply(action);
    }

    /// <summary>Saves the place where the player is. A level that is won is no longer worth it.</summary>
    public static void AutoSaveLevel()
    {
        if (Game.CurrentLevel is not { Data.Saves: true } level) return;
        if (Game.InAHomeArea || !level.LevelComplete) level.Data.Place.Save(level);
        UploadAutoSave(level);
    }

    static QVSyncAction Essentials()
    {
        OwnedMonsterManager.UpdateAllOwnedMonsterDataFromCurrentLevel();
        var action = new QVSyncAction()
            .Add(new SyncAction_ReplaceFile(MONSTERS, OwnedMonsterManager.GetSaveData()))
            .Add(new SyncAction_ReplaceFile(PLAYER, SaveData_PlayerData.GetSaveDataObject()))
            .Add(new SyncAction_ReplaceFile(TUTORIAL, TomeTip.GetSaveDataObject()))
            .Add(new SyncAction_ReplaceFile(OBJECT_STATES, SaveData_ObjectDefState.GetSaveDataObject()))
            .Add(new SyncAction_ReplaceFile(METRICS, InnerMetrics.GetSaveDataObject()))
            .Add(new SyncAction_ReplaceFile(SETTINGS, SaveData_Settings.GetSaveDataObject()));
        foreach (var (file, record) in Feature.Records) action.Add(new SyncAction_ReplaceFile(file, record));
        return action;
    }

    static QVSyncAction WithLevel(Level level)
    {
        FrameLoop.StartNewcomers(); // what was made in this frame is on no list yet
        return Essentials()
            .Add(new SyncAction_ReplaceFile(GetLevelFileName(level.ID), level.GetSaveDataObject()))
            .Add(new SyncAction_ReplaceFile(GetLevelStatsFileName(level.ID), level.Data.GetSaveDataObject()));
    }

    static void Apply(QVSyncAction action)
    {
        if (!CanSave) return;
        LocalDB.UpdateUserPlayTime();
        TimeInTown.Save();
        QVSyncManager.Instance?.ApplyActionToGameState(action);
    }
}
