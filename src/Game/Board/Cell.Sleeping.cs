namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    /// <summary>How much of its points a cell pays that woke up because its object left.</summary>
    public static float k_pointMultiplierForHealingDeadTileByPullingObjectFromIt = 1;

    /// <summary>What makes it sleep, if anything does.</summary>
    public Component_FilledWithDeath? DeathComponent { get; internal set; }

    /// <summary>Shows awake land that is cut off in another light.</summary>
    public Component_FilledDeathColor? FillDeathColor { get; private set; }

    /// <summary>Whether it sleeps.</summary>
    public bool Dead => DeathComponent && !DeathComponent.Destroyed;

    /// <summary>How deep it sleeps now; 0 is awake.</summary>
    public int DeadLevel => Dead ? DeathComponent!.DeadLevel.Level : 0;

    public bool ShowDead => Dead || (FillDeathColor && !FillDeathColor.Destroyed);

    [NotBuilt]
    public void MakeDead(int deadLevel) { }

    /// <summary>Enemies put land to sleep little by little; at 1 it is done.</summary>
    [NotBuilt]
    public void AddDeadeningProgress(float percentTowardDead, int maxPossibleDeadLevel) { }

    [NotBuilt]
    public void TryInstantHeal() { }

    [NotBuilt]
    public bool TryInfiniteHeal() => false;

    [NotBuilt]
    public bool TryInfiniteHealNeighbors() => false;

    public bool HasAnyLivingNeighbors() => Neighbors.Any(static neighbor => !neighbor.Dead);

    [NotBuilt]
    public bool HasAnyLivingNeighborsIsland() => false;

    [NotBuilt]
    public void ForceReturnedToLife() { }

    [NotBuilt]
    public bool TryHealIslandNeighbors() => false;

    [NotBuilt]
    public bool TryHealIslandNeighbors_Defogging() => false;

    [NotBuilt]
    public void TryAddFillDeathColor() { }

    [NotBuilt]
    public void TryRemoveFillDeathColor() { }

    /// <summary>Runs when its sleep is over.</summary>
    public void CellReturnedToLife()
    {
        DeathComponent = null;
        board.DeadCells.Remove(this);
        board.OutterRingDeadCells.Remove(this);
        board.LivingCells.Add(this);
        if (!Occupied) ListAsEmptyAndLiving();
        board.OnCellChanged(this);
    }
}
