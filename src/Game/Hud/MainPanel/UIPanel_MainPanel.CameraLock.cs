using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>The button that holds the view still, so that a slip of the finger doesn't scroll the board.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string Locked = "1f512", Unlocked = "1f513";

    Component_Plume_UITransition _lockedDrag;

    /// <summary>Away from home.</summary>
    public UIHudButton LockScreenBtn { get; private set; }

    /// <summary>Folded away with what is seldom used.</summary>
    public UIHudButton HomeLockBtn { get; private set; }

    /// <summary>Appears in the middle of the view when somebody drags at it in vain.</summary>
    public UIIcon LockedDragAnim { get; private set; }

    /// <summary>The home camp is found locked again, as it was left.</summary>
    public bool IsLockScreenInHome { get; private set; }

    internal UIHudButton ShownLock => Game.InAHomeArea ? HomeLockBtn : LockScreenBtn;

    [MemberNotNull(nameof(LockScreenBtn), nameof(HomeLockBtn), nameof(LockedDragAnim), nameof(_lockedDrag))]
    void BuildCameraLock()
    {
        LockScreenBtn = new(Unlocked, "", LockScreenBtnClicked, SmallSize);
        HomeLockBtn = new(Unlocked, "HUD/View", LockScreenBtnClicked, SmallSize);
        LockScreenBtn.SceneObject.Active = HomeLockBtn.SceneObject.Active = false;
        Pin(.5f, .5f, LockedDragAnim = Kit.Icon(Locked, 150, 8));
        _lockedDrag = Passing(LockedDragAnim, seconds: .3f);
    }

    /// <summary>At home the button comes once the first level is won. Puzzles fill the screen, and are always held still.</summary>
    public void SetLockScreenBtn()
    {
        HomeLockBtn.SceneObject.Active = Game.InAHomeArea && LevelDataManager.WasWon(Consts.LEVEL_START_1);
        LockScreenBtn.SceneObject.Active = Game.InAwayLevel && !Game.InAnEventArea_Type2_ScorePuzzle;
        if (Game.InAHomeArea) CameraManager.Instance.isLocked = IsLockScreenInHome;
        ShownLock.Picture = CameraManager.Instance.isLocked ? Locked : Unlocked;
    }

    /// <summary>Whoever drags at a view that he holds still sees what holds it. A lesson may hold it, too, but shows no lock.</summary>
    void NudgeLock()
    {
        const float NudgeTime = 1;

        if (Game.GameState != GameStateID.InLevel || !CameraManager.Exists || !CameraManager.Instance.isLocked) return;
        var sign = ShownLock.SceneObject;
        if (!sign.Active || ShownLock.Picture != Locked) return;
        if (UIManager.HasUI || !ObjectInfoBar.NoSelectNow()) return;
        if (Input.WasPressed || !InputManager.MouseFingerMovementIsDrag() || Tween.IsRunning(sign)) return; // a press isn't a drag yet
        OrrinTween.PunchScale(sign, "Nudge", NudgeTime, .4f);
        _lockedDrag.Show();
        if (Game.InAHomeArea) InfoldBtn.ForceUnfold();
    }

    /// <summary>Says what it is for, once. At home it is folded away, and comes out only for that.</summary>
    internal void PointToLock()
    {
        const float SecondsOfArrow = 12;

        if (!ShownLock.SceneObject.Active) return;
        bool comesOut = Game.InAHomeArea && !InfoldBtn.IsOpen;
        if (comesOut) InfoldBtn.ForceUnfold();
        BouncingArrow.Enable(HelpArrowTypeID.ScrollLock);
        DelayInvoke.DelayDo(() =>
        {
            BouncingArrow.Disable(HelpArrowTypeID.ScrollLock);
            if (comesOut) InfoldBtn.ForceFold();
        }, SecondsOfArrow);
        Toast.ShowTip("Tut/Body/Tip_ScreenDragLock", type: TextTypeID.LocKey);
        TomeTip.GetTip(GameTipTypeID.Tip_ScreenDragLock)?.ForceSaveCompletedState();
    }

    void LockScreenBtnClicked()
    {
        bool locks = !CameraManager.Instance.isLocked;
        CameraManager.Instance.isLocked = locks;
        if (Game.InAHomeArea) IsLockScreenInHome = locks;
        ShownLock.Picture = locks ? Locked : Unlocked;
        TapSounds.PlayToggle(locks);
        BouncingArrow.Disable(HelpArrowTypeID.ScrollLock);
        TomeTip.ShowGameTip(GameTipTypeID.Tip_ScreenDragLock, () => ShownLock.SceneObject.ActiveInTree);
    }
}
