/*
 * Explains today's celebration buff and counts down its current phase. All it shows comes from the
 * main panel's BuffMonitor, which is asked anew each time. OnRefresh fills in the texts, and the
 * countdown calls it again when it ends.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the magic of this day does, and when.</summary>
[Panel(Path)]
public sealed class UIPanel_Birthday_Buff : PopupUIBase
{
    public const string Path = Component_Plume_UI_BuffMonitor.CelebrationPanel;

    readonly UILabel Title;
    readonly UIIcon _icon = Icon("2728", 190, 8);
    readonly UILabel DescText = Text(size: Lead);
    readonly UILabel _phase = Label(size: Body, color: Soft);
    readonly UICountdown TimeLeftText;

    public UIPanel_Birthday_Buff()
    {
        // When a countdown runs out the phase changes, so the whole panel is refreshed and doesn't
        // go on saying "soon" for a buff that has begun.
        TimeLeftText = new(static () => Monitor.CelebrationSecondsLeft) { Ended = OnRefresh };
        Title = Window("UI/FestivalCarnival/Christmas", 820, close: Event_OnClose, isFeast: true, content: Column(Far, _icon, DescText, Row(Gap, _phase, TimeLeftText)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    static Component_Plume_UI_BuffMonitor Monitor => CommonUISystem.Instance.mainPanel.BuffMonitor;

    public override void OnRefresh()
    {
        // Has to come first: the buff and its phase are read from the monitor below, and would
        // otherwise be those of its last check.
        Monitor.CheckStatus();
        var buff = Monitor.CelebrationBuffToday.BuffType;
        // One term serves for both texts: UI/Birthday/CrazyMerge is the title, and with Tip behind
        // it the description. A buff without a term shows "None" twice.
        string? term = buff switch
        {
            CelebrationBuff.CrazyMerge => "UI/Birthday/CrazyMerge",
            CelebrationBuff.FastHarvest => "UI/Birthday/ElfOrgy",
            CelebrationBuff.ElfSleep => "UI/Birthday/VitalityTree",
            _ => null,
        };
        (Title.Text, DescText.Text) = term is null ? ("None", "None") : (Terms.Find(term), Terms.Find($"{term}Tip"));
        _icon.Picture = Component_Plume_UI_BuffMonitor.PictureOf(buff);
        _phase.Text = Terms.Find(Monitor.isOpenBuffNow ? "UI/Birthday/Now" : "UI/Birthday/Soon");
    }

    void Event_OnClose() => UIManager.Instance.CloseUIPanel(this);
}
