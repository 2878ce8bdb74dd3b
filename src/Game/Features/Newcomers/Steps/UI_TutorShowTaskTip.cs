namespace Corvalis.Brambleton;

/// <summary>Says beside the player's picture what his task is about.</summary>
public sealed class UI_TutorShowTaskTip : UI_TutorAtomBaseData
{
    public string tutorTaskID = "";

    public override void OnBeginTutor()
    {
        if (NewTutorTaskSystem.GetTaskDataByTaskName(tutorTaskID) is { } task) CommonUISystem.Instance.mainPanel.ShowProfileTaskTip(task);
        UI_TutorManager.GoNextTutor();
    }
}
