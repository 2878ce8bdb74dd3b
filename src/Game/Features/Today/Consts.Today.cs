/*
 * Names the Prefs keys for the day's tasks, chests and leftovers, sharing the prefix DT_ that
 * TodayFeature lists in its Memories.
 */
namespace Corvalis.Brambleton;

/// <remarks>The tasks of the day.</remarks>
public static partial class Consts
{
    public const string DT_ItemTimes = "DT_Times_";
    public const string DT_ItemCompleted = "DT_Completed_";
    public const string DT_ItemReceived = "DT_Received_";
    public const string DT_ChestIndex = "DT_ChestIndex";
    public const string DT_ChestReceiveTime = "DT_ChestTime";
    public const string DT_TaskGroupIndex = "DT_GroupIndex";
    public const string DT_TaskGroupName = "DT_GroupName";
    public const string DT_LastUpdateTime = "DT_LastUT";
    /// <summary>
    /// Rewards joined by semicolons, the newest day's first.
    /// </summary>
    public const string DT_Left = "DT_Left";
}
