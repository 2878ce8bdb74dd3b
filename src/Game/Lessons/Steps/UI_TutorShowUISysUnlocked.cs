namespace Corvalis.Brambleton;

/// <summary>Announces something new, whose picture then flies to its place on the HUD.</summary>
public sealed partial class UI_TutorShowUISysUnlocked : UI_TutorAtomBaseData
{
    /// <summary>Where it flies to, by panel and field.</summary>
    public string ControlName_ = "";

    /// <summary>The name of what is new.</summary>
    public string tipLocKey = "";

    /// <summary>What it is good for.</summary>
    public string words = "";

    public float showTime = 1;
    public float flyTime = .5f;

    /// <summary>A picture in place of the control's own, or a thing of the board.</summary>
    public string iconName = "";

    /// <summary>Each month's pass has its own.</summary>
    static partial void ChoosePicture(ref string picture);

    public override void OnBeginTutor()
    {
        const float SecondsToRead = 2;

        Acquaintance.Fill();
        var next = UI_TutorManager.NextFromHere();
        var control = TutorControl.Find(ControlName_);
        string picture = iconName;
        ChoosePicture(ref picture);
        if (control && UIManager.Instance.OpenUIPanel(UIPanelSysUnlockedTip.Path) is UIPanelSysUnlockedTip panel)
            panel.ShowTutorIcon(control, words == "" ? showTime : showTime + SecondsToRead, flyTime, tipLocKey, words, picture, next);
        else next();
    }
}
