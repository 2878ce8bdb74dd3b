using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What brings points in a pass, and what its levels pay.</summary>
public sealed class BattlePassDataGroup
{
    /// <summary>Its golden row, in dew.</summary>
    public int VIPCost = 400;

    public GameActionTypeID GoalType;
    public CategoryID TargetCategory;

    /// <summary>A term.</summary>
    public string Key_Title = "";

    /// <summary>The points that reach the last level.</summary>
    public int LastScore;

    public List<BattlePassDataItem> BattlePassDataItems = [];

    /// <summary>The points that reach a level. The first is 0.</summary>
    public int ScoreToFinish(int level) => LastScore * BattlePassDataItems[level].Percent / 100;
}

/// <summary>A level of such a pass. Its prizes are written as "Mystery_Egg_1,2;Premium_1_Root,3".</summary>
public sealed class BattlePassDataItem
{
    /// <summary>How much of the last level's points it takes.</summary>
    public int Percent;

    public string freeReward = "", vipReward = "";

    /// <summary>What it pays in the weeks of the leaves, where that is something else.</summary>
    public string leafFreeReward = "", leafVipReward = "";

    /// <summary>Whether its prizes go to the home camp.</summary>
    public bool sendToHome;

    [JsonIgnore] public List<RewardItemSystem.RewardID> freeRewardList = [], vipRewardList = [];
}
