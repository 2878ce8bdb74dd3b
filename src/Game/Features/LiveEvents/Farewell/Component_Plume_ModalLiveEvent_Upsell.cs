/*
 * Sells the points that are missing for the next prize of an event that is over. It takes the
 * layout and ShowPrizes from the base class, but puts a price where the base has its two buttons.
 * OnRefresh picks the prize once and keeps its number in _next; the points shown, the price and
 * the purchase all follow from that number and the saved progress.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over, and one prize was nearly reached: a little dew makes up for the rest.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalLiveEvent_Upsell : Component_Plume_ModalLiveEvent
{
    public new const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_Upsell";

    const float GEM_COST_PER_EVENT_CURRENCY_EVENT_OVER_OFFER = .15f;

    readonly UIPrice _price;
    SaveData_Event? eventSaveData;
    int _next;

    /// <summary>
    /// The price starts with an empty action, because a constructor initializer can't refer to a
    /// method of the instance; the private constructor then sets the real one.
    /// </summary>
    public Component_Plume_ModalLiveEvent_Upsell() : this(new UIPrice(static () => { }, 320)) { }

    Component_Plume_ModalLiveEvent_Upsell(UIPrice price) : base(price)
    {
        _price = price;
        price.Button.Tapped = OnPurchaseClicked;
    }

    /// <summary>
    /// Needs eventSaveData, so it may be read only after OnRefresh has set it.
    /// </summary>
    int PointsToNextItem => eventSaveData!.m_rewardProgressThresholds![_next] - eventSaveData.m_eventProgress;

    /// <summary>
    /// Rounded up to whole gems: 30 missing points make 4.5, so they cost 5.
    /// </summary>
    int PurchaseCost => (int)MathF.Ceiling(PointsToNextItem * GEM_COST_PER_EVENT_CURRENCY_EVENT_OVER_OFFER);

    /// <summary>
    /// Doesn't call the base, whose version fills the two buttons that this panel is built without.
    /// </summary>
    public override void OnRefresh()
    {
        if (eventSaveData is not null || QVEventManager.ShouldShowUpSellPopup() is not { } saved) return;
        eventSaveData = saved;
        saved.m_hasUserSeenEventUpSellPopup = true;
        _next = ShowPrizes(saved);
        titleLabel.Text = Terms.Find("UI/Pass/Nearly");
        howToPlayLabel.Text = Terms.Say("UI/LiveEvent/Missing", PointsToNextItem);
        _price.Ask(CurrencyID.Premium, PurchaseCost).Button.IsFocused = true;
    }

    /// <summary>It doesn't come again.</summary>
    protected override void OnCancelButtonClick() => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find("UI/LiveEvent/Leave"), Terms.Find("Script/Thanksgiving_End_of_Event_Offer2_Confirm_Exit"), Terms.Find("Script/Button_Okay"), obscureScreen: true, Close));

    void OnPurchaseClicked()
    {
        if (eventSaveData is not { } saved || !Currencies.CanAffordOrTip(CurrencyID.Premium, PurchaseCost, useInfoText: true)) return;
        // Read before the payment, so that the same prize is given and then shown.
        string prize = saved.m_rewardIds![_next];
        bool isBought = Deal.Buy(CurrencyID.Premium, PurchaseCost, EnumEconSpendType.EVENT_FINAL_ITEM, () =>
        {
            // Goes one point beyond the threshold: with 470 points of 500, 30 are missing and 31
            // are added, which makes 501. It also changes PointsToNextItem and PurchaseCost, so
            // the price has to be taken before this runs.
            saved.m_eventProgress += PointsToNextItem + 1;
            QVEventManager.Give([prize], GuiManager.GetScreenCenterInWorldSpace().AsVector2());
        });
        if (!isBought) return;
        Close();
        QVEventManager.ShowReward(prize, static () => { });
    }
}
