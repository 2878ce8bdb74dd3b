namespace Corvalis.Brambleton;

/// <remarks>The newcomer's tasks are goals, too, but they have their own place on the HUD, and a panel that praises.</remarks>
public sealed partial class Goal
{
    public void SatisfyOnceTutorTask()
    {
        TimesDoneSoFar++;
        UpdateCountText();
        TryComplete_StarGoal_TutorTask();
    }

    public void SetSatisfactionCount_Tutor(int count)
    {
        if (TakeMeasure(count)) TryComplete_StarGoal_TutorTask();
    }

    public void TryComplete_StarGoal_TutorTask()
    {
        if (m_completed) return;
        NewTutorTaskSystem.UpdateTaskProgress(this);
        if (!TimesDoneEnough) return;
        m_completed = true;
        if (Game.InAHomeArea) Game.WhenNothingShows(() => NewTutorTaskSystem.ShowTaskCompleted(this));
    }
}
