using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to pay for something, or to watch a film instead where that is offered.</summary>
public abstract partial class PurchaseQuestion : PopupUIBase, IModalDialog
{
    protected readonly UIPrice m_confirmButton;
    protected readonly UIButton adButton;

    Action? m_purchaseConfirmedCallback;
    Action? m_purchaseCancelledCallback;
    CurrencyID m_currencyType;
    int _fullCost;
    string _guid = "";

    protected PurchaseQuestion()
    {
        m_confirmButton = new(ConfirmButtonPressed, 320);
        adButton = Button(Blue, "Script/RV_VideoRewards_Button", Click_AdBtn, icon: "1f3ac");
    }

    /// <summary>Whether the player is being asked just now. A question that has vanished holds nothing up.</summary>
    public static bool IsAsking => UIManager.GetAllShowingUI().Any(static it => it is PurchaseQuestion { isShowUI: true });

    /// <summary>What is left of the price after all that he has watched.</summary>
    protected int m_currencyCost => Math.Max(0, _fullCost - (_guid == "" ? 0 : Prefs.GetInt(DrawnObject.ReducedCost + _guid)));

    bool CanPay => m_currencyCost == 0 || Currencies.CanAfford(m_currencyType, m_currencyCost);

    public abstract void InitFromDefinition(ModalDialogDefinition definition);

    /// <param name="guid">Of the thing whose price films can lower.</param>
    protected void Ask(ModalDialogDefinition question, CurrencyID currency, int cost, string guid)
    {
        (m_purchaseConfirmedCallback, m_purchaseCancelledCallback) = (question.ConfirmCallback, question.CloseCallback);
        (m_currencyType, _fullCost, _guid) = (currency, cost, guid);
        if (question.ConfirmCallback is null)
            EngineLog.Error("A purchase confirmation callback must be passed in to the Purchase Confirmation Modal dialog. Currently, null is being passed.");
        RefreshPurchasePanel();
        OfferFilm(question);
    }

    /// <summary>The price or the purse has changed.</summary>
    protected void RefreshPurchasePanel()
    {
        if (m_currencyCost > 0) m_confirmButton.Ask(m_currencyType, m_currencyCost);
        else m_confirmButton.Say("Script/FreeExclamation", Green);
    }

    /// <summary>Who has too little dew is told where there is more, and the question stays open.</summary>
    protected void ConfirmButtonPressed()
    {
        if (CanPay) Answer(m_purchaseConfirmedCallback);
        else Currencies.CanAffordOrTip(m_currencyType, m_currencyCost, useInfoText: true);
    }

    protected void CloseBoxPressed() => Answer(m_purchaseCancelledCallback);

    /// <summary>A second tap before it is gone finds nothing left to run.</summary>
    void Answer(Action? callback)
    {
        (m_purchaseConfirmedCallback, m_purchaseCancelledCallback) = (null, null);
        UIManager.Instance.CloseUIPanel(this);
        callback?.Invoke();
    }
}
