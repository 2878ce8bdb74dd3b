namespace Corvalis.Brambleton;

/// <summary>The ship that carries goods away from the island.</summary>
public static partial class DemonShipManager
{
    /// <summary>Its panel is open: the player loads it from the board.</summary>
    [NotBuilt]
    public static bool DemonShipShowing => false;

    /// <summary>Null while it is closed.</summary>
    [NotBuilt]
    public static UIPanel_DemonShip? UIPanelDemonShip => null;

    [NotBuilt]
    public static bool CanMoveToDemonShip(MatchObjectDefinition definition, bool inDemonIsland) => false;

    [NotBuilt]
    public static bool IsShipFull(bool inDemonIsland) => false;

    /// <param name="forceLoad">Even if it was done in this run.</param>
    [NotBuilt]
    public static void LoadData(bool forceLoad) { }

    /// <summary>What was loaded and not sent comes back to the board.</summary>
    [NotBuilt]
    public static void RemoveAllItemFromShip() { }
}
