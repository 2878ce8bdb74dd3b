/*
 * Shows the installed version beside the remote one, with a button to postpone and one to get the
 * update. The constructor builds the window with empty version labels; OnRefresh fills them from
 * LocalDB and from what UILoadingLogin has parsed.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells on the loading screen that there is a newer game. The way into this one stays open below.</summary>
[Panel(Path)]
public sealed class UIPanel_UpdateVersion : PopupUIBase
{
    /// <summary>
    /// Has to be a constant, since the Panel attribute takes it; UILoadingLogin opens the panel by
    /// it.
    /// </summary>
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UpdateVersion";

    readonly UILabel clientVer = Label(size: Lead);
    readonly UILabel remoteVer = Label(size: Lead, color: Green.Edge);
    readonly UIButton cancelBtn;

    public UIPanel_UpdateVersion()
    {
        Window("ScreenUI/Loading/Update_Title", 900, Column(Far,
            Wide(Row(Far, Messenger(), Text("ScreenUI/Loading/Update_Body", Lead, left: true))),
            Wide(Plate(Row(Far,
                Fill(Column(0, Label("ScreenUI/Loading/Update_Yours", Small, Soft), clientVer)),
                Fill(Column(0, Label("ScreenUI/Loading/Update_Newest", Small, Soft), remoteVer))))),
            Row(Gap,
                cancelBtn = Button(Paper, "ScreenUI/Loading/Update_Later", Event_Cancel, 320),
                Button(Green, "ScreenUI/Loading/Update_Get", VantorSdk.Rate, 320))));
        bgMaskContainer.Active = false;
    }

    public override void OnRefresh()
    {
        clientVer.Text = LocalDB.GetCurrentVersionName();
        // Without the loading screen there is no remote version to read, so that label and the
        // cancel button stay as they were.
        if (!UILoadingLogin.Exists) return;
        remoteVer.Text = UILoadingLogin.Instance.RemoteVersion;
        // A forced update takes away only the button that closes the window.
        cancelBtn.SceneObject.Active = !UILoadingLogin.Instance.isForceUpdate;
    }

    void Event_Cancel() => UIManager.Instance.CloseUIPanel(this);
}
