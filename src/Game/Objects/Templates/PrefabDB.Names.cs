namespace Corvalis.Brambleton;

/// <summary>The templates that the code itself asks for.</summary>
public static partial class PrefabDB
{
    // Marks
    public const string kPrefabName_HighlightBlue_1x1 = "Highlight_Blue1x1";
    public const string kPrefabName_HighlightBlue_1x2 = "Highlight_Blue1x2";
    public const string kPrefabName_HighlightBlue_2x1 = "Highlight_Blue2x1";
    public const string kPrefabName_HighlightBlue_2x2 = "Highlight_Blue2x2";
    public const string kPrefabName_HighlightBlue_3x2 = "Highlight_Blue3x2";
    public const string kPrefabName_HighlightBlue_3x3 = "Highlight_Blue3x3";
    public const string kPrefabName_HighlightBlueCircle_1x1 = "Highlight Circle_Blue1x1";
    public const string kPrefabName_HighlightBrown_1x1 = "Highlight_Brown1x1";
    public const string kPrefabName_HighlightBrown_1x2 = "Highlight_Brown1x2";
    public const string kPrefabName_HighlightBrown_2x1 = "Highlight_Brown2x1";
    public const string kPrefabName_HighlightBrown_2x2 = "Highlight_Brown2x2";
    public const string kPrefabName_HighlightBrown_3x2 = "Highlight_Brown3x2";
    public const string kPrefabName_HighlightBrown_3x3 = "Highlight_Brown3x3";
    public const string kPrefabName_HighlightBrownCircle_1x1 = "Highlight Circle_Brown1x1";
    public const string kPrefabName_HighlightYellow_1x1 = "Highlight_Yellow1x1";
    public const string kPrefabName_HighlightYellow_1x2 = "Highlight_Yellow1x2";
    public const string kPrefabName_HighlightYellow_2x1 = "Highlight_Yellow2x1";
    public const string kPrefabName_HighlightYellow_2x2 = "Highlight_Yellow2x2";
    public const string kPrefabName_HighlightYellow_3x2 = "Highlight_Yellow3x2";
    public const string kPrefabName_HighlightYellow_3x3 = "Highlight_Yellow3x3";
    public const string kPrefabName_HighlightYellowCircle_1x1 = "Highlight Circle_Yellow1x1";

    // Glass cases
    public const string kPrefabName_ProgressionDupeCase = "ProgressionDupe_Case";
    public const string kPrefabName_ProgressionDupeCase_1x1 = "ProgressionDupe_Case_1x1";
    public const string kPrefabName_ProgressionDupeCase_1x2 = "ProgressionDupe_Case_1x2";
    public const string kPrefabName_ProgressionDupeCase_2x2 = "ProgressionDupe_Case_2x2";
    public const string kPrefabName_ProgressionDupeCase_2x1 = "ProgressionDupe_Case_2x1";
    public const string kPrefabName_ProgressionDupeCase_3x2 = "ProgressionDupe_Case_3x2";
    public const string kPrefabName_ProgressionDupeCase_3x3 = "ProgressionDupe_Case_3x3";

    // Leaderboards
    public const string kPrefabName_Leaderboard_PlayerItem = "QVLeaderboard_PlayerItem";
    public const string kPrefabName_Leaderboard_RewardDiamondItem = "QVLeaderboard_RewardDiamondItem";
    public const string kPrefabName_Leaderboard_RewardPlatinumItem = "QVLeaderboard_RewardPlatinumItem";
    public const string kPrefabName_Leaderboard_RewardGoldItem = "QVLeaderboard_RewardGoldItem";
    public const string kPrefabName_Leaderboard_RewardSilverItem = "QVLeaderboard_RewardSilverItem";
    public const string kPrefabName_Leaderboard_RewardBronzeItem = "QVLeaderboard_RewardBronzeItem";

    // Rewards
    public const string kPrefabName_AlarmBonus_0 = "Alarm_Bonus_0";
    public const string kPrefabName_AlarmBonus_1 = "Alarm_Bonus_1";
    public const string kPrefabName_AlarmBonus_2 = "Alarm_Bonus_2";
    public const string kPrefabName_RewardChest_Free = "Reward_Chest_Free";
    public const string kPrefabName_RewardChest_Elite = "Reward_Chest_Elite";
    public const string kPrefabName_RewardChest_Exalted = "Reward_Chest_Exalted";

    // Enemies
    public const string kPrefabName_Enemy_Devodav_1_Root = "Devodav_1_Root";
    public const string kPrefabName_Enemy_Devodav_2_Root = "Devodav_2_Root";
    public const string kPrefabName_Enemy_Devodav_3_Root = "Devodav_3_Root";
    public const string kPrefabName_Enemy_Devodav_4_Root = "Devodav_4_Root";

