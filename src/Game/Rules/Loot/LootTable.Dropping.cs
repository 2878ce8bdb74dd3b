namespace Corvalis.Brambleton;

/// <remarks>What is drawn becomes an object. A name that no object has is reported, and nothing drops.</remarks>
public sealed partial class LootTable
{
    /// <summary>It isn't on the board yet.</summary>
    public DrawnObject? Drop() => DrawKind() is { } definition ? DrawnObject.Create(definition.PrefabName) : null;

    /// <returns>Null when nothing was drawn.</returns>
    public MatchObjectDefinition? DrawKind()
    {
        string? name = DropPrefab();
        var definition = MatchObjectDefinition.GetDefinition(name);
        if (definition is null && name is not null) EngineLog.Error($"There is no object '{name}' to drop from {this}");
        return definition;
    }

    /// <returns>Null when the board has no room for what was drawn.</returns>
    public DrawnObject? TryDrop_CheckFreeCells(DrawnObject droppedFrom) =>
        DrawKind() is { } definition && !Board.Instance.BoardTooFullFor(definition) ? DrawnObject.Create(definition.PrefabName) : null;

    /// <summary>Puts what was drawn on a free block near another object.</summary>
    /// <param name="cellRadius">Below 0 the whole board is near.</param>
    /// <returns>Null when there is no room.</returns>
    public DrawnObject? TryDropWithinRadius(DrawnObject originator, int cellRadius, bool useSwoop)
    {
        if (DrawKind() is not { } definition) return null;
        return definition.RequiresCellPlacement
            ? DropOnCells(definition, originator, cellRadius, useSwoop)
            : DropInTheAir(definition, originator, useSwoop);
    }

    static DrawnObject? DropOnCells(MatchObjectDefinition definition, DrawnObject originator, int cellRadius, bool useSwoop)
    {
        if (Board.Instance.BoardTooFullFor(definition)) return null;
        var block = Board.Instance.GetEmptyMetaCellNear(
            originator.Position2D, originator.Definition.WidthInTiles, originator.Definition.HeightInTiles, allowOverlapOfCenter: cellRadius < 1,
            cellRadius, definition.WidthInTiles, definition.HeightInTiles, CellProximitySearchTypeID.PreferCloser,
            CellAdjacencySearchTypeID.AllowAll, allowDeadCells: false, allowStickyCells: true);
        if (block is null) return null;
        return useSwoop ? definition.CreateInMetaCell_SwoopFrom(block, originator.Position2D) : definition.CreateInMetaCell(block);
    }

    static DrawnObject? DropInTheAir(MatchObjectDefinition definition, DrawnObject originator, bool useSwoop)
    {
        var dropped = DrawnObject.Create(definition.PrefabName);
        if (!dropped) return null;
        if (useSwoop)
        {
            dropped.SetRootPosition(originator.Position2D);
            Globals.SwoopDropToFreeMetaCell(dropped);
        }
        else
        {
            dropped.SetRootPosition(Board.Instance.GetEmptyWorldPointNear(originator.Position2D, -1, CellProximitySearchTypeID.PreferCloser, false));
        }
        return dropped;
    }
}
