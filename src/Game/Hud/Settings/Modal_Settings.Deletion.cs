/*
 * Leads through the deletion of an account in three panels: a warning, a second confirmation and a
 * final notice. The red button of the warning opens the confirmation, whose action starts
 * AccountDeletion.Begin with one callback for success and one for failure. Success opens the
 * notice, which gets VantorSdk.ForceQuit as its action.
 */
namespace Corvalis.Brambleton;

/// <remarks>Lets the player take back all that the game knows of him.</remarks>
public sealed partial class Modal_Settings
{
    public static void ClickCallBack_DeleteAccountClicked() => UIManager.Instance.OpenUIPanel(
        new UIPanelData_DeleteAccount_SecondConfirm(static () => AccountDeletion.Begin(TellThatAllIsGone, AccountDeletion.TellOfFailure)), UILayer.MostTop, hideOpenUI: false);

    static void Event_DeleteAccountClicked() => UIManager.Instance.OpenUIPanel(
        new UIPanelData_CommonPopupSmall(
            Terms.Find("UI/SecondConfirm/DeleteAccount/Title"), Terms.Find(AccountDeletion.Warn("UI/SecondConfirm/DeleteAccount/Tips1")),
            UIBtnType.Red, Terms.Find("ScreenUI/Setting/DeleteAccount"), ClickCallBack_DeleteAccountClicked),
        UILayer.MostTop, hideOpenUI: false);

    static void TellThatAllIsGone() =>
        UIManager.Instance.OpenUIPanel(new UIPanelData_DeleteAccount_Notification(VantorSdk.ForceQuit), UILayer.MostTop, hideOpenUI: false);
}
