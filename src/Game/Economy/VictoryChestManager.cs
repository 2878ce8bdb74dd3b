namespace Corvalis.Brambleton;

/// <summary>Chests that open with time.</summary>
public static partial class VictoryChestManager
{
    [NotBuilt]
    public static void DeleteChestsInventory() { }
}
