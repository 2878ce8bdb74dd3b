using static Corvalis.Brambleton.CameraStateID;

namespace Corvalis.Brambleton;

/// <summary>Moves the view over the board: for the player, who drags and zooms it, and for the game, which has something to show.</summary>
public sealed partial class CameraManager : Singleton<CameraManager>
{
    /// <summary>No view drag and no scrolling at the edges.</summary>
    public bool isLocked;

    /// <summary>Set while a dragged object is over a place at the edge that takes it.</summary>
    public bool IsForbidEdgeScrolling;

    /// <summary>The camera hangs below, so that it can shake without losing its place.</summary>
    public CameraManager() => Camera = new SceneObject("Eye", SceneObject).Add<Camera>(static it => it.Size = StartingZoom);

    public Camera Camera { get; }

    public CameraStateID CurrentState { get; private set; }

    public Vector2 Position2D
    {
        get => new(SceneObject.LocalPosition.X, SceneObject.LocalPosition.Y);
        set => SceneObject.LocalPosition = new(value, SceneObject.LocalPosition.Z);
    }

    /// <summary>Half the height that can be seen in a window of 16:9, in units.</summary>
    public float Zoom
    {
        get => Camera.Size;
        set => Camera.Size = value;
    }

    /// <summary>Keeps what marks something on the board at the same size on the screen.</summary>
    public float ZoomCounteractionScale => Zoom / StartingZoom;

    public Vector2 ScreenSizeInWorldCoords => Screen.Size / Camera.Zoom;

    public bool CameraBeingDragged() => CurrentState == Drag;

    public bool CameraInPreDragBuffer() => CurrentState == PreDragBuffer;

    public bool IsUserInputState() => CurrentState is PreDragBuffer or Drag or DragResidual;

    /// <summary>Called by the game after the player's hand, and before objects set their depth.</summary>
    public void LateUpdate_Custom()
    {
        WatchHand();
        switch (CurrentState)
        {
            case Idle:
                if (!CheckForDrag() && !IsForbidEdgeScrolling) ScrollAtEdges();
                break;
            case PreDragBuffer:
                Update_PreDragBuffer();
                break;
            case Drag:
                Update_Drag();
                break;
            case DragResidual:
                Update_DragResidual();
                break;
            case GlideToFollowTarget or Follow or JumpToObject:
                Update_Target();
                break;
            case JumpToPosition or GlideToPosition:
                Update_FocusPoint();
                break;
            case Leading:
                Update_Leading();
                break;
        }
        PrepareForPlay();
    }

    /// <summary>Called also when a place has just been built, so that nobody sees the view spring back.</summary>
    public void PrepareForPlay()
    {
        CheckForZoom();
        StayInBounds();
    }

    /// <summary>Shows all cells that the player can see, or the middle of them if there are too many.</summary>
    /// <param name="covered">The share of the screen that the interface takes at the left.</param>
    public void ShowBoard(Board board, float covered = 0)
    {
        const float Margin = 1.5f; // units around the outermost cells
        var middles = board.AllCells.ConvertAll(static cell => cell.Center);
        Vector2 low = middles.Aggregate(Vector2.Min), high = middles.Aggregate(Vector2.Max);
        var half = (high - low) / 2 + new Vector2(Margin);
        half /= Screen.Size / Screen.UsualHeight * new Vector2(1 - covered, 1);
        Zoom = Math.Clamp(MathF.Max(half.X, half.Y), NearestStart, FarthestStart);
        Position2D = (low + high) / 2 - new Vector2(covered * ScreenSizeInWorldCoords.X / 2, 0);
    }
}
