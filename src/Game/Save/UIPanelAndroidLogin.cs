using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Ties the game to an account, so that the town is there on another machine, too; or lets go of it.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_SaveData_AndroidLogin")]
public sealed class UIPanelAndroidLogin : PopupUIBase
{
    readonly UILabel _note = Text(left: true);
    readonly UIButton googleBtn;
    readonly UIButton fbBtn;

    public UIPanelAndroidLogin() => Window("UI/SaveData/Title", 860, close: OnClose, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(_note))),
        Column(Gap, googleBtn = Button(Blue, "UI/SaveData/Google", OnLoginOrLogoutGoogle, 560),
            fbBtn = Button(Blue, "UI/SaveData/Facebook", OnLoginOrLogoutFB, 560))));

    // A sample, until the rules fill it.
    public override void OnRefresh() => Show(isLoggedIn: false);

    /// <summary>Whoever is logged in sees his own account only.</summary>
    public void Show(bool isLoggedIn)
    {
        _note.Text = Terms.Find(isLoggedIn ? "UI/SaveData/Kept" : "UI/SaveData/Note");
        fbBtn.SceneObject.Active = !isLoggedIn;
        (googleBtn.Text, googleBtn.Tone) = (Terms.Find(isLoggedIn ? "UI/SaveData/Logout" : "UI/SaveData/Google"), isLoggedIn ? Paper : Blue);
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    void OnLoginOrLogoutGoogle() { }

    void OnLoginOrLogoutFB() { }
}
