/*
 * Holds the clips of the game in public fields and makes them reachable by field name. FillSlots
 * runs once from OnCreated: it collects the fields by reflection, puts the clips of SoundTable
 * into them and then builds the currency sounds from the result. After that, code reads a field
 * directly, while AudioClipRef and AudioClipBundleRef come with a string and go through the two
 * lookups. The field names are therefore data: whoever renames one must also rename it in
 * SoundTable and wherever it is written as a string, for the compiler does not notice.
 */
using System.Reflection;

namespace Corvalis.Brambleton;

public sealed partial class AudioManager
{
    /// <summary>The places for single clips. An empty one is silent.</summary>
    public SoundClip?
        SFX_CoinTapped, SFX_HighLevelCoinTapped, SFX_BabyTaskCircle, SFX_MonsterCreated, SFX_BurstLifeEssence, SFX_BurstLifeOrb,
        SFX_ReviveDeadLand, SFX_InvalidPlacement, SFX_SelectObject1, SFX_OpenChest_LowLevel, SFX_OpenChest_HighLevel,
        SFX_OpenLootOrb, SFX_EmblemHitsUI, SFX_QuestComplete, SFX_QuestProgressed, SFX_LevelComplete_1, SFX_LevelComplete_2,
        SFX_LevelComplete_3, SFX_LevelComplete_4, SFX_LevelComplete_5, SFX_Points_ActivateBonusPoints,
        SFX_Points_BonusPointsObjectAppears, SFX_Points_MeterTickUp_Bonus, SFX_GaiaStatueAppear_1, SFX_GaiaStatueAppear_2,
        SFX_SpendLow, SFX_SpendMed, SFX_SpendHigh, SFX_SpendEpic, SFX_WorldLevelUnlock, SFX_ButtonClick1, SFX_ButtonUnClick1,
        SFX_WinScreenTickUps, SFX_WinNewFastTime, SFX_WinNewHighScore, SFX_Defeated_CameraRumble, SFX_Defeated_BannerAppears,
        SFX_TileKilled, SFX_SummonDragon, SFX_UnSummonDragon, SFX_EnemyChannelMagic_LOOP, SFX_EnemyDarkMagicShoot,
        SFX_EnemyDarkMagicHit, SFX_DragonFireballBurn_LOOP, SFX_FogAreaCompleted, SFX_FogUnitCleared, SFX_RefillEnergy,
        SFX_MonsterUserDirectedActionDrop, SFX_TargetEnemy, SFX_Appear_HeroObject, SFX_Appear_HighLevelObject,
        SFX_Appear_EggChest, SFX_Appear_EggVault, SFX_Appear_RainCloud, SFX_Open_EggChest, SFX_Open_EggVault, SFX_Tap_DragonGem,
        SFX_FindSecret, SFX_SuperTap, SFX_Unlock, SFX_Tap_Riches, SFX_LockInFreeRewards, SFX_ActivateNeighborHealer,
        SFX_ActivateNeighborHealerWoosh, SFX_MakeWinMatch, SFX_OpenTomeTip, SFX_StarImpact, SFX_SellKaching, SFX_CreepySting,
        SFX_AllLandHealed, SFX_ScatterBones, SFX_PremiumPurchased, SFX_BuyFromShop, SFX_GotLevelProgressReward,
        SFX_T2DragonAppear, SFX_CoinAppear1, SFX_CoinAppear2, SFX_CoinAppear3, SFX_CoinAppear4, SFX_StoneAppear1,
        SFX_StoneAppear2, SFX_StoneAppear3, SFX_GemAppear, SFX_SpecialMatch1, SFX_SpecialMatch2, SFX_SpecialMatch3,
        SFX_CaptureFloatingThing, SFX_TapPurpleStar1, SFX_TapPurpleStar2, SFX_TapPurpleStar3, SFX_SpeedUpBuild, SFX_WakeDragons,
        SFX_ShowNeedChalices, SFX_ItemTrashed, SFX_JustDiscoveredItem, SFX_BuildingFinished, SFX_CollectDailyGems,
        SFX_MonsterEnterHome, SFX_MonsterExitHome, SFX_GotAllStarsOnWinScreen, SFX_StarAppearsOnWinScreen_Star1,
        SFX_StarAppearsOnWinScreen_Star2, SFX_StarAppearsOnWinScreen_Star3, SFX_StarAppearsOnWinScreen_SupplementImpact,
        SFX_EmptyStarAppearsOnWinScreen, SFX_DiscoverNewObjectReveal, SFX_DiscoverNewDragonReveal, SFX_ObjectGrowsOrMiscAppears,
        SFX_OptionToggleOn, SFX_OptionToggleOff, SFX_OtherSettingTriggered, SFX_PopHighLevelLootOrb, SFX_SelectSecretLevel,
        SFX_OpenSpecialMenu, SFX_DestroyDemonGate, SFX_SpawnHeal1, SFX_SpawnHeal2, SFX_SpawnHeal3, SFX_SpawnHeal4,
        SFX_SpawnHeal5, SFX_HomeStarCountIncreased, SFX_GotWatchAdReward, SFX_Moon_MatchFruit_1, SFX_Moon_MatchFruit_2,
        SFX_Moon_MatchFruit_3, SFX_Moon_MatchFruit_4, SFX_Moon_MatchObject_1, SFX_Moon_MatchObject_2, SFX_Moon_MatchObject_3,
        SFX_Moon_MatchObject_4, SFX_Moon_GachaHit, SFX_Moon_GachaOpen, SFX_Moon_GaugeUp, SFX_Moon_HarvestFruit,
        SFX_Moon_RewardObtained, SFX_TempleUpgrade, SFX_Duzo_TapGiveButton, SFX_Duzo_ItemHitsShip, SFX_Duzo_TapCollectReward,
        SFX_Duzo_QuestConditionComplete, SFX_VictoryChestHitsHUD, SFX_VictoryChest_TapUnlock, SFX_VictoryChest_TapCollect,
        SFX_VictoryChest_UnlockNow, SFX_VictoryChest_TimerHitsZero, SFX_Challenge_OutOfTime, SFX_Challenge_TimeAdded,
        SFX_Challenge_ExitFail, SFX_Challenge_DoubleReward, SFX_ShowChallengeRewards, SFX_DupeAppears, SFX_DupeGlassCracks_1,
        SFX_DupeGlassCracks_2, SFX_DupeGlassShatters, SFX_TapGenerator, SFX_CreateHighLevelMatch, SFX_StartPuzzleLevel,
        SFX_PuzzleLevelNoMovesLeft, SFX_BuyLives, SFX_TapABoostButton, SFX_BuyBoost, SFX_UseBomb, SFX_UseShovel, SFX_UseSwapper,
        SFX_PuzzleLevelComplete, SFX_MovedUpInLeaderboard, SFX_PressSpinButton, SFX_WheelTick, SFX_WheelStop,
        SFX_WheelPremiumStopped, SFX_WheelGotPremiumWheel, SFX_WheelCollectNormalReward, SFX_WheelCollectPremiumReward,
        SFX_EventOverCollectReward, SFX_PointsEarned_Short_1, SFX_PointsEarned_Short_2, SFX_PointsEarned_Medium,
        SFX_PointsEarned_Long_1, SFX_PointsEarned_Long_2, SFX_MasteryLevelUp, SFX_Friend_Profile_SelectPortrait,
        SFX_Friend_Profile_Save, SFX_Friend_Profile_ProfanityFound, SFX_Friend_TextEntryCharacter, SFX_Friend_SendGift,
        SFX_Friend_CollectGift, SFX_Friend_TapInvite, SFX_Friend_List_EditOn, SFX_Friend_List_EditOff, SFX_Friend_ShowHideFriend,
        SFX_Friend_ListEditSave, SFX_Friend_SocialDragonProgress, SFX_Friend_SocialDragonGet, SFX_Friend_Search_X,
        SFX_Friend_SearchTriggered, SFX_Friend_AddFriend, SFX_Friend_AcceptFriend, SFX_Friend_MapToggleGroupExpand,
        SFX_DevodavTowerHitByEnergyFull, SFX_DevodavTowerHitByEnergy, SFX_DevodavTowerDestroyed,
        SFX_DevodavTowerTappedByPlayer_Overlay1, SFX_CampNodeHeal, SFX_ZezoAppearFirstLevel, SFX_Celebrate_CampUnlocked,
        SFX_Celebrate_FirstDragon_AnimationAudio, SFX_Celebrate_FirstDragon, SFX_Celebrate_FirstDragon_NameComplete,
        SFX_Celebrate_DuzoSaved_AnimationAudio, SFX_Celebrate_DuzoSaved_PostAnimation, SFX_Celebrate_LevelRewardsUnlocked,
        SFX_Celebrate_QuestsUnlocked, SFX_MajorCelebration_1, SFX_MediumCelebration_1, SFX_MediumCelebration_2,
        SFX_MediumCelebration_3, SFX_MediumCelebration_4, SFX_MediumCelebration_5, SFX_MediumCelebration_6,
        SFX_MediumCelebration_7, SFX_MediumCelebration_8, SFX_ShortCelebration_1, SFX_ShortCelebration_2, SFX_ShortCelebration_3,
        SFX_ShortCelebration_4, SFX_ShortCelebration_5, SFX_SpecialSting_1, SFX_SpecialSting_2, BuyingEggBankContents,
        ConfirmEggDecision, DecisionEggOpened, JeweledEggAppears, JeweledEggBounce, JeweledEggCollectedFinal,
        JeweledEggCollected, OpenedEggBank, SelectedEgg, SplitOpenJeweledEggShort, SFX_ForceDragonsWakeUp,
        SFX_ForceDragonsGoToSleep, SFX_EnoughToHelpFriend, SFX_NotEnoughToHelpFriend, SFX_BellTap;

