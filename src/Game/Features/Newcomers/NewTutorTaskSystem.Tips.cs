namespace Corvalis.Brambleton;

/// <remarks>Some tasks come with a hint beside the player's picture, one with an arrow that points to the levels.</remarks>
public static partial class NewTutorTaskSystem
{
    /// <summary>After all lessons, and among the first of them.</summary>
    const int RankOfHints = 100, RankOfLevels = 12;

    static NewTutorTaskDataItem? CurShowTipTaskItem;

    /// <summary>As long as the arrow is wanted, nobody else takes it away.</summary>
    public static bool IsInLevelTaskAndArrowTip
    {
        get => Hud.KeepsArrowToLevels;
        private set => Hud.KeepsArrowToLevels = value;
    }

    public static void TryShowTaskTip(NewTutorTaskDataItem task)
    {
        if (task is { Key_Tip: not "", OnlyTutorTip: false })
        {
            if (task.TipAfterGuideAnim) CurShowTipTaskItem = task;
            else Turns.Ask(new(Moment.Word, () => ShowHint(task)) { Who = task, Rank = RankOfHints, IsDue = () => IsOpen(task) });
        }
        if (task.TaskName == WinMoreLevels) Turns.Ask(new(Moment.Word, static () =>
        {
            IsInLevelTaskAndArrowTip = true;
            Hud.Headline_DragonsAsleep_WorldMapArrowReminder.Show();
        }) { Rank = RankOfLevels, IsDue = () => IsOpen(task) });
    }

    static void ShowHint(NewTutorTaskDataItem task)
    {
        const float SecondsToReadIt = 12;

        CurShowTipTaskItem = task;
        Hud.ShowProfileTaskTip(task);
        DelayInvoke.DelayDo(() =>
        {
            if (CurShowTipTaskItem == task) CloseProfileTip();
        }, SecondsToReadIt);
    }

    static bool IsOpen(NewTutorTaskDataItem task) => Find(task.TaskName) is { m_completed: false };

    /// <summary>Tells of a task that has waited behind an animation.</summary>
    public static void TryShowTaskTipAfterAnim()
    {
        if (CurShowTipTaskItem is { TipAfterGuideAnim: true } task) Hud.ShowProfileTaskTip(task);
    }

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    static void CloseTaskTip(Goal task)
    {
        if (CurShowTipTaskItem?.TaskName == task.LocalID) CloseProfileTip();
        if (task.LocalID == WinMoreLevels) HideLevelTaskArrow();
    }

    static void CloseAllTaskTip()
    {
        CloseProfileTip();
        HideLevelTaskArrow();
    }

    internal static void CloseProfileTip()
    {
        CurShowTipTaskItem = null;
        Hud.CloseProfileTaskTip();
    }

    static void HideLevelTaskArrow()
    {
        if (IsInLevelTaskAndArrowTip) Hud.Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
        IsInLevelTaskAndArrowTip = false;
    }
}
