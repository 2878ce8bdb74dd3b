using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>A pass of a few days: deeds of one kind bring points, and points open its levels. When its time is over, it waits until all that it owes was claimed.</summary>
/// <remarks>What changes is kept in preferences, so that a claim and its prizes reach the disk together.</remarks>
public abstract partial class ScoredPass
{
    /// <summary>Ends the name under which it is remembered until when the golden row is paid.</summary>
    public const string Days = "Days";

    const float UntilHarvestIsThere = .1f;

    readonly PassKeys _keys;
    readonly RemoteConfigKey _settings;
    readonly PaidDays _goldenDays;

    /// <param name="settings">How the publisher wants it.</param>
    protected ScoredPass(PassKeys keys, RemoteConfigKey settings) => (_keys, _settings, _goldenDays) = (keys, settings, new(keys.Vip + Days));

    /// <summary>What brings points now; null while the pass is shut.</summary>
    public BattlePassDataGroup? BattlePassDataGroup { get; private set; }

    public int Score
    {
        get => Prefs.GetInt(_keys.Score);
        private set => Prefs.SetInt(_keys.Score, value);
    }

    /// <summary>Whether the golden row is paid for. The store may say so before the pass is loaded.</summary>
    public bool isBuyVip
    {
        get => Prefs.GetInt(_keys.Vip) > 0;
        private set => Prefs.SetInt(_keys.Vip, value ? 1 : 0);
    }

    public int LevelCount => BattlePassDataGroup?.BattlePassDataItems.Count ?? 0;

    /// <summary>How many levels are open.</summary>
    public int GetLevelByScoreNow()
    {
        int level = 0;
        while (level < LevelCount && BattlePassDataGroup!.ScoreToFinish(level) <= Score) level++;
        return level;
    }

    public bool IsFinishAllTaskThisBP => LevelCount > 0 && GetLevelByScoreNow() == LevelCount;

    /// <summary>Every level is open, and the golden row could still be bought.</summary>
    public bool IsGoldenRowLeft => IsFinishAllTaskThisBP && !isBuyVip;

    /// <summary>Whether the golden row can be bought: as long as the pass runs, and then by those who have opened every level.</summary>
    public virtual bool IsGoldenRowOffered => !ReclaimReady || IsGoldenRowLeft;

    public bool TaskFinishedButNotReceived => Due().Any();

    /// <summary>The points since the last level, and those from there to the next.</summary>
    public (int Done, int Span) GetScoreProgress()
    {
        int level = GetLevelByScoreNow();
        if (level == LevelCount) return (1, 1);
        int last = level == 0 ? 0 : BattlePassDataGroup!.ScoreToFinish(level - 1);
        return (Score - last, BattlePassDataGroup!.ScoreToFinish(level) - last);
    }

    /// <summary>The same from 0 to 1, for its button; -1 while nothing counts.</summary>
    public float ShownProgress => LevelCount > 0 && !VerifyForecast() && GetScoreProgress() is var (done, span) ? (float)done / span : -1;

    /// <param name="level">The first is 0.</param>
    public bool IsReceived(int level, bool isGolden) => Prefs.GetInt(KeyOf(level, isGolden)) > 0;

    /// <summary>Whether deeds bring points here and now.</summary>
    public abstract bool IsOpen();

    /// <summary>What a level pays.</summary>
    public List<RewardItemSystem.RewardID> RewardsOf(int level, bool isGolden)
    {
        var item = BattlePassDataGroup!.BattlePassDataItems[level];
        return isGolden ? item.vipRewardList : item.freeRewardList;
    }

    /// <summary>Gives all that is due, in one piece.</summary>
    /// <returns>The levels that have paid, from 1 on, and whether it was their golden prize.</returns>
    public List<(int Level, bool IsGolden)> ReceiveAllUnlockedReward()
    {
        List<(int Level, bool IsGolden)> due = [.. Due()];
        if (due.Count == 0 || !Deal.Close(() =>
        {
            foreach (var levels in due.ToLookup(it => BattlePassDataGroup!.BattlePassDataItems[it.Level - 1].sendToHome))
                Give([.. levels.SelectMany(it => RewardsOf(it.Level - 1, it.IsGolden))], levels.Key);
            foreach (var (level, isGolden) in due)
            {
                Prefs.SetInt(KeyOf(level - 1, isGolden), 1);
                Prefs.SetString(PaidKeyOf(level - 1, isGolden), JsonSerializer.Serialize(RewardsOf(level - 1, isGolden)));
            }
        })) return [];
        foreach (var (level, isGolden) in due) Track($"{(isGolden ? "vip_" : "")}{Claimed}{level}");
        Refresh();
        return due;
    }

    /// <summary>The golden row is paid for.</summary>
    public virtual void BuySucceedCallBack()
    {
        isBuyVip = true;
        if (ReclaimTime < DateTime.MaxValue) _goldenDays.Pay(ReclaimTime - HalfAWeek, ReclaimTime);
        Track("purchase_vip");
        Sounds.Play(static it => it.SFX_BuyFromShop);
        Refresh();
    }

    /// <summary>The player has seen that it runs. Statistics count that once.</summary>
    public void Join()
    {
        if (Prefs.GetInt(_keys.Joined) > 0 || VerifyForecast()) return;
        Track("join_player");
        Prefs.SetInt(_keys.Joined, 1);
    }

