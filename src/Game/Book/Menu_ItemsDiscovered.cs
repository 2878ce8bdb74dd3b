namespace Corvalis.Brambleton;

/// <summary>What the player has found so far.</summary>
public static partial class Menu_ItemsDiscovered
{
    /// <summary>Something has come to the board; if it is new, it is found now.</summary>
    /// <param name="isEventForceLoad">It stood in an event's map.</param>
    /// <param name="isIslandForceLoad">It stood in the island's map.</param>
    [NotBuilt]
    public static void TryItemDiscovered(DrawnObject obj, bool isEventForceLoad = false, bool isIslandForceLoad = false) { }

    /// <summary>Celebrates what is new.</summary>
    /// <param name="force">Even if it is still on its way.</param>
    [NotBuilt]
    public static void ShowNewDiscoveryParticle(DrawnObject obj, bool force, float delayTime) { }
}
