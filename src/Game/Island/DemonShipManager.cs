namespace Corvalis.Brambleton;

/// <summary>The ship that carries goods away from the island.</summary>
public static partial class DemonShipManager
{
    /// <summary>Its panel is open: the player loads it from the board.</summary>
    [NotBuilt]
    public static bool DemonShipShowing => false;
}
