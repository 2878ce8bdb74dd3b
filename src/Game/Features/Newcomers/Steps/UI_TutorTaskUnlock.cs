namespace Corvalis.Brambleton;

/// <summary>Gives the newcomer a task, or several.</summary>
public sealed class UI_TutorTaskUnlock : UI_TutorAtomBaseData
{
    /// <summary>One name, or several with commas between them.</summary>
    public string tutorTaskID = "";

    public float delayTime;

    /// <summary>The player's answer to the panel goes on, if there is one.</summary>
    public bool userNextTutor;

    /// <summary>What he has already, or has done with all others, isn't given to him.</summary>
    public override void OnBeginTutor()
    {
        NewTutorTaskDataItem[] tasks = [.. tutorTaskID.Split(',')
            .Where(static name => !NewTutorTaskSystem.HasTaskRunning(name))
            .Select(NewTutorTaskSystem.GetTaskDataByTaskName)
            .OfType<NewTutorTaskDataItem>()];
        if (tasks.Length == 0 || NewTutorTaskSystem.IsFinished)
        {
            UI_TutorManager.GoNextTutor();
            return;
        }
        bool waitsForAnswer = NewTutorTaskSystem.ShowNewTaskPanel(tasks) && userNextTutor;
        if (!waitsForAnswer) GoNextAfter(delayTime);
    }
}
