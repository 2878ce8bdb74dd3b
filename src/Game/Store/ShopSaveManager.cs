/*
 * Answers false about the starter pack and about a timed chest of any id. The Debug_ resets have
 * empty bodies, so _saved stays as it is.
 */
namespace Corvalis.Brambleton;

/// <summary>What the player has bought in the shops.</summary>
public static partial class ShopSaveManager
{
    [NotBuilt]
    public static bool DidPurchaseStarterPack => false;

    [NotBuilt]
    public static bool HasPurchasedTimedBundleChest(string chestId) => false;

    [NotBuilt]
    public static void Debug_ResetOneTimePurchases() { }

    [NotBuilt]
    public static void Debug_ResetShopUnlocks() { }

    [NotBuilt]
    public static void Debug_ResetTimedShopEntries() { }
}
