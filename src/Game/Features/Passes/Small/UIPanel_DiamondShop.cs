/*
 * Lists the goods sold for dew beside the small pass, with a card for each. The page takes its
 * group from the button it was made with, rebuilds the cards when that group changes and lets each
 * card update itself at every refresh. A card asks for confirmation through DewPage and then buys
 * through RewardItemSystem. How many are left is kept in the preferences by DiamondShopDataItem,
 * so rebuilding the cards loses no count.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the small pass brings along for dew, a card for each.</summary>
public sealed class UIPanel_DiamondShop : DewPage
{
    readonly UI_DiamondShop_Btn _offer;
    readonly UICountdown TimeLeft = new(static () => SecondsLeft, "UI/Offer/Ends");
    readonly Row UiGrid = Row(Gap);
    List<UI_DiamondShop_Item> DiamondShopItems = [];
    /// <summary>
    /// The group the present cards were built from; compared by reference, so data loaded anew also
    /// leads to new cards.
    /// </summary>
    DiamondShopDataItemGroup? _shown;

    public UIPanel_DiamondShop(UI_DiamondShop_Btn offer)
    {
        _offer = offer;
        Whole = Column(Gap, Row(Far, Text("UI/DiamondShop/Note", left: true), TimeLeft), UiGrid);
    }

    /// <summary>
    /// The cast drops fractions: with 0.9 seconds left this is 0, and OnRefresh hides the
    /// countdown.
    /// </summary>
    static long SecondsLeft => (long)MiniBattlePassSystem.Instance.TimeLeft(IncludeNotice: true).TotalSeconds;

    public override void OnRefresh()
    {
        // Before the loop, because a new card has no price or picture until UpdateItemInfo has
        // run.
        if (_shown != _offer.DiamondShopDataItemGroup) InitAllReward();
        foreach (var item in DiamondShopItems) item.UpdateItemInfo();
        TimeLeft.SceneObject.Active = SecondsLeft > 0; // the first pass waits until the player begins it
        LocalDB.SetFlag(Consts.DiamondShop_Pip, true);
    }

    void InitAllReward()
    {
        _shown = _offer.DiamondShopDataItemGroup;
        // Without a group the list is empty and the grid is merely cleared.
        DiamondShopItems = [.. (_shown?.DiamondShopDataItems ?? []).Select(static item => new UI_DiamondShop_Item(item))];
        UiGrid.Clear();
        foreach (var item in DiamondShopItems) UiGrid.Add(item);
    }
}

/// <summary>A thing with its price, and how often it can still be had.</summary>
public sealed class UI_DiamondShop_Item : UIAssembly
{
    const float Width = 316, Height = 440;

    readonly DiamondShopDataItem DiamondShopDataItem;
    readonly PackCard _card;

    public UI_DiamondShop_Item(DiamondShopDataItem item)
    {
        DiamondShopDataItem = item;
        Whole = _card = new(Event_BuyClicked, Width, Height);
        // Set once, as the discount doesn't change with purchases: 20 gives "-20%", 0 gives no
        // tag.
        _card.Card.Tag.Text = item.UIDisplay_Num == 0 ? "" : $"-{item.UIDisplay_Num}%";
    }

    public void UpdateItemInfo()
    {
        var item = DiamondShopDataItem;
        // A thing without a definition is refused just like one that has run out.
        if (item.Thing is null || item.Left <= 0) _card.Price.Refuse("UI/Shop/SoldOut");
        else _card.Price.Ask(CurrencyID.Premium, item.Price);
        _card.Card.Left = item.Left > 0 ? Terms.Say("UI/Shop/Left", item.Left) : "";
        if (item.Thing is not null) _card.Show(PackCard.NameOf(item.RewardList.groupData[0]), item.RewardList.groupData[0]);
    }

    void Event_BuyClicked()
    {
        // Thing is only non-null if the reward list has an entry, which makes groupData[0] valid
        // here and in CompletePurchase.
        if (DiamondShopDataItem is { Left: > 0, Thing: { } thing } item) DewPage.TryConfirmPurchase(item.Price, PackCard.NameOf(item.RewardList.groupData[0]), thing, CompletePurchase);
    }

    void CompletePurchase()
    {
        var item = DiamondShopDataItem;
        // Left is tested again because the confirmation came in between. The count is lowered in
        // the callback given to Buy, not beforehand, so a refused purchase doesn't reach the lines
        // below.
        if (item.Left <= 0 || !RewardItemSystem.Buy(item.Price, GemSpendTo.DiamondShop, item.RewardList, RewardFromType.Default, this, () => item.Left--)) return;
        // The repeat counts this purchase too, from the lowered Left: a limit of 3 with 2 left
        // reports 1.
        VantorSdk.TrackEvent("gems_shop",
            $"itemid,{item.RewardList.groupData[0].name},gems,{item.Price},repeat,{item.TimesLimit - item.Left},{QVAnalyticsHelper.premiumUser}");
        UIPanel_BillingGroup.UpdateOpen();
    }
}
