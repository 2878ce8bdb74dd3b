using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>Points open its prizes, step by step. Whoever has a ticket gets a golden one at each step, too.</remarks>
public abstract partial class Feast
{
    /// <summary>The points arrive first.</summary>
    const float SecondsUntilShown = 1.2f;

    EventLevelScoreRewardData? _prizes;

    FeastSteps? _steps;

    /// <summary>Those of the one that the player takes part in.</summary>
    public FeastSteps Steps => _steps ??= new(this, EventLevelID.Undefine);

    public List<EventLevelScoreReward> Progress => Steps.Progress;

    public bool HasTicket => Steps.HasTicket;

    /// <summary>The step that the player is at, from 0 on, and his points towards it.</summary>
    public (int Step, int Points, int Needed) Next => Steps.Next;

    public List<ScoreRewardData> Prizes => Steps.Prizes;

    public bool HasPrize => Steps.HasPrize;

    /// <summary>Whether the last step is reached, too.</summary>
    public bool HasReachedAll => Progress is [.., { isCompleted: true }];

    /// <summary>What a tap brings now, or the next points: its step, from 1 on, and whether it is the golden prize.</summary>
    public (int Step, bool IsGolden) Foremost => HasPrize ? Steps.Due().First() : (Next.Step + 1, HasTicket);

    /// <summary>The file that has what the player has got.</summary>
    internal abstract string File { get; }

    protected abstract RewardFromType PrizeSource { get; }

    /// <summary>Goes on with the steps that were saved, or begins those of the event that the player takes part in now.</summary>
    public void LoadPrizes()
    {
        if (Progress.Count == 0) ReadProgress();
        var wanted = Current > 0 ? Current : Info?.EventId ?? EventLevelID.NONE;
        if (Progress.Count > 0 && (wanted < (EventLevelID)1 || Steps.Level < (EventLevelID)1 || Steps.Level == wanted)) return;
        if (Progress.Count > 0)
        {
            HasGoals = false;
            QVSaveLoad.ClearGameData(File);
        }
        ForgetPrizes();
        _steps = new(this, wanted) { Progress = [.. PrizesOf(wanted).Select(static prize => new EventLevelScoreReward { rewardId = prize.rewardId })] };
    }

    public void ForgetPrizes() => (_steps, _isSettled) = (null, false);

    /// <summary>What the steps of an event pay.</summary>
    internal List<ScoreRewardData> PrizesOf(EventLevelID level) => (_prizes ??= EventLevelScoreRewardData.GetData()) is { } all ? ChoosePrizes(all, level) : [];

