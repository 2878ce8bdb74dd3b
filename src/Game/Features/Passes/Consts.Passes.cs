/*
 * Names the keys under which the state of the passes is stored, as BuyDLC and TakePass do through
 * Prefs. The strings are what is saved, not the names of the constants: a constant can be renamed,
 * but a changed string no longer finds what players have stored. Two keys with the same string
 * would overwrite each other.
 */
namespace Corvalis.Brambleton;

/// <remarks>How far the player is in his passes. A name that ends in an underscore takes a number after it.</remarks>
public static partial class Consts
{
    // ---- The pass of the month ----

    public const string BP_BuyDLC = "BP_DLC";
    /// <summary>
    /// BuyDLC sets this to 1 for the golden prize and BP_BuyDLC for the other.
    /// </summary>
    public const string BP_BuyVipDLC = "BP_VIPDLC";
    /// <summary>
    /// Set to 1 by TakePass for the great pass only; the golden pass leaves it alone.
    /// </summary>
    public const string BP_BuyVipVip = "BP_VIPVIP";
    public const string BP_InfoBar = "BPIB";
    public const string BP_ResetTime = "BPRT";
    /// <summary>
    /// Claiming any prize sets this back to 0, within the same deal that gives the prize.
    /// </summary>
    public const string BP_LevelRewardTipReady = "BP_LRTR";
    public const string BP_LastOpenLevel = "BP_LOL";
    public const string BP_NewSeasonTip = "BP_NST";
    public const string BP_NextLevel = "BP_NL";
    public const string BP_NextTimes = "BP_NT";

    // ---- The pass of the week ----

    public const string MBP_BPIndex = "MBT_Index";
    public const string MBP_BPScore = "MBP_Score";
    public const string MBP_StartTime = "MBP_StartTime";
    public const string MBP_TaskGroup = "MBP_TaskGroup";
    public const string MBP_VIPBuy = "MBP_VIP";
    /// <summary>
    /// Needs its number: with 3 the key is MBP_Times_3. The three prefixes below work the same way.
    /// </summary>
    public const string MBP_ItemTimes = "MBP_Times_";
    public const string MBP_ItemCompleted = "MBP_Completed_";
    public const string MBP_ItemReceived = "MBP_Received_";
    public const string MBP_ItemVipReceived = "MBP_VipReceived_";
    public const string MBP_OpenBefore = "MBP_OpenBefore";
    public const string MBP_VIPAffordable = "MBP_Affordable";
    public const string MBP_GiftLeftPurchased = "MBP_LeftPurchased";
    public const string MBP_GiftRightPurchased = "MBP_RightPurchased";
    /// <summary>
    /// The SmallPass command sets this to 1 before it forces Initialize.
    /// </summary>
    public const string MBP_UnlockBefore = "MBP_UnlockBefore";
    public const string MBP_OldSystem = "MBP_OldSystem";
    /// <summary>
    /// A separate entry from MBP_StartTime: writing one leaves the other as it was.
    /// </summary>
    public const string MBP_StartTime_New = "MBP_StartTimeN";
    public const string MBP_Reclaim = "MBP_Reclaim";
    public const string MBP_LeafTrackEvent = "MBP_LTE";
    public const string MBP_NewTrackEvent = "MBP_NTE";
    public const string MBP_NewReclaim = "MBP_NReclaim";
    public const string MBP_BPPlusIndex = "MBP_BPPI";
    public const string MBP_NewBPUpdateReady = "MBP_NBPUR";
    public const string MBP_NewPlayerType = "MBP_NPT";
    public const string MBP_NewPlayerType_Cloud = "MBP_NPTC";
    public const string MBP_NewPlayerEndTime = "MBP_NPET";
    public const string MBP_UseCloudDataFlag = "MBP_UCDF";

    public const string DiamondShop_Pip = "DS_Pi";
    public const string DiamondShop_Time_ = "DST_";
}