    /// <summary>The places for bundles, from which one clip is picked at a time.</summary>
    public SoundClip[]?
        SFX_Bundle_Match3_Object, SFX_Bundle_LifeParticleHit, SFX_Bundle_WinQualityStamps, SFX_Bundle_EnemyChamberDarkMagic,
        SFX_Bundle_EnemyDies, SFX_Bundle_DragonFireballChambered, SFX_Bundle_DragonFireballShoot, SFX_Bundle_DragonFireballHit,
        SFX_Bundle_PageFlipSound, SFX_Bundle_SpecialMatchMade, SFX_Bundle_EnemyLaugh, SFX_Bundle_EnemyAppear,
        SFX_Bundle_BuildSwoop, SFX_Bundle_HarvestSwoop, SFX_Bundle_DropFromCarryHitGround, SFX_Bundle_DevodavTowerDamaged,
        SFX_Bundle_ZezoAppear_Fireworks, SFX_Bundle_ModularPointsBanked;

    /// <summary>What is heard when a currency flies into its bar.</summary>
    public Dictionary<CurrencyID, SoundClip?> CurrencyHitUI_SFX = [];

    /// <summary>
    /// Maps a field's name to its description, not to its clip, so a lookup reads what the field
    /// holds at that moment. It is empty until FillSlots has run, and until then each lookup by
    /// name ends in the error.
    /// </summary>
    Dictionary<string, FieldInfo> _slots = [];

