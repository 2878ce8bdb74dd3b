/*
 * Keeps the amount of work done on an object against the amount needed, and shows it in a progress
 * bar while work goes on. AddWorkProgress adds work and attaches the bar; OnUpdate refreshes it
 * and takes it away when no more work comes. Init has to run first, as it sets the goal and finds
 * the owner that carries the bar.
 */
namespace Corvalis.Brambleton;

/// <summary>Counts the work that creatures have done on an object.</summary>
public sealed class WorkableOn : Component, ISavedPart
{
    const int FramesUntilIdle = 2;
    const string Note = "Work";

    DrawnObject? m_owner;
    Component_ProgressMeter? m_progressMeter;
    int m_updatesSinceLastProgress;

    public float WorkProgress { get; private set; }

    /// <summary>
    /// Starts at 1, so that PercentDone has no zero to divide by before Init.
    /// </summary>
    public float TotalWorkNeededToFinish { get; private set; } = 1;

    public float PercentDone => WorkProgress / TotalWorkNeededToFinish;

    public bool Done => WorkProgress >= TotalWorkNeededToFinish;

    public void Init(float workNeededToFinish)
    {
        TotalWorkNeededToFinish = workNeededToFinish;
        m_owner = SceneObject.Get<DrawnObject>();
    }

    public void AddWorkProgress(float progress)
    {
        WorkProgress += progress;
        // Finished work no longer resets the idle count, so the bar goes away by itself.
        if (Done) return;
        m_updatesSinceLastProgress = 0;
        if (!m_progressMeter && m_owner) m_progressMeter = m_owner.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_Slider_Build");
    }

    public void UpdateProgressMeter()
    {
        if (m_progressMeter) m_progressMeter.Value = PercentDone;
    }

    public void SaveTo(SaveData_DrawnObject record)
    {
        // Only whole units are kept: 3.8 is saved as 3, and 0.7 leaves no note, which RestoreFrom
        // reads as 0.
        if (WorkProgress >= 1) record.m_notes[Note] = (int)WorkProgress;
    }

    public void RestoreFrom(SaveData_DrawnObject record) => WorkProgress = record.m_notes.GetValueOrDefault(Note);

    protected override void OnUpdate()
    {
        m_updatesSinceLastProgress++;
        // With a limit of 2, the third update in a row without progress removes the bar.
        if (m_progressMeter && m_updatesSinceLastProgress > FramesUntilIdle)
        {
            m_owner!.DetachProgressBar();
            m_progressMeter = null;
        }
        UpdateProgressMeter();
    }
}
