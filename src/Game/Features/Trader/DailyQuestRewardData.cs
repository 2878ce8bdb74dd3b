using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>What the skipper pays, list by list: one for everybody, and one for the guests of his first class.</summary>
public sealed class DailyQuestRewardData
{
    public List<DailyQuestRewardDataGroup> DataGroups { get; init; } = [];

    public List<DailyQuestRewardDataGroup> VipDataGroups { get; init; } = [];
}

/// <summary>One list, step by step.</summary>
public sealed class DailyQuestRewardDataGroup
{
    public int GroupIndex { get; init; }

    public List<DailyQuestRewardDataItem> DailyQuestRewardDataItems { get; init; } = [];
}

public sealed class DailyQuestRewardDataItem
{
    const string Usual = "Premium_1_Root,1";

    public string reward { get; set; } = "";

    [JsonIgnore]
    public RewardItemSystem.RewardGroup? rewardList { get; private set; }

    public void InitRewardData()
    {
        if (reward == "")
        {
            EngineLog.Error($"奖励未设定，已设定为默认值{Usual}");
            reward = Usual;
        }
        rewardList = new RewardItemSystem.ParseRewardGroup().ParseData(reward, GroupLibUseType.DailyQuest);
    }
}
