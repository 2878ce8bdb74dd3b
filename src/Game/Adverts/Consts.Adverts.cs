namespace Corvalis.Brambleton;

/// <remarks>What the player has watched, and what that has brought him. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    // ---- The daily videos ----

    public const string AD_VideoRewardWatched = "AD_Watch_";
    public const string AD_VideoShopRecordTime = "AD_VideoShopRecordTime";
    public const string AD_DragonPowerRecord = "AD_DragonPowerRecord";
    public const string AD_Accum_ADWatchTimes = "AD_Accum_ADWatchTimes";
    public const string AD_Accum_RewardGetBits = "AD_Accum_RewardGetBits";
    public const string AD_Accum_RewardLoopCount = "AD_Accum_RewardLoopCount";

    // ---- Work without a rest, the balloon, the chest, and the baby's tasks ----

    public const string AD_UnlimitedWork = "AD_Unlimit_";
    public const string AD_UnlimitedWorkStart = "AD_Unlimit_Start";
    public const string AD_UnlimitedWorkEnd = "AD_Unlimit_End";
    public const string AD_UnlimitedWorkIdle = "AD_Unlimit_Idle";
    public const string AD_VideoBalloon = "AD_Balloon_";
    public const string AD_VideoBalloonWatchTime = "AD_Balloon_Time";

    // ---- Land that an advert opens ----

    public const string PlayerPrefs_PremiumLand1_AdDay = "PremiumLand1_AdDay";
    public const string PlayerPrefs_PremiumLand2_AdDay = "PremiumLand2_AdDay";
    public const string PlayerPrefs_PremiumLand3_AdDay = "PremiumLand3_AdDay";
    public const string PlayerPrefs_PremiumLand0_AdDay = "PremiumLand0_AdDay";
}
