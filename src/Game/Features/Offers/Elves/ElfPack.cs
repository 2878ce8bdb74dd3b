using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A pack of visitors, as the publisher packs it.</summary>
/// <param name="member">Where it stands in the settings.</param>
/// <param name="left">Remembers how often it can still be bought.</param>
/// <param name="seen">Remembers whether its page was open today.</param>
public sealed class ElfPack(int billingId, string member, string left, string seen)
{
    public int BillingID => billingId;

    public RewardItemSystem.RewardGroup RewardGroup { get; private set; } = new();

    /// <summary>Of all who are in it.</summary>
    public int DragonPower => RewardGroup.groupData.Sum(static guest => guest.count * (MatchObjectDefinition.GetDefinition(guest.name)?.DragonPower ?? 0));

    /// <summary>How often it can be bought in a visit, or on a day of it.</summary>
    public int BuyLimit { get; private set; }

    public bool IsDaily { get; init; }

    /// <summary>Below 0 if more orders have come than there should have.</summary>
    public int Left
    {
        get => Prefs.GetInt(left, BuyLimit);
        set => Prefs.SetInt(left, value);
    }

    public bool IsSeen
    {
        get => LocalDB.GetFlag(seen);
        set => LocalDB.SetFlag(seen, value);
    }

    public BillingData Goods => Offer.Pack(billingId, RewardGroup.groupData);

    /// <returns>False if something is missing.</returns>
    public bool Read(JsonNode settings)
    {
        var pack = settings[member];
        RewardGroup = Offer.Read($"{pack?["item"]}", GroupLibUseType.AnniversaryShop);
        bool hasLimit = int.TryParse($"{pack?["buy_limit"]}", CultureInfo.InvariantCulture, out int limit);
        if (!hasLimit) EngineLog.Error($"UI_ValueBPElfPack_Btn {member} buy_limit 解析失败 值 >> {pack?["buy_limit"]}");
        BuyLimit = limit;
        return hasLimit && RewardGroup.groupData.Count > 0;
    }
}

/// <summary>What comes of them.</summary>
public sealed class ElfPacks() : OfferFamily("Visit")
{
    public override IEnumerable<int> BillingIds => [447, 448];

    static UI_ValueBPElfPack_Btn Visit => CommonUISystem.Instance.mainPanel.BillingGroupBtn.ValueBpElfPackBtn;

    public override BillingData? ContentsOf(int billingId, bool isFestival) => Visit.PackOf(billingId)?.Goods;

    public override void OnBought(BillingData bought)
    {
        Visit.PackOf(bought.billingId)!.Left--;
        UIPanel_BillingGroup.UpdateOpen();
    }

    protected override Widget? ShownAt(BillingData bought) =>
        UIPanel_BillingGroup.OpenPage is UIPanel_BPElfPack page && page && page.BillingID == bought.billingId ? page : null;
}