    /// <summary>
    /// Null can mean two things here: the name is no slot for a single clip, which is logged, or
    /// the slot exists but has no clip, which is not. AudioClipRef keeps only a clip that was
    /// found, and asks again at the next access after a null.
    /// </summary>
    public SoundClip? GetClipByVariableName(string variableName)
    {
        // The type is compared before the cast, so the name of a bundle slot, such as
        // SFX_Bundle_EnemyDies, leads to the error below and not to an InvalidCastException.
        if (_slots.GetValueOrDefault(variableName) is { } slot && slot.FieldType == typeof(SoundClip)) return (SoundClip?)slot.GetValue(this);
        EngineLog.Error(
            $"Could not get audio clip variable via variable name with reflection in AudioManager. Trying to find variable: {variableName}");
        return null;
    }

    /// <summary>
    /// The counterpart for arrays, with the same two meanings of null. The array is handed out
    /// itself and not copied, which matters to AudioBundle: it knows a bundle by its reference, so
    /// callers that got it by name share one sequence with those that read the field.
    /// </summary>
    public SoundClip[]? GetBundleByVariableName(string variableName)
    {
        // The name of a single clip fails this test and is logged, even though the slot exists.
        if (_slots.GetValueOrDefault(variableName) is { } slot && slot.FieldType == typeof(SoundClip[])) return (SoundClip[]?)slot.GetValue(this);
        EngineLog.Error(
            $"Could not get audio clip bundle variable via variable name with reflection in AudioManager. Trying to find variable: {variableName}");
        return null;
    }

    /// <summary>
    /// Must run before anything is looked up or played from a slot. A slot without a row in
    /// SoundTable stays null, and PlayAt passes over null without a sound.
    /// </summary>
    void FillSlots()
    {
        // ToDictionary throws on a duplicate key, but a class cannot declare two fields of one
        // name.
        _slots = SlotFields().ToDictionary(slot => slot.Name);
        // A row whose name is no slot is skipped here; AudioPlayer takes up those rows under their
        // own names. A single slot gets the first clip of its row and ignores the rest. A bundle
        // gets the steps of all clips in one flat array: a row of two clips with two and three
        // steps becomes a bundle of five, in that order.
        foreach (var (name, clips) in SoundTable.Players)
            if (_slots.TryGetValue(name, out var slot))
                slot.SetValue(this, slot.FieldType == typeof(SoundClip) ? clips[0] : clips.SelectMany(clip => clip.Steps).ToArray());
        // Only these four currencies get an entry. Reading another one by index throws, so a
        // caller that may have any currency should use TryGetValue.
        CurrencyID[] flying = [CurrencyID.Emblems, CurrencyID.Stone, CurrencyID.Premium, CurrencyID.Energy];
        // This has to follow the loop above, because the value of SFX_EmblemHitsUI is copied:
        // earlier it would still be null for all four, and a later change of that field does not
        // reach the dictionary.
        CurrencyHitUI_SFX = flying.ToDictionary(currency => currency, _ => SFX_EmblemHitsUI);
    }

    /// <summary>
    /// GetFields without flags returns public fields only, so a slot must be public to be found;
    /// Volume and CurrencyHitUI_SFX drop out by their type. AudioPlayer uses the same list to tell
    /// which names are not its own. A new array slot also needs "Bundle" in its name, and a single
    /// one must not have it, since AudioClipBundleRef chooses between the two lookups by that word.
    /// </summary>
    public static IEnumerable<FieldInfo> SlotFields() =>
        typeof(AudioManager).GetFields().Where(field => field.FieldType == typeof(SoundClip) || field.FieldType == typeof(SoundClip[]));
}
