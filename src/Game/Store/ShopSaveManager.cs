namespace Corvalis.Brambleton;

/// <summary>What the player has bought in the shops.</summary>
public static partial class ShopSaveManager
{
    [NotBuilt]
    public static bool DidPurchaseStarterPack => false;

    [NotBuilt]
    public static bool HasPurchasedTimedBundleChest(string chestId) => false;
}
