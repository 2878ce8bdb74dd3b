using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <summary>Panels that others may open already, though they are still to come: nothing opens then, and nobody complains.
/// A name on the list counts until its class is there and not marked as not built any more.</summary>
static class PanelsToCome
{
    const string Folder = "Prefabs/Plume/";

    static readonly FrozenSet<string> All = new (string Folder, string Names)[]
    {
        ("BabyTask", """
            UIPanel_BabyTask
            """),
        ("DemonIslandUI", """
            UIPanel_BuyIslandBP_Tips, UIPanel_Castle, UIPanel_CastleNewLevel, UIPanel_CastleUpgrade, UIPanel_DI_MergeChallenge_Notice,
            UIPanel_DailyPassCollect_VigorShop, UIPanel_DemonIslandUnlock, UIPanel_DemonIsland_CloudLockInfo,
            UIPanel_DemonIsland_PremiumLand, UIPanel_DemonIsland_SecondConfirm, UIPanel_DemonShip, UIPanel_DemonShip_GemComplete,
            UIPanel_DemonShip_ReceiveReward, UIPanel_EnergyShop, UIPanel_EnergyShop_LuckyDraw,
            UIPanel_IslandBattlePass, UIPanel_JumpTimePopup, UIPanel_JumpTimeSceondConfirm, UIPanel_OpenChest, UIPanel_QuickBuildPack,
            UIPanel_ReclaimPanel_IslandBP, UIPanel_Rules_CraftMan, UIPanel_Rules_CreatCastle, UIPanel_Rules_Horn,
            UIPanel_Rules_UpgradeCastle, UIPanel_Setting_Island, UIPanel_Tip_CastleReward, UIPanel_VideoReward_Island,
            UIPanel_VigorSupplyPack, UIPanel_VigorValuePack, UIPanel_WeekendVigorPack, UIPanel_WorkdayVigorPack, UIPanel_Worker
            """),
        ("EventUI/BirthdayBuff", """
            UIPanel_Birthday_Buff, UIPanel_Birthday_Shop, UIPanel_Birthday_ShopRule
            """),
        ("EventUI/Common/EnterPanel", """
            UIPanel_EventEntrance, UIPanel_Event_EnterPanel, UIPanel_Event_ReclaimPanel, UIPanel_Festival_EnterPanel,
            UIPanel_Festival_ReclaimPanel
            """),
        ("EventUI/Common/GiftPack", """
            UIPanel_Event_DiamondPack, UIPanel_Event_PaidPack1, UIPanel_Event_PaidPack2, UIPanel_NewEvent_DiamondPack
            """),
        ("EventUI/Common/LuckyWheel", """
            UIPanel_Event_LuckyWheel
            """),
        ("EventUI/Common/PointPanel", """
            UIPanel_Event_GameRules, UIPanel_Event_PointPanel
            """),
        ("EventUI/Common/RankPanel", """
            UIPanel_Event_Rank, UIPanel_Event_Rank_EnterPanel, UIPanel_Event_Rank_info
            """),
        ("EventUI/Common/TaskPanel", """
            UIPanel_Event_Task
            """),
        ("Forest", """
            UIPanel_Forest_50Reward, UIPanel_Forest_Activity, UIPanel_Forest_ChestRule, UIPanel_Forest_Enter,
            UIPanel_Forest_FinishReward, UIPanel_Forest_GemConfirm, UIPanel_Forest_RewardReveal, UIPanel_Forest_Rule,
            UIPanel_Forest_SecondConfirm
            """),
        ("GameUI", """
            UIPanel_AdConfirm, UIPanel_AutoToAd, UIPanel_BaseGuideAnim, UIPanel_Battery, UIPanel_BattlePass,
            UIPanel_BattlePass_ElfIntroduce, UIPanel_BattlePass_LevelReward, UIPanel_BattlePass_LevelRule,
            UIPanel_BattlePass_LevelUpgrade, UIPanel_BattlePass_Purchase, UIPanel_BattlePass_ShowReward, UIPanel_BringHomeReward,
            UIPanel_BringRewardTips, UIPanel_BuffInfo, UIPanel_BuyBP_Tips, UIPanel_BuyDailyQuestBP_Tips, UIPanel_BuyGems,
            UIPanel_BuyMiniBP_Tips, UIPanel_BuyMoreTime, UIPanel_ChallengeCountdown, UIPanel_ChallengeIntro, UIPanel_ChallengeVictory,
            UIPanel_ChangeClothes, UIPanel_ChooseAvatar, UIPanel_ChooseGender, UIPanel_ChooseLevel_2021,
            UIPanel_CloudDataSave, UIPanel_CloudSettings, UIPanel_CommunityGo, UIPanel_CompensateTips,
            UIPanel_ConfirmDailyPass, UIPanel_ConfirmDailyPass_V2, UIPanel_ConfirmPurchase, UIPanel_ConfirmSubscribe,
            UIPanel_DailyPassCollect, UIPanel_DailyQuest, UIPanel_DailyQuest_RewardTip, UIPanel_DailyQuest_Rule,
            UIPanel_DisablePurchase,
            UIPanel_DisablePurchaseToggle, UIPanel_EditProfile,
            UIPanel_EditProfile_new, UIPanel_EmailCode, UIPanel_EndlessTreasure, UIPanel_EnergyBuyLimit,
            UIPanel_EnergyInfo_new, UIPanel_EnergyStoreLimit, UIPanel_ExitChallengeLevel, UIPanel_FunctionOpen,
            UIPanel_GoalBattlePassInfo, UIPanel_GoalFogInfo_ElfPower, UIPanel_GoalFogInfo_Go, UIPanel_HomeTask,
            UIPanel_LevelInfo, UIPanel_MiniBPUpdate, UIPanel_MiracleItem, UIPanel_MiracleItem_DemonIsland, UIPanel_NewTask,
            UIPanel_NewTask_Complete, UIPanel_NewTask_Complete_Tutorial, UIPanel_NewTask_Tutorial, UIPanel_NoNet, UIPanel_NoNet_Event,
            UIPanel_ReclaimPanel_BP, UIPanel_ReclaimPanel_DailyQuestBP, UIPanel_ReclaimPanel_MiniBP,
            UIPanel_Redeem Code, UIPanel_Reissue, UIPanel_SaveData_AndroidLogin, UIPanel_SaveData_DataConflict, UIPanel_SaveData_LogTips,
            UIPanel_SetCloudSaveName, UIPanel_SetElvesName, UIPanel_Setting_activity, UIPanel_StarterPackPurchase,
            UIPanel_TestShop, UIPanel_TimedBundle, UIPanel_UberShop, UIPanel_UberShopTutorial, UIPanel_UpgradeConfirm,
            UIPanel_UploadToCloud, UIPanel_VersionUpdate, UIPanel_VictoryChestRoom, UIPanel_VictoryChestRoom_Purchase
            """),
        ("LiveEvent", """
            UIPanel_EventEntry, UIPanel_LiveEvent, UIPanel_LiveEvent_DoubleItems, UIPanel_LiveEvent_Upsell
            """),
        ("MapleLeaf", """
            UIPanel_MapleLeaf_BuildTips, UIPanel_MapleLeaf_EventEnd, UIPanel_MapleLeaf_EventInfo, UIPanel_MapleLeaf_EventRules,
            UIPanel_MapleLeaf_LandInfo, UIPanel_MapleLeaf_LandRules
            """),
        ("Popup", """
            , ShowOnce, UIPanel_LootBall_Reward
            """),
        ("PremiumShop", """
            UIPanel_3DaysNewbiePack, UIPanel_3DaysPack, UIPanel_BalloonVideo, UIPanel_BillingGroup, UIPanel_BlackFriday,
            UIPanel_BoosterPack, UIPanel_BoosterPack_SelectPool, UIPanel_ChestOpen_Common,
            UIPanel_CloudSave_SecondConfirm, UIPanel_DailyTask, UIPanel_DeluxeOptionalChest, UIPanel_DeluxeOptionalChest_SelectPool,
            UIPanel_EndlessTreasure_v1, UIPanel_EnergyGift, UIPanel_FreeRewards, UIPanel_FreeRewards_WelcomeBack, UIPanel_Friend,
            UIPanel_FriendConfirm, UIPanel_FriendLike, UIPanel_Friend_GameRules, UIPanel_Friend_QuizRules, UIPanel_Mail,
            UIPanel_MergeAssist, UIPanel_MergeAssist_OpenTips, UIPanel_MergeAssist_Subscribe, UIPanel_MergeChallenge,
            UIPanel_MergeChallengeGift, UIPanel_MergeChallenge_Notice, UIPanel_NewFunctionTips_AppleTracking,
            UIPanel_NewFunctionTips_SettingGuide, UIPanel_NewFunctionTips_SettingGuide2, UIPanel_NewFunctionTips_SoulEgg,
            UIPanel_NewbieGIft, UIPanel_OptionalBilling_UberShop, UIPanel_OptionalBilling_new, UIPanel_PrimaryPack,
            UIPanel_PrimaryPack_New02, UIPanel_PrimaryPack_New03, UIPanel_PrimaryPack_New04, UIPanel_PrizePool, UIPanel_ResourcePack,
            UIPanel_ResourcePack_New, UIPanel_SecondConfirm, UIPanel_SpecialBilling, UIPanel_SuperDeluxeChest,
            UIPanel_VideoReward_Activity
            """),
    }.SelectMany(static row => row.Names.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        .Select(name => $"{Folder}{row.Folder}/{name}")).ToFrozenSet();

    public static bool Has(string path) => All.Contains(path) && !PanelTemplates.IsFinished(path);
}
