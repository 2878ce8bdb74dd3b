/*
 * Shows a short message about a login or logout and closes itself after two seconds. Show opens
 * the panel and picks the text, OnRefresh starts the countdown, and OnUpdate runs it down. After a
 * logout, ShowAndCheckLogOutState is run as a routine that waits before it asks the SDK and calls
 * Show.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says how a login or logout has gone, and leaves by itself.</summary>
[Panel(Path)]
public sealed class UIPanel_SaveData_LogTips : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SaveData_LogTips";

    const float SecondsToRead = 2, LongestLogout = 4;

    readonly UILabel loginTxt = Label("", Lead, White, Night);

    float lifeTime;

    public UIPanel_SaveData_LogTips()
    {
        bgMaskContainer.Active = false;
        Pin(mainContainer, .5f, .3f, new Surface(static (canvas, place) => canvas.Glass(place, 40), new(40, 20, 48, 20), Row(Gap, Icon("1f989", 96, 5), loginTxt)));
    }

    /// <summary>
    /// FB and Google need a live SDK login besides the remembered state; for Apple the remembered
    /// state is enough.
    /// </summary>
    static bool IsLoggedIn => LocalDB.loginState switch
    {
        UserLoginState.Apple => true,
        UserLoginState.FB => VantorSdk.IsLogin(),
        UserLoginState.Google => VantorSdk.IsGoogleLogin(),
        _ => false,
    };

    /// <param name="term">Without one, it looks whether the player is logged in.</param>
    public static void Show(string? term = null)
    {
        var tip = UIManager.Instance.OpenUIPanel(Path, UILayer.PopupFront, hideOpenUI: false) as UIPanel_SaveData_LogTips;
        if (tip) tip!.loginTxt.Text = Terms.Find(term ?? (IsLoggedIn ? "UI/SaveData/LogSuccess" : "UI/SaveData/LogFailed"));
    }

    /// <summary>A logout gets no answer, so the game looks a little later.</summary>
    public static IEnumerator<Wait?> ShowAndCheckLogOutState(bool skipTip)
    {
        // The mask lasts as long as the wait below, and both happen even if the tip is skipped.
        UIMostTopInteractiveMask.Instance.Open(LongestLogout);
        yield return Wait.Seconds(LongestLogout);
        if (!skipTip) Show(VantorSdk.IsLogin() ? "UI/SaveData/LogOutFailed" : "UI/SaveData/LogOutSuccess");
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate);

    public override void OnRefresh() => lifeTime = SecondsToRead;

    public override void GoBack() => UIManager.Instance.CloseUIPanel(this);

    protected override void OnUpdate()
    {
        // Once the time has run out, later frames stop here, so GoBack is called once per
        // countdown.
        if (lifeTime <= 0) return;
        lifeTime -= Clock.FrameTime;
        if (lifeTime <= 0) GoBack();
    }
}
