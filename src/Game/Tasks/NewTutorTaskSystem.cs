namespace Corvalis.Brambleton;

/// <summary>Small tasks that show a newcomer around.</summary>
public static partial class NewTutorTaskSystem
{
    /// <summary>Home has no goals of its own before.</summary>
    [NotBuilt]
    public static bool IsFinished => true;

    /// <summary>Whether the player has got one yet. Before, he may not touch the first grass.</summary>
    [NotBuilt]
    public static bool HasAnyTask => true;

    /// <summary>One of them waits until the fourth level was won.</summary>
    public static bool NotFinishedLevelFour { get; set; }

    /// <summary>Whether one of them waits for the player to come from his first level, or from his fourth.</summary>
    [NotBuilt]
    public static bool CheckTutorFinishedLevelOne() => false;

    [NotBuilt]
    public static bool CheckTutorFinishedLevelFour() => false;

    [NotBuilt]
    public static void NotFinishedLevelOne(bool update) { }

    /// <summary>Those that are open now; they count as goals do.</summary>
    public static List<Goal> activeTasks { get; private set; } = [];

    /// <summary>Shows and saves how far it is.</summary>
    [NotBuilt]
    public static void UpdateTaskProgress(Goal task) { }

    /// <summary>Praises the player for it.</summary>
    [NotBuilt]
    public static void ShowTaskCompleted(Goal task) { }

    [NotBuilt]
    public static void AddNewTaskFromCoding(string task) { }

    /// <summary>The player needn't do it any more.</summary>
    [NotBuilt]
    public static void CodeRemoveTask(string task) { }

    /// <summary>Null when there is no such task.</summary>
    [NotBuilt]
    public static NewTutorTaskDataItem? GetTaskDataByTaskName(string task) => null;

    [NotBuilt]
    public static bool HasTaskRunning(string task) => false;

    /// <summary>Gives the player tasks, and tells him of them. His answer moves a lesson on.</summary>
    [NotBuilt]
    public static void ShowNewTaskPanel(params ReadOnlySpan<NewTutorTaskDataItem> tasks) { }

    /// <summary>Tells of a task that has waited behind an animation.</summary>
    [NotBuilt]
    public static void TryShowTaskTipAfterAnim() { }

    /// <summary>Counts the levels that were won already.</summary>
    [NotBuilt]
    public static void CheckCompleteLevel02() { }

    [NotBuilt]
    public static void FinishAllNewTutorTask() { }

    /// <summary>Brings back those that were open when the player left.</summary>
    [NotBuilt]
    public static void CheckAnyIncompleteTask() { }
}
