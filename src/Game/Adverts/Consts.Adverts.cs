namespace Corvalis.Brambleton;

/// <remarks>What the player has watched, and what that has brought him. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    // ---- The daily videos ----

    public const string AD_VideoReward = "AD_Video_";
    public const string AD_VideoRewardTimes = "AD_Times_";
    public const string AD_VideoRewardUnlock = "AD_Lock_";
    public const string AD_VideoRewardWatched = "AD_Watch_";
    public const string AD_VideoRewardCollected = "AD_Collect_";
    public const string AD_VideoRewardNewDayUpdate = "AD_NewDay_";
    public const string AD_VideoShopRecordTime = "AD_VideoShopRecordTime";
    public const string AD_DragonPowerRecord = "AD_DragonPowerRecord";
    public const string AD_Accum_ADWatchTimes = "AD_Accum_ADWatchTimes";
    public const string AD_Accum_RewardGetBits = "AD_Accum_RewardGetBits";
    public const string AD_Accum_RewardLoopCount = "AD_Accum_RewardLoopCount";

    // ---- Those of events and festivals ----

    public const string E_AD_VideoReward = "E_AD_Video_";
    public const string E_AD_VideoRewardTimes = "E_AD_Times_";
    public const string E_AD_VideoRewardUnlock = "E_AD_Lock_";
    public const string E_AD_VideoRewardWatched = "E_AD_Watch_";
    public const string E_AD_VideoRewardCollected = "E_AD_Collect_";
    public const string E_AD_VideoRewardNewDayUpdate = "E_AD_NewDay_";
    public const string F_AD_VideoReward = "F_AD_Video_";
    public const string F_AD_VideoRewardTimes = "F_AD_Times_";
    public const string F_AD_VideoRewardUnlock = "F_AD_Lock_";
    public const string F_AD_VideoRewardWatched = "F_AD_Watch_";
    public const string F_AD_VideoRewardCollected = "F_AD_Collect_";
    public const string F_AD_VideoRewardNewDayUpdate = "F_AD_NewDay_";

    // ---- Work without a rest, the balloon, the chest, and the baby's tasks ----

    public const string AD_BabyTask = "AD_BabyTask";
    public const string AD_UnlimitedWork = "AD_Unlimit_";
    public const string AD_UnlimitedWorkStart = "AD_Unlimit_Start";
    public const string AD_UnlimitedWorkEnd = "AD_Unlimit_End";
    public const string AD_VideoBalloon = "AD_Balloon_";
    public const string AD_VideoBalloonWatchTime = "AD_Balloon_Time";
    public const string AD_VideoChest = "AD_Chest_";
    public const string AD_VideoChestWatchTime = "AD_Chest_Time";
    public const string AD_VideoChestWatched = "AD_Chest_Watch";
    public const string AD_VideoChestCollected = "AD_Chest_Collect";
    public const string AD_VideoChestID = "AD_Chest_ID";

    // ---- A second one of what was merged ----

    public const string VD_AllowShow = "VD_Allow";
    public const string VD_TimesLeft = "VD_Left";
    public const string VD_Overtime = "VD_Overtime";
    public const string VD_SaleCount = "VD_Sale";
    public const string VD_ScoreNeeded = "VD_Score";
    public const string VD_Saved_ScoreNeeded = "VD_SaveScore";
    public const string VD_Saved_TimesLeft = "VD_SaveLeft";

    // ---- Land that an advert opens ----

    public const string PlayerPrefs_PremiumLand1_AdDay = "PremiumLand1_AdDay";
    public const string PlayerPrefs_PremiumLand2_AdDay = "PremiumLand2_AdDay";
    public const string PlayerPrefs_PremiumLand3_AdDay = "PremiumLand3_AdDay";
    public const string PlayerPrefs_PremiumLand0_AdDay = "PremiumLand0_AdDay";
}
