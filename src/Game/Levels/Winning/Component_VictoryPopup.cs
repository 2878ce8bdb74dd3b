/*
 * Announces that something is open and calls back once the popup is dismissed. Show opens the
 * panel and hands over to Play, which fills it, locks input and starts Tell; that routine either
 * hides the popup after the header, or fades in the text and unlocks input. GoBack, which also
 * answers taps on the background, obeys that lock, and both ways out end in Hide.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Something is open from now on. With a few words about it, it stays until the player has read them; without, it goes by itself.</summary>
[Panel(Path)]
public sealed class Component_VictoryPopup : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_VictoryPopup";

    const float SecondsOfHeader = 1.6f, SecondsOfBullets = .4f;

    readonly UIIcon _news = Icon("2b50", 210, 10);
    readonly UIRibbon title = Ribbon("", Red, 760, size: Hero);
    readonly UILabel description = Text("", Lead, White);
    readonly Widget bulletPanel;
    Action? _onPopupHidden;
    bool inputEnabled;

    public Component_VictoryPopup()
    {
        bulletPanel = new Surface(static (canvas, place) => canvas.Glass(place, 36), new(48, 24, 48, 28), description) { Width = 900 };
        Pin(mainContainer, .5f, .46f, new UIFeast());
        Pin(mainContainer, .5f, .46f, Column(Far, _news, title, bulletPanel));
        bgMaskBtn.Tapped = GoBack;
    }

    /// <param name="hidden">What follows when the player has seen it.</param>
    /// <param name="picture">What is open now.</param>
    public static void Show(string title, string description = "", Action? hidden = null, string picture = "1f9f3")
    {
        // If the panel doesn't open as this popup, nothing plays and hidden isn't called.
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.Tip, hideOpenUI: false) is Component_VictoryPopup popup) popup.Play(title, description, hidden, picture);
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Nobody taps it away before he could read it.</summary>
    public override void GoBack()
    {
        if (inputEnabled) Hide();
    }

    void Play(string header, string bullets, Action? hidden, string picture)
    {
        (title.Title.Text, description.Text, _onPopupHidden, _news.Picture) = (header, bullets, hidden, picture);
        (bulletPanel.Alpha, inputEnabled) = (0, false);
        OrrinTween.PunchScale(title.SceneObject, "Play", .6f, .3f);
        StartRoutine(Tell(showBulletPoints: bullets != ""));
    }

    IEnumerator<Wait?> Tell(bool showBulletPoints)
    {
        yield return Wait.Seconds(SecondsOfHeader);
        // Without text inputEnabled stays false, so taps do nothing and the popup goes after 1.6
        // seconds.
        if (!showBulletPoints)
        {
            Hide();
            yield break;
        }
        Tween.Value(bulletPanel.SceneObject, "Play_Bulletted", SecondsOfBullets, share => bulletPanel.Alpha = share);
        yield return Wait.Seconds(SecondsOfBullets);
        // With text, taps count from about 2 seconds on: 1.6 for the header and .4 for the fade.
        inputEnabled = true;
    }

    void Hide()
    {
        // Locked first, so that a further tap can't run the callback a second time.
        inputEnabled = false;
        UIManager.Instance.CloseUIPanel(this);
        // Called after the panel was told to close, so that what follows can open its own.
        _onPopupHidden?.Invoke();
    }
}
