namespace Corvalis.Brambleton;

/// <summary>Ends the lesson.</summary>
public sealed class UI_TutorEnd : UI_TutorAtomBaseData
{
    public float delayTime = .5f;

    /// <summary>Even when steps follow that nobody should see.</summary>
    public override void OnBeginTutor()
    {
        var lesson = UI_TutorManager.CurrentRunningTutorData_;
        After(delayTime, () =>
        {
            if (UI_TutorManager.CurrentRunningTutorData_ == lesson) UI_TutorManager.EndCurrentTutor();
        });
    }
}
