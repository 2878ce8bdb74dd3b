using Corvalis.Brambleton.Activity;

namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Does all that today asks for.</summary>
    public static void FinishTasks()
    {
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
    }

    /// <summary>Opens the first list that the game had.</summary>
    public static void OldTasks()
    {
        OldDailyChestTask.Initialize();
        UIManager.Show(OldUIPanel_DailyTask.Path);
    }
}
