/*
 * Shows a HUD button for the day's celebration buff and takes its facts from the main panel's
 * BuffMonitor. CheckStatus refreshes the monitor and redraws everything, while OnUpdate rewrites
 * only the time and goes back to the full check once less than a second is left. A click opens the
 * buff panel and puts out the pip.
 */
namespace Corvalis.Brambleton;

/// <summary>The magic of a day of celebration: when it begins, and what it is.</summary>
public sealed class UI_Birthday_Buff_Btn : HudFeature
{
    readonly UIHudButton _button;

    public UI_Birthday_Buff_Btn() : base(HudGroup.Offers, order: 70) => Whole = _button = new UIHudButton("2728", "", Event_BuffClick);

    public override void OnPlaceReady() => CheckStatus();

    public void CheckStatus()
    {
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        // Comes first, since the flags and the buff read below are the monitor's.
        monitor.CheckStatus();
        SceneObject.Active = monitor.isNoticeBuffNow || monitor.isOpenBuffNow;
        if (!SceneObject.Active) return;
        _button.Picture = Component_Plume_UI_BuffMonitor.PictureOf(monitor.CelebrationBuffToday.BuffType);
        _button.News = LocalDB.GetFlag(Consts.Birthday_Buff_Btn_PipToday) ? 0 : 1;
        ShowTime(monitor);
    }

    protected override void OnUpdate()
    {
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        if (monitor.CelebrationSecondsLeft < 1) CheckStatus();
        else ShowTime(monitor);
    }

    /// <summary>While it works, the HUD counts beside the purse.</summary>
    void ShowTime(Component_Plume_UI_BuffMonitor monitor) =>
        _button.TimeLeft = monitor.isNoticeBuffNow ? UIGlobal.GetFormatTime(monitor.CelebrationSecondsLeft) : "";

    void Event_BuffClick()
    {
        UIManager.Instance.OpenUIPanel(UIPanel_Birthday_Buff.Path, UILayer.Normal);
        // CheckStatus reads this flag, so the pip stays out at the next full redraw; the next line
        // puts it out at once.
        LocalDB.SetFlag(Consts.Birthday_Buff_Btn_PipToday, true);
        _button.News = 0;
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Birthday_Buff_Btn BirthdayBuffBtn { get; } = new();
}
