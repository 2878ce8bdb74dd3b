namespace Corvalis.Brambleton;

/// <summary>The tasks of the day.</summary>
sealed class TodayFeature() : Feature(order: 50)
{
    protected override IEnumerable<string> Memories => ["DT_"];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => DailyTaskSystem.Initialize();

    protected internal override void OnDate(int pluck)
    {
        if (!CommonUISystem.Instance.DailyTaskSystemInitialized || DailyTaskSystem.CheckShouldUpdateData()) DailyTaskSystem.UpdateDailyTaskData(pluck);
    }

    protected internal override IEnumerable<Turn> GetGreetings() => [DailyTaskSystem.Leftovers];

    /// <summary>He may have taken over a garden in which it was still yesterday.</summary>
    protected internal override void OnHomeAgain() => Turns.Ask(DailyTaskSystem.Leftovers);

    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_DailyTask) CommonUISystem.Instance.mainPanel.DailyTaskBtn.UpdateStats();
    }
}

public sealed partial class CommonUISystem
{
    /// <summary>Whether the tasks of the day were chosen in this run.</summary>
    public bool DailyTaskSystemInitialized => DailyTaskSystem.DailyTasks.Count > 0;
}
