namespace Corvalis.Brambleton;

/// <summary>Something that a level asks for.</summary>
public sealed partial class Goal
{
    public string LocalID = "";
    public string LevelID = "";
    public string m_locKey_text = "";
    public GoalChainID ChainID = GoalChainID.NONE;
    public FogGroupID FogGroup;

    /// <summary>Its place in its chain, from 1.</summary>
    public int ChainQuestNumber;

    public GameActionTypeID GoalType;
    public string PrefabName = "";
    public int TimesToComplete = 1;
    public int TimesDoneSoFar;
    public bool m_completed;

    /// <summary>What it costs to have it done, in gems; 0 if it can't be bought.</summary>
    public int SkipCost;

    /// <summary>Whether the player has its reward; then the chain's next goal takes its place.</summary>
    public bool m_received;

    public override string ToString() => $"{LevelID} {LocalID}";
}
