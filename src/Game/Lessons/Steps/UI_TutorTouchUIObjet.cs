namespace Corvalis.Brambleton;

/// <summary>Waits until the player taps one control, which is raised above the dusk. It does what it always does.</summary>
public sealed class UI_TutorTouchUIObjet : UI_TutorAtomBaseData
{
    /// <summary>So long may it take to appear.</summary>
    const float Patience = 2;

    /// <summary>Panel and field: "UIPanel_MainPanel.btn_Home_ChooseLevel".</summary>
    public string ControlName_ = "";

    public float clickDelayDestroy;

    /// <summary>How dark it gets around it.</summary>
    public float dusk = .62f;

    public override void OnBeginTutor()
    {
        var manager = UI_TutorManager.Instance;
        manager.UI_TutorLayer_.Show();
        manager.UI_TutorLayer_.Alpha = dusk;
        manager.StartRoutine(Wait(UI_TutorManager.NextFromHere()));
    }

    public override void OnEndTutor()
    {
        UI_TutorManager.Instance.EndHightLightUI();
        UI_TutorManager.Instance.UI_TutorLayer_.Hide();
    }

    /// <summary>A control that isn't there, or goes, holds nobody up.</summary>
    IEnumerator<Wait?> Wait(Action next)
    {
        int step = UI_TutorManager.CurrentRunningDataIndex_;
        var lesson = UI_TutorManager.CurrentRunningTutorData_;
        for (double end = Clock.Time + Patience; !CanBeSeen(TutorControl.Find(ControlName_)) && Clock.Time < end;) yield return null;
        if (!IsRunning()) yield break;
        var control = TutorControl.Find(ControlName_);
        if (!control || !CanBeSeen(control))
        {
            next();
            yield break;
        }
        var mask = new SceneObject(nameof(Component_MainUIMask), UI_TutorManager.Instance.SceneObject).Add<Component_MainUIMask>();
        mask.SetForceUIWithFinger(control);
        while (IsRunning() && !mask.IsTouchMask && control && control.SceneObject.ActiveInTree) yield return null;
        mask.SceneObject.Destroy();
        if (IsRunning()) After(clickDelayDestroy, next);

        static bool CanBeSeen(Widget? control) => control && control.SceneObject.ActiveInTree;

        bool IsRunning() => UI_TutorManager.CurrentRunningTutorData_ == lesson && UI_TutorManager.CurrentRunningDataIndex_ == step;
    }
}
