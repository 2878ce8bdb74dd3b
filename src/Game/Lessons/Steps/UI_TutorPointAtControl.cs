namespace Corvalis.Brambleton;

/// <summary>Shows where something is found. An arrow stays there for a while, and the player goes on with what he likes.</summary>
public sealed class UI_TutorPointAtControl : UI_TutorAtomBaseData
{
    /// <summary>Panel and field: "UIPanel_MainPanel.friendBtn".</summary>
    public string ControlName_ = "";

    public override void OnBeginTutor()
    {
        if (TutorControl.Find(ControlName_) is var control && control) BouncingArrow.PointAt(control);
        UI_TutorManager.GoNextTutor();
    }
}
