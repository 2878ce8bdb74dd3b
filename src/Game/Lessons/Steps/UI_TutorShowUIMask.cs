namespace Corvalis.Brambleton;

/// <summary>Lets dusk fall over everything.</summary>
public sealed class UI_TutorShowUIMask : UI_TutorAtomBaseData
{
    public float FadeInTime_ = .5f;

    /// <summary>Goes on from the dusk that there is.</summary>
    public bool KeepStartAlpha_;

    public float StartAlpha_;
    public float EndAlpha_ = .8f;
    public float GoNextTutorTime_;

    public override void OnBeginTutor()
    {
        var layer = UI_TutorManager.Instance.UI_TutorLayer_;
        var next = UI_TutorManager.NextFromHere();
        layer.Show();
        if (!KeepStartAlpha_) layer.Alpha = StartAlpha_;
        layer.FadeTo(EndAlpha_, FadeInTime_, () => After(GoNextTutorTime_, next));
    }
}
