using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A pack that is sold for money outside the store's catalogue: what it is called, and what is in it.</summary>
[Sheet(Sheet)]
public sealed class OfferPack
{
    const string Sheet = "Offers";

    public static readonly SheetColumns<OfferPack> Columns = new()
    {
        { "Pack", d => ref d.ID, Required },
        { "Billing ID", d => ref d.BillingID, Filled },
        { "Name", d => ref d.Name },
        { "Picture", d => ref d.Picture },
        { "Sticker", d => ref d.Sticker },
        { "Note", d => ref d.Note },
        { "Holds", d => ref d._holds },
        { "Choices", d => ref d.Choices, Filled },
        { "Festival", d => ref d.IsFestival },
        { "Sleep", d => ref d.Sleep, Filled, new() { { "Holds For Sleepers", d => ref d._holdsForSleepers } } },
    };

    static Dictionary<string, OfferPack>? s_packs;

    string _holds = "", _holdsForSleepers = "";

    /// <summary>The family, and the pack's name in it: "PrimaryPack_401".</summary>
    public string ID = "";

    /// <summary>The store's number; -1 for what is free.</summary>
    public int BillingID = -1;

    /// <summary>A term.</summary>
    public string Name = "";

    public string Picture = "", Sticker = "", Note = "";

    /// <summary>How many things the player chooses himself, on top of what is in it.</summary>
    public int Choices;

    public bool IsFestival;

    /// <summary>From how much sleep on the player's land on other things are in it.</summary>
    public int Sleep;

    public static IEnumerable<OfferPack> All => (s_packs ??= Load()).Values;

    /// <summary>Whether so much land sleeps that something else is in it.</summary>
    public bool IsForSleepers => Sleep > 0 && SleepOfLand > Sleep;

    /// <summary>All that is in it now, in its order.</summary>
    public RewardItemSystem.RewardGroup RewardGroup => Offer.Read(IsForSleepers ? _holdsForSleepers : _holds, isFestival: IsFestival);

    public List<RewardItemSystem.RewardID> Rewards => RewardGroup.groupData;

    public BillingData Goods => Offer.Pack(BillingID, Rewards);

    /// <summary>What all cells still need to wake up.</summary>
    static float SleepOfLand => Board.Exists ? Board.Instance.DeadCells.Sum(static cell => cell.DeathComponent ? cell.DeathComponent.HP_Target : 0) : 0;

    public static OfferPack? Find(string id) => (s_packs ??= Load()).GetValueOrDefault(id);

    public static List<OfferPack> Family(string family) => [.. All.Where(pack => pack.ID.StartsWith($"{family}_", StringComparison.Ordinal))];

    /// <param name="isFestival">Events and festivals share some numbers.</param>
    public static OfferPack? Sold(int billingId, bool isFestival = false) =>
        All.Where(pack => pack.BillingID == billingId).OrderByDescending(pack => pack.IsFestival == isFestival).FirstOrDefault();

    static Dictionary<string, OfferPack> Load() => Columns.ReadAll(Sheet).ToDictionary(static pack => pack.ID);
}

/// <summary>A family of packs that stand in the table.</summary>
public abstract class OfferFamily(string name) : PaidOffer
{
    public override IEnumerable<int> BillingIds => OfferPack.Family(name).Select(static pack => pack.BillingID).Where(static id => id >= 0).Distinct();

    public override BillingData? ContentsOf(int billingId, bool isFestival) => OfferPack.Sold(billingId, isFestival)?.Goods;

    /// <summary>What was paid for flies from where it is shown to where it goes.</summary>
    public override void Give(BillingData bought)
    {
        var from = ShownAt(bought);
        if (from && UIManager.GetLastUseGoodsShipShowingUI()) PopupUIBase.FlyToShipDataList.AddRange((bought.goodsList ?? [])
            .Where(static it => it.goodsType == GoodsType.Item).Select(it => new FlyToShipData(from.SceneObject.Position, it.goodsName ?? "")));
        base.Give(bought);
        if (from) UICollectEffect.CollectPremiumFlyAnimateOnUI(
            (bought.goodsList ?? []).Where(static it => it.goodsType == GoodsType.Premium).Sum(static it => it.goodsCount), from.SceneObject, doDepth: false);
    }

    /// <summary>Null while its panel is closed.</summary>
    protected virtual Widget? ShownAt(BillingData bought) => null;
}
