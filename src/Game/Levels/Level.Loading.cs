namespace Corvalis.Brambleton;

/// <remarks>How a place is built in the scene that stands ready for it.</remarks>
public sealed partial class Level
{
    const string ChallengeEnding = "_Challenge";

    /// <summary>The home camp's map is large, and the player comes back to it again and again.</summary>
    static MapData? mapDataHome;

    static (string Name, Task<MapData?> Map)? _next;

    /// <summary>Over once no map is being read any more.</summary>
    public static Task Reading => _next?.Map ?? Task.CompletedTask;

    /// <summary>Reads a place's map while the player is still on his way.</summary>
    public static void ReadAhead(string levelName)
    {
        if (Exists(levelName) && !(IsHomeLevel(levelName) && mapDataHome is not null))
            _next = (levelName, Task.Run(() => MapData.Load(GetLevelResourceName(levelName))));
    }

    /// <summary>Builds a place, and all that the player has left there, in steps of a frame each.</summary>
    public static IEnumerable<Wait?> Load(string levelName)
    {
        foreach (var pause in Build(new(levelName, LoadMap(levelName)))) yield return pause;
    }

    public static IEnumerable<Wait?> Build(Level level)
    {
        Game.DeleteCurrentLevel = false;
        Game.CurrentLevel = level;
        AudioBundle.ResetSequentialPlayIndicesForAllBundles();
        var board = Board.Instance;
        bool isOwn = Game.GameState != GameStateID.InFriendCamp;
        if (isOwn)
            foreach (var pause in level.LoadSaveFileIntoMemoryIfExists()) yield return pause;
        level.MigrateCampForPremiumLand();
        if (FrameLoop.IsStepLong) yield return null;

        foreach (var pause in board.Load(level, level.m_mapData)) yield return pause;
        if (FrameLoop.IsStepLong) yield return null;

        board.SceneObject.Add<LandView>();
        board.SceneObject.Add<FogView>();
        if (FrameLoop.IsStepLong) yield return null;

        if (isOwn && level.Data.HasEnemyScenario) new SceneObject(nameof(EnemyDirector), board.SceneObject).Add<EnemyDirector>();
        if (isOwn) level.MoveIn();
        level.LoadComplete = true;
        if (level.Data.IsAHomeArea) UnlockedAnyCamps = true;
    }

    /// <summary>Opens a level that was drawn by hand, in the next frame.</summary>
    public static void Open(Level level) => Game.PrepareSceneFor(level);

    /// <summary>Where a level's map lies. A challenge is played on the map of its level.</summary>
    public static string GetLevelResourceName(string levelName) =>
        levelName.EndsWith(ChallengeEnding) ? levelName[..levelName.IndexOf(ChallengeEnding, StringComparison.Ordinal)] : levelName;

    /// <summary>The home camp's map is read anew the next time.</summary>
    public static void ReloadFromSave() => mapDataHome = null;

    /// <summary>The player finds his goals as he left them, and what has waited for him.</summary>
    void MoveIn()
    {
        InitWithSaveFileData();
        if (!IsDemonIsland() || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Task1)) Data.TryUpdateActiveGoalSetIfChainsExist(force: false);
        BringHomeItems_CheckForAndDrop();
        TakeHomeRewardItemList(isAdReward: false);
        if (Data is { IsAHomeArea: false, Place.Lasts: true }) DelayInvoke.DelayDo(TakePendingRewards, SecondsUntilPendingRewards, ignoreTimeScale: true);
    }

    static MapData LoadMap(string levelName)
    {
        if (IsHomeLevel(levelName) && mapDataHome is not null) return mapDataHome;
        if (_next?.Name != levelName)
        {
            _next = null;
            ReadAhead(levelName);
        }
        var map = _next?.Map.GetAwaiter().GetResult() ?? throw new FileNotFoundException($"{levelName} has no map.");
        _next = null;
        if (IsHomeLevel(levelName)) mapDataHome = map;
        return map;
    }
}
