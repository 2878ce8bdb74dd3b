/*
 * Ties an object on the board to the tip of the current level, and marks it with a question mark
 * while that tip is news. A tap comes in through TomeTipTapped and goes on to TomeTip.Show;
 * CompletedTheTip then brings label and mask up to date. The tip stays null if the level has none
 * or its id is unknown, so the later steps allow for null.
 */
namespace Corvalis.Brambleton;

/// <summary>Makes a thing on the board tell the tip of its level to whoever taps it.</summary>
public sealed class Component_TomeTipObj : Component
{
    readonly DrawnObject m_drawnObject;
    TomeTip? m_tomeTip;

    public Component_TomeTipObj() => m_drawnObject = SceneObject.Get<DrawnObject>()!;

    bool IsNews => m_tomeTip is { EverViewed: false } && (Game.TutorialOn || m_tomeTip.ForceEvenIfTutorialIsOff);

    protected override void OnStarted()
    {
        if (Game.CurrentLevel?.Data is not { HasTomeTip: true } level)
        {
            EngineLog.Notice("TomeTipObj is reporting that there is no TomeTip set for this level in Level Data!");
            IsOn = false;
            return;
        }
        m_tomeTip = TomeTip.GetTip(level.TomeTipID);
        if (level.ShowArrowOnTomeTip && IsNews) m_drawnObject.AddTapArrowObstacle(liveTime: -1, arrowOffset: 0);
        UpdateQuestionMarkAndEffectsState();
    }

    /// <summary>Some have to be read before anything else can be done.</summary>
    public void UpdateQuestionMarkAndEffectsState()
    {
        m_drawnObject.SetLabel(IsNews ? "?" : "");
        // Without LockInput the mask isn't touched, since it may belong to something else.
        if (m_tomeTip is not { LockInput: true }) return;
        if (IsNews) UI_TutorManager.Instance.ShowWorldMask([], [m_drawnObject]);
        else UI_TutorManager.Instance.HideWorldMask();
    }

    public void DrawnObjectTapped()
    {
        if (m_tomeTip is { LockInput: true }) UI_TutorManager.Instance.HideWorldMask();
        // Show doesn't queue a tip that comes with its teller: if it is refused now, it takes
        // another tap.
        m_tomeTip?.Show(this, tipRequestedManuallyByPlayer: true, def: null, showNow: false);
        m_drawnObject.TryRemoveTapArrow();
    }

    public void CompletedTheTip()
    {
        // EverViewed must be set by now, or the question mark and the mask come back.
        UpdateQuestionMarkAndEffectsState();
        m_drawnObject.Deselect();
        // Comes last, because the steps before it still use the object.
        if (m_tomeTip is { DeleteOnDone: true }) m_drawnObject.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }
}

public sealed partial class Component_OnTapBehavior
{
    public void TomeTipTapped()
    {
        var teller = SceneObject.Get<Component_TomeTipObj>();
        if (teller) teller.DrawnObjectTapped();
    }
}
