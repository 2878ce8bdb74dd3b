/*
 * Opens the dialog that lists a pack's goods and price, and lets Billing start the purchase only
 * from its confirm button; leaving it otherwise runs nothing, as the cancel callback is null.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the store asks before it sells.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    public static void ShowDailyPassConfirmation(PremiumCurrencyPackDefinition pack) => UIManager.Show(
        new ModalDefinition_DailyPassConfirm_v2(
            pack, Terms.Find("Dialogs/DailyPassConfirm_Title"), Terms.Find("Dialogs/DailyPassConfirm_Body"), subText: "",
            UIBtnType.Yellow, UIGlobal.TellPrice(UIGlobal.GetKilnIdPrice(pack)), () => Billing.TryMakePurchase(pack), cancelCB: null, firstUIShowTweenWhenShow: true),
        uiLayer: UILayer.PopupNear, hideFirstUI: false);
}
