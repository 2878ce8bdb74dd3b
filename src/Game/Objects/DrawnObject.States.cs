using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    MatchStateID _matchState;

    public MatchStateID MatchState => _matchState;

    public MatchStateID State => _matchState;

    public bool Idle => _matchState == MatchStateID.Idle;

    public bool InTappableState => Idle;

    public bool IsDying => _matchState is Dying or Death;

    public bool IsFlyingToUI => _matchState == FlyingToUI;

    public bool IsFlyingToWorld => _matchState == FlyingToWorld;

    /// <summary>The only way to change the state. It wakes the object.</summary>
    /// <param name="delayTime">Seconds before a jump.</param>
    /// <param name="callback">Called at its end.</param>
    public void SetMatchState(MatchStateID newState, float delayTime = 0, Action? callback = null)
    {
        _matchState = newState;
        WakeUp();
        if (newState == JumpToCell) Start_JumpToCell(delayTime, callback);
    }

    public bool IsInASelectableState(bool checkTutorial = true) =>
        Definition.Selectable && !Dead && _matchState is MatchStateID.Idle or PostSwoopStillSelected;

    public bool IsInADraggableState() => Definition.Draggable && IsInASelectableState();

    [NotBuilt]
    public bool IsInASellableState(bool ignoreSellable = false) => false;

    [NotBuilt]
    public bool IsInAKillableState() => false;

    [NotBuilt]
    public bool BeingIsAttackable() => false;

    [NotBuilt]
    public bool CanSpawnObjectsRightNow() => false;

    [NotBuilt]
    public bool ShouldCheckForSpriteFlip() => false;

    [NotBuilt]
    public virtual bool CanBringHome() => false;

    /// <summary>Whether it is still there; whoever asks for one that isn't has made a mistake.</summary>
    [NotBuilt]
    public bool Verify() => this;

    [NotBuilt]
    public bool HasSavablePosition() => true;
}
