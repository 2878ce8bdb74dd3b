namespace Corvalis.Brambleton;

/// <summary>On the island, waking spreads over land that isn't nailed down.</summary>
public sealed partial class Cell
{
    bool LetsWakingThrough => !Occupied || Occupant!.Definition.Draggable;

    public bool HasAnyLivingNeighborsIsland() =>
        Neighbors.Any(static neighbor => neighbor is { Dead: false, Fogged: false, LetsWakingThrough: true });

    /// <summary>Wakes its neighbours, and all sleeping land that hangs together behind them.</summary>
    public void TryHealIslandNeighbors()
    {
        foreach (var neighbor in Neighbors)
        {
            if (neighbor.Fogged) continue;
            neighbor.ForceReturnedToLife();
            if (neighbor.LetsWakingThrough) neighbor.WakeSleepersAround();
        }
    }

    /// <summary>Wakes it and its neighbours when its fog has lifted.</summary>
    /// <returns>Whether there was any neighbour to wake.</returns>
    public bool TryHealIslandNeighbors_Defogging()
    {
        ForceReturnedToLife();
        if (!LetsWakingThrough) return false;
        var clear = Neighbors.Where(static neighbor => !neighbor.Fogged).ToList();
        foreach (var neighbor in clear) neighbor.ForceReturnedToLife();
        return clear.Count > 0;
    }

    void WakeSleepersAround()
    {
        foreach (var neighbor in Neighbors)
        {
            if (neighbor is not { Fogged: false, Dead: true }) continue;
            neighbor.ForceReturnedToLife();
            if (neighbor.LetsWakingThrough) neighbor.WakeSleepersAround();
        }
    }
}
