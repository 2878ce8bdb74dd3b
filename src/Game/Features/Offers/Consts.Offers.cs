/*
 * Names the keys under which offers store counters, flags and dates through Prefs, LocalDB and
 * DateForm. Buttons, windows and purchase handlers meet in them: a handler stores that a pack is
 * paid for, and the button and its window read it there. Two keys with one text would share a
 * value, and a changed text leaves behind what was stored under the former one.
 */
namespace Corvalis.Brambleton;

/// <remarks>What was offered to the player, and what he has bought of it. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    /// <summary>What has shown itself last.</summary>
    public const string Offer_Latest = "Offer_Latest";

    /// <summary>What the latest merge has made of which there is more, and whether of five.</summary>
    public const string RP_Merged = "RP_Merged", RP_MergedFive = "RP_Five";

    public const string ET_ItemBuyIndex = "ET_Index";
    public const string ET_DayTime = "ET_Time";
    public const string ETN_ItemBuyIndex = "ETN_Index";
    public const string ETN_DayTime = "ETN_Time";
    public const string ETN_CanOpen = "ETN_CO";
    public const string ETN_BuyTimes = "ETN_BT";

    public const string EG_LastTime = "EG_Time";
    /// <summary>
    /// The stored text ends in 2; the plain one belongs to the next constant, so neither may be
    /// changed to fit its name.
    /// </summary>
    public const string PP_Progress = "PP_Progress2";
    public const string PP_Progress_Old = "PP_Progress";
    public const string PP_LastType = "PP_LT";
    public const string PP_LastBillingID = "PP_LB";

    public const string BPack_BuyTimes_A = "BPack_BuyA";
    public const string BPack_BuyTimes_B = "BPack_BuyB";
    public const string BPack_BuyTimes_C = "BPack_BuyC";
    public const string BPack_BuyTimes_D = "BPack_BuyD";
    public const string BPack_BuyTimes_E = "BPack_BuyE";
    public const string BPack_UpdateTime = "BPack_BT";
    public const string BPack_Pop = "BPack_P";
    public const string BPack_BuyType = "BPack_BType";

    public const string ThreeDays_LastTime = "TD_LT";
    public const string ThreeDays_HasPaid = "TD_HP";
    public const string ThreeDays_LastReceiveTime = "TD_RT";
    public const string ThreeDays_BuyTime = "TD_BT";
    public const string ThreeDays_ReceiveIndex1 = "TD_RI1";
    public const string ThreeDays_ReceiveIndex2 = "TD_RI2";
    public const string ThreeDays_ReceiveIndex3 = "TD_RI3";
    public const string ThreeDays_CountBuyTime = "TD_CBT";
    /// <summary>
    /// Two purchases of type 1 lead to type 2. NextType zeroes this when it goes back, but not the
    /// next key, which counts the same purchases for analytics.
    /// </summary>
    public const string ThreeDays_CountBuyTimePlus = "TD_CBTP";
    public const string ThreeDays_CountBuyTimePlus_TrackEvent = "TD_CBTP_TE";
    public const string ThreeDays_CountBuyTimePlus2_TrackEvent = "TD_CBTP2_TE";
    /// <summary>
    /// Weeks in a row without buying type 2: the first stores 1 and keeps type 2, the second
    /// reaches 2, stores 0 and goes back to type 1.
    /// </summary>
    public const string ThreeDays_NotBuyTimesPlus2 = "TD_NBTP2";
    /// <summary>
    /// Index into ThreeDayPacks.Ids and, times three, into the rewards: type 1 is pack 424 with
    /// rewards 3 to 5.
    /// </summary>
    public const string ThreeDays_TypeIndex = "TD_TI";
    public const string ThreeDays_PipThisTime = "TD_PTT";
    public const string ThreeDaysNewbie_FirstShowTime = "TDN_FST";
    public const string ThreeDaysNewbie_HasPaid = "TDN_HP";
    public const string ThreeDaysNewbie_LastReceiveTime = "TDN_LRT";
    public const string ThreeDaysNewbie_CheckNewPlayerShouldShow = "TDN_CNPSS";
    /// <summary>
    /// NextDay is the first of these three that isn't set, so they stand in the order of the days;
    /// the last one ends the offer.
    /// </summary>
    public const string ThreeDaysNewbie_RewardReceivedA = "TDN_RRA";
    public const string ThreeDaysNewbie_RewardReceivedB = "TDN_RRB";
    public const string ThreeDaysNewbie_RewardReceivedC = "TDN_RRC";

    public const string DeluxeOptionalChest_CountBuyTime = "DOC_CBT_";
    public const string DeluxeChest_Enable = "DC_Enable";
    public const string DeluxeChest_Show = "DC_Show";
    public const string DeluxeChest_Click = "DC_Click";
    public const string DeluxeChest_BigClick = "DC_BClick";
    public const string DeluxeChest_BigBuy = "DC_BBuy";

    public const string BillingGroup_NewBlackFriday = "BG_NBF";
    public const string BlackFriday_BuyTimes_ = "BFBT_";
    public const string BlackFriday_StartTime = "BFST268";
    public const string AnniversaryBilling_UpdateTime = "ASB_UT";
    public const string AnniversaryBilling_UpdateTimeEveryDay = "ASB_UTED";
    public const string AnniversaryBilling_BuyLimitPay1 = "ASB_BLP1";
    public const string AnniversaryBilling_BuyLimitPay2 = "ASB_BLP2";
    /// <summary>
    /// Counts from 1, and 0 is no choice: 2 means the visitor at index 1.
    /// </summary>
    public const string AnniversaryBilling_SelectedType = "ASB_ST";
    /// <summary>
    /// The favourite sets it to 1, a consolation adds 1, and a multiple of three makes the next
    /// small box sure: 1, 2, 3, then the favourite.
    /// </summary>
    public const string AnniversaryBilling_MinimumGuaranteeTimes = "ASB_MGT";
    public const string AnniversaryBilling_ShopBuy = "ASB_SB";
    public const string AnniversaryBilling_ElfPackPip = "ASB_EPP";
    public const string AnniversaryBilling_ValueElfPackPip = "ASB_VEPP";
    public const string AnniversaryBilling_ElfShopPip = "ASB_ESP";
    public const string AnniversaryBilling_ElfShopCost = "ASB_ESC";

    public const string U_Interval = "U_";
}
