/*
 * Hands over what was paid for and updates what is on the screen. Give claims everything at once
 * on the island; elsewhere it stores the items for later and claims the rest. OnBought looks for
 * the billing ID among the offers first, then among the shop's cards.
 */
namespace Corvalis.Brambleton;

/// <summary>Vigour and helpers for the island. Whoever isn't there finds them when he comes.</summary>
public sealed class IslandPacks() : OfferFamily("IslandPack")
{
    const int WorkdayPack = 461, WeekendPack = 462;
    const float SecondsUntilTip = .5f;

    /// <summary>
    /// A pack without a list has 0 sips; 200 energy and an item make 200.
    /// </summary>
    public static int SipsIn(BillingData pack) => (pack.goodsList ?? []).Where(static it => it.goodsType == GoodsType.IslandEnergy).Sum(static it => it.goodsCount);

    public override void Give(BillingData bought)
    {
        LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Billing, SipsIn(bought));
        if (Game.InDemonIsland)
        {
            Globals.ClaimGoodsReward(bought.goodsList, RewardFromType.Billing, giveLevel: true, billingID: bought.billingId);
            return;
        }
        // Items go under true, all else under false; a lookup gives an empty group for a missing
        // key, so neither needs a null test.
        var goods = (bought.goodsList ?? []).ToLookup(static it => it.goodsType == GoodsType.Item);
        if (goods[true].Any()) Level.SaveIslandRewardItemList([.. goods[true]]);
        Globals.ClaimGoodsReward([.. goods[false]], RewardFromType.Billing);
        if (bought.billingId is WorkdayPack or WeekendPack) DelayInvoke.DelayDo(TellWhere, SecondsUntilTip);
    }

    /// <summary>Its button and its window go, or its card in the shop says thanks.</summary>
    public override void OnBought(BillingData bought)
    {
        if (IslandOffer.All.FirstOrDefault(it => it.Contents.Any(pack => pack.BillingID == bought.billingId)) is { } offer)
        {
            offer.MarkBought();
            // MarkBought has to come first: CheckStatus hides the button because IsOpen reads that
            // flag.
            foreach (var button in CommonUISystem.Instance.mainPanel.Features.OfType<IslandOfferButton>())
                if (button.Offer == offer) button.CheckStatus();
            if (UIManager.GetUIByPrefabName(offer.Panel) is IslandPackPanel panel) panel.Finish(bought.billingId, SipsIn(bought));
        }
        else if (IslandMenu_ItemDefinition.All.Find(it => it.BillingID == bought.billingId) is { } tea)
        {
            // Counted before ShowTea, which draws the card from the new count, and also when the
            // shop is closed.
            tea.CountPurchase();
            var shop = Component_Plume_IslandMenu.Open;
            var card = shop ? shop.CardOf(bought.billingId) : null;
            if (card) card.ShowTea();
        }
    }

    static void TellWhere() => Turns.Ask(Moment.Free, static () => UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/GardenBilling_RewardTip")));
}
