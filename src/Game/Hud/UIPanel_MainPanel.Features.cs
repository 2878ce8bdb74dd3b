namespace Corvalis.Brambleton;

/// <remarks>What features bring to the HUD.</remarks>
public sealed partial class UIPanel_MainPanel
{
    public UI_GoalContainer_Tutor GoalContainer_Tutor { get; } = new();
    public UI_DailyTaskBtn DailyTaskBtn { get; } = new();
    public UIEventLevelGoalRewardInfo goalRewardInfo { get; } = new();

    public UIWorker IslandWorkerUI { get; } = new();
    public Component_Plume_UI_BuffMonitor BuffMonitor { get; } = new();
    public UI_BattlePass_Bar BattlePassBar { get; } = new();
    /// <summary>Says that the saves are being copied.</summary>
    public HudFeature cloudSaveTip { get; } = new();

    public UI_EventTimeLeft EventTimeLeft { get; } = new();
    public EventLevelScoreRewardPanel eventLevelScoreRewardPanel { get; } = new();

    public UI_MiniBattlePass_Btn MiniBattlePassBtn { get; } = new();
    public UI_IslandBattlePass_Btn IslandBattlePassBtn { get; } = new();
    public UI_EventPullData_Btn EventPullDataBtn { get; } = new();
    public UI_FreeRewards_Btn FreeRewardsBtn { get; } = new();
    public UI_Halloween_VideoReward IslandVideoFreeRewardBtn { get; } = new();
    public UI_Halloween_LuckyWheelBtn HalloweenLuckyWheelBtn { get; } = new();
    public UI_MapleLeaf_Btn MapleLeafBtn { get; } = new();
    public UI_Birthday_Shop_Btn BirthdayShopBtn { get; } = new();
    public UI_Birthday_Buff_Btn BirthdayBuffBtn { get; } = new();

    public UI_BillingGroup_Btn BillingGroupBtn { get; } = new();
    public UI_PrimaryPack_Btn PrimaryPackBtn { get; } = new();
    public UI_3DaysNewbiePack_Btn ThreeDaysNewbiePackBtn { get; } = new();
    public UI_EndlessTreasure_Btn EndlessTreasureBtn { get; } = new();
    public UI_EnergyGift_Btn EnergyGiftBtn { get; } = new();
    public UI_VipClaim_Btn VipClaimBtn { get; } = new();
    public UI_WeekendVigorPack_Btn WeekendVigorPackBtn { get; } = new();
    public UI_WorkdayVigorPack_Btn WorkdayVigorPackBtn { get; } = new();
    public UI_VigorSupplyPack_Btn VigorSupplyPackBtn { get; } = new();
    public UI_QuickBuildPack_Btn QuickBuildPackBtn { get; } = new();
    public UI_Halloween_DiamondPackBtn HalloweenDiamondPackBtn { get; } = new();
    public UI_Halloween_PaidPack1Btn HalloweenPaidPack1 { get; } = new();
    public UI_Halloween_PaidPack2Btn HalloweenPaidPack2 { get; } = new();

    public Component_Plume_VictoryChestsEntryButton victoryChestsInventory { get; } = new();
    public UI_Discovery_new_Btn DiscoveryNewBtn { get; } = new();
    public UI_ElvesBook_Btn ElvesBookBtn { get; } = new();
    public UI_EnergyShop_Btn EnergyShopBtn { get; } = new();
    public Component_Plume_ShopButton IslandShopBtn { get; } = new();
    public UI_TestShop_Btn TestShopBtn { get; } = new();

    /// <summary>Above the goals.</summary>
    HudFeature[] Tasks => [goalRewardInfo, GoalContainer_Tutor, DailyTaskBtn];

    /// <summary>Beside the purse.</summary>
    HudFeature[] Tallies => [IslandWorkerUI, BuffMonitor, BattlePassBar, cloudSaveTip, EventTimeLeft, eventLevelScoreRewardPanel];

    /// <summary>At the right edge.</summary>
    HudFeature[] Offers =>
    [
        eventLevelRankBtn, MiniBattlePassBtn, IslandBattlePassBtn, EventPullDataBtn, FreeRewardsBtn, IslandVideoFreeRewardBtn,
        HalloweenLuckyWheelBtn, MapleLeafBtn, BirthdayShopBtn, BirthdayBuffBtn, BillingGroupBtn, PrimaryPackBtn, ThreeDaysNewbiePackBtn,
        EndlessTreasureBtn, EnergyGiftBtn, VipClaimBtn, WeekendVigorPackBtn, WorkdayVigorPackBtn, VigorSupplyPackBtn, QuickBuildPackBtn,
        HalloweenDiamondPackBtn, HalloweenPaidPack1, HalloweenPaidPack2,
    ];

    /// <summary>In the lower right corner, beside book and shop.</summary>
    HudFeature[] Shelves => [TestShopBtn, victoryChestsInventory, DiscoveryNewBtn, ElvesBookBtn, EnergyShopBtn, IslandShopBtn];
}