    /// <summary>Its panel opens.</summary>
    public virtual void OnLook() { }

    /// <summary>Reaches the next level at once.</summary>
    public void ForceFinishLevel()
    {
        int level = GetLevelByScoreNow();
        if (level < LevelCount) Score = BattlePassDataGroup!.ScoreToFinish(level);
        Refresh();
    }

    /// <summary>A merge has made something, a harvest has brought it, a building is finished, or a chest is empty.</summary>
    protected void Count(GameActionTypeID deed, DrawnObject thing)
    {
        if (BattlePassDataGroup is not { } group) return;
        bool isEmptiedChest = deed == GameActionTypeID.Activate && group is { TargetCategory: CategoryID.IntegralCategories, GoalType: GameActionTypeID.Match };
        if (isEmptiedChest) AddScore(thing, Math.Max(0, thing.Definition.DiscoveryRewardLevel));
        else if (deed == group.GoalType && IsMeant(thing, group.TargetCategory)) AddScore(thing, PointsOf(deed, thing, group.TargetCategory));
    }

    protected virtual bool IsMeant(DrawnObject thing, CategoryID wanted) => PassTargets.Means(wanted, thing);

    protected abstract int PointsOf(GameActionTypeID deed, DrawnObject thing, CategoryID wanted);

    /// <param name="from">What has brought the points.</param>
    protected void AddScore(DrawnObject from, int points)
    {
        bool wasFinished = IsFinishAllTaskThisBP;
        if (ReclaimTime == DateTime.MaxValue) UpdateReclaimTime(); // what was earned is settled in the end, even if he never looks at it
        Score += points;
        if (wasFinished) return;
        if (BattlePassDataGroup?.GoalType != GameActionTypeID.Harvest) LetStarsFly(from, points);
        else DelayInvoke.DelayDo(() => { if (from) LetStarsFly(from, points); }, UntilHarvestIsThere, ignoreTimeScale: true);
        if (IsGoldenRowLeft) Remind();
    }

    /// <summary>Bramblings harvest also while the player reads.</summary>
    void LetStarsFly(DrawnObject from, int points)
    {
        if (UIManager.HasUI) Refresh();
        else if (Button.SceneObject.ActiveInTree)
            UICollectEffect.StartPlay(Star, GuiManager.GetScreenPositionOfWorld(from.SceneObject.Position), Button.SceneObject, points, Refresh);
    }

    protected static OfferButton ButtonOf(Func<UIPanel_MainPanel, OfferButton> button) => button(CommonUISystem.Instance.mainPanel);

    protected abstract OfferButton Button { get; }

    /// <summary>What flies there.</summary>
    protected abstract UICollectEffectType Star { get; }

    protected abstract string PanelPath { get; }

    /// <summary>What reminds of the golden row.</summary>
    protected abstract string ReminderPath { get; }

    protected abstract void Give(List<RewardItemSystem.RewardID> rewards, bool sendToHome);

    /// <summary>Tells the statistics what the player has done.</summary>
    public abstract void Track(string what, string value = "1");

    /// <summary>What statistics call a claim, before the number of its level.</summary>
    protected virtual string Claimed => "claim_";

    /// <summary>Whoever has done everything is asked whether he wants the golden row, too.</summary>
    void Remind()
    {
        const float SecondsUntilAsked = .25f;

        Turns.Ask(new(Moment.Price, () =>
        {
            if (!UIManager.GetUIByPrefabName(PanelPath)) UIManager.Instance.OpenUIPanel(PanelPath, UILayer.Normal);
            DelayInvoke.DelayDo(OpenReminder, SecondsUntilAsked);
        }) { IsDue = () => IsGoldenRowLeft });
    }

    public virtual void OpenReminder() => UIManager.Instance.OpenUIPanel(ReminderPath, UILayer.MostTop, hideOpenUI: false);

    /// <summary>Whatever shows the pass looks again.</summary>
    protected void Refresh()
    {
        if (CommonUISystem.Exists) Button.CheckStatus();
        if (UIManager.Exists && UIManager.GetUIByPrefabName(PanelPath) is ScoredPassPanel panel && panel) panel.RefreshData();
    }

    IEnumerable<(int Level, bool IsGolden)> Due()
    {
        int reached = GetLevelByScoreNow();
        for (int level = 0; level < reached; level++)
        {
            if (!IsReceived(level, isGolden: false)) yield return (level + 1, false);
            if (isBuyVip && !IsReceived(level, isGolden: true)) yield return (level + 1, true);
        }
    }

    /// <summary>What a level has paid: another day, or another season, it would pay something else. Null if nobody knows.</summary>
    List<RewardItemSystem.RewardID>? PaidBy(int level, bool isGolden) =>
        IsReceived(level, isGolden) ? QVJson.TryRead<List<RewardItemSystem.RewardID>>(Prefs.GetString(PaidKeyOf(level, isGolden))) : null;

    string PaidKeyOf(int level, bool isGolden) => $"{KeyOf(level, isGolden)}_Paid";

    string KeyOf(int level, bool isGolden) => $"{(isGolden ? _keys.VipReceived : _keys.Received)}{level}";
}

/// <summary>The preferences of a pass. The last two take the number of a level.</summary>
public sealed record PassKeys(
    string Index, string PlusIndex, string Score, string Vip, string End, string Joined, string Received, string VipReceived);
