/*
 * Shows a ScoredPass and settles it once its time is over. OnRefresh leads to ShowPass, which
 * builds the cards for the current group and then calls RefreshData for what changes with score
 * and claims; the pass calls RefreshData too, from its own Refresh. When the panel has opened on a
 * pass that is over, OnShowEnd either opens the reminder or goes on to EndSeason. While
 * _isSettling is set, refreshes are ignored, so the old cards stay until the prizes have flown.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A pass of a few days: what brings points, how many there are, and what they have opened.</summary>
public abstract class ScoredPassPanel : PassPanel
{
    const float SecondsUntilNext = 1.6f;

    readonly UIIcon _target = Icon("1f338", 150, 8);
    readonly UILabel DiseText = Text(size: Lead);
    readonly UICountdown TimeToUpdate;
    readonly UIPrice BuyVipBtn;
    readonly Widget _offer;
    readonly UILabel TipText = Label("UI/Btn/Active", Lead, Yellow.Edge);

    bool _isSettling;

    /// <param name="picture">What is filled with prizes.</param>
    /// <param name="more">Below the price.</param>
    protected ScoredPassPanel(string picture, string name, Widget? more = null)
    {
        TimeToUpdate = new(() => (long)Pass.TimeLeft().TotalSeconds);
        var season = Column(Gap, Over(new UISun(210), .5f, .5f, _target), DiseText, TimeToUpdate, _offer = Column(4, Label("UI/Event/Reclaim/Ticket", Small, Soft), BuyVipBtn = new(Buy, Side - 48)), TipText, more);
        Lay(season, new UISlot(picture, 92), null, scrollView, Event_OkayClicked).Text = Terms.Find(name);
    }

    protected abstract ScoredPass Pass { get; }

    protected abstract int BillingId { get; }

    protected abstract RewardFromType Source { get; }

    protected override int LevelCount => Pass.LevelCount;

    /// <summary>
    /// With no level open yet this is 1. The inner Max keeps the upper bound at 1 when there are no
    /// levels, as Clamp throws if it lies below the lower one.
    /// </summary>
    protected override int FirstSeenLevel => Math.Clamp(Pass.GetLevelByScoreNow(), 1, Math.Max(1, LevelCount));

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>One that is over and owes nothing gives way to the next at once.</summary>
    public override void OnRefresh()
    {
        // The result isn't needed: a pass that still owes something stays ReclaimReady, and
        // OnShowEnd deals with it.
        Pass.CheckReclaim();
        ShowPass();
    }

    public override void OnShowEnd()
    {
        if (!Pass.ReclaimReady || _isSettling) return;
        if (Pass.IsGoldenRowLeft) Pass.OpenReminder();
        else EndSeason();
    }

    public void RefreshData()
    {
        if (_isSettling || Pass.BattlePassDataGroup is not { } group) return;
        var (done, span) = Pass.GetScoreProgress();
        // Once all levels are open, GetScoreProgress gives (1, 1), which fills the bar but would
        // read "1/1"; the score of the last level is written instead.
        string last = $"{group.LastScore}/{group.LastScore}";
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) = ((float)done / span, Pass.IsFinishAllTaskThisBP ? last : $"{done}/{span}");
        _offer.SceneObject.Active = !Pass.isBuyVip && Pass.IsGoldenRowOffered && !OpensByItself; // nobody is offered for money what he hasn't asked for
        TipText.SceneObject.Active = Pass.isBuyVip;
        BuyVipBtn.AskMoney(Offer.PriceOf(BillingId));
        RefreshItems();
    }

    public override void ReceiveAllUnlockedReward() => FlyToShip(Source, Pass.ReceiveAllUnlockedReward());

    /// <summary>Gives what is due; when it has flown to the boat, the next pass stands here.</summary>
    public override void EndSeason()
    {
        if (_isSettling) return;
        // Must be set before the two calls on the pass below: both can come back through its
        // Refresh to RefreshData, which would draw the next pass too early.
        _isSettling = true;
        _offer.SceneObject.Active = false; // it would be that of the next pass already
        ReceiveAllUnlockedReward();
        Pass.BeginNext();
        DelayInvoke.DelayDo(() =>
        {
            _isSettling = false;
            // The panel may have been closed during the delay.
            if (this) ShowPass();
        }, SecondsUntilNext, ignoreTimeScale: true);
    }

    protected override PassStep StepOf(int level)
    {
        int reached = Pass.GetLevelByScoreNow();
        var (done, span) = Pass.GetScoreProgress();
        var free = Pass.RewardsOf(level - 1, isGolden: false)[0];
        // Levels count from 1 here. With 2 reached and 30 of 120 points towards the next, level 2
        // gives 1, level 3 gives .25 and level 4 gives 0. At no points, level 3 still gets .01,
        // which sets it apart from those after it.
        return new([.. Pass.RewardsOf(level - 1, isGolden: true).Select(static it => (it.name, it.count))], StateOf(level, isGolden: true),
            (free.name, free.count), StateOf(level, isGolden: false), level <= reached ? 1 : level == reached + 1 ? MathF.Max((float)done / span, .01f) : 0);
    }

    protected void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    void ShowPass()
    {
        Pass.OnLook();
        if (Pass.BattlePassDataGroup is not { } group)
        {
            Event_OkayClicked();
            return;
        }
        (_target.Picture, string tip) = PassTargets.Of(group);
        DiseText.Text = Terms.Find(group.Key_Title);
        battlePassTask.Text = Terms.Find(tip);
        Build();
        RefreshData();
    }

    PrizeState StateOf(int level, bool isGolden)
    {
        // Comes first, so an unpaid golden prize is Locked even on a level already reached.
        if (isGolden && !Pass.isBuyVip) return PrizeState.Locked;
        if (level > Pass.GetLevelByScoreNow()) return PrizeState.Coming;
        return Pass.IsReceived(level - 1, isGolden) ? PrizeState.Taken : PrizeState.Ready;
    }

    void Buy() => Billing.PayWithPayload(new(BillingId));
}
