namespace Corvalis.Brambleton;

/// <remarks>How far the player is in the island's pass. A name that ends in an underscore takes a number after it.</remarks>
public static partial class Consts
{
    public const string IBP_BPIndex = "IBP_Index";
    public const string IBP_TaskGroup = "IBP_TaskGroup";
    public const string IBP_StartTime = "IBP_StartTime";
    public const string IBP_Reclaim = "IBP_Reclaim";
    public const string IBP_BPScore = "IBP_Score";
    public const string IBP_VIPBuy = "IBP_VIP";
    public const string IBP_ItemTimes = "IBP_Times_";
    public const string IBP_ItemCompleted = "IBP_Completed_";
    public const string IBP_ItemReceived = "IBP_Received_";
    public const string IBP_ItemVipReceived = "IBP_VipReceived_";
    public const string IBP_BPPlusIndex = "IBP_BPPI";
    public const string IBP_TrackEvent = "IBP_TE";
}
