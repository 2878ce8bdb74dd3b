namespace Corvalis.Brambleton;

/// <summary>Something that the player gets, how many, and what for.</summary>
public partial class RewardItem(string prefabName, int num, RewardFromType rewardFromType)
{
    public string PrefabName => prefabName;

    public int Num => num;

    public RewardFromType GetRewardFromType => rewardFromType;

    /// <summary>Brings back what waits for the player at home.</summary>
    [NotBuilt]
    public static void InitHomeRewardList() { }

    /// <summary>It waits until the player is at home.</summary>
    [NotBuilt]
    public static void AddItemToSaveHomeRewardList(RewardItem item) { }

    /// <summary>What waits outlives the run.</summary>
    [NotBuilt]
    public static void SaveHomeRewardListData() { }

    /// <summary>All that waits comes down on the home camp.</summary>
    [NotBuilt]
    public static void TakeHomeRewardItemDrop(bool isAdReward) { }
}
