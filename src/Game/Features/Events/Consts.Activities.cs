namespace Corvalis.Brambleton;

/// <remarks>How events and festivals go.</remarks>
public static partial class Consts
{
    // ---- The wheel of fortune ----

    public const string E_LW_ADID = "E_LW_ADID";
    public const string E_LW_RewardName = "E_LW_Name";
    public const string E_LW_GemTime = "E_LW_Gem";
    public const string E_LW_GemTimeToday = "E_LW_GemTimes";
    public const string E_LW_ADTime = "E_LW_AD";
    public const string E_LW_ADTimeToday = "E_LW_ADTimes";
    public const string E_LW_FreeNow = "E_LW_Free";
    public const string E_LW_Count = "E_LW_Count";
    public const string F_LW_ADID = "F_LW_ADID";
    public const string F_LW_RewardName = "F_LW_Name";
    public const string F_LW_GemTime = "F_LW_Gem";
    public const string F_LW_GemTimeToday = "F_LW_GemTimes";
    public const string F_LW_ADTime = "F_LW_AD";
    public const string F_LW_ADTimeToday = "F_LW_ADTimes";
    public const string F_LW_FreeNow = "F_LW_Free";
    public const string F_LW_Count = "F_LW_Count";

    // ---- How things merge there ----

    public const string Event_OverlapMerge = "Event_OverlapMerge";
    public const string Event_ChainReactions = "Event_ChainReactions";
    public const string Event_DragonMerge5 = "Event_DragonMerge5";

    // ---- Gifts that wait for the player there ----

    public const string SendItemsToEventLevel = "SITEL_268";
    public const string SendItemsToFestivalLevel = "SITFL_268";

    // ---- The maple leaves ----

    public const string MapleUIPush = "MUP_B";
    public const string MapleLeaf_RewardClaim = "ML_RC";
}
