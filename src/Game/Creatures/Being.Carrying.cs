using static Corvalis.Brambleton.BeingSubState_DropItemID;

namespace Corvalis.Brambleton;

/// <summary>It looks for a place for what it carries: beside others of its kind, if it can.</summary>
public partial class Being
{
    public DrawnObject? m_carryObject;

    /// <summary>Where it takes what it carries.</summary>
    protected MetaCell? m_metaCellToTravelTo;

    public BeingSubState_DropItemID BeingSubState_DropItemState { get; protected set; }

    /// <summary>Takes something up and looks for a place for it.</summary>
    public virtual void CarryAndDrop(DrawnObject carryObject)
    {
        AutonomyLevel = AutonomyLevelID.Autonomous;
        m_carryObject = carryObject;
        carryObject.YouAreBeingCarried(this);
        Update_DropItem_EnterPausingToThinkState();
    }

    /// <param name="wasForcedByPlayerInteraction">The player has taken hold of it.</param>
    public virtual void JustDroppedCarryItem(DrawnObject carryItem, bool wasForcedByPlayerInteraction) { }

    public void Update_DropItem_EnterPausingToThinkState()
    {
        BeingSubState_DropItemState = PausingToThink;
        m_idleTimer.Reset();
    }

    /// <param name="NoFindCell">Called when there is no place for it.</param>
    public void BeingUpdate_DropItem(Action? NoFindCell = null)
    {
        switch (BeingSubState_DropItemState)
        {
            case PausingToThink:
                Update_TravelToCell_PickingDestination(m_carryObject, NoFindCell);
                break;
            case EnRoute:
                Update_DropItem_TravelToCell_EnRoute();
                break;
            case JustArrived:
                Update_DropItem_TravelToCell_JustArrivedAtCell(m_carryObject);
                break;
        }
    }

    public void Update_TravelToCell_PickingDestination(DrawnObject? objToDrop, Action? NoFindCell)
    {
        if (!m_idleTimer.Done && !m_idleTimer.IsUpdateDone(Clock.FrameTime)) return;
        if (!objToDrop)
        {
            SetToIdle();
            return;
        }
        m_metaCellToTravelTo = FindPlaceFor(objToDrop);
        if (m_metaCellToTravelTo is not null && !Board.Instance.BoardTooFullFor(objToDrop.Definition))
        {
            BeingSubState_DropItemState = EnRoute;
            return;
        }
        m_idleTimer.Reset();
        NoFindCell?.Invoke();
    }

    public void Update_DropItem_TravelToCell_EnRoute()
    {
        if (m_metaCellToTravelTo is not { } target)
        {
            Update_DropItem_EnterPausingToThinkState();
            return;
        }
        if (Vector2.Distance(Position2D, target.UpCellCenter) < CarrySpeed * Clock.FrameTime)
        {
            SetRootPosition(target.UpCellCenter);
            BeingSubState_DropItemState = JustArrived;
        }
        else MoveRootTowardAtSpeed(target.UpCellCenter, CarrySpeed);
    }

    /// <summary>Somebody may have been faster.</summary>
    public void Update_DropItem_TravelToCell_JustArrivedAtCell(DrawnObject? objectToDrop)
    {
        if (!objectToDrop) SetToIdle();
        else if (m_metaCellToTravelTo is { Occupied: false, Dead: false } && !Board.Instance.BoardTooFullFor(objectToDrop.Definition))
            DropCarriedItemNow(wasForcedByPlayerInteraction: false);
        else Update_DropItem_EnterPausingToThinkState();
    }

    public void DropCarriedItemNow(bool wasForcedByPlayerInteraction)
    {
        var dropped = m_carryObject!;
        dropped.BeDroppedFromCarry(m_metaCellToTravelTo!);
        m_carryObject = null;
        SetToIdle();
        JustDroppedCarryItem(dropped, wasForcedByPlayerInteraction);
    }

