/*
 * Hands out a bought pack according to where the player is. On the island all of it is claimed at
 * once; elsewhere the items are saved for the island, and the rest is claimed on the spot.
 */
namespace Corvalis.Brambleton;

/// <summary>Vigour and helpers for the island. Whoever isn't there finds them when he comes.</summary>
public sealed class IslandPacks() : OfferFamily("IslandPack")
{
    const int WorkdayPack = 461, WeekendPack = 462;
    const float SecondsUntilTip = .5f;

    public override void Give(BillingData bought)
    {
        if (Game.InDemonIsland)
        {
            Globals.ClaimGoodsReward(bought.goodsList, RewardFromType.Billing, giveLevel: true, billingID: bought.billingId);
            return;
        }
        // A missing list counts as empty, and a lookup gives an empty group for an absent key, so
        // goods[true] and goods[false] can both be read without a check.
        var goods = (bought.goodsList ?? []).ToLookup(static it => it.goodsType == GoodsType.Item);
        if (goods[true].Any()) Level.SaveIslandRewardItemList([.. goods[true]]);
        Globals.ClaimGoodsReward([.. goods[false]], RewardFromType.Billing);
        if (bought.billingId is WorkdayPack or WeekendPack) DelayInvoke.DelayDo(TellWhere, SecondsUntilTip);
    }

    /// <summary>Its buttons and windows go.</summary>
    [NotBuilt]
    public override void OnBought(BillingData bought) { }

    static void TellWhere() => UIManager.Instance.TryShowTipActionWithoutUI(
        canChangeScene: false, static () => UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/GardenBilling_RewardTip")));
}
