using static Corvalis.Brambleton.ObjectPlacementMoveTypeID;

namespace Corvalis.Brambleton;

/// <remarks>Finds room for things. What finds none goes into a parcel, so nothing is ever lost.</remarks>
public static partial class Globals
{
    const float DelayOfRemainder = 1;

    public static void SwoopDropToFreeMetaCell(DrawnObject obj) => MoveDropToFreeMetaCell(obj, Swoop);

    public static void JumpDropToFreeMetaCell(DrawnObject obj) => MoveDropToFreeMetaCell(obj, Jump);

    /// <summary>Brings it to the nearest free place. Some kinds stay where they were born.</summary>
    public static void MoveDropToFreeMetaCell(DrawnObject obj, ObjectPlacementMoveTypeID moveType, bool allowStickyCells = true)
    {
        if (obj.Definition.KeepAtBirthPoint) return;
        if (obj.RequiresCellPlacement) MoveToFreeBlock(obj, moveType, allowStickyCells);
        else MoveToFreePoint(obj, moveType);
    }

    /// <returns>The object, or the parcel that it lies in now.</returns>
    public static DrawnObject MoveDropToFreeMetaCell_OrShoveIntoOrb(
        DrawnObject obj, bool wasObjectCreatedThisFrame, ObjectPlacementMoveTypeID moveType)
    {
        if (!Board.Instance.BoardTooFullFor(obj.Definition))
        {
            MoveDropToFreeMetaCell(obj, moveType);
            return obj;
        }
        if (wasObjectCreatedThisFrame) obj.MainInitialization();
        var parcel = obj.WrapIntoLootOrb(wasObjectCreatedThisFrame);
        if (parcel) MoveDropToFreeMetaCell(parcel, moveType);
        return parcel ? parcel : obj;
    }

    public static DrawnObject SwoopDropToFreeMetaCell_OrShoveIntoOrb(DrawnObject obj, bool wasObjectCreatedThisFrame) =>
        MoveDropToFreeMetaCell_OrShoveIntoOrb(obj, wasObjectCreatedThisFrame, Swoop);

    public static DrawnObject JumpDropToFreeMetaCell_OrShoveIntoOrb(
        DrawnObject obj, bool wasObjectCreatedThisFrame, string? particles = null, bool shakeCameraVerticalImpact = false)
    {
        var placed = MoveDropToFreeMetaCell_OrShoveIntoOrb(obj, wasObjectCreatedThisFrame, Jump);
        placed.AttachParticles(particles);
        if (shakeCameraVerticalImpact) OrrinTween.ShakeCamera_VerticalImpact();
        return placed;
    }

    /// <summary>Lets it fly from a point to a certain block.</summary>
    public static void SwoopDropToMetaCell(DrawnObject obj, MetaCell target, Vector2 startPoint)
    {
        if (obj.Definition.KeepAtBirthPoint) return;
        obj.SetRootPosition(startPoint);
        if (!obj.RequiresCellPlacement)
        {
            obj.SwoopOffGridTo(target.Center);
            return;
        }
        obj.OccupyMetaCell(target);
        obj.TrySwitchToSwooping();
    }

    /// <summary>What didn't fit into the wallet is on the board at once, or in a parcel over it, so that it can't get lost. It is seen a moment later.</summary>
    public static void HandleCurrencyRemainderCreation(Vector2 startLocation, string remainderPrefab, float remainder)
    {
        var rest = Board.Exists ? DrawnObject.Create(remainderPrefab) : null;
        if (!rest) return;
        rest.Strength = remainder;
        rest.SetLabel($"x{remainder:G7}");
        rest.SetRootPosition(startLocation);
        var placed = SwoopDropToFreeMetaCell_OrShoveIntoOrb(rest, wasObjectCreatedThisFrame: true);
        placed.MainInitialization(); // from now on it is saved
        placed.SceneObject.Active = false;
        DelayInvoke.DelayDo(() => { if (placed) placed.SceneObject.Active = true; }, DelayOfRemainder, ignoreTimeScale: true);
    }

    /// <summary>A loot table by its name, or one that always gives the object of that name.</summary>
    public static LootTable? TryGetLoot(string lootTableName) =>
        lootTableName == "" ? null : LootTable.GetLoot_CreateIfNecessary(lootTableName);

    static void MoveToFreeBlock(DrawnObject obj, ObjectPlacementMoveTypeID moveType, bool allowStickyCells)
    {
        var free = allowStickyCells ? Board.Instance.GetRoomBeside(obj.Definition, obj.Position2D) : Board.Instance.GetEmptyMetaCellNear(
            obj.Position2D, 1, 1, allowOverlapOfCenter: true, -1, obj.Definition.WidthInTiles, obj.Definition.HeightInTiles,
            CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll, allowDeadCells: false, allowStickyCells);
        if (free is null)
        {
            EngineLog.Notice($"There is no free cell for {obj}: it stays where it is.");
            return;
        }
        obj.OccupyMetaCell(free);
        if (moveType == Jump) obj.SetRootPosition(free.Center);
        else obj.TrySwitchToSwooping();
    }

    static void MoveToFreePoint(DrawnObject obj, ObjectPlacementMoveTypeID moveType)
    {
        var free = Board.Instance.GetQuietCellNear(obj.Position2D, obj)?.Center
            ?? Board.Instance.GetEmptyWorldPointNear(obj.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
        if (moveType == Jump) obj.SetRootPosition(free);
        else obj.SwoopOffGridTo(free);
    }
}
