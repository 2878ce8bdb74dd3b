/*
 * Names the preferences in which films at home and their gifts are remembered.
 */
namespace Corvalis.Brambleton;

/// <remarks>Gifts for films at home.</remarks>
public static partial class Consts
{
    public const string Key_WatchVideoRewardOneDay = "WVROD";
    public const string AD_VideoReward = "AD_Video_";
    /// <summary>
    /// Takes the gift's number, as in AD_Times_3, which ForgetOldGifts deletes.
    /// </summary>
    public const string AD_VideoRewardTimes = "AD_Times_";
    public const string AD_VideoRewardUnlock = "AD_Lock_";
    public const string AD_VideoRewardCollected = "AD_Collect_";
    public const string AD_VideoRewardNewDayUpdate = "AD_NewDay_";
}
