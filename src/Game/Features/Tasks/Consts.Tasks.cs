namespace Corvalis.Brambleton;

/// <remarks>How far the player is in his tasks. A name that ends in an underscore takes a number after it.</remarks>
public static partial class Consts
{
    // ---- The tasks of the day ----

    public const string DT_ItemTimes = "DT_Times_";
    public const string DT_ItemCompleted = "DT_Completed_";
    public const string DT_ItemReceived = "DT_Received_";
    public const string DT_ChestIndex = "DT_ChestIndex";
    public const string DT_ChestReceiveTime = "DT_ChestTime";
    public const string DT_TaskGroupIndex = "DT_GroupIndex";
    public const string DT_LastUpdateTime = "DT_LastUT";
    public const string DailyQuest_OpenThisTime = "DQ_OTT";
    public const string DailyQuest_BuyVipTime = "DQ_BVT";

    // ---- The first steps at home ----

    public const string NTTS_LastTaskName = "NTTS_LTN";
    public const string NTTS_FinishAllTask = "NTTS_FAT";
    public const string NTTS_NotFinishedLevelOne = "NTTS_NFLO";
    public const string NTTS_NotFinishedLevelFour = "NTTS_NFLF";

    // ---- The quiz of the week ----

    public const string FunQAManager_StartTime = "FQAM_ST";
    public const string FunQAManager_Index = "FQAM_I";
    public const string FunQAManager_GetReward = "FQAM_GR";
    public const string FunQAManager_GetFinish = "FQAM_GF";
    public const string FunQAManager_CamboReward = "FQAM_CR";
    public const string FunQAManager_GetCamboReward1 = "FQAM_GCR1";
    public const string FunQAManager_GetCamboReward2 = "FQAM_GCR2";
    public const string FunQAManager_GetCamboReward3 = "FQAM_GCR3";
    public const string FunQAManager_QuestionID = "FQAM_QID";
    public const string FunQAManager_OrderSort = "FQAM_OS";

    // ---- For whoever comes back after a long time ----

    public const string ReturnReward_StartTime = "RR_ST";
    public const string ReturnReward_Popup = "RR_P";
    public const string ReturnReward_Reward_ = "RR_R_";
    public const string ReturnReward_TrackEvent_ = "RR_TE_";
    public const string WelcomeBack_Pip = "WB_P";
    public const string WelcomeBack_Limit1 = "WB_L1";
    public const string WelcomeBack_Limit2 = "WB_L2";
    public const string WelcomeBack_Limit3 = "WB_L3";
    public const string WelcomeBack_Limit4 = "WB_L4";
    public const string WelcomeBack_Limit5 = "WB_L5";

    // ---- The anniversary ----

    public const string AnniversaryToken = "AST268";
    public const string AnniversaryStartTime = "ASST";
    public const string AnniversaryTaskUpdateTime = "ASTUT";
    public const string AnniversaryTaskOrder = "ASTO";
    public const string AnniversaryTask_ProgressTimes = "AST_PT_";
    public const string AnniversaryTask_ItemCompleted = "AST_IC_";
    public const string AnniversaryTask_ItemReceived = "AST_IR_";
    public const string AnniversaryShop_BuyTime = "ASS_BT_";
    public const string AnniversaryShop_TokenMergeTimes = "ASS_TMT";
    public const string Birthday_Buff_Btn_PipToday = "BBBPT";

    // ---- The little one ----

    public const string BabyRootPath = "baby_Root";
    public const string BabyHomePath = "BabyHome_Root";
}
