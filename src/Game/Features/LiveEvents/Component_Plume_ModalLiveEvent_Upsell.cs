/*
 * Sells the next prize of an event for the points that are missing. OnRefresh keeps the save and
 * the index of that prize, and Missing and Price are worked out from both whenever they are asked.
 * A purchase lifts the progress past the threshold, gives the prize and closes the popup.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over, and one prize was nearly reached: a little dew makes up for the rest.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalLiveEvent_Upsell : Component_Plume_ModalLiveEvent
{
    public new const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_Upsell";

    const float DewForAPoint = .15f;

    readonly UIPrice _price;
    SaveData_Event? eventSaveData;
    int _next;

    public Component_Plume_ModalLiveEvent_Upsell() : this(new UIPrice(static () => { }, 320)) { }

    /// <summary>
    /// The base constructor wants the price button before this object can lend it a method, so the
    /// button arrives with an empty handler that is replaced here.
    /// </summary>
    Component_Plume_ModalLiveEvent_Upsell(UIPrice price) : base("UI/Pass/Nearly", price)
    {
        _price = price;
        price.Button.Tapped = OnPurchaseClicked;
    }

    int Missing => eventSaveData!.m_rewardProgressThresholds![_next] - eventSaveData.m_eventProgress;

    /// <summary>
    /// Rounded up, so that even one missing point costs 1: at a threshold of 100 and a progress of
    /// 70, 30 points make 4.5, and the price is 5.
    /// </summary>
    int Price => (int)MathF.Ceiling(Missing * DewForAPoint);

    public override void OnRefresh()
    {
        if (QVEventManager.ShouldShowUpSellPopup() is not { } saved) return;
        eventSaveData = saved;
        saved.m_hasUserSeenEventUpSellPopup = true;
        _next = ShowPrizes(saved);
        howToPlayLabel.Text = Terms.Say("UI/LiveEvent/Missing", Missing);
        _price.Ask(CurrencyID.Premium, Price).Button.IsFocused = true;
    }

    void OnPurchaseClicked()
    {
        if (eventSaveData is not { } saved || !Currencies.CanAffordOrTip(CurrencyID.Premium, Price, useInfoText: true)) return;
        bool isBought = Deal.Buy(CurrencyID.Premium, Price, EnumEconSpendType.EVENT_FINAL_ITEM, () =>
        {
            // Ends one point past the threshold: from 70 of 100, Missing is 30 and the progress
            // becomes 101. Missing follows the progress, so it is -1 afterwards.
            saved.m_eventProgress += Missing + 1;
            QVEventManager.Give([saved.m_rewardIds![_next]], RewardFromType.Default);
        });
        if (!isBought) return;
        // Cleared after the purchase, since Missing reads it inside the callback. From then on
        // another tap buys nothing.
        eventSaveData = null;
        OnCancelButtonClick();
    }
}
