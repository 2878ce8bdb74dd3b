using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>The button that holds the view still, so that a slip of the finger doesn't scroll the board.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string Locked = "1f512", Unlocked = "1f513";

    Component_Plume_UITransition _lockedDrag;

    public UIHudButton LockScreenBtn { get; private set; }

    /// <summary>Appears in the middle of the view when somebody drags at it in vain.</summary>
    public UIIcon LockedDragAnim { get; private set; }

    /// <summary>The home camp is found locked again, as it was left.</summary>
    public bool IsLockScreenInHome { get; private set; }

    [MemberNotNull(nameof(LockScreenBtn), nameof(LockedDragAnim), nameof(_lockedDrag))]
    void BuildCameraLock()
    {
        LockScreenBtn = new(Unlocked, "", LockScreenBtnClicked, SmallSize);
        LockScreenBtn.SceneObject.Active = false;
        Pin(.5f, .5f, LockedDragAnim = Kit.Icon(Locked, 150, 8));
        _lockedDrag = Passing(LockedDragAnim, seconds: .3f);
    }

    /// <summary>At home the button comes once the first level is won, and as long as nothing is locked, it is folded away. Puzzles fill the screen, and are always held still.</summary>
    public void SetLockScreenBtn()
    {
        LockScreenBtn.SceneObject.Active = Game.InAHomeArea
            ? LevelDataManager.WasWon(Consts.LEVEL_START_1) && (IsLockScreenInHome || InfoldBtn.IsOpen)
            : Game.InAwayLevel && !Game.InAnEventArea_Type2_ScorePuzzle;
        if (Game.InAHomeArea) CameraManager.Instance.isLocked = IsLockScreenInHome;
        LockScreenBtn.Picture = CameraManager.Instance.isLocked ? Locked : Unlocked;
    }

    /// <summary>Whoever drags at a view that he holds still sees what holds it. A lesson may hold it, too, but shows no lock.</summary>
    void NudgeLock()
    {
        const float NudgeTime = 1;

        if (Game.GameState != GameStateID.InLevel || !CameraManager.Exists || !CameraManager.Instance.isLocked) return;
        if (!LockScreenBtn.SceneObject.Active || LockScreenBtn.Picture != Locked) return;
        if (UIManager.HasUI || !ObjectInfoBar.NoSelectNow()) return;
        if (!InputManager.MouseFingerMovementIsDrag() || Tween.IsRunning(LockScreenBtn.SceneObject)) return;
        OrrinTween.PunchScale(LockScreenBtn.SceneObject, "Nudge", NudgeTime, .4f);
        _lockedDrag.Show();
        if (Game.InAHomeArea) InfoldBtn.ForceUnfold();
    }

    void LockScreenBtnClicked()
    {
        bool locks = !CameraManager.Instance.isLocked;
        CameraManager.Instance.isLocked = locks;
        if (Game.InAHomeArea) IsLockScreenInHome = locks;
        LockScreenBtn.Picture = locks ? Locked : Unlocked;
        TapSounds.PlayToggle(locks);
        BouncingArrow.Disable(HelpArrowTypeID.ScrollLock);
        TomeTip.ShowGameTip(GameTipTypeID.Tip_ScreenDragLock);
    }
}