    // Stamps of a won level
    public const string kPrefabName_Win_QualityStamp_Good = "Plume Container - Quality Stamp - Good";
    public const string kPrefabName_Win_QualityStamp_Great = "Plume Container - Quality Stamp - Great";
    public const string kPrefabName_Win_QualityStamp_Epic = "Plume Container - Quality Stamp - Epic";

    // Trophies of a challenge
    public const string kPrefabName_ChallengeTrophy_NoWins = "ChallengeTrophy_0";
    public const string kPrefabName_ChallengeTrophy_1_Win = "ChallengeTrophy_1";
    public const string kPrefabName_ChallengeTrophy_2_Wins = "ChallengeTrophy_2";
    public const string kPrefabName_ChallengeTrophy_ChallengeMastered = "ChallengeTrophy_Complete";
    public const string kPrefabName_Worldv2_ChallengeTrophy_NoWins = "World v2 Challenge Node - 0";
    public const string kPrefabName_Worldv2_ChallengeTrophy_1_Win = "World v2 Challenge Node - 1";
    public const string kPrefabName_Worldv2_ChallengeTrophy_2_Wins = "World v2 Challenge Node - 2";
    public const string kPrefabName_Worldv2_ChallengeTrophy_ChallengeMastered = "World v2 Challenge Node - 3";

    // Guidance
    public const string kPrefabName_TomeTipWindow = "TomeTipContainer";
    public const string kPrefabName_Tutorial_GoalStar = "Tutorial_GoalStar";
    public const string kPrefabName_GoToCampIcon = "Tutorial_GoToCamp";
    public const string kPrefabName_TapArrow = "TapArrow_Root";
    public const string kPrefabName_DoubleTapArrow = "DoubleTapArrow_Root";
    public const string kPrefabName_SpeechBubbleWithDragon = "Icon_SpeechWithDragon";
    public const string kPrefabName_ScreenshotSetCapture = "ScreenshotSetCapture";
    public const string kPrefabName_DropTargetInfo = "DropTarget_Root";
    public const string kPrefabName_BlueUseArrow = "BlueUseArrow_Root";
    public const string kPrefabName_GreenArrowDown = "GreenDownArrow_Root";
    public const string kPrefabName_GameObject_RedTarget = "RedTarget";

    // Daily quest
    public const string kPrefabName_DailyQuest_Ship = "Duzo_Ship";
    public const string kPrefabName_DailyQuest_Rucksack = "QuestGiver_Rucksack";
    public const string kPrefabName_DailyQuest_Rucksack_Bonus = "QuestGiver_Rucksack_Bonus";
    public const string kPrefabName_DailyQuest_ItemTrail_FX = "ItemTrailFX";
    public const string kPrefabName_DailyQuest_ItemHit_FX = "ItemHitFX";

    // Board and world objects
    public const string kPrefabName_LifeFlower2 = "Vuzozuzazed_2";
    public const string kPrefabName_LifeFlower3 = "Vuzozuzazed_3";
    public const string kPrefabName_DragonCrimson1 = "Dragon_Crimson_1_Root";
    public const string kPrefabName_GreenHighlight_Iso = "Highlight_SelectedObject";
    public const string kPrefabName_HighlightCircle_Iso = "Highlight Circle";
    public const string kPrefabName_HighlightRed_Iso = "Highlight_Red1x1";
    public const string kPrefabName_CloudDungeon_Key = "Key_Cloud_Dungeon";
    public const string kPrefabName_CloudDungeon_LockAndClouds = "MysticCloud_LockAndCloudsImage";
    public const string kPrefabName_CloudDungeon_HowToUnlock = "MysticCloud_HowToUnlock";
    public const string kPrefabName_FogPurple = "Fog_Purple";
    public const string kPrefabName_FogGold = "Fog_Gold";
    public const string kPrefabName_Fog_CloudDungeon = "Fog_Cloud_Dungeon";
    public const string kPrefabName_LootOrb1 = "Loot_Orb_1_Root";
    public const string kPrefabName_GroundGrid = "SkewedGrid";
    public const string kPrefabName_Root = "Root";
    public const string kPrefabName_LifeEssence = "Life_Essence_Root";
    public const string kPrefabName_CellSide_BrownRock = "CellSide_BrownRock";
    public const string kPrefabName_Lock = "Lock";
    public const string kPrefabName_CategoryMysteryEggs = "Category_MysteryEggs_Root";
    public const string Super_Egg_Name = "Super_Egg";
    public const string kPrefabName_PurpleStar = "Purple_Star_1";
    public const string kPrefabName_EnemyNexus0 = "Enemy_Spawn_Nexus_0_Root";

