namespace Corvalis.Brambleton;

/// <summary>The tasks of the day.</summary>
sealed class TodayFeature() : Feature(order: 50)
{
    protected override IEnumerable<string> Memories => ["DT_"];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => DailyTaskSystem.Initialize();

    protected internal override IEnumerable<Turn> GetGreetings() =>
        [new(Moment.Gift, DailyTaskSystem.BringWhatIsLeft) { Rank = 450, IsDue = static () => DailyTaskSystem.IsSomethingLeft }];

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
