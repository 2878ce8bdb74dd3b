using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What whoever comes back gets, by his pluck.</summary>
public sealed class ReturnRewardData
{
    public List<ReturnRewardDataGroup> ReturnRewardDataGroups { get; init; } = [];
}

/// <summary>One present for each day.</summary>
public sealed class ReturnRewardDataGroup
{
    public List<ReturnRewardDataItem> ReturnRewardDataItems { get; init; } = [];
}

public sealed class ReturnRewardDataItem
{
    const string Usual = "Premium_1_Root,1";

    public int Index { get; init; }

    /// <summary>Written like all rewards; three of them can be shown.</summary>
    public string RewardPrefabName { get; set; } = "";

    [JsonIgnore]
    public RewardItemSystem.RewardGroup? RewardList { get; private set; }

    public void InitRewardData()
    {
        if (RewardPrefabName == "")
        {
            EngineLog.Error($"索引{Index} 物品未设定，已设定为默认值{Usual}");
            RewardPrefabName = Usual;
        }
        RewardList = new RewardItemSystem.ParseRewardGroup().ParseData(RewardPrefabName, GroupLibUseType.ReturnReward);
    }
}
