namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The player has sent it to its keyhole. There it does what a key does that he has brought himself. He watches, and can't touch anything meanwhile.</summary>
    public void FlyToKeyObjAndUnlockFog(MetaCell target)
    {
        OccupyMetaCell(target);
        SetSortLayer(BoardLayer.Flying);
        CommonUISystem.Instance.BlockAllInputEvent(true);
        CommonUISystem.Instance.StartRoutine(WaitFlyToKeyObjAndUnlockFog());
    }

    /// <summary>First the window has to go, and then the player has to see where it lies.</summary>
    IEnumerator<Wait?> WaitFlyToKeyObjAndUnlockFog()
    {
        const float UntilWindowIsGone = .3f, TimeToLook = .8f;

        yield return Wait.Seconds(UntilWindowIsGone);
        if (this) CameraManager.Instance.SetFollowTarget(this, useGlide: true);
        yield return Wait.Seconds(TimeToLook);
        if (this)
        {
            IsReadyJumpToUnlockFog = true;
            Sounds.Play("object_drop");
            SetMatchState(MatchStateID.JumpToCell);
        }
        while (this && MatchState == MatchStateID.JumpToCell) yield return null;
        CommonUISystem.Instance.BlockAllInputEvent(false);
        if (!this) yield break;
        IsReadyJumpToUnlockFog = false;
        SetDefaultSortLayer();
    }
}
