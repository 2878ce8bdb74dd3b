namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Does all that today asks for.</summary>
    public static void FinishTasks()
    {
        foreach (var task in DailyTaskSystem.DailyTasks) task.ForceComplete();
    }
}
