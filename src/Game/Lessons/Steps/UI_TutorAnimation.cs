namespace Corvalis.Brambleton;

/// <summary>Leaves the player time to look, until he taps anywhere.</summary>
public sealed class UI_TutorAnimation : UI_TutorAtomBaseData
{
    public override void OnBeginTutor() => UI_TutorManager.Instance.UI_TutorLayer_.AwaitTap(UI_TutorManager.NextFromHere());

    public override void OnEndTutor() => UI_TutorManager.Instance.UI_TutorLayer_.Hide();
}
