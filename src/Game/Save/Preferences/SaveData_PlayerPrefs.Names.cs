/*
 * Gives each preference that travels between devices a fixed number, made from its place in one of
 * two lists. Numbered builds both tables once, from single words, families of names and the names
 * of tutorial steps. The other half of the class walks them to fill a snapshot by number, and to
 * write one back under the names.
 */
namespace Corvalis.Brambleton;

/// <remarks>The numbers stand in players' files: a name may be added at the end, and none may move.</remarks>
public static partial class SaveData_PlayerPrefs
{
    const int FirstInt = 10000;
    /// <summary>
    /// Both tables share the numbers of one snapshot, so those of the integers must stay below
    /// this.
    /// </summary>
    const int FirstString = 20004;

    /// <summary>
    /// The first twelve words take 10000 to 10011; then the families go in turns: MBP_Times_0 is
    /// 10012, MBP_Completed_0 10013, MBP_Times_1 10016. A family's count can't grow, nor a
    /// TutorStep be added inside the range, without moving all that follows. The range leaves out
    /// its last step, and takes a step's value for its position among the values.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> IntValueStrKeyDic = Numbered(FirstInt,
    [
        .. Words("""
            AdRemoved Subscribed. IsFirstPurchase LastVerCode. ET_Index BP_VIPVIP AD_Times_0 AD_Lock_0 AD_Collect_0 MBT_Index
            MBP_Score MBP_VIP
            """),
        .. Families(10, "MBP_Times_", "MBP_Completed_", "MBP_Received_", "MBP_VipReceived_"),
        .. Words("""
            MBP_OpenBefore MBP_BtnClicked MBP_Affordable MBP_LeftPurchased MBP_RightPurchased MBP_UnlockBefore S_MA_Receive
            BeforeUpMapUser FreeHealDP LstWeek LoginDayCount LoginRwd7Idx VLoginRwd30. StarterPack1PayState EgyUsed1Day
            EvtLvHelpSt EvtLvRankHelpSt EvtLvIdx EvtRkCode EvtGoalRwdSt LstEvtLvIdx LstEvtRkCode _game_guide_step
            _game_guide_substep MBP_OldSystem NewComer_Has_Run RR_R_1 RR_R_2 RR_R_3 RR_R_4 RR_R_5 RR_R_6 RR_R_7 FQAM_CR AST268
            """),
        .. Families(7, "AST_PT_", "AST_IC_", "AST_IR_"),
        .. Families(20, "ASS_BT_"),
        .. Words("ASS_TMT ASB_BLP1 ASB_BLP2 ASB_ST ASB_MGT ASB_SB MBP_LTE MBP_NTE MBP_BPPI MBP_NBPUR"),
        .. Enum.GetValues<TutorStep>()[(int)TutorStep.Tip_DemonIsland_EvilFog..(int)TutorStep.SD_Rewards_FirstLevel].Select(step => $"Tutor_{step}"),
        .. Words("IBP_Index IBP_Score IBP_VIP"),
        .. Families(10, "IBP_Times_", "IBP_Completed_", "IBP_Received_", "IBP_VipReceived_"),
        .. Words("""
            IBP_BPPI IES_VT IES_LDT IES_EBT IES_FBE IDS_BCT IDS_DST IDS_RO IUS_IBW IUS_WRT DIM_CDP DIM_HDTT IBP_TE LJ_CFK
            PlayerPrefsDemonIslandSyncKey TEAF_NPM BP_LRTR BP_LOL BP_NST NTTS_FAT NTTS_NFLO NTTS_NFLF AD_DragonPowerRecord
            AD_Accum_ADWatchTimes AD_Accum_RewardGetBits AD_Accum_RewardLoopCount ETN_Index ETN_CO TDN_HP TDN_CNPSS TDN_RRA
            TDN_RRB TDN_RRB ETN_BT MBP_NPTC NewComer_Has_Run2 MBP_UCDF LoginMonth30 MBP_NPT
            """),
    ]);

    /// <summary>
    /// The null holds the place of 20019, so that LstEvEndTime stays 20020.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, string> StringValueStrKeyDic = Numbered(FirstString,
    [
        .. Words("""
            ET_Time AD_Video_0 AD_Watch_0 AD_NewDay_0 MBP_StartTime MBP_TaskGroup LastDay Lst10PayData LLoginDate LoginData30
            Level.HM. HomeDataBfLevel. FLoginDate TtPayUsd1Day EvtLvStartTime
            """),
        null, // was given up
        .. Words("""
            LstEvEndTime MBP_StartTimeN RR_ST ASST ASTUT ASTO ASB_UT ASB_UTED MBP_Reclaim MBP_NReclaim SubscribeUT IBP_StartTime
            IBP_TaskGroup IBP_Reclaim ILET_279 IES_LDLN IES_LDLV IES_ESV IES_ESRT IES_LLDT IUS_LRT IUS_SGI IDS_LSST IDS_THSL
            IDS_TISL IUS_LWR DIM_NCT SITDI_268 S_MA_LRT NTTS_LTN AD_VideoShopRecordTime ETN_Time TDN_FST TDN_LRT
            E_Settled F_Settled MBP_NPET
            """),
    ]);

    /// <summary>
    /// A '\r' is no separator and would stick to a name, so the lists need plain '\n' line ends.
    /// </summary>
    static string[] Words(string text) => text.Split((char[])[' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Names that are numbered themselves, in turns.</summary>
    static IEnumerable<string> Families(int count, params string[] names) =>
        Enumerable.Range(0, count).SelectMany(i => names.Select(name => $"{name}{i}"));

    /// <summary>
    /// Nulls are dropped only after counting, so they use up a number but get no entry. A name that
    /// stands twice, such as TDN_RRB, has two numbers for one preference; taking one out would move
    /// the later ones.
    /// </summary>
    static Dictionary<int, string> Numbered(int first, IEnumerable<string?> names) =>
        names.Index().Where(it => it.Item is not null).ToDictionary(it => first + it.Index, it => it.Item!);
}
