using Corvalis.Brambleton.Activity;

namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Opens the first list that the game had.</summary>
    public static void OldTasks()
    {
        OldDailyChestTask.Initialize();
        UIManager.Show(OldUIPanel_DailyTask.Path);
    }
}
