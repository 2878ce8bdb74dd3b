namespace Corvalis.Brambleton;

/// <summary>Something that a level asks for. It counts towards its end, is complete, and at last hands over its reward.</summary>
public sealed partial class Goal
{
    public string LevelID = "";
    public string LocalID = "";
    public GameActionTypeID GoalType;

    /// <summary>What has to be merged, made or owned: one kind of object, or all of a category.</summary>
    public string PrefabName = "";
    public CategoryID TargetCategory;

    public int TimesToComplete = 1;
    public int TimesDoneSoFar;
    public bool m_completed;

    /// <summary>Whether the player has its reward; then the chain's next goal takes its place.</summary>
    public bool m_received;

    /// <summary>Whether the player has read what it asks for.</summary>
    public bool EverViewed;

    /// <summary>What it costs to have it done, in gems; 0 if it can't be bought.</summary>
    public int SkipCostGems;

    public GoalChainID ChainID = GoalChainID.NONE;

    /// <summary>Its place in its chain, from 1.</summary>
    public int ChainQuestNumber;

    /// <summary>The fog that it lifts; such a goal has no star.</summary>
    public FogGroupID FogGroup;

    public string IconPrefabName = "";
    public string RewardPrefabName = "";

    /// <summary>Which of the fallen stars it gives, from 0; -1 leaves that to the level.</summary>
    public int OverrideStarRewardIndex = -1;

    public bool IsFogGoal => FogGroup != FogGroupID.NONE;

    public bool HasIcon => IconPrefabName != "";

    public bool CanPayToSkip => SkipCostGems > 0;

    public bool TimesDoneEnough => TimesDoneSoFar >= TimesToComplete;

    /// <summary>Its place among the goals on the HUD; -1 if it isn't there.</summary>
    public int UIIndex => Game.CurrentLevel?.Data.ActiveStarGoals.IndexOf(this) ?? -1;

    /// <summary>The fog that it lifts, as long as that is there.</summary>
    public Component_FogArea? FogArea => IsFogGoal && Board.Exists ? Board.Instance.GetFogArea(FogGroup) : null;

    public override string ToString() => $"{LevelID} {LocalID}";
}
