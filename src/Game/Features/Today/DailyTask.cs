/*
 * Ties an authored item to progress saved under its TaskID, and refreshes the HUD button on
 * completion.
 */
namespace Corvalis.Brambleton;

/// <summary>One of today's tasks.</summary>
public sealed class DailyTask(DailyTaskDataItem data)
    : SavedTask(data.TaskID, data.TimesToComplete, Consts.DT_ItemTimes, Consts.DT_ItemCompleted, Consts.DT_ItemReceived)
{
    public DailyTaskDataItem Data => data;

    protected override void OnComplete() => DailyTaskSystem.UpdateMainPanelUI();
}
