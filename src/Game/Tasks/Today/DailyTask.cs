/*
 * Keeps a task's count and its two flags in saved storage under keys made from the task's ID.
 * Nothing is cached here, so objects with the same ID share their progress.
 */
namespace Corvalis.Brambleton;

/// <summary>One of today's tasks. How far it is outlives the run.</summary>
public sealed class DailyTask(DailyTaskDataItem data)
{
    public DailyTaskDataItem Data => data;

    public int TimesDoneSoFar
    {
        get => Prefs.GetInt(Consts.DT_ItemTimes + data.TaskID);
        private set => Prefs.SetInt(Consts.DT_ItemTimes + data.TaskID, value);
    }

    public bool Complete
    {
        get => LocalDB.GetFlag(Consts.DT_ItemCompleted + data.TaskID);
        private set => LocalDB.SetFlag(Consts.DT_ItemCompleted + data.TaskID, value);
    }

    /// <summary>Whether the player has its reward.</summary>
    public bool Receive
    {
        get => LocalDB.GetFlag(Consts.DT_ItemReceived + data.TaskID);
        private set => LocalDB.SetFlag(Consts.DT_ItemReceived + data.TaskID, value);
    }

    /// <summary>What is complete counts no further.</summary>
    public void SatisfyOnce(int count = 1)
    {
        if (Complete) return;
        // The whole count is added, even past the goal: 4 of 5 plus 3 is stored as 7.
        TimesDoneSoFar += count;
        if (TimesDoneSoFar < data.TimesToComplete) return;
        Complete = true;
        DailyTaskSystem.UpdateMainPanelUI();
    }

    /// <summary>
    /// Adds just what is missing, 2 when 3 of 5 are done, and so takes the usual way to completion.
    /// </summary>
    public void ForceComplete() => SatisfyOnce(data.TimesToComplete - TimesDoneSoFar);

    public void Received() => Receive = true;

    /// <summary>
    /// All three go together; a leftover Complete would make SatisfyOnce ignore new progress.
    /// </summary>
    public void ResetTask() => (TimesDoneSoFar, Complete, Receive) = (0, false, false);
}
