/*
 * Names under which the island's state is kept, such as the flag DIM_CompleteDragonPower that the
 * console command OpenIsland sets. The code uses the constant, while the short string is what is
 * looked up, so a changed string no longer finds what was stored under the old one. Each string
 * must differ from all the others, and the prefix before the first letters keeps the groups apart:
 * IDS_DST and DIM_DST are two different things.
 */
namespace Corvalis.Brambleton;

/// <remarks>How things stand on the island. A name that ends in an underscore takes a number after it.</remarks>
public static partial class Consts
{
    // ---- The daily videos ----

    public const string D_AD_VideoReward = "D_AD_Video_";
    /// <summary>
    /// The number goes straight after the underscore: 3 makes "D_AD_Times_3". Without it, all the
    /// videos would share one entry.
    /// </summary>
    public const string D_AD_VideoRewardTimes = "D_AD_Times_";
    public const string D_AD_VideoRewardUnlock = "D_AD_Lock_";
    public const string D_AD_VideoRewardWatched = "D_AD_Watch_";
    public const string D_AD_VideoRewardCollected = "D_AD_Collect_";
    public const string D_AD_VideoRewardNewDayUpdate = "D_AD_NewDay_";

    // ---- Energy and the lucky draw ----

    public const string IES_VideoTimes = "IES_VT";
    public const string IES_LuckyDrawTimes = "IES_LDT";
    public const string IES_EnergyBuyTimes = "IES_EBT";
    /// <summary>
    /// This and the next belong to one list and differ only in their last letter.
    /// </summary>
    public const string IES_LuckyDrawListNum = "IES_LDLN";
    public const string IES_LuckyDrawListValue = "IES_LDLV";
    public const string IES_EnergyShopVideoID = "IES_ESV";
    public const string IES_EnergyShopRefreshTime = "IES_ESRT";
    /// <summary>
    /// One letter more than the number of draws, IES_LDT; the two are easily mixed up.
    /// </summary>
    public const string IES_LastLuckyDrawTime = "IES_LLDT";
    public const string IES_FirstBuyEnergy = "IES_FBE";

    // ---- The shop ----

    public const string IUS_LastRefreshTime = "IUS_LRT";
    public const string IUS_SaveGroupItems = "IUS_SGI";
    public const string IUS_LastWeekReceived = "IUS_LWR";
    public const string IUS_IsBuyWeek = "IUS_IBW";
    public const string IUS_WeekReceivedTimes = "IUS_WRT";

    // ---- The ship ----

    public const string IDS_BuyCapTimes = "IDS_BCT";
    public const string IDS_LastSendShipTime = "IDS_LSST";
    /// <summary>
    /// Each direction has its own list, so a cargo for home and one for the island don't overwrite
    /// each other.
    /// </summary>
    public const string IDS_ToHomeShipList = "IDS_THSL";
    public const string IDS_ToIslandShipList = "IDS_TISL";
    public const string IDS_DemonShipType = "IDS_DST";
    public const string IDS_ReceivedOnce = "IDS_RO";

    // ---- Castles, fogs, horns and offers ----

    public const string DIM_NextCastleTime = "DIM_NCT";
    /// <summary>
    /// Setting this flag is all that OpenIsland does.
    /// </summary>
    public const string DIM_CompleteDragonPower = "DIM_CDP";
    public const string DIM_HornDropTimesToday = "DIM_HDTT";
    public const string DIM_WorkdayShowTime = "DIM_WST";
    public const string DIM_WorkdayShowIndex = "DIM_WSI";
    public const string DIM_WorkdayShowBuy = "DIM_WSB";
    /// <summary>
    /// The small o sets it apart from DIM_WST, the time above; the other offers do the same.
    /// </summary>
    public const string DIM_WorkdayShowToday = "DIM_WSTo";
    /// <summary>
    /// Weekend and workday shorten to the same letters, so the four weekend strings end in 2.
    /// Without it both offers would share their state.
    /// </summary>
    public const string DIM_WeekendShowTime = "DIM_WST2";
    public const string DIM_WeekendShowIndex = "DIM_WSI2";
    public const string DIM_WeekendShowBuy = "DIM_WSB2";
    public const string DIM_WeekendShowToday = "DIM_WSTo2";
    public const string DIM_DailyShowTime = "DIM_DST";
    public const string DIM_DailyShowBuy = "DIM_DSB";
    public const string DIM_DailyShowToday = "DIM_DSTo";
    public const string DIM_QuickShowTime = "DIM_QST";
    public const string DIM_QuickShowBuy = "DIM_QSB";
    public const string DIM_QuickShowToday = "DIM_QSTo";
    /// <summary>
    /// Written with an e because DIM_WST already belongs to the workday offer.
    /// </summary>
    public const string DIM_WorkerShowToday = "DIM_WeST";
    public const string DIM_OnceValueToday = "DIM_OVT";
    public const string DIM_HornMapOwned = "DIM_HMO";
    public const string DIM_FreeDig = "DIM_FD";
    public const string DIM_LivingCellCount = "DIM_LCC";
    public const string DIM_FogAreaBuild = "DIM_FAB";
    public const string DIM_FogAreaHorn = "DIM_FAH";
    public const string DIM_TrackEventTime = "DIM_TET";

    // ---- Visits ----

    public const string IslandLastEnterTime = "ILET_279";

    // ---- Templates ----

    public const string SceneHome_DemonIslandTip = "SceneHome_DemonIslandTip";
}
