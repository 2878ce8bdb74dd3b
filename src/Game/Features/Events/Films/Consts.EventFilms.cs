/*
 * Names what is remembered of film gifts, with E_ for events and F_ for festivals, so that one can
 * be forgotten without the other. EventVideoSlot passes each set of six to VideoKeys by position;
 * as all are strings, the compiler wouldn't notice two that were swapped there.
 */
namespace Corvalis.Brambleton;

/// <remarks>Gifts for films at events, and at festivals.</remarks>
public static partial class Consts
{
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
}
