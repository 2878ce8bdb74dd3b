/*
 * Shows the points of the event in whose level the player is, and animates new ones. OnPlaceReady
 * sets the whole bar from the current points, while AnimateIncrease starts Fill, which moves it
 * bit by bit and halts at each prize. _isFilling keeps the two apart: as long as it is set,
 * OnPlaceReady leaves the values alone and no second fill starts. Fill ends with OnPlaceReady, so
 * the bar finally shows the true count, with whatever was earned meanwhile.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How far the player is on the way to the next prize of an event, where it takes place. Below it, a mark for each prize; the last is a star.</summary>
public sealed class Component_Plume_EventBar : HudFeature
{
    const float SecondsForAPrize = .3f;

    readonly UIProgress uiSlider = new(Yellow, 210, 40);
    readonly Component_Plume_DrawnObjectIcon resourceIcon = new(56), nextReward = new(70);
    readonly UIIcon offlineIcon = Icon("1f50c", 44);
    readonly Row progressIndicators = Row(4);
    bool _isFilling;

    public Component_Plume_EventBar() : base(HudGroup.Tallies, order: 265) => Whole = new Surface(
        static (canvas, place) => canvas.Glass(place, 36), new(16, 4, 16, 4),
        Row(Near, offlineIcon, resourceIcon, Column(2, uiSlider, progressIndicators), nextReward, new HUD_EventCountdown())) { Tapped = InLevel_UIEventHandler.ToggleEventInfoPanel };

    public override void OnPlaceReady()
    {
        SceneObject.Active = QVEventManager.IsPlayerInEventLevelAndEventIsPlayable(Game.CurrentLevelID);
        if (!SceneObject.Active || _isFilling) return;
        var current = QVEventManager.eventDefinition!;
        // An event without a resource of its own has an empty ID, and then the icon is hidden.
        resourceIcon.SceneObject.Active = current.GetEventResourceId() != "";
        if (resourceIcon.SceneObject.Active) resourceIcon.Show(current.GetEventResourceId());
        var progress = current.GetEventProgress(QVEventManager.GetCurrentEventCurrency());
        SetOverallRewardProgress(progress.level);
        SetCurrentRewardProgress(progress.progressInCurrentTier, progress.pointsInCurrentTier);
    }

    /// <summary>Fills it from one number of points to another. At each prize it stops, until the player has seen it.</summary>
    public void AnimateIncrease(int before, int now)
    {
        // If the bar is hidden or already filling, there is no animation and the rewards are
        // highlighted at once; otherwise Fill does that at its end.
        if (SceneObject.Active && !_isFilling && QVEventManager.eventDefinition is { } current) StartRoutine(Fill(current, current.GetEventProgress(before), current.GetEventProgress(now)));
        else QVEventManager.HighlightReceivedRewards();
    }

    /// <summary>
    /// Were Fill cut off here with the flag still set, the bar would refuse later refreshes and
    /// fills.
    /// </summary>
    protected override void OnDisabled() => _isFilling = false;

    protected override void OnUpdate()
    {
        // Looks only at frames whose number Clock.Rate divides, which spares the timer service a
        // question in each frame.
        if (Clock.Frame % Clock.Rate == 0) offlineIcon.SceneObject.Active = QVServices.GetTimerService().isDirty;
    }

    IEnumerator<Wait?> Fill(QVEventDefinition current, QVEventProgress before, QVEventProgress now)
    {
        _isFilling = true;
        // Puts level and share of the tier into one number: halfway through the tier after the
        // first prize is 1.5.
        float start = before.level + before.relativeProgressInCurrentTier, end = now.level + now.relativeProgressInCurrentTier;
        // One span for each whole level between, and one more for the rest: from 1.5 to 3.25 is
        // 1.75, so .6 seconds. The extra span also keeps the divisor below above zero.
        float seconds = MathF.Floor(end - start) * SecondsForAPrize + SecondsForAPrize;
        int level = before.level;
        // Time passes only with each round of the loop, so waiting for the player to close a prize
        // doesn't move the bar on.
        for (float passed = 0; passed < seconds && level < current.GetMaxLevel(); passed += Clock.FrameTime)
        {
            float value = start + (end - start) * passed / seconds;
            if (value >= level + 1)
            {
                bool isSeen = false;
                // Tiers count from zero, so the level before it is raised is the index of the
                // prize just reached.
                QVEventManager.ShowReward(current.GetRewardTierAtIndex(level)!.rewardId, () => isSeen = true);
                yield return Wait.Until(() => isSeen);
                SetOverallRewardProgress(++level);
            }
            // Turns the share back into points: at 1.5 on level 1, a tier of 200 points shows 100.
            if (current.GetRewardTierAtIndex(level) is { pointsInTier: var points }) SetCurrentRewardProgress((int)MathF.Round((value - level) * points), points);
            yield return null;
        }
        _isFilling = false;
        OnPlaceReady();
        QVEventManager.HighlightReceivedRewards();
    }

    void SetOverallRewardProgress(int reached)
    {
        var current = QVEventManager.eventDefinition!;
        progressIndicators.Clear();
        for (int i = 0; i < current.GetMaxLevel(); i++) progressIndicators.Add(Indicator(i < reached, isStar: i == current.GetMaxLevel() - 1));
        // When all are reached, the index would lie beyond the end, so the last prize stays in
        // view: with five of five, index 4.
        if (current.GetRewardTierAtIndex(Math.Min(reached, current.GetMaxLevel() - 1)) is { rewardId: var next }) nextReward.Show(next);
    }

    /// <summary>
    /// A tier of no points counts as full, which avoids dividing by zero. Otherwise 50 of 200 fills
    /// a quarter.
    /// </summary>
    void SetCurrentRewardProgress(int value, int outOf) => (uiSlider.Value, uiSlider.Text) = (outOf > 0 ? (float)value / outOf : 1, $"{value:n0}/{outOf:n0}");

    static Widget Indicator(bool isFilled, bool isStar) => isStar
        ? new UIStar(24, turn: 0) { IsWon = isFilled }
        : new Drawing(16, 24, (canvas, place) => canvas.Box(Boxes.Around(place.MidX, place.MidY, 14, 14), 7, isFilled ? Yellow.Light : Tokens.Ink.WithAlpha(120)));
}

/// <summary>How long the event lasts.</summary>
public sealed class HUD_EventCountdown : UIAssembly
{
    public HUD_EventCountdown() => Whole = new UICountdown(static () => (long)(QVEventManager.eventDefinition?.GetTimeUntilEventEnds().TotalSeconds ?? 0));
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_EventBar EventBar { get; } = new();
}
