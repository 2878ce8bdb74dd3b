/*
 * Shows how the copy kept by QVCloudSaveManager is doing, and offers the one Facebook button that
 * fits the login. The button is chosen when the panel begins to show, while the text, the spinner
 * and the failure label are read anew at each update. Both buttons close the panel and hand over
 * to UIPanelAndroidLogin.LoginOrLogoutFB, which finds out for itself whether to log in or out.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says whether the player's game is kept elsewhere, too, and since when.</summary>
[Panel(Path)]
public sealed class Modal_CloudSaveSettings : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CloudSettings";

    readonly UILabel Label_LastSave = Text("", Body, Soft, left: true);
    readonly UIButton Container_NotConnected, Container_Connected_Facebook;
    readonly Widget Sync_Spinner = new Spinner(60) { Tint = Soft }, Container_SyncFailed_Label = Text("UI/SaveData/Lost", Body, Red.Lip);

    public Modal_CloudSaveSettings() => Window("UI/SaveData/Title", 820, close: Hide, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Column(Near, Label_LastSave, Sync_Spinner, Container_SyncFailed_Label)))),
        Container_NotConnected = Button(Blue, "UI/SaveData/Facebook", Event_ButtonPress_ConnectFacebook, 560),
        Container_Connected_Facebook = Button(Paper, "UI/SaveData/Logout", Event_ButtonPress_DisconnectFacebook, 560)));

    static QVCloudSaveManager Copies => QVCloudSaveManager.Instance;

    public static void Event_ConnectFacebook_Fail() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("UI/Net/Title", "UI/SaveData/LogFailed"));

    /// <summary>How long ago the last copy has arrived.</summary>
    public static string GetLastSaveString() =>
        Copies.isSyncing ? Terms.Find("Script/CloudSave_LastSave_SavingNow") :
        Copies.lastSuccessfullSync is not { } last ? Terms.Find("Script/CloudSave_LastSave_Never") :
        Clock.LocalDate - last.time is var age && age.TotalMinutes < 1 ? Terms.Find("Script/CloudSave_LastSave_JustNow") :
        Terms.Say("Script/CloudSave_LastSave_Preface", UIGlobal.GetFormatTime((long)age.TotalSeconds));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow);

    public override void OnShowBegin()
    {
        // Only Facebook counts as connected here: a player with a Google login sees the button for
        // connecting.
        bool isConnected = LocalDB.loginState == UserLoginState.FB;
        (Container_NotConnected.SceneObject.Active, Container_Connected_Facebook.SceneObject.Active) = (!isConnected, isConnected);
        // Fills the label at once; it is created empty and would stay so until the first update.
        Refresh();
    }

    protected override void OnUpdate() => Refresh();

    void Refresh()
    {
        // The text depends on the clock, so it is made anew each time. An age of 59 seconds, or a
        // negative one after the clock was set back, gives "just now"; 90 seconds go to
        // GetFormatTime as 90.
        Label_LastSave.Text = GetLastSaveString();
        Sync_Spinner.SceneObject.Active = Copies.isSyncing;
        // A new attempt hides the old failure while it runs. Where saving isn't possible at all, a
        // failure isn't shown either.
        Container_SyncFailed_Label.SceneObject.Active = !Copies.isSyncing && Copies is { CanSave: true, didLastSyncFail: true };
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);

    void Event_ButtonPress_ConnectFacebook()
    {
        Hide();
        Sounds.Play(static it => it.SFX_OptionToggleOn);
        UIPanelAndroidLogin.LoginOrLogoutFB();
    }

    void Event_ButtonPress_DisconnectFacebook()
    {
        Hide();
        Sounds.Play(static it => it.SFX_OptionToggleOff);
        // The same call as for connecting. The direction comes from the login state at this
        // moment, not from the button, so only the sound differs between the two handlers.
        UIPanelAndroidLogin.LoginOrLogoutFB();
    }
}
