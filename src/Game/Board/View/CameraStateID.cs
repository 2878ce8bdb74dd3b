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

    /// <summary>It goes to a place or back to where the player has looked, unless he touches anything on the way.</summary>
    GlideBack,
}
