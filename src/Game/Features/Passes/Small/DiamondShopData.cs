using System.Text.Json.Serialization;
using static Corvalis.Brambleton.MiniBattlePassSystem;

namespace Corvalis.Brambleton;

/// <summary>What is sold for dew beside the small pass.</summary>
public sealed class DiamondShopData
{
    public List<DiamondShopDataItemGroup> DiamondShopDataItemGroups = [];
}

/// <summary>What suits a pass.</summary>
public sealed class DiamondShopDataItemGroup
{
    public MiniBPType MiniBPType;

    public List<DiamondShopDataItem> DiamondShopDataItems = [];
}

/// <summary>A thing that can be bought a few times while the pass lasts.</summary>
public sealed class DiamondShopDataItem
{
    const string Usual = "Premium_1_Root,1";

    /// <summary>It is counted by this.</summary>
    public int ItemIndex;

    /// <summary>In dew.</summary>
    public int Price;

    public int TimesLimit;

    /// <summary>How much cheaper it is than elsewhere, in percent.</summary>
    public int UIDisplay_Num;

    /// <summary>Written like all rewards; only the first thing is sold.</summary>
    public string Reward = "";

    [JsonIgnore]
    public RewardItemSystem.RewardGroup RewardList { get; private set; } = new();

    /// <summary>Null for what there isn't; nobody pays for that.</summary>
    [JsonIgnore]
    public MatchObjectDefinition? Thing => RewardList.groupData is [var reward, ..] ? MatchObjectDefinition.GetDefinition(reward.name) : null;

    [JsonIgnore]
    public int Left
    {
        get => Prefs.GetInt($"{Consts.DiamondShop_Time_}{ItemIndex}", TimesLimit);
        set => Prefs.SetInt($"{Consts.DiamondShop_Time_}{ItemIndex}", value);
    }

    public void InitRewardData()
    {
        if (Reward == "")
        {
            EngineLog.Error($"索引{ItemIndex} 物品未设定，已设定为默认值{Usual}");
            Reward = Usual;
        }
        RewardList = Offer.Read(Reward.Split(';')[0], GroupLibUseType.DiamondShop);
    }
}
