/*
 * Shows an event's prizes along a track, with the next one large above, and leads to its level or
 * its surprises. The constructors work in a chain: the public one makes the two buttons, the
 * private one keeps them, and the protected one builds the window around whatever widget it is
 * given. A derived panel uses the protected one with its own widget, and shares ShowPrizes.
 * OnRefresh fills in the texts from the event and the saved progress.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event of the old kind: prizes along one bar, and the next of them large above it.</summary>
[Panel(Path)]
public class Component_Plume_ModalLiveEvent : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent";

    protected readonly UILabel titleLabel, howToPlayLabel = Text(size: Lead, left: true);
    readonly UILabel currentRewardNameLabel = Label("", Title, left: true), entryRequirementLabel = Text(color: Red.Edge, left: true);
    readonly Component_Plume_DrawnObjectIcon currentRewardImage = new(230);
    readonly Column rewardsContainer = Column(0);
    /// <summary>
    /// Null in a panel built through the protected constructor. OnRefresh here relies on both, so
    /// such a panel has to override it.
    /// </summary>
    readonly UIButton? _play, _surprises;

    /// <summary>
    /// The play button gets an empty action first, because a constructor initializer can't refer to
    /// a method of the instance. OpenSurprises is static and can be passed directly.
    /// </summary>
    public Component_Plume_ModalLiveEvent() : this(Button(Violet, "UI/LiveEvent/Surprises", OpenSurprises, 320, height: 104), Button(Green, "", static () => { }, 320, height: 104)) { }

    /// <param name="below">What can be done.</param>
    /// <param name="timeLeft">None where it is over.</param>
    protected Component_Plume_ModalLiveEvent(Widget below, Func<long>? timeLeft = null)
    {
        var words = Column(Gap, Left(currentRewardNameLabel), howToPlayLabel, entryRequirementLabel, timeLeft is null ? null : Left(new UICountdown(timeLeft)));
        // Window returns the label of its title, which is empty until a refresh fills it. Closing
        // calls OnCancelButtonClick, which is virtual, so a derived panel's override takes effect
        // here too.
        titleLabel = Window("", 1240, close: OnCancelButtonClick, content: Column(Far,
            Wide(Row(Far, Sized(Shells.Spotlit(Yellow, currentRewardImage), 340), Fill(words))), rewardsContainer, below));
    }

    Component_Plume_ModalLiveEvent(UIButton surprises, UIButton play) : this(Row(Gap, surprises, play), SecondsLeft)
    {
        (_surprises, _play) = (surprises, play);
        play.Tapped = OnAffirmativeButtonClick;
    }

    /// <summary>
    /// Decides both what the button says and what it does, so the two agree: go to the event, or
    /// merely close when the player is already there or has not unlocked events.
    /// </summary>
    static bool CanGoThere => QVEventManager.AreEventsUnlockedForPlayer() && QVEventManager.eventDefinition!.GetLevelId() != Game.CurrentLevelID;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Without an event or its saved record the panel keeps what it showed before.
        if (QVEventManager.eventDefinition is not { } current || QVEventManager.GetEventSaveDataForCurrentEvent() is not { } saved) return;
        titleLabel.Text = current.EventName;
        howToPlayLabel.Text = Terms.Find(current.GetLevelId() == Consts.LEVEL_HOME ? "Script/Event_HowTo_Merge5" : "Script/Event_HowTo_Grind");
        entryRequirementLabel.Text = QVEventManager.AreEventsUnlockedForPlayer() ? "" : Terms.Say("Script/Event_Popup_Requirements_Not_Met", current.GetDragonPowerThreshold());
        _play!.Text = Terms.Find(CanGoThere ? "Script/Level_Play" : "Script/Button_Okay");
        _surprises!.SceneObject.Active = InLevel_UIEventHandler.IsGachaUnlocked;
        ShowPrizes(saved);
    }

    /// <returns>The number of the next prize; the last one for whoever has them all.</returns>
    protected int ShowPrizes(SaveData_Event saved)
    {
        // Without prizes or thresholds nothing is drawn, and the result is 0.
        if (saved is not { m_rewardIds: { Count: > 0 } prizes, m_rewardProgressThresholds: { } thresholds }) return 0;
        // Cleared first, since each refresh adds a new track.
        rewardsContainer.Clear();
        // Pairs each threshold with the prize at the same index, so both lists must keep the same
        // order. A threshold that is just met counts as taken: with 250 points, of 100, 250 and
        // 500 the first two are.
        rewardsContainer.Add(new UITrack(Yellow, 1100, [.. thresholds.Zip(prizes, (amount, prize) =>
            (amount, new UIPrize(120).Show(prize, 0, amount <= saved.m_eventProgress ? PrizeState.Taken : PrizeState.Coming)))]) { Value = saved.m_eventProgress });
        // The number reached is also the index of the next prize. With all five of five it would
        // be 5, so it is held at 4.
        int next = Math.Min(QVEventManager.CountReached(saved), prizes.Count - 1);
        currentRewardImage.Show(prizes[next]);
        currentRewardNameLabel.Text = MatchObjectDefinition.Definitions.GetValueOrDefault(prizes[next])?.Name ?? "";
        return next;
    }

    /// <summary>
    /// Closes without asking; a panel whose offer doesn't come again overrides it to ask first.
    /// </summary>
    protected virtual void OnCancelButtonClick() => UIManager.Instance.CloseUIPanel(this);

    void OnAffirmativeButtonClick()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (CanGoThere) QVEventManager.EnterEvent();
    }

    static void OpenSurprises() => UIManager.Instance.OpenUIPanel(Component_Plume_Gacha.Path);

    /// <summary>
    /// Static, so that it can be handed on in the constructor initializer. Without an event it
    /// gives zero.
    /// </summary>
    static long SecondsLeft() => (long)(QVEventManager.eventDefinition?.GetTimeUntilEventEnds().TotalSeconds ?? 0);

    static Row Left(Widget widget) => Wide(new Row(0, widget) { IsLeft = true });
}
