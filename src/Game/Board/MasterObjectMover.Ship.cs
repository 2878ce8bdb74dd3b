namespace Corvalis.Brambleton;

/// <remarks>While the ship is being loaded, things go from the board straight into its hold.</remarks>
public sealed partial class MasterObjectMover
{
    static bool IsOverHold(UIPanel_DemonShip panel) =>
        DemonShipManager.DemonShipShowing && panel.InPackDragArea(InputManager.MouseFingerPosition);

    /// <returns>Whether it hangs over the hold, and aims at nothing on the board.</returns>
    static bool DragOverHold(DrawnObject dragged, Vector2 point)
    {
        var panel = DemonShipManager.UIPanelDemonShip;
        if (!panel) return false;
        panel.RefreshPackItemUI("", recreate: false);
        bool isOverHold = CameraManager.Instance.IsForbidEdgeScrolling = IsOverHold(panel);
        if (!isOverHold)
        {
            panel.RemoveUIItemOnDragPackItemPanel();
            return false;
        }
        dragged.UpdateDragOrClickTargetCell(null);
        dragged.m_userDirectedOnGridSwoop = false;
        dragged.SetMatchState(MatchStateID.Idle);
        Follow(dragged, point);
        panel.RefreshUIItemOnDragPackItemPanel(dragged, dragged.Position2D);
        return true;
    }

    /// <summary>It only leaves the board once the ship has taken it.</summary>
    static bool DropIntoHold(DrawnObject dropped)
    {
        CameraManager.Instance.IsForbidEdgeScrolling = false;
        var panel = DemonShipManager.UIPanelDemonShip;
        if (!panel) return false;
        panel.RemoveUIItemOnDragPackItemPanel();
        if (!DemonShipManager.CanMoveToDemonShip(dropped.Definition, Game.InDemonIsland)) return false;
        if (!IsOverHold(panel)) panel.RefreshPackItemUI("showItem", recreate: true);
        else if (DemonShipManager.IsShipFull(Game.InDemonIsland)) panel.ItemsFullDragArea();
        else if (panel.DropUIItemToPack(dropped.Definition))
        {
            dropped.PlayerDroppedFromDrag_ByDemonShip();
            return true;
        }
        return false;
    }
}
