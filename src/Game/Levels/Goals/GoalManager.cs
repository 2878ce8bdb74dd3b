namespace Corvalis.Brambleton;

/// <summary>Keeps the goals of the level that is played, and tells them what happens on the board.</summary>
public sealed partial class GoalManager : Singleton<GoalManager>
{
    /// <summary>Below 0, nothing counts: then a level is just being built.</summary>
    static int s_progressAllowedLock;

    /// <summary>Every goal of every level.</summary>
    public static List<Goal> AllGoals { get; private set; } = [];

    /// <summary>The goals with a star that are open now; null without a level.</summary>
    public static List<Goal>? StarGoals => Game.CurrentLevel?.Data.ActiveStarGoals;

    public static IEnumerable<Goal>? FogGoals => Game.CurrentLevel?.Data.FogGoals.Values;

    public static IReadOnlyDictionary<GoalChainID, List<Goal>>? ChainGoals => Game.CurrentLevel?.Data.ChainGoals;

    static GoalRewards? s_rewards;

    /// <summary>What an event gives to those who reach all of its goals.</summary>
    public static List<GoalRewardData> EventLevelGoalRewardConfig => Rewards.Event;

    public static List<GoalRewardData> FestivalLevelGoalRewardConfig => Rewards.Festival;

    /// <summary>Of the event that is played.</summary>
    public static List<GoalRewardData> eventLevelGoalRewardConfig => Game.InAFestivalArea ? FestivalLevelGoalRewardConfig : EventLevelGoalRewardConfig;

    static GoalRewards Rewards => s_rewards ??= DataAsset.Load<GoalRewards>() ?? new();

    static bool IsPlaying => Game.CurrentLevel is { State: LevelStateID.Playing };

    /// <summary>In a friend's camp, nothing counts for the player.</summary>
    public static bool ProgressAllowed() =>
        s_progressAllowedLock >= 0 && Game.GameState is not (GameStateID.LoadingFriendCamp or GameStateID.InFriendCamp)
        && Game.CurrentLevel is { } level && (Game.GameState != GameStateID.InLevel || level.AllowGoalProgress);

    /// <summary>Listens to the board. It may be called again.</summary>
    public static void Init()
    {
        GameActionHandler.OnAction -= PrefabBasedGoalAction;
        GameActionHandler.OnAction -= CategoryBasedGoalAction;
        GameActionHandler.OnAction += PrefabBasedGoalAction;
        GameActionHandler.OnAction += CategoryBasedGoalAction;
    }

    /// <summary>Reads all goals and gives them to their levels, which have to be there before.</summary>
    public static void LoadGoals()
    {
        AllGoals = [];
        foreach (var row in new ExcelTextDatabase("Goals").Rows)
            if (row["Level ID"].HasValue) AddGoal(Goal.Columns.Read(row));
        DemonIslandFogDefinition.AddDemonIslandFogDefToGoals();
    }

    /// <summary>The island's fog has a table of its own.</summary>
    public static void AddGoals(DemonIslandFogDefinition fog) => AddGoal(new()
    {
        LevelID = Consts.LEVEL_ISLAND,
        LocalID = fog.goalID,
        GoalType = fog.GetActionTypeID(),
        FogGroup = fog.FogGroupID,
        m_locKey_text = "Goals/Title/Fog",
        TimesToComplete = Math.Max(1, fog.reachCount),
    });

    public static void DisableGoalProgression() => s_progressAllowedLock--;

    public static void EnableGoalProgression()
    {
        s_progressAllowedLock++;
        ScoreUpdated();
    }

    /// <summary>Brings the goals of a level that isn't played back as they were saved.</summary>
    public static void InitActiveGoalsWithSaveFileData(string levelId)
    {
        if (!LevelDataManager.LevelData.TryGetValue(levelId, out var level) || level.ActiveStarGoals.Count > 0) return;
        level.RestoreGoals(QVSaveLoad.LoadLevelData(levelId)?.m_goals ?? []);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
    }

    /// <summary>A level that begins anew has open goals again; home never does.</summary>
    public static void ResetCurrentGoals()
    {
        if (Game.InAHomeArea || Game.CurrentLevel?.Data is not { } level) return;
        foreach (var goal in level.ActiveStarGoals.Concat(level.FogGoals.Values).Concat(level.ChainGoals.Values.SelectMany(chain => chain))) goal.Reset();
    }

    /// <summary>A tip that still shows is in the way when the level is won.</summary>
    public static void HideTomeTip()
    {
        if (TomeTip.AnyTutorialShowing) TomeTip.HideDialog();
    }

    static void AddGoal(Goal goal)
    {
        if (!LevelDataManager.LevelData.TryGetValue(goal.LevelID, out var level)) return;
        goal.AddGoalToLevelData(level);
        AllGoals.Add(goal);
    }
}
