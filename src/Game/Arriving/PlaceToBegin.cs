namespace Corvalis.Brambleton;

/// <summary>In a full garden the eye needs somewhere to begin: three alike side by side, or something that glitters because it is full.</summary>
public static class PlaceToBegin
{
    /// <returns>The nearest one; null where there is none.</returns>
    public static Vector2? FindNear(Vector2 place)
    {
        var things = Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Where(static it => it.Idle).ToList();
        var found = things.FindAll(IsAmongAlike);
        if (found.Count == 0) found = things.FindAll(static it => it.TapParticle && it.m_tapsLeft > 0);
        return found.Count == 0 ? null : found.Select(static it => it.Position2D).MinBy(it => Vector2.Distance(it, place));
    }

    /// <summary>In the middle of three that merge as soon as one of them is touched.</summary>
    static bool IsAmongAlike(DrawnObject thing) =>
        thing.Definition.Matchable && thing.IsInADraggableState() && thing.m_metaCell!.Anchor.Neighbors.Count(cell => IsAlike(cell, thing)) >= 2;

    static bool IsAlike(Cell cell, DrawnObject thing) =>
        !cell.Dead && !cell.Fogged && cell.Occupant is var other && other && other.Definition == thing.Definition;
}
