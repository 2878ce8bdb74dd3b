namespace Corvalis.Brambleton;

/// <remarks>What a lesson shows: dusk with one bright place, a control that is raised above it, a tip.</remarks>
public sealed partial class UI_TutorManager
{
    /// <summary>Above all panels; a control that is raised stands above the dusk, and the tip above that.</summary>
    const int Depth = 62, DepthOfControls = 63;

    public const int DepthOfTip = 64;

    readonly List<(SceneObject Control, int Depth)> originTargetList = [];
    Component_FingelGuide? _fingelGuide;

    public UI_TutorManager()
    {
        SceneObject.Depth = Depth;
        UI_TutorLayer_ = new(SceneObject);
        guideTomeTipDlg = new(SceneObject, DepthOfTip, UIPanel_MainPanel.ReachOfButtons);
    }

    /// <summary>Dusk over everything.</summary>
    public UI_TutorLayer UI_TutorLayer_ { get; }

    /// <summary>Tells the tips that belong to a lesson.</summary>
    public UIPanel_TomeTipDialog guideTomeTipDlg { get; }

    /// <summary>Where a feature waits for a tap of its own.</summary>
    public static Vector2? AwaitedPlace { get; set; }

    public bool IsCurrentTutorShowingTip => guideTomeTipDlg.IsShowing;

    /// <summary>Leaves light on some things, and on the place where they stand. Nothing else can be touched.</summary>
    /// <param name="poly">The corners of a larger place, in units.</param>
    /// <param name="digHoleMask">Without it, nothing is lit.</param>
    public Component_FingelGuide ShowWorldMask(Vector2[] poly, IReadOnlyList<DrawnObject> targetObjList, bool digHoleMask = true)
    {
        HideWorldMask();
        ClosePanels();
        Headroom.Hush();
        _fingelGuide = new SceneObject("yinying", SceneObject).Add<Component_FingelGuide>();
        _fingelGuide.StartPlay(poly, targetObjList, digHoleMask);
        return _fingelGuide;
    }

    public void HideWorldMask()
    {
        if (_fingelGuide) _fingelGuide.SceneObject.DestroyNow();
        _fingelGuide = null;
    }

    public void HideFingerGuideTapArrow()
    {
        if (_fingelGuide) _fingelGuide.HideHand();
    }

    /// <summary>Raises a control above the dusk, where it does what it always does.</summary>
    public void HighLightUIItem(Widget originItem)
    {
        originTargetList.Add((originItem.SceneObject, originItem.SceneObject.Depth));
        originItem.SceneObject.Depth = DepthOfControls;
    }

    public void EndHightLightUI()
    {
        foreach (var (control, depth) in originTargetList)
            if (control) control.Depth = depth;
        originTargetList.Clear();
    }

    /// <summary>Tells a tip. The lesson goes on when the player has read it, or at once if there is none.</summary>
    public void ShowTomeTip(string tipId, float goNextTutorDelay)
    {
        if (TomeTip.GetTip(tipId) is not { } tip)
        {
            if (tipId != "") EngineLog.Error($"Not Find Tip:::{tipId}");
            GoNextTutor();
            return;
        }
        tip.ResetCurrentStep();
        guideTomeTipDlg.SetData(tip, null);
        guideTomeTipDlg.SetGoNextTutorDelayTime(goNextTutorDelay);
        guideTomeTipDlg.Show();
        TomeTip.Whisper();
    }

    /// <summary>Below the dusk, nobody could close them. Some may also have been opened between two steps.</summary>
    static void ClosePanels()
    {
        if (CurrentRunningTutorData_ is { allowUIwhenTutor: false }) UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
    }

    /// <summary>However far a lesson has got, nothing stays dark, raised, locked or changed.</summary>
    void TidyUp()
    {
        UI_TutorLayer_.Hide();
        HideWorldMask();
        EndHightLightUI();
        guideTomeTipDlg.Hide();
        UI_TutorDoAction.ReturnAll();
        if (CameraManager.Exists) Tween.Stop(CameraManager.Instance.SceneObject, nameof(UI_TutorCameraControl));
        if (!Game.IsChangingScenes) Feature.Tell(static it => it.OnLessonOver()); // elsewhere, nothing of it is left
    }
}
