namespace Corvalis.Brambleton;

/// <summary>A page that sells for dew. While it is open, the purse stands in front of it.</summary>
public abstract class DewPage : UI_BillingGroup_Item
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>Asks before dew is spent. Whoever can't pay is told why.</summary>
    /// <param name="name">What has already packed.</param>
    public static void TryConfirmPurchase(int price, string name, MatchObjectDefinition thing, Action confirmed)
    {
        if (PurchaseQuestion.IsAsking) return;
        if (Game.CanMakePurchase && price > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", name),
            CurrencyID.Premium, price, obscureScreen: true, thing, showSpinningRaysForFocalObject: true, CompletePurchase, eventCancelled: null),
            ShowUIType.AddFirst, hideFirstUI: false, UILayer.Tip);

        void CompletePurchase()
        {
            if (UIPanel_BillingGroup.IsOffered) confirmed(); // he may have thought about it for long
            else UIPanel_BillingGroup.UpdateOpen();
        }
    }

    protected override void OnEnabled() => Hud.SetPremiumBtnDepth(showFront: true, enableBtn: true);

    protected override void OnDisabled() => Hud.SetPremiumBtnDepth(showFront: false, enableBtn: true);
}
