/*
 * Shows a live event as a popup: title, countdown, a bar of prizes, and the next prize large above
 * it. OnRefresh takes the event and its save from QVEventManager, and ShowPrizes draws bar and
 * picture from that save. A derived popup can put its own widget below through the protected
 * constructor, override OnRefresh and call ShowPrizes with a save of its choice.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event of the old kind: prizes along one bar, and the next of them large above it. Before it begins, it says when.</summary>
[Panel(Path)]
[Panel(EntryPath)]
public class Component_Plume_ModalLiveEvent : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent", EntryPath = "Prefabs/Plume/LiveEvent/UIPanel_EventEntry";

    protected readonly UILabel titleLabel, howToPlayLabel = Text(size: Lead, left: true);
    readonly UILabel currentRewardNameLabel = Label("", Title, left: true);
    readonly Component_Plume_DrawnObjectIcon currentRewardImage = new(230);
    readonly Column rewardsContainer = Column(0);

    /// <summary>
    /// Counts down to the start while the event is in its Countdown state, and to the end
    /// otherwise. Without an event the time is zero.
    /// </summary>
    public Component_Plume_ModalLiveEvent() : this("", Space(0), static () =>
        (long)((QVEventManager.eventDefinition is { } it ? it.GetEventState() == QVEventDefinition.EventState.Countdown ? it.GetTimeUntilEventStarts() : it.GetTimeUntilEventEnds() : default).TotalSeconds)) { }

    /// <param name="below">What can be done.</param>
    /// <param name="timeLeft">None where it is over.</param>
    protected Component_Plume_ModalLiveEvent(string title, Widget below, Func<long>? timeLeft = null)
    {
        var words = Column(Gap, Left(currentRewardNameLabel), howToPlayLabel, timeLeft is null ? null : Left(new UICountdown(timeLeft)));
        titleLabel = Window(title, 1240, close: OnCancelButtonClick, content: Column(Far,
            Wide(Row(Far, Sized(Shells.Spotlit(Yellow, currentRewardImage), 340), Fill(words))), rewardsContainer, below));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Without an event or a save for it, the popup stays as it was.
        if (QVEventManager.eventDefinition is not { } current || QVEventManager.GetEventSaveDataForCurrentEvent() is not { } saved) return;
        titleLabel.Text = current.EventName;
        howToPlayLabel.Text = Terms.Find("UI/LiveEvent/HowTo");
        ShowPrizes(saved);
    }

    /// <returns>The number of the next prize; the last one for whoever has them all.</returns>
    protected int ShowPrizes(SaveData_Event saved)
    {
        // With no prizes or no thresholds nothing is drawn, and 0 comes back, the same number as
        // for the first prize.
        if (saved is not { m_rewardIds: { Count: > 0 } prizes, m_rewardProgressThresholds: { } thresholds }) return 0;
        rewardsContainer.Clear();
        // Thresholds and prizes belong together by their place in the two lists; Zip drops what
        // has no partner. With thresholds 10, 25 and 45 and a progress of 25, the first two are
        // Taken and the third is Coming.
        rewardsContainer.Add(new UITrack(Yellow, 1100, [.. thresholds.Zip(prizes, (amount, prize) =>
            (amount, new UIPrize(120).Show(prize, 0, amount <= saved.m_eventProgress ? PrizeState.Taken : PrizeState.Coming)))]) { Value = saved.m_eventProgress });
        // The count of reached prizes is also the index of the next one. With three prizes all
        // reached, 3 would lie past the end, so it becomes 2, the last.
        int next = Math.Min(QVEventManager.CountReached(saved), prizes.Count - 1);
        currentRewardImage.Show(prizes[next]);
        // A prize without a definition gets an empty name instead of failing.
        currentRewardNameLabel.Text = MatchObjectDefinition.Definitions.GetValueOrDefault(prizes[next])?.Name ?? "";
        return next;
    }

    protected void OnCancelButtonClick() => UIManager.Instance.CloseUIPanel(this);

    static Row Left(Widget widget) => Wide(new Row(0, widget) { IsLeft = true });
}
