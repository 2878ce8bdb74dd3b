namespace Corvalis.Brambleton;

/// <remarks>The newcomer's tasks are goals, too, but they have their own place on the HUD, and a panel that praises.</remarks>
public sealed partial class Goal
{
    public void SatisfyOnceTutorTask()
    {
        TimesDoneSoFar++;
        UpdateCountText();
        if (!m_completed) TryComplete_StarGoal_TutorTask();
    }

    public void SetSatisfactionCount_Tutor(int count)
    {
        if (TakeMeasure(count)) TryComplete_StarGoal_TutorTask();
    }

    /// <summary>Away from home nobody pays the player, so what he did there is asked again when he is back.</summary>
    public void TryComplete_StarGoal_TutorTask()
    {
        NewTutorTaskSystem.UpdateTaskProgress(this);
        if (!TimesDoneEnough) return;
        m_completed = true;
        if (Game.InAHomeArea) NewTutorTaskSystem.Settle(this);
    }
}
