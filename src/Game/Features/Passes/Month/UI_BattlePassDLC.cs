/*
 * Sells the paid prizes of the last two levels a second time, the one before last for dew and the
 * last for money. SetInfo reads BattlePassActivity anew and turns it into a state for each prize;
 * the buy buttons follow those states, so it has to run again whenever the level or a purchase
 * changes. The dew button asks for confirmation and then goes through CompletePurchase, while the
 * money button only hands an order to Billing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Stands behind the last level, and sells the last two golden prizes once more: one for dew, one for money.</summary>
/// <remarks>With the gap before it, it is as wide as two levels: so none is cut off when the lanes are at their end.</remarks>
public sealed class UI_BattlePassDLC : UIAssembly
{
    const int CurrentCost = 150;
    const float PrizeSize = 138;

    readonly UIPrize DrawnObjectIcon = new(PrizeSize), VIPDrawnObjectIcon = new(PrizeSize);
    readonly UIPrice buyButton, vipBuyButton;

    public UI_BattlePassDLC()
    {
        (buyButton, vipBuyButton) = (new(Event_Buy_Pressed, 170, 72), new(Event_VIPBuy_Pressed, 170, 72));
        Whole = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(26, 16, 26, 20), Column(Near,
            Label("UI/Pass/Again", Lead), VIPDrawnObjectIcon, vipBuyButton, DrawnObjectIcon, buyButton)) { Width = 2 * UI_BattlePassItem.Width - Gap };
    }

    static bool IsAtEnd => BattlePassActivity.GetCurrentLevel() == BattlePassData.LEVEL_MAX;

    /// <summary>
    /// The callers read PrefabName straight from the result, so both of the last two levels need a
    /// paid prize; a null here would throw there.
    /// </summary>
    static RewardItem RewardAt(int level) => BattlePassActivity.GetRewardPay(level)!;

    static RewardItem ForDew => RewardAt(BattlePassData.LEVEL_MAX - 1);

    static RewardItem ForMoney => RewardAt(BattlePassData.LEVEL_MAX);

    /// <summary>Shows what is sold, and whether it can be had.</summary>
    public void SetInfo()
    {
        DrawnObjectIcon.Show(ForDew.PrefabName, 1, StateOf(IsAtEnd, BattlePassActivity.IsPayDLC));
        // Being at the last level is not enough for this one: the golden pass has to be paid as
        // well, or the prize stays locked.
        VIPDrawnObjectIcon.Show(ForMoney.PrefabName, 1, StateOf(IsAtEnd && BattlePassActivity.IsPayGoldPass, BattlePassActivity.IsPayVIPDLC));
        buyButton.Ask(CurrencyID.Premium, CurrentCost);
        vipBuyButton.AskMoney(Offer.PriceOf(LastPrizeOffer.BillingId));
        // Follows the state just shown, so the two Show calls have to come first. Locked and Taken
        // both disable the button.
        buyButton.Button.IsEnabled = DrawnObjectIcon.State == PrizeState.Coming;
        vipBuyButton.Button.IsEnabled = VIPDrawnObjectIcon.State == PrizeState.Coming;
    }

    /// <summary>
    /// Bought wins over sold: (false, true) still gives Taken, and only (false, false) gives
    /// Locked.
    /// </summary>
    static PrizeState StateOf(bool isSold, bool isBought) => isBought ? PrizeState.Taken : isSold ? PrizeState.Coming : PrizeState.Locked;

    void Event_Buy_Pressed()
    {
        // May be null for an unknown name; the placeholder in the text is then replaced with
        // nothing.
        var kind = MatchObjectDefinition.GetDefinition(ForDew.PrefabName);
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", kind?.Name),
            CurrencyID.Premium, CurrentCost, obscureScreen: true, kind, showSpinningRaysForFocalObject: true, CompletePurchase, eventCancelled: null));
    }

    void CompletePurchase()
    {
        // Checked again because the dialog stood open in between, and the button's state dates
        // from the last SetInfo.
        if (BattlePassActivity.IsPayDLC || !IsAtEnd) return;
        string name = ForDew.PrefabName;
        DrawnObject? thing = null;
        // The name is looked up before Deal.Buy, so an unknown prize costs nothing. Making the
        // thing and recording the purchase both happen in the callback, which also hands the thing
        // out through the captured variable.
        bool isPaid = MatchObjectDefinition.ContainsKey(name) && Deal.Buy(CurrencyID.Premium, CurrentCost, EnumEconSpendType.BUY_ITEM, () =>
        {
            thing = DrawnObject.CreateInFreeCell(name, "ParticleRoot_ShopBuyImpact", shakeCameraVerticalImpact: true);
            BattlePassActivity.BuyDLC(isVip: false);
        }, MatchObjectDefinition.GetDefinition(name));
        if (!isPaid) return;
        // Reads the purchase just recorded, which turns the prize to Taken and disables its
        // button.
        SetInfo();
        Sounds.Play(static it => it.SFX_BuyFromShop);
        if (!thing) return;
        UIManager.ShowUIFloatingText(Terms.Say("HUD/Gain", thing.Definition.Name));
        CameraManager.Instance.Greet(thing);
    }

    /// <summary>
    /// Only starts the payment: nothing is recorded or redrawn here.
    /// </summary>
    static void Event_VIPBuy_Pressed() =>
        Billing.PayWithPayload(new(LastPrizeOffer.BillingId, [new(GoodsType.Item, ForMoney.PrefabName, 1)]));
}