    static IEnumerable<DrawnObject> ThingsAtHand => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.EventPoint).Where(FeastLull.IsAtHand);

    /// <summary>The points that lie there. They count once he taps them.</summary>
    public static int PointsAtHand => (int)ThingsAtHand.Sum(static it => it.Strength);

    /// <summary>He is taken home in the middle of his play, and hasn't been told that this was his last moment.</summary>
    internal static void TakePointsAtHand()
    {
        Game.CurrentLevel!.UpdateEventLevelScore(PointsAtHand);
        foreach (var thing in ThingsAtHand.ToArray()) thing.DestroyDrawnObject();
    }

    /// <summary>The points of the player have changed.</summary>
    /// <param name="checkTip">Whether a new prize is shown at once.</param>
    public void CountPoints(bool checkTip)
    {
        if (!IsHere || Progress.Count == 0) return;
        bool isNew = Measure(Game.CurrentLevel!.Points, checkTip);
        Hud.eventLevelScoreRewardPanel.UpdateState();
        Calm.CountSight(); // who taps one after the other isn't interrupted
        if (isNew) DelayInvoke.DelayDo(() => Turns.Ask(new(Moment.Offer, static () => UIManager.Instance.OpenUIPanel(UIPanel_Common_PointPanel_New.Path, UILayer.Normal))
        {
            IsDue = () => IsHere && HasPrize,
        }), SecondsUntilShown);
    }

    /// <summary>For those who look from home: his best points there count.</summary>
    public void MeasureFromAfar()
    {
        LoadPrizes();
        if (IsHere) return;
        int best = HasOldIsland ? 0 : Math.Max(0, LevelDataManager.LevelData.GetValueOrDefault($"Level_Event_{Current}")?.HighScore ?? 0);
        Measure(best + LostEventPoints.Count(Prizes, Progress, best), checkTip: false);
    }

    /// <summary>Gives all prizes that are due, and marks them in the same moment. They go home: the island won't be there for long.</summary>
    /// <returns>The steps that have paid, from 1 on, and whether it was their golden prize.</returns>
    public List<(int Step, bool IsGolden)> ClaimPrizes(Action<IReadOnlyList<GoodsData>>? send = null) => ClaimPrizes(Steps, send);

    /// <param name="steps">Those of one that is over may pay, too.</param>
    public List<(int Step, bool IsGolden)> ClaimPrizes(FeastSteps steps, Action<IReadOnlyList<GoodsData>>? send = null)
    {
        List<(int Step, bool IsGolden)> due = [.. steps.Due()];
        if (due.Count == 0 || !Deal.Close(() =>
        {
            (send ?? SendHome)([.. due.SelectMany(it => steps.GoodsOf(it.Step, it.IsGolden))]);
            foreach (var (step, isGolden) in due) steps.Mark(step, isGolden);
            Keep(steps);
        })) return [];
        foreach (var (step, isGolden) in due) Track($"{(isGolden ? "bp" : "point")}_reward{step}", "1");
        ShowPrizes();
        TellWhere();
        return due;
    }

    /// <summary>Buys one that he has had already. Each film that he has watched for it makes it cheaper.</summary>
    public bool BuyAgain(int step)
    {
        int price = PriceOfMore(step);
        if (Progress.ElementAtOrDefault(step - 1) is not { isCompleted: true, rewardReceivedTimes: 1 }) return false;
        bool isBought = Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.BUY_ITEM, () =>
        {
            SendHome(Steps.GoodsOf(step, isGolden: false));
            Steps.Mark(step, isGolden: false);
            if (price > 0) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, price);
        });
        if (!isBought) return false;
        Track(price > 0 ? "remains_pointdouble" : $"point_reward_double{step}", price > 0 ? $"{price}" : "1");
        ShowPrizes();
        TellWhere();
        return true;
    }

    public int PriceOfMore(int step) =>
        Math.Max(0, Prizes[step - 1].gemPrice - UIPanel_Common_PointPanel.VIDEO_GEM_REDUCE * Progress[step - 1].watchVideoTimes);

    /// <summary>He has watched a film for it.</summary>
    public void CountFilm(int step) => Deal.Close(() =>
        Progress[step - 1] = Progress[step - 1] with { watchVideoTimes = Progress[step - 1].watchVideoTimes + 1, watchVideoSecTime = Now });

    /// <summary>Sells the golden prizes.</summary>
    public abstract void BuyTicket(FeastSteps steps);

    /// <summary>What it costs, on its button.</summary>
    public abstract void ShowPriceOfTicket(UIPrice price);

    /// <summary>The ticket is paid for, in this run or an earlier one. Called within a <see cref="Deal"/>.</summary>
    protected void TakeTicket(FeastSteps steps)
    {
        steps.HasTicket = true;
        Keep(steps);
        Prefs.SetInt(_keys.Tickets, Prefs.GetInt(_keys.Tickets) + 1);
    }

    /// <summary>Whoever shows prizes looks again.</summary>
    protected void ShowPrizes()
    {
        if (!CommonUISystem.Exists) return;
        Hud.eventLevelScoreRewardPanel.UpdateState();
        foreach (var panel in UIManager.GetAllShowingUI().OfType<IShowsPrizes>()) panel.ShowPrizes();
    }

    /// <summary>How a step is shown, where many stand side by side.</summary>
    /// <param name="step">From 1 on.</param>
    public PassStep Show(int step) => Steps.Show(step);

    protected virtual List<ScoreRewardData> ChoosePrizes(EventLevelScoreRewardData all, EventLevelID level) => all.GetRewardList(level);

    /// <summary>As it is saved.</summary>
    internal abstract SaveRecord? GetRecord();

    protected abstract void ReadProgress();

    protected SaveRecord? Write<R, S>() where R : SaveData_LevelScoreRewardList<R, S>, new() where S : SaveData_LevelScoreReward<S>, new() => Progress.Count == 0 ? null : new R
    {
        rewardDataList =
        [
            .. Progress.Select(static it => new S
            {
                rewardId = it.rewardId, isCompleted = it.isCompleted, rewardReceivedTimes = it.rewardReceivedTimes, rewardReceivedPayTimes = it.rewardReceivedPayTimes,
                watchVideoTimes = it.watchVideoTimes, watchVideoSecTime = it.watchVideoSecTime.ToString(CultureInfo.InvariantCulture), hasTiped = it.hasTiped,
            }),
        ],
        isPayVip = HasTicket,
        eventLevelId = $"{Steps.Level}",
        eventEndSecTime = (int)Math.Min(int.MaxValue, End),
    };

    protected void Read<R, S>() where R : SaveData_LevelScoreRewardList<R, S>, new() where S : SaveData_LevelScoreReward<S>, new()
    {
        if (QVSaveLoad.Load<R>(File) is not { rewardDataList: { Count: > 0 } steps } saved) return;
        _steps = new(this, Enum.TryParse<EventLevelID>(saved.eventLevelId, out var level) ? level : EventLevelID.Undefine)
        {
            HasTicket = saved.isPayVip,
            Progress =
            [
                .. steps.Select(static it => new EventLevelScoreReward(it.rewardReceivedTimes, it.rewardReceivedPayTimes)
                {
                    rewardId = it.rewardId ?? "", isCompleted = it.isCompleted, hasTiped = it.hasTiped, watchVideoTimes = it.watchVideoTimes,
                    watchVideoSecTime = long.TryParse(it.watchVideoSecTime, CultureInfo.InvariantCulture, out long seconds) ? seconds : 0,
                }),
            ],
        };
    }

    /// <summary>A step takes its points away from the next ones.</summary>
    /// <returns>Whether a prize is there that wasn't shown yet.</returns>
    bool Measure(int points, bool checkTip)
    {
        var prizes = Prizes;
        int count = Math.Min(Progress.Count, prizes.Count), next = 0;
        bool isNew = false;
        for (int i = 0; i < count; i++)
        {
            bool isReached = points >= prizes[i].goalScore;
            if (isReached && i < Progress.Count - 1) points -= prizes[i].goalScore;
            if (isReached) next = Math.Min(i + 1, prizes.Count - 1);
            bool isTip = checkTip && isReached && Progress[i] is { rewardReceivedTimes: < 1, hasTiped: false };
            isNew |= isTip;
            if (isTip || isReached != Progress[i].isCompleted) Progress[i] = Progress[i] with { isCompleted = isReached, hasTiped = Progress[i].hasTiped || isTip };
        }
        int needed = prizes.ElementAtOrDefault(next)?.goalScore ?? 0;
        Steps.Next = (next, Math.Min(points, needed), needed);
        return isNew;
    }

    /// <summary>On the island, he only sees a boat sail away with it.</summary>
    void TellWhere()
    {
        if (IsHere) UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InGarden"));
    }

    /// <summary>It waits at home, wherever the player is. Called within a <see cref="Deal"/>.</summary>
    void SendHome(IReadOnlyList<GoodsData> goods) => SendHome(goods, PrizeSource, GoodsShipType.World);

    protected static void SendHome(IReadOnlyList<GoodsData> goods, RewardFromType from, GoodsShipType kind) => GoodsShipManager.SendHome(goods, from, kind);

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;
}

/// <summary>A panel that shows prizes of an event, and looks again when something has become of them.</summary>
interface IShowsPrizes
{
    void ShowPrizes();
}
