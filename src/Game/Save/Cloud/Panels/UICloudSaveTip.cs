/*
 * Leads the HUD's cloud through its states: Show starts with Uploading, and then an answer brings
 * success or failure, or the timer brings a timeout. SetUploadTipState switches the icons and
 * stops the running timer, so a new timer must be started after it. The state is static, while the
 * widgets belong to the tip on the main panel. Success hides itself after a second; a timeout or
 * failure stays until another state follows.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Says on the HUD that the player's copies are on their way, that they have arrived, or that nobody has answered.</summary>
public sealed class UICloudSaveTip : HudFeature
{
    public enum UplaodTipState { None, Uploading, UploadSuccess, UploadTimeout, UploadFailed }

    const float Patience = 5, SecondsOfSuccess = 1, Cloud = 56;

    readonly Widget uploadingPanel;
    readonly Widget uploadFailedPanel;
    readonly Widget uploadingIcon;
    readonly Widget uploadSuccessIcon;

    Routine? timeOutCor;

    public UICloudSaveTip() : base(HudGroup.Tallies, order: 900, HudPlace.Home)
    {
        uploadingPanel = Over(Icon("2601-fe0f", Cloud), .9f, .9f, Over(uploadingIcon = new Spinner(Cloud / 2), .5f, .5f, uploadSuccessIcon = Icon("2705", Cloud / 2, 2)));
        uploadFailedPanel = Over(Icon("2601-fe0f", Cloud), .9f, .9f, Icon("2757", Cloud / 2, 2));
        uploadFailedPanel.Tapped = OnUploadFailedClick;
        Whole = Row(0, uploadingPanel, uploadFailedPanel);
    }

    public static UplaodTipState TipState { get; private set; }

    /// <summary>Only for those who have an account with a name: nobody else ever sees his copies again.</summary>
    public static void Show(bool uploadWhenExitGame)
    {
        if (LocalDB.loginState is UserLoginState.None or UserLoginState.Anonymous) return;
        // This comes before the check of the area, so the mask also covers an exit from outside
        // the home, where no timer is started below.
        if (uploadWhenExitGame) UIMostTopInteractiveMask.Instance.OpenWhenExit(Patience);
        if (!Game.InAHomeArea) return;
        var tip = CommonUISystem.Instance.mainPanel.cloudSaveTip;
        tip.SceneObject.Active = true;
        tip.SetUploadTipState(UplaodTipState.Uploading);
        // The state is looked at again when the time is up, so only a copy still on its way
        // becomes a timeout.
        tip.timeOutCor = DelayInvoke.DelayDo(() =>
        {
            if (TipState == UplaodTipState.Uploading) tip.SetUploadTipState(UplaodTipState.UploadTimeout);
            if (uploadWhenExitGame) UIMostTopInteractiveMask.Instance.Close();
        }, Patience);
    }

    public static void UploadSuccess()
    {
        // With None no tip is waiting for an answer. After a timeout the state isn't None, so a
        // late answer still turns the warning into success.
        if (TipState == UplaodTipState.None) return;
        var tip = CommonUISystem.Instance.mainPanel.cloudSaveTip;
        // The timer from Show might have closed the mask, but the next call stops it, so the mask
        // is closed here.
        UIMostTopInteractiveMask.Instance.Close();
        tip.SetUploadTipState(UplaodTipState.UploadSuccess);
        tip.timeOutCor = DelayInvoke.DelayDo(() =>
        {
            tip.SceneObject.Active = false;
            TipState = UplaodTipState.None;
        }, SecondsOfSuccess);
    }

    public static void UploadFailed()
    {
        // Unlike Show, this also works in an event area, and it needs no Show before it: it makes
        // the tip visible itself.
        if (!Game.InAHomeArea && !Game.InAnEventArea) return;
        var tip = CommonUISystem.Instance.mainPanel.cloudSaveTip;
        tip.SceneObject.Active = true;
        tip.SetUploadTipState(UplaodTipState.UploadFailed);
    }

    public void SetUploadTipState(UplaodTipState state)
    {
        // Without this, the timer of an earlier success could hide the tip in the middle of the
        // next upload.
        timeOutCor?.Stop();
        TipState = state;
        uploadingPanel.SceneObject.Active = state is UplaodTipState.Uploading or UplaodTipState.UploadSuccess;
        uploadFailedPanel.SceneObject.Active = state is UplaodTipState.UploadTimeout or UplaodTipState.UploadFailed;
        uploadingIcon.SceneObject.Active = state == UplaodTipState.Uploading;
        uploadSuccessIcon.SceneObject.Active = state == UplaodTipState.UploadSuccess;
    }

    static void OnUploadFailedClick() => UIManager.Instance.OpenUIPanel(UIPanel_NoNet.Path);
}
