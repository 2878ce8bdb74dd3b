namespace Corvalis.Brambleton;

/// <summary>Takes the dusk away.</summary>
public sealed class UI_TutorHideUIMask : UI_TutorAtomBaseData
{
    /// <summary>0 takes it away at once.</summary>
    public float fadeOutTime = .5f;

    public override void OnBeginTutor()
    {
        var layer = UI_TutorManager.Instance.UI_TutorLayer_;
        var next = UI_TutorManager.NextFromHere();
        layer.FadeTo(0, fadeOutTime, () =>
        {
            layer.Hide();
            next();
        });
    }
}