    // Interface pieces and floating texts
    public const string kPrefabName_LanguageSelectionItem = "Prefabs/Plume/GameUI/UI_ChooseLanguage_Item";
    public const string kPrefabName_Plume_PremiumCauldron = "PremiumPack_Large";
    public const string kPrefabName_Plume_PremiumDrawnIconGem = "Premium_3_Root";
    public const string kPrefabName_Plume_PremiumLandDrawnIcon = "PremLand1_DialogImg_Root";
    public const string kPrefabName_Plume_Bundle_StarterPackDrawnIcon = "Bundle_StarterPack_UI_Icon";
    public const string kPrefabName_Plume_DiscoveryScrollItem = "Plume_ItemDiscovered_Scroll_Item";
    public const string kPrefabName_Plume_DragonBookScrollItem = "Plume_DragonBook_ScrollItem";
    public const string kPrefabName_Plume_RewardScrollItem = "Plume_RewardMenu_Scroll_Item";
    public const string kPrefabName_WorldMap_StarSet = "MapLevel_StarSet";
    public const string kPrefabName_WorldMap_StarPair = "MapLevel_StarPair";
    public const string kPrefabName_WorldMap_StarPair_v2 = "MapLevel_StarPair_worldv2";
    public const string kPrefabName_HomeInfo_HealLand = "HomeInfo_HealLand";
    public const string kPrefabName_WorldMap_LevelInProgressText = "WorldMapText-InProgress";
    public const string kPrefabName_v2Node_NextNodeFX_Normal = "NextLevel_Normal_Indicator";
    public const string kPrefabName_v2Node_NextNodeFX_Challenge = "NextLevel_Callenge_Indicator";
    public const string kPrefabName_v2Node_NextNodeFX_Devodav = "NextLevel_Devodav_Indicator";
    public const string kPrefabName_Points = "TriPhase_6_Root";
    public const string kPrefabName_DragonPower = "LevelInfo_DragonPowerIcon";
    public const string kPrefabName_Time = "LevelInfo_Time";
    public const string kPrefabName_FogArea = "FloatingTextPro_Fog_Goal";
    public const string kPrefabName_FogArea_CloudDungeon = "FloatingTextPro_CloudDungeon_Fog_Goal";
    public const string kPrefabName_PremiumLand_FogArea = "FloatingTextPro_PremiumLand_Fog_Goal";
    public const string kPrefabName_ObjectLabel1 = "FloatingTextPro_ObjectLabel1";
    public const string kPrefabName_TextInfoNormal_Base = "FloatingTextPro_InfoNormal_";
    public const string kPrefabName_TextDragonPowerUp = "FloatingTextPro_DragonPower_Up";
    public const string kPrefabName_TextEngagementEventCurrency = "FloatingTextPro_EngagementEventCurrency";
    public const string kPrefabName_DragonSleepControl = "Plume_DragonSleepControl";
    public const string kPrefabName_TNS = "Plume_TNS";