    /// <summary>Puts it down at once, wherever there is room; on a full board it goes into a parcel.</summary>
    /// <param name="forceCellX">Below 0 any place will do.</param>
    /// <returns>Whether it has its hands free.</returns>
    public bool TryForceDropCarriedItem(bool destroyObjectIfNoRoom, int forceCellX = -1, int forceCellY = -1)
    {
        if (!m_carryObject) return true;
        if (Board.Instance.BoardTooFullFor(m_carryObject.Definition)) return TryWrapCarriedItem(destroyObjectIfNoRoom);

        var place = forceCellX < 0 || forceCellY < 0
            ? FindRoom(m_carryObject, Position2D)
            : Board.Instance.GetMetaCell(forceCellX, forceCellY, 1, 1);
        if (place is null) return false;
        m_metaCellToTravelTo = place;
        DropCarriedItemNow(wasForcedByPlayerInteraction: true);
        return true;
    }

    public void DestroyCarryObjectWhileCarried()
    {
        if (m_carryObject) m_carryObject.DestroyDrawnObject();
        m_carryObject = null;
        SetToIdle();
    }

    bool TryWrapCarriedItem(bool destroyObjectIfNoRoom)
    {
        var carried = m_carryObject!;
        carried.YouAreGoingToBeDroppedIntoLootOrbFromCarry();
        var parcel = LootOrb.CreateFromInstance(carried);
        if (parcel) Globals.SwoopDropToFreeMetaCell(parcel);
        if (parcel || destroyObjectIfNoRoom) DestroyCarryObjectWhileCarried();
        else carried.YouAreBeingCarried(this);
        return !m_carryObject;
    }

    /// <summary>At home always, elsewhere every other time it looks for kin; then for any room nearby.</summary>
    MetaCell? FindPlaceFor(DrawnObject carried)
    {
        var beside = Game.InAHomeArea || Globals.Chance(.5f) ? FindRoomBesideKin(carried) : null;
        return beside ?? PlaceForLesson() ?? FindRoom(carried, Position2D);
    }

    static MetaCell? FindRoomBesideKin(DrawnObject carried)
    {
        var (board, kind) = (Board.Instance, carried.Definition);
        var kin = board.GetMetaCellsWithOccupantOfType(kind, allowDeadCells: false);
        if (kin.Count == 0) kin = board.GetMetaCellsWithOccupantOfSameChainAs(kind.m_locKey_Chain, kind.ChainPosition, allowDeadCells: false);
        if (Game.InAHomeArea && CameraManager.Instance is var view && view.IsOnScreen(carried.Position2D)
            && kin.FindAll(block => view.IsUncovered(block.Center)) is { Count: > 0 } seen) kin = seen; // who sees him harvest looks where he takes it
        var (width, height) = SizeOf(carried);
        return Globals.RandomElement(kin) is not { } chosen ? null : board.GetEmptyMetaCellNear(
            chosen, allowOverlapOfCenter: false, -1, width, height,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.PreferAdjacent, allowDeadCells: false, allowStickyCells: true);
    }

    /// <summary>The first daylight of a game has to lie where the lesson points to.</summary>
    static MetaCell? PlaceForLesson() =>
        Game.IsAtHome && UI_TutorManager.IsPending(TutorStep.SD_TapBall)
        && Board.Instance.GetMetaCell(24, 12, 1, 1) is { Occupied: false } place ? place : null;

    static MetaCell? FindRoom(DrawnObject carried, Vector2 near)
    {
        var (width, height) = SizeOf(carried);
        return Board.Instance.GetEmptyMetaCellNear(
            near, 1, 1, allowOverlapOfCenter: true, -1, width, height,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll, allowDeadCells: false, allowStickyCells: true);
    }

    static (int Width, int Height) SizeOf(DrawnObject carried) =>
        carried.RequiresCellPlacement ? (carried.Definition.WidthInTiles, carried.Definition.HeightInTiles) : (1, 1);
}

/// <summary>How far it has got in taking something to its place, or in wandering about.</summary>
public enum BeingSubState_DropItemID
{
    NONE,
    PausingToThink,
    EnRoute,
    JustArrived,
}
