namespace Corvalis.Brambleton;

/// <summary>What was done in the level since it was entered.</summary>
public sealed class LevelStats
{
    public int mergeCount;

    /// <summary>Merges that another merge has set off.</summary>
    public int comboCount;

    /// <summary>Objects that were dragged.</summary>
    public int movesCount;

    /// <summary>Creatures that were sent to work.</summary>
    public int orderCount;

    /// <summary>Cells that daylight has woken, or nearly.</summary>
    public int noOfTilesHealedByHearts;
}
