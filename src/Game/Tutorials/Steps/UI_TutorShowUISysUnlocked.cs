namespace Corvalis.Brambleton;

/// <summary>Announces something new, whose picture then flies to its place on the HUD.</summary>
public sealed class UI_TutorShowUISysUnlocked : UI_TutorAtomBaseData
{
    /// <summary>Where it flies to, by panel and field.</summary>
    public string ControlName_ = "";

    /// <summary>The name of what is new.</summary>
    public string tipLocKey = "";

    public float showTime = 1;
    public float flyTime = .5f;

    /// <summary>A picture in place of the control's own.</summary>
    public string iconName = "";

    public override void OnBeginTutor()
    {
        var next = UI_TutorManager.NextFromHere();
        var control = TutorControl.Find(ControlName_);
        if (control && UIManager.Instance.OpenUIPanel(UIPanelSysUnlockedTip.Path) is UIPanelSysUnlockedTip panel)
            panel.ShowTutorIcon(control, showTime, flyTime, tipLocKey, iconName, next);
        else next();
    }
}
