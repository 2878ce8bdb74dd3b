using static Corvalis.Brambleton.HudPlace;

namespace Corvalis.Brambleton;

/// <remarks>What happens when a place is ready to be played.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilShips = .5f;

    /// <summary>A billing id.</summary>
    const int AllPurchases = -1;

    /// <summary>In this order. Features need no line here: they hear of the moments, and those on the HUD are asked at the end.</summary>
    static (HudPlace Places, Action<LevelData> Do)[] Steps =>
    [
        (Everywhere, static _ => Level.trackEventUsedSeconds = 0),
        (Everywhere, static _ => Level.trackEventFinishLevelDiamondSpend = ChallengeLevelController.trackEventSpendDiamond = 0),
        (Everywhere, static _ => UIGlobal.RequestAllPaymentDatas()),
        (Home, static _ => RemoveOreSystem.CheckErrorNestStats()),
        (Home, static _ => RemoveOreSystem.CheckErrorWorkerStats()),
        (Home, static _ => RepairPrismFlowers()),
        (HudPlace.Level, ReportEntry),
        (Everywhere, static level => Feature.Tell(it => it.OnArriving(level))),
        (Everywhere, static _ => CommonUISystem.Instance.PrepareFirstStart()),
        (Everywhere, static _ => Feature.TellDate()),
        (Everywhere, static level => CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(level)),
        (Home, static _ => HUDButtonSpotManager.UpdateButtonVisibility()),
        (Home, static _ => AskForProfile()),
        (Home, static _ => VantorSdk.HasPaid(AllPurchases)),
        (Home, ShowCampName),
        (Event, static _ => Hud.HeadlineGeneric_Transitioner.HideImmediate()),
        (Home | Event | Island, static _ => ClaimFinishedGoals()),
        (HudPlace.Level, DropRewardsLeft),
        (Everywhere, static _ => TryUpdateHomeStarTally(playFeedback: false)),
        (Everywhere, BeginChallenge),
        (HudPlace.Level, AnnounceGoal),
        (Everywhere, static level => Instance.ShowDecoration(level.Place.Hud)),
        (Home, static _ => QVAnalyticsHelper.StopInLevelTime()),
        (Home, static _ => QVAnalyticsHelper.OnEnterCampSetUserPropertys()),
        (Everywhere, static _ => LocalDB.CurrentVersionCodeUpgradeToNew()),
        (Home, static _ => ReportNewDay()),
        (Away, static _ => LocalDB.LastVersionCodeUpgradeToNew()),
        (Away, static _ => QVAnalyticsHelper.StartInLevelTime()),
        (Everywhere, static _ => InterstitialAD_Exit.CheckData()),
        .. Feature.OneByOne(static (it, level) => it.OnPlaceReady(level)).Select(static tell => (Everywhere, tell)),
        (HudPlace.Level, UpdateNewPlayerLevelIcon),
        (Everywhere, static _ => BackHomeInterstitialAD.SetBackHomeInterstitialAD()),
        (Everywhere, static _ => SkipGoalVideoAD.CanShow()),
        (Home, static _ => QVAnalyticsHelper.SetUserPropertyIfGreater("elf_power", DrawnObject.TotalDragonPower)),
        (Everywhere, static _ => DelayInvoke.DelayDo(GoodsShipManager.CheckCurrentLevelAllGoodsShip, SecondsUntilShips)),
    ];

    /// <summary>Called when all that belongs to the place stands, before it goes on.</summary>
    public void CurrentLevelReady()
    {
        foreach (var _ in GetReady()) { }
    }

    /// <summary>The same over several frames. A step that fails doesn't keep the others from theirs.</summary>
    public IEnumerable<Wait?> GetReady()
    {
        var level = Game.CurrentLevel!.Data;
        var place = level.Place.Hud;
        IsAnnouncingGoal = place == HudPlace.Level && level.HasWinCondition;
        foreach (var (places, step) in Steps)
        {
            if ((places & place) != 0) Guard.Call(this, _ => step(level));
            if (FrameLoop.IsStepLong) yield return null;
        }
        foreach (var feature in Hud.Features)
        {
            Ask(feature, place);
            if (FrameLoop.IsStepLong) yield return null;
        }
    }

    static void ReportEntry(LevelData level)
    {
        if (level.IsChallenge) QVAnalyticsHelper.BackEndTrackEventEnterChallengeLevel(level.trackEventLevelID);
        else QVAnalyticsHelper.BackEndTrackEventEnterNormalLevel(level.trackEventLevelID);
    }

    static void ReportNewDay()
    {
        if (!LocalDB.isNewDay) return;
        QVAnalyticsHelper.TrackOrrinEventPlayerCoinStock();
        QVAnalyticsHelper.TrackOrrinEventGardenWonder();
    }

    /// <summary>Up to this version they were saved with too many taps.</summary>
    static void RepairPrismFlowers()
    {
        if (LocalDB.GetLastVersionCode() is < 1 or > LocalDB.RainbowFlowerTapNumsUpdateVersionCode) return;
        foreach (var flower in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.PrismFlowers)) flower.m_startingTaps = 1;
    }

    /// <summary>A goal that was finished in the last visit hands over its reward now.</summary>
    static void ClaimFinishedGoals()
    {
        for (int i = 0; i < Goals.GoalButtons_Group.Count; i++) OnNextQuestClick(i, ignoreIncomplete: false);
    }

    /// <summary>The game has ended before the player had the reward of a goal.</summary>
    static void DropRewardsLeft(LevelData level)
    {
        if (Game.CurrentLevel is { LevelComplete: true }) return;
        foreach (var goal in level.ActiveStarGoals)
            if (goal.m_completed && goal.GetNormalRewardPrefab() != "") goal.DropReward();
    }
}
