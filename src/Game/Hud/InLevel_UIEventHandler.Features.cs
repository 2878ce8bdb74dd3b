/*
 * Pairs kinds of places with steps that let the HUD's features look whether they have something to
 * show, and switches the countdowns that depend on the level. Each step gets the level's data, but
 * just the last one reads it, to pass on whether this is an event. The order counts:
 * MiniBattlePassSystem, for one, is set up right before its button is checked. The steps reach the
 * panel through Hud, so CommonUISystem has to exist before one runs.
 */
using static Corvalis.Brambleton.HudPlace;

namespace Corvalis.Brambleton;

/// <remarks>What features do when a place is ready. Most look whether they have something to show on the HUD.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>In this order: the button that many offers share asks those before it.</summary>
    static readonly (HudPlace Places, Action<LevelData> Do)[] FeatureSteps =
    [
        (Everywhere, static _ => Hud.BuffMonitor.CheckStatus()),
        (Everywhere, static _ => Hud.BirthdayShopBtn.CheckStatus()),
        (Everywhere, static _ => Hud.BirthdayBuffBtn.CheckStatus()),
        (Everywhere, static _ => InterstitialAD_Exit.CheckData()),
        (Everywhere, static _ => Hud.EnergyGiftBtn.CheckStats()),
        (Everywhere, static _ => Hud.VipClaimBtn.CheckStats()),
        (Home, static _ => CommonUISystem.Instance.ChooseDailyTasks()),
        (Everywhere, static _ => Hud.DailyTaskBtn.CheckStats()),
        (Everywhere, static _ => MiniBattlePassSystem.Initialize(force: false)),
        (Everywhere, static _ => Hud.MiniBattlePassBtn.CheckStats(refreshBar: true, updateNewComerData: false)),
        (Everywhere, static _ => Hud.FreeRewardsBtn.CheckStatus()),
        (Everywhere, static _ => Hud.MapleLeafBtn.CheckStatus()),
        (Everywhere, static _ => Hud.PrimaryPackBtn.CheckStatus()),
        (Everywhere, static _ => Hud.DiscoveryNewBtn.CheckStatus()),
        (Everywhere, static _ => Hud.BattlePassBar.CheckStatus()),
        (Everywhere, static _ => Hud.BillingGroupBtn.CheckStatus()),
        (Everywhere, static _ => ChestAutomaticRegister.InitData()),
        (Everywhere, static _ => ElvesBookBillingManager.UpdateBillingData()),
        (Everywhere, static _ => Hud.ElvesBookBtn.CheckStatus()),
        (Everywhere, static _ => Hud.EventPullDataBtn.CheckStatus()),
        (Everywhere, static _ => Hud.WeekendVigorPackBtn.CheckStats()),
        (Everywhere, static _ => Hud.WorkdayVigorPackBtn.CheckStats()),
        (Everywhere, static _ => Hud.VigorSupplyPackBtn.CheckStats()),
        (Everywhere, static _ => Hud.GoalContainer_Tutor.CheckStatus()),
        (Home, static _ => NewTutorTaskSystem.CheckAnyIncompleteTask()),
        (Everywhere, static _ => Hud.EndlessTreasureBtn.CheckStats()),
        (Everywhere, static _ => Hud.ThreeDaysNewbiePackBtn.CheckStatus()),
        (Event, static _ => Hud.EventTimeLeft.AwakeInit()),
        (Event, static _ => Hud.HalloweenDiamondPackBtn.AwakeInit()),
        (Event, static _ => Hud.HalloweenDiamondPackBtn.StartInit()),
        (Event, static _ => Hud.HalloweenLuckyWheelBtn.StartInit()),
        (Event, static _ => Hud.HalloweenPaidPack2.StartInit()),
        (Event, static _ => Hud.HalloweenPaidPack1.OnEnableInit()),
        (Everywhere, static level => RunCountdowns(level.IsEventLevel)),
    ];

    /// <summary>
    /// Looked up at each use and not kept, so the table above can be built before there is a panel.
    /// </summary>
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>What an event offers looks at the time in each frame, but only there.</summary>
    static void RunCountdowns(bool isEvent)
    {
        // The cast is needed, as a list in brackets has no type of its own to loop over. The table
        // has this run everywhere, not just in events: elsewhere it sets all five to false, which
        // ends what an event has turned on.
        foreach (var feature in (HudFeature[])
            [Hud.EventTimeLeft, Hud.HalloweenDiamondPackBtn, Hud.HalloweenLuckyWheelBtn, Hud.HalloweenPaidPack1, Hud.HalloweenPaidPack2])
            feature.IsOn = isEvent;
    }

    /// <summary>The offer that ends soon is for newcomers who have bought something before.</summary>
    static void CountDownPack(LevelData level)
    {
        // Asked from left to right up to the first no, so away from home the time isn't looked up.
        // With the level won, 30 seconds left and one purchase, the offer stands; with 0 seconds
        // or no purchase it doesn't.
        bool isOffered = level.IsAHomeArea && LevelDataManager.WasWon(Consts.LEVEL_START_1)
            && TimeLimitedPackData.GetRemainSeconds() > 0 && InnerMetrics.NumPurchasesMade > 0;
        // Stopping is also asked for when no countdown runs.
        if (isOffered) Hud.StartCountDownTimeLimitedPackTime();
        else Hud.StopCountDownTimeLimitedPackTime();
    }
}
