/*
 * Shows a note about the player's copies above one button for logging in to FB or out again.
 * UpdateLoginTxt sets both from LocalDB and VantorSdk whenever the panel begins to show, while
 * UIPanelAndroidLogin supplies the note and does the actual login or logout.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The same as <see cref="UIPanelAndroidLogin"/>, for players who have an account of Apple's. Such an account can only be given up in the system's own settings.</summary>
[Panel(Path)]
public sealed class UIPanelIOSLogin : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SaveData_IOSLogin";

    readonly UILabel _note = Text("UI/SaveData/Note", left: true);
    readonly UIButton FBBtn;

    public UIPanelIOSLogin() => Window("UI/SaveData/Title", 860, close: OnClose, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(_note))), FBBtn = Button(Blue, "UI/SaveData/Facebook", OnLoginOrLogoutFB, 560)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate);

    public override void OnShowBegin() => UpdateLoginTxt();

    public void UpdateLoginTxt()
    {
        // A true result ends the update here, so the button and note keep what they had.
        if (Globals.UpdateLoginStateWhenSDKIsLogin()) return;
        // Both must hold: with FB remembered but no live SDK login, the button offers a login
        // instead of a logout.
        bool isOut = LocalDB.loginState == UserLoginState.FB && VantorSdk.IsLogin();
        FBBtn.SceneObject.Active = LocalDB.loginState != UserLoginState.Apple;
        FBBtn.Text = Terms.Find(isOut ? "UI/SaveData/Logout" : "UI/SaveData/Facebook");
        _note.Text = UIPanelAndroidLogin.HasNoName ? Terms.Find("UI/SaveData/Note") : UIPanelAndroidLogin.TellCopy();
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    void OnLoginOrLogoutFB()
    {
        OnClose();
        UIPanelAndroidLogin.LoginOrLogoutFB();
    }
}
