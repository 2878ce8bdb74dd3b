namespace Corvalis.Brambleton;

/// <summary>Who moves the view, and how.</summary>
public enum CameraStateID
{
    Idle,

    /// <summary>The board is pressed, but the finger has hardly moved yet.</summary>
    PreDragBuffer,

    Drag,

    /// <summary>The finger has let go, and the view glides on.</summary>
    DragResidual,

    GlideToFollowTarget,
    Follow,
    JumpToObject,
    JumpToPosition,
    GlideToPosition,

    /// <summary>It goes to what the player hasn't asked for, or back from there, unless he touches anything.</summary>
    Leading,
}
