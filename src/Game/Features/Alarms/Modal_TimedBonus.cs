/*
 * Sells one alarm clock while its time runs. Open shows the panel and hands the clock to Show,
 * which fills it in and sets the end; OnUpdate then moves the meter and closes the panel when the
 * time is over. The purchase button only starts the billing. The clock itself is granted through
 * AlarmPack, which passes the bought pack to QVAlarmClockManager, and that calls
 * Event_PurchaseSuccess.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers an alarm clock as long as it stands on the board.</summary>
[Panel(Path)]
public sealed class Modal_TimedBonus : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_TimedBonus";

    const string Offered = "Alarm_Bonus_0", Bought = "Alarm_Bonus_1";

    readonly UIPrize m_drawnIcon_BonusObject = new(230);
    readonly UISticker m_discountBadge = new("", Red, 130);
    readonly UILabel m_label_body = Text();
    readonly UIProgress m_progressMeter = Progress(Yellow, 420);
    readonly UILabel m_label_header;
    readonly UIPrice _price;

    QVAlarmClock? alarmClock;
    /// <summary>
    /// The moment on Clock.RealTime at which the offer ends. It is fixed once in Show, so the panel
    /// counts down by itself without asking the object on the board.
    /// </summary>
    double _end;

    public Modal_TimedBonus() => m_label_header = Window("", 820, close: Event_CloseButtonPressed, content: Column(Far,
        Over(m_drawnIcon_BonusObject, 1, 0, m_discountBadge), m_label_body, m_progressMeter, _price = new(Event_PurchaseButtonPressed, 340)));

    public static void Open(QVAlarmClock alarm, float timeRemaining)
    {
        if (UIManager.Instance.OpenUIPanel(Path) is Modal_TimedBonus panel) panel.Show(alarm, timeRemaining);
    }

    /// <summary>Tells how much less everybody sleeps now.</summary>
    public static void Event_PurchaseSuccess(QVAlarmClock alarm) => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find("Script/SuccessExclamation"), BodyOf("Dialogs/TimedBonus_Alarm_Success_Body", QVAlarmClockManager.totalSleepReduction),
        Terms.Find("Script/Button_Awesome"), obscureScreen: true, MatchObjectDefinition.GetDefinition(Bought), showSpinningRaysForFocalObject: true, modalClosedCallback: null));

    protected override void OnUpdate()
    {
        // Nothing to count while the panel is hidden or before Show has given it a clock.
        if (!isShowUI || alarmClock is not { } alarm) return;
        // Opened with 600 seconds left of a timeout of 1800, the bar starts at a third.
        double left = _end - Clock.RealTime;
        if (left < 0) Event_CloseButtonPressed();
        else (m_progressMeter.Value, m_progressMeter.Text) = ((float)left / alarm.timeout, UIGlobal.GetFormatTime((long)left));
    }

    void Show(QVAlarmClock alarm, float timeRemaining)
    {
        (alarmClock, _end) = (alarm, Clock.RealTime + timeRemaining);
        m_drawnIcon_BonusObject.Show(Bought, 1);
        m_label_header.Text = MatchObjectDefinition.GetDefinition(Offered)?.Name ?? "";
        // Tells the total he would have after buying: with one clock bought already, 15 + 15 = 30.
        m_label_body.Text = BodyOf("Dialogs/TimedBonus_Alarm_Offer_Body", QVAlarmClockManager.SleepReduction + QVAlarmClockManager.totalSleepReduction);
        m_discountBadge.SceneObject.Active = alarm.discount > 0;
        m_discountBadge.Words.Text = $"-{alarm.discount}%";
        // The clock's id is also the key of its pack in the store; without such a pack no price
        // can be asked.
        if (PremiumCurrencyPackDefinition.Find(alarm.id) is { } pack) _price.AskMoney(UIGlobal.GetKilnIdPrice(pack));
        else _price.Refuse("Misc/SOLDOUT");
    }

    static string BodyOf(string term, int reduction) => Terms.Find(term).Replace("{SLEEPBONUS}", $"{reduction}");

    void Event_CloseButtonPressed() => UIManager.Instance.CloseUIPanel(this);

    void Event_PurchaseButtonPressed()
    {
        // Closing leaves alarmClock set, so it can still be read below. The pack is looked up
        // again, and without one nothing is bought.
        Event_CloseButtonPressed();
        if (alarmClock is { } alarm && PremiumCurrencyPackDefinition.Find(alarm.id) is { } pack) Billing.TryMakePurchase(pack);
    }
}

/// <summary>Everybody sleeps less.</summary>
public sealed class AlarmPack : CataloguePack
{
    /// <summary>
    /// Covers the ids of the manager's clocks, such as alarm_bonus_1. A pack with this prefix but
    /// no clock of that id is claimed here, and then OnPurchaseAlarm returns without doing
    /// anything.
    /// </summary>
    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID.StartsWith("alarm_bonus_", StringComparison.Ordinal);

    protected override void OnBought(PremiumCurrencyPackDefinition pack) => QVAlarmClockManager.OnPurchaseAlarm(pack.SaveID);
}