    // Particles
    public const string kPrefabName_Particles_HitByLifeParticle = "ParticleRoot_LifeParticleHit";
    public const string kPrefabName_Particles_TileRestored = "ParticleRoot_TileRestored";
    public const string kPrefabName_Particles_MatchLow = "ParticleRoot_MatchLow";
    public const string kPrefabName_Particles_GoalCompleteUI = "ParticleRoot_GoalCompleteUI";
    public const string kPrefabName_Particles_GoalProgressUI = "ParticleRoot_GoalProgressUI";
    public const string kPrefabName_Particles_HarvestActivity = "ParticleRoot_HarvestActivity";
    public const string kPrefabName_Particles_LevelCompleteHeadline = "ParticleRoot_LevelCompleteHeadline";
    public const string kPrefabName_ParticlesDeadLevel = "Particles_DeadLevel";
    public const string kPrefabName_ParticlesLevelNewlyCompleted = "ParticleRoot_MapLoc_Unlocked";
    public const string kPrefabName_ParticlesLevelNewlyCompleted_Mapv2 = "ParticleRoot_MapLoc_Unlocked_JustBurst";
    public const string kPrefabName_ParticlesUnSummon = "ParticleRoot_UnSummon";
    public const string kPrefabName_ParticlesObjectBeingSmashedLooping = "ParticleRoot_ObjectBeingSmashed_Root";
    public const string kPrefabName_ParticlesSmashedWood = "ParticleRoot_Smashed_Wood_Root";
    public const string kPrefabName_ParticlesSmashedRock = "ParticleRoot_Smashed_RockGray_Root";
    public const string kPrefabName_ParticlesTileDeadeningInProgress = "ParticleRoot_TileDeadeningInProgress";
    public const string kPrefabName_ParticlesTileDeadened = "ParticleRoot_TileDeadened";
    public const string kPrefabName_ParticlesLevelDying = "ParticleRoot_LevelIsDying";
    public const string kPrefabName_Particles_HitEnemyWithLifeParticle = "ParticleRoot_LifeParticleHitEnemy";
    public const string kPrefabName_Particles_FogCleared = "ParticleRoot_FogCleared";
    public const string kPrefabName_Particles_FogCleared_CloudDungeon = "ParticleRoot_FogCleared_CloudDungeon";
    public const string kPrefabName_Particles_PremiumFogCleared = "ParticleRoot_PremiumFogCleared";
    public const string kPrefabName_Particles_SpeedUp = "ParticleRoot_SpeedUp";
    public const string kPrefabName_Particles_SellOrTrash = "ParticleRoot_SellOrTrash";
    public const string kPrefabName_Particles_EarthImpact = "ParticleRoot_EarthImpact";
    public const string kPrefabName_Particles_Zzz = "ParticleRoot_Zzz";
    public const string kPrefabName_Particles_ChimneySmoke = "ParticleRoot_ChimneySmoke";
    public const string kPrefabName_Particles_OpenChest1 = "ParticleRoot_OpenChest1";
    public const string kPrefabName_Particles_UserDirectedMonster = "ParticleRoot_UserDirectedAction";
    public const string kPrefabName_Particles_ChestUnlock = "ParticleRoot_ChestUnlock";
    public const string kPrefabName_Particles_NeighborHealBurst = "ParticleRoot_NeighborHealPulse";
    public const string kPrefabName_Particles_WinObjectParticles = "ParticleRoot_WinObject";
    public const string kPrefabName_Particles_LevelLootOrb = "ParticleRoot_LevelLootOrb";
    public const string kPrefabName_Particles_UIStarSlam = "ParticleRoot_StarSlam";
    public const string kPrefabName_Particles_BuildActivity = "ParticleRoot_BuildActivity";
    public const string kPrefabName_Particles_SpawnLife = "ParticleRoot_SpawnLife";
    public const string kPrefabName_Particles_ShopBuyImpact = "ParticleRoot_ShopBuyImpact";
    public const string kPrefabName_Particles_GemExplosion = "ParticleRoot_GemPurchase";
    public const string kPrefabName_Particles_AdRewardImpact = "ParticleRoot_AdRewardImpact";
    public const string kPrefabName_Particles_KeyholeUnlock = "ParticleRoot_KeyholeUnlock_CloudDungeon";
    public const string kPrefabName_Particles_KeyholdPendingUnlock = "ParticleRoot_KeyholePendingMatch";
    public const string kPrefabName_Particles_LightPillars = "ParticleRoot_OpenChest2";
    public const string kPrefabName_Particles_TempleUpgrade = "TempleFX";

    // Currencies
    public const string kPrefabName_Currency_Emblems = "Magic_Coin_1_Root";
    public const string kPrefabName_Currency_Stone = "Stone_1_Root";
    public const string kPrefabName_Currency_Premium = "Premium_1_Root";
    public const string kPrefabName_Currency_Energy = "Energy_1";
    public const string kPrefabName_Currency_StoneOverflow = "Stone_Overflow";
    public const string kPrefabName_Currency_CoinsOverflow = "Magic_Coin_Overflow";
    public const string kPrefabName_Currency_Life = "Icon_Currency_Life";

    // Egg bank and jewelled eggs
    public const string kPrefabName_EggBank = "EggBank";
    public const string kPrefabName_EggBankMystery = "EggBankMystery";
    public const string kPrefabName_DecisionEgg = "JeweledEggDecision";
    public const string kPrefabName_JeweledEgg_RevealFX = "JeweledEgg_RevealFX";
    public const string kPrefabName_DecisionEgg_RevealFX = "DecisionEgg_RevealFX";
    public const string kPrefabName_EggBankMysteryActive_InBankFX = "EggBankMysteryActive_InBankFX";
    public const string kPrefabName_EggBankMysteryCampIdleFX = "EggBankMysteryCampIdleFX";
    public const string kPrefabName_JeweledEggHudHitFX = "JeweledEggHudHitFX";
    public const string kPrefabName_EggBankCampIdleFX = "EggBankCampIdleFX";
    public const string kPrefabName_EggBankHudBounceFX = "EggBankHudBounceFX";
    public const string kPrefabName_JeweledEggCampIdleFX = "JeweledEggCampIdleFX";
}
