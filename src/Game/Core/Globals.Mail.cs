namespace Corvalis.Brambleton;

/// <remarks>What the publisher writes to a player may change how he plays.</remarks>
public static partial class Globals
{
    /// <summary>Whether this player has no place on the ranks of events.</summary>
    [NotBuilt]
    public static bool CheckEventRankDeniedFromOuterSpace() => false;
}
