/*
 * Builds the popup shown when a castle has something to celebrate: an icon between two
 * caller-supplied widgets, a ribbon, confetti and sounds. A subclass passes its widgets to the
 * constructor, then calls ShowCastle to fill the icon. OnShowBegin starts the timers, and closing
 * by tap or by GoBack meets at Event_OnClose, which the allowClose flag guards.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A feast for a castle. A tap anywhere goes on, though not in the first second.</summary>
public abstract class CastleFeast : PopupUIBase, IModalDialog
{
    const float SecondsUntilFanfare = .3f, SecondsUntilFireworks = 1;

    protected readonly Component_Plume_DrawnObjectIcon CommonIconItem = new(420);
    bool allowClose;

    /// <param name="above">Over the castle.</param>
    /// <param name="below">Under its ribbon.</param>
    protected CastleFeast(string title, Widget? above, Widget below)
    {
        Pin(mainContainer, .5f, .46f, new UIFeast());
        Pin(mainContainer, .5f, .46f, Column(Gap,
            above, CommonIconItem, Ribbon(title, Red, 760, size: Hero), below, Label("UI/Win/GoOn", Body, Tints.Rgb(0xFFEFB8), Night)));
        Pin(mainContainer, .5f, .5f, new UIConfetti());
        bgMaskBtn.Tapped = Event_OnClose;
    }

    protected abstract string Fanfare { get; }

    public abstract void InitFromDefinition(ModalDialogDefinition definition);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        DelayInvoke.DelayDo(() => Sounds.Play(Fanfare), SecondsUntilFanfare, ignoreTimeScale: true);
        // Both delays ignore the time scale, so a paused or slowed game can't keep the panel
        // locked. The panel may be gone after the second, hence the check before the sound.
        DelayInvoke.DelayDo(() =>
        {
            allowClose = true;
            if (this) Sounds.Play("FireWork");
        }, SecondsUntilFireworks, ignoreTimeScale: true);
    }

    public override void GoBack() => Event_OnClose();

    protected void ShowCastle(string castleName, int level)
    {
        CastleObject.ShowAtLevel(CommonIconItem, castleName, level);
        VantorSdk.TrackEvent("max_build", $"build_{castleName},{level},{QVAnalyticsHelper.premiumUser}");
    }

    /// <summary>The player has seen enough.</summary>
    protected virtual void OnGoOn() { }

    void Event_OnClose()
    {
        // Taps in the first second end here. Clearing the flag before OnGoOn makes a second tap do
        // nothing, so OnGoOn runs once per showing.
        if (!allowClose) return;
        allowClose = false;
        OnGoOn();
        UIManager.Instance.CloseUIPanel(this);
    }
}
