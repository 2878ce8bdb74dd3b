/*
 * Hides the hint after delayTime, and only then lets the lesson go on.
 */
namespace Corvalis.Brambleton;

/// <summary>Takes the words beside the player's picture away.</summary>
public sealed class UI_TutorCloseTaskTip : UI_TutorAtomBaseData
{
    public float delayTime;

    public override void OnBeginTutor()
    {
        // Taken before the wait, while this step is still current.
        var next = UI_TutorManager.NextFromHere();
        After(delayTime, () =>
        {
            CommonUISystem.Instance.mainPanel.CloseProfileTaskTip();
            next();
        });
    }
}
