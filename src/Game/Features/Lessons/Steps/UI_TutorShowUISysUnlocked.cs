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

    /// <summary>A picture in place of the control's own, or a thing of the board.</summary>
    public string iconName = "";

    /// <summary>Each month's pass has its own.</summary>
    string Picture => (UI_TutorManager.currentTutorStep == TutorStep.Tip_BattlePass ? BattlePassMonth.GetCustomIcon(BattlePassActivity.MonthlyIndex) : null) ?? iconName;

    public override void OnBeginTutor()
    {
        var next = UI_TutorManager.NextFromHere();
        var control = TutorControl.Find(ControlName_);
        if (control && UIManager.Instance.OpenUIPanel(UIPanelSysUnlockedTip.Path) is UIPanelSysUnlockedTip panel)
            panel.ShowTutorIcon(control, showTime, flyTime, tipLocKey, Picture, next);
        else next();
    }
}
