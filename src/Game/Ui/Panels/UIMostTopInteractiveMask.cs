using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lies over everything while the game waits for something, so that nothing can be touched.</summary>
public sealed class UIMostTopInteractiveMask : Singleton<UIMostTopInteractiveMask>
{
    const int OverAllPanels = 80;

    /// <summary>In seconds. Whatever was waited for must have failed by then, and a game that can't be touched any more is worse.</summary>
    const float LongestWait = 40;

    readonly Dusk blackBg = new();
    readonly Surface iconTxtPanel;
    readonly UILabel UiLabel = Label("UI/Net/Wait", Lead, White, Night);

    /// <summary>Seconds until it opens the screen again by itself.</summary>
    float lifeTime;

    public UIMostTopInteractiveMask()
    {
        SceneObject.Depth = OverAllPanels;
        Pin(SceneObject, .5f, .5f, blackBg);
        blackBg.Tapped = OnMaskClick;
        iconTxtPanel = new(static (canvas, place) => canvas.Glass(place, 40), new(48, 36, 48, 30), Column(Gap, new Spinner(96), UiLabel));
        Pin(SceneObject, .5f, .5f, iconTxtPanel);
        SceneObject.Active = false;
    }

    public bool IsShowing => SceneObject.Active;

    /// <summary>The player sees nothing of it.</summary>
    public void OpenOnlyBlockRaycast()
    {
        UiLabel.Text = Terms.Find("UI/Net/Wait");
        Show(isVisible: false, LongestWait);
    }

    public void Open() => Show(isVisible: true, LongestWait);

    public void Open(float seconds)
    {
        UiLabel.Text = Terms.Find("UI/DataLoading");
        Show(isVisible: true, seconds);
    }

    public void OpenWhenExit(float seconds)
    {
        UiLabel.Text = Terms.Find("UI/Net/ExitSaveTips");
        Show(isVisible: true, seconds);
    }

    public void Close() => SceneObject.Active = false;

    /// <summary>Says what the player has to wait for.</summary>
    public void OnMaskClick()
    {
        if (DrawnObject.autoMatching) UIManager.ShowUIFloatingText(Terms.Find("UI/MergeAssist/Tips3"));
        else if (DrawnObject.autoSorting) UIManager.ShowUIFloatingText(Terms.Find("UI/MergeAssist/Tips4"));
    }

    protected override void OnUpdate()
    {
        lifeTime -= Clock.FrameTime;
        if (lifeTime < 0) Close();
    }

    void Show(bool isVisible, float seconds)
    {
        lifeTime = seconds;
        blackBg.Tint = blackBg.Tint.WithAlpha(isVisible ? (byte)255 : (byte)0);
        iconTxtPanel.SceneObject.Active = isVisible;
        SceneObject.Active = true;
    }
}
