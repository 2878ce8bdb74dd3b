namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    /// <summary>Who lands often pushes others, or merges.</summary>
    const float SecondsUntilAllIsInPlace = .3f;

    /// <summary>The object that stands here.</summary>
    public DrawnObject? Occupant { get; private set; }

    /// <summary>An object that was put on one of its own kind, and waits to merge with it.</summary>
    public DrawnObject? OverlapOccupant { get; private set; }

    public bool Occupied => Occupant;

    public bool OverlapOccupied => OverlapOccupant;

    public bool EmptyAndAlive => !Occupied && !Dead;

    /// <summary>Whether something stands here that holds sleeping land down.</summary>
    public bool IsDeadObstacle => Occupied && Occupant!.IsNail;

    public bool CanBeOccupiedBy(DrawnObject newOccupant) =>
        !Dead && IsOpenTo(newOccupant) && (!Occupied || Occupant == newOccupant);

    /// <summary>Also a sleeper may be nudged by one of its kind that comes down on it.</summary>
    public bool CanBeOverlapOccupiedBy(DrawnObject newOccupant) =>
        !Fogged && IsOpenTo(newOccupant) && Occupied && Occupant != newOccupant && newOccupant.CanMergeOnto(Occupant!)
        && (!OverlapOccupied || OverlapOccupant == newOccupant);

    public bool OccupantsCanBePushedOutAndOccupiedBy(DrawnObject pusher) =>
        !Dead && !IsLockedKeyhole && (!Occupied || Occupant == pusher || Occupant!.CanBePushed());

    /// <returns>False if somebody stands there already.</returns>
    public bool SetOccupant(DrawnObject newOccupant)
    {
        if (Occupied)
        {
            EngineLog.Error(
                $"Trying to set the occupant of a cell that's already full.\nExisting occupant: {Occupant}\nNew occupant: {newOccupant}");
            return false;
        }
        Occupant = newOccupant;
        SetOccupant_TryKeyholeEffects();
        Game.SaveLevelOrCamp(SecondsUntilAllIsInPlace);
        board.EmptyCells.Remove(this);
        board.EmptyLivingCells.Remove(this);
        if (Dead) newOccupant.TryAddDeathComponents();
        return true;
    }

    public bool SetOverlapOccupant(DrawnObject newOverlapOccupant)
    {
        if (OverlapOccupied)
        {
            EngineLog.Error(
                "Trying to set the Overlap Occupant of a cell that's already got one.\n" +
                $"Existing Overlap Occupant: {OverlapOccupant}\nNew Overlap Occupant: {newOverlapOccupant}");
            return false;
        }
        OverlapOccupant = newOverlapOccupant;
        return true;
    }

    /// <summary>Sleeping land wakes when its object leaves: so merging sleepers is what wakes a level.</summary>
    public void ClearOccupant()
    {
        var leaving = Occupant;
        Occupant = null;
        if (!board.EmptyCells.Contains(this)) board.EmptyCells.Add(this);
        if (Dead) WakeBehind(leaving);
        else ListAsEmptyAndLiving();
        TryRemovePendingKeyholeParticles();
    }

    public void ClearOverlapOccupant()
    {
        OverlapOccupant = null;
        TryRemovePendingKeyholeParticles();
    }

    void WakeBehind(DrawnObject? leaving)
    {
        DeathComponent!.InstantHeal(k_pointMultiplierForHealingDeadTileByPullingObjectFromIt);
        if (leaving) GoalManager.MatchOnDeadLand(leaving);
    }

    void ListAsEmptyAndLiving()
    {
        if (!Fogged && !board.EmptyLivingCells.Contains(this)) board.EmptyLivingCells.Add(this);
    }
}
