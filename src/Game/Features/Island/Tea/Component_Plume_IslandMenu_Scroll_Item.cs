/*
 * Draws one offer of the island's shop and carries out what its button does. UpdateInfo reads the
 * offer's State and sets the button and the line of what is left; Event_Pressed uses the same
 * State to claim, open the pass panel, start a payment or spend currency. What is had at once ends
 * in ShowTea, which refreshes the card; a payment in money comes back there through
 * IslandPacks.OnBought.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card on the island's tab of the shop: a pot of tea, or a little each day for a week.</summary>
public sealed class Component_Plume_IslandMenu_Scroll_Item : UIAssembly
{
    /// <summary>The more tea, the larger.</summary>
    static readonly (string Picture, float Size)[] Pots = [("1f375", 150), ("1fad6", 185), ("1f6c1", 220)];

    readonly UICard _card;
    readonly UIPrice buyPrice;
    double _nextLook;

    public Component_Plume_IslandMenu_Scroll_Item(IslandMenu_ItemDefinition offer)
    {
        Offer = offer;
        buyPrice = new(Event_Pressed);
        // The order picks the pot, from 1 to 3: order 2 gives the one of size 185, and 0 or 5 are
        // clamped to the first or the last instead of running out of the array.
        var (picture, size) = offer.isSubscription ? ("1f5d3-fe0f", 200) : Pots[Math.Clamp(offer.order, 1, Pots.Length) - 1];
        var rewardCount = Label("", Headline, White, Night);
        rewardCount.Text = offer.isSubscription ? $"{offer.SubscriptionDays}×{offer.RewardCount}" : $"{offer.RewardCount}";
        Whole = _card = new(Over(Sized(Icon(picture, size, 9), 230, 230), .84f, .86f, rewardCount), buyPrice)
        {
            Tone = offer.isSubscription ? Green : offer.isBilling ? Blue : Violet,
            Note = Terms.Find($"{offer.TitleName}Note"),
        };
        _card.Title.Text = Terms.Find(offer.TitleName);
    }

    public IslandMenu_ItemDefinition Offer { get; }

    public void UpdateInfo()
    {
        _nextLook = Clock.RealTime + 1;
        // Read once, so that button and text agree. Ready, Tomorrow and Resting are tested before
        // the price, so a running subscription paid with money shows its claim and not its cost.
        var state = Offer.State;
        if (state == IslandTeaState.Ready) buyPrice.Say("UI/Claim", Yellow).Button.IsFocused = true;
        else if (state == IslandTeaState.Tomorrow) buyPrice.Refuse("UI/EnergyInfo/Tomorrow");
        else if (state == IslandTeaState.Resting) buyPrice.Count("23f0", UIGlobal.GetFormatTime(Offer.SecondsOfRest));
        else if (Offer.isBilling) buyPrice.AskMoney(Brambleton.Offer.PriceOf(Offer.BillingID));
        else buyPrice.Ask(Offer.CurrencyType, Offer.Cost);
        // A limit of 3 with 1 bought shows 2; the last one, or an offer without a limit, whose
        // TimesLeft is 0, shows nothing.
        _card.Left = state switch
        {
            IslandTeaState.ForSale => Offer is { TimesLeft: > 1 } ? Terms.Say("UI/Shop/Left", Offer.TimesLeft) : "",
            IslandTeaState.Ready or IslandTeaState.Tomorrow => Terms.Say("Script/Smart_Timed_Shop_Day_Left", Offer.DaysLeft),
            _ => "",
        };
    }

    /// <summary>The tea is his; some of it is seen on its way.</summary>
    public void ShowTea()
    {
        UIManager.ShowUIFloatingText(Terms.Say("UI/DemonIsland/Reward_Vigor", Offer.RewardCount));
        Sounds.Play(static it => it.SFX_BuyFromShop);
        DemonIslandManager.GetIslandEnergyEffect(buyPrice.SceneObject, Offer.RewardCount, isDepth: true);
        UpdateInfo();
    }

    /// <summary>While something is brewed, the time runs.</summary>
    protected override void OnUpdate()
    {
        if (Clock.RealTime >= _nextLook) UpdateInfo();
    }

    void Event_Pressed()
    {
        // Ready comes first, or a subscription with sips waiting would open the panel without
        // claiming them.
        if (Offer.State == IslandTeaState.Ready) Event_ReceiveClick();
        else if (Offer.isSubscription) UIPanel_DailyPassCollect_VigorShop.Open(this);
        else if (Offer.isBilling) Pay();
        else if (Currencies.CanAffordOrTip(Offer.CurrencyType, Offer.Cost, useInfoText: true)) TryConfirmPurchase();
    }

    void Event_ReceiveClick()
    {
        if (!Offer.Receive()) return;
        ShowTea();
        UIPanel_DailyPassCollect_VigorShop.Open(this);
    }

    void Pay()
    {
        VantorSdk.TrackEvent("shop_potionpack", $"click_id{Offer.order},1,{QVAnalyticsHelper.premiumUser}");
        // This only asks for the payment; the purchase is counted and ShowTea called once
        // IslandPacks.OnBought finds the offer by its BillingID.
        Billing.PayWithPayload(new(Offer.BillingID, [new(GoodsType.IslandEnergy, "IslandEnergy", Offer.RewardCount)]));
    }

    void TryConfirmPurchase()
    {
        if (Offer.CurrencyType != CurrencyID.Premium) Buy();
        else UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", Terms.Find("UI/DemonIsland/Vigor")),
            Offer.CurrencyType, Offer.Cost, obscureScreen: true, null, false, Buy, null), hideFirstUI: false, uiLayer: UILayer.PopupNear);
    }

    void Buy()
    {
        // Offer.Buy tests State again and takes the price, so a dialog confirmed after the offer
        // ran out sells nothing and shows nothing.
        if (Offer.Buy()) ShowTea();
    }
}
