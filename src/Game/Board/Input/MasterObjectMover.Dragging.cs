using static Corvalis.Brambleton.ObjectMovementStateID;

namespace Corvalis.Brambleton;

public sealed partial class MasterObjectMover
{
    bool MovedFarEnoughToInitiateDrag() =>
        InputManager.ScreenToInches(Vector2.Distance(InputManager.MouseFingerPosition, m_originalClickPoint)) > k_screenInchesToInitiateObjectDrag;

    /// <summary>Something comes out of a panel right into the player's hand.</summary>
    public void TakeOver(DrawnObject fromPanel)
    {
        DeselectActiveObject();
        fromPanel.MainInitialization();
        (m_activeObject, m_originalClickPointOffsetFromRoot, State) = (fromPanel, default, ObjectDragging);
        fromPanel.StartingDrag();
    }

    void TryInitiatingObjectDrag(DrawnObject selected)
    {
        if (!MovedFarEnoughToInitiateDrag()) return;
        if (!selected.IsInADraggableState())
        {
            if (selected.LooksLiftable) Refuse(selected);
            return;
        }
        State = ObjectDragging;
        Component_WorldPopup.RemovePopWorldUI();
        selected.StartingDrag();
    }

    /// <summary>It stays where it is, as does the view, and the rest of this press means nothing.</summary>
    void Refuse(DrawnObject busy)
    {
        ObjectAnim.PlayRefused(busy);
        m_ignoringInputUntilMouseUp = true;
    }

    /// <summary>Over the board it aims at the block below it, and goes there by itself; anywhere else it hangs on the finger.</summary>
    void Drag(DrawnObject dragged)
    {
        var point = CameraManager.Instance.Camera.ToWorld(InputManager.MouseFingerPosition + m_originalClickPointOffsetFromRoot);
        if (!CanBeDraggingMoved(dragged, point) || DragOverPanel(dragged, point)) return;

        if (dragged.RequiresCellPlacement && Board.Instance.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true))
            Aim(dragged, Board.Instance.GetMetaCell_CenteredOn(point, dragged));
        else dragged.SetMatchState(MatchStateID.Idle);

        Follow(dragged, point);
    }

    static bool DragOverPanel(DrawnObject dragged, Vector2 point)
    {
        if (UIManager.DropPlace is not { } panel) return false;
        bool hangsThere = CameraManager.Instance.IsForbidEdgeScrolling = panel.HangsOver(dragged);
        if (!hangsThere) return false;
        dragged.UpdateDragOrClickTargetCell(null);
        dragged.m_userDirectedOnGridSwoop = false;
        dragged.SetMatchState(MatchStateID.Idle);
        Follow(dragged, point);
        return true;
    }

    static void Follow(DrawnObject dragged, Vector2 point)
    {
        if (!dragged.Dragging_CanBeMovedMOM) return;
        var dragDelta = point - dragged.Position2D;
        dragged.SetRootPosition(point);
        dragged.OnDrag(dragDelta);
    }

    /// <summary>First it goes where the finger was lifted: a quick one may have come far since the last frame.</summary>
    void Drop(DrawnObject dragged)
    {
        Drag(dragged);
        CameraManager.Instance.IsForbidEdgeScrolling = false;
        bool isTaken = UIManager.DropPlace?.Take(dragged) ?? false;
        if (!isTaken) dragged.PlayerDroppedFromDrag();
        State = None;
        DeselectActiveObject();
        if (!isTaken) Feature.Tell(it => it.OnDropped(dragged, InputManager.MouseFingerPositionWorldSpace));
    }

    /// <summary>A tap on the ground lets go of the selected object; a second one right there sends it. One beyond the board does nothing.</summary>
    void ReleaseOnGround(DrawnObject selected)
    {
        var point = InputManager.MouseFingerPositionWorldSpace;
        if (m_playerRecentlyDraggedOrScaled || !Board.Instance.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true))
        {
            State = ObjectSelected_NoMouseDown;
            return;
        }
        DeselectActiveObject();
        (m_objectToSend, m_originalClickPoint) = (selected, InputManager.MouseFingerPosition);
        m_tapTimer.Reset();
    }

    static void Send(DrawnObject selected, Vector2 point)
    {
        if (TouchGate.KeepsPlaces) return;
        if (!selected.RequiresCellPlacement)
        {
            if (selected.Dragging_CanBeMovedMOM) selected.SwoopOffGridTo(point, showGreenArrow: true, userDirected: true);
            return;
        }
        var block = Board.Instance.GetMetaCell_CenteredOn(point, selected);
        if (block is not null && block.CanBeOccupiedBy(selected) && !block.IsFullyOccupiedBy(selected)) Aim(selected, block, createGreenArrowFeedback: true);
    }

    static void Aim(DrawnObject obj, MetaCell? block, bool createGreenArrowFeedback = false)
    {
        obj.UpdateDragOrClickTargetCell(block, createGreenArrowFeedback, expectCurrentTargetMetaCellToBeNull: obj.m_metaCell is null);
        if (obj.MatchState == MatchStateID.SwoopingToCell) obj.m_userDirectedOnGridSwoop = true;
    }
}
