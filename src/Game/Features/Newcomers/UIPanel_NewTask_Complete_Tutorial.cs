namespace Corvalis.Brambleton;

/// <summary>A newcomer has done something great for the first time: what it was, and what it pays.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Complete_Tutorial : TaskDonePopup
{
    public const string Path = Doors.TaskDone;

    Goal? goal;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is UIPanelData_NewTask_Complete_Tutorial data) goal = data.goal;
        else EngineLog.Error("vok> -,- UIPanelData_NewTask_Complete data <as> error");
    }

    public override void OnRefresh()
    {
        if (goal is null) return;
        Praise(goal);
        if (NewTutorTaskSystem.RewardOf(goal) is [var first, ..]) RewardIcon.Show(first.name, first.count);
    }

    /// <summary>Another panel may have pushed it away before the player could answer. It comes again, or the tasks would stand still.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        if (!IsAnswered && goal is { } task && !Game.IsChangingScenes)
            DelayInvoke.DelayDo(() => Turns.Ask(Moment.Free, () => NewTutorTaskSystem.ShowTaskCompleted(task)), Clock.FrameTime);
    }

    /// <summary>It pays as long as the player has the task.</summary>
    protected override void Confirm()
    {
        if (goal is null || !NewTutorTaskSystem.Pay(goal)) return;
        if (UI_TutorManager.currentTutorStep is TutorStep.Tip_TapCoin or TutorStep.Tip_SoulEgg2) UI_TutorManager.GoNextTutor();
    }
}

/// <summary>The task that is done.</summary>
public sealed class UIPanelData_NewTask_Complete_Tutorial(Goal goal) : ModalDialogDefinition(UIPanel_NewTask_Complete_Tutorial.Path)
{
    public Goal goal { get; } = goal;
}
