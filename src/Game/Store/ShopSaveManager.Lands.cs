/*
 * Answers false to each question about land bought in the shop, without a look at the saved shop
 * data. A caller sees a player who owns none of it, whatever _saved holds.
 */
namespace Corvalis.Brambleton;

/// <remarks>Land that was bought in the shop.</remarks>
public static partial class ShopSaveManager
{
    [NotBuilt]
    public static bool DidPurchasePremiumLand => false;

    [NotBuilt]
    public static bool DidPurchasePremiumLand2 => false;

    [NotBuilt]
    public static bool DidPurchasePremiumLand3 => false;

    [NotBuilt]
    public static bool DidPurchasePremiumLand0 => false;

    [NotBuilt]
    public static bool DidPurchaseIslandPremiumLand1 => false;

    [NotBuilt]
    public static bool DidPurchaseIslandPremiumLand2 => false;

    [NotBuilt]
    public static bool DidPurchaseIslandGemLand1 => false;

    [NotBuilt]
    public static bool DidPurchaseIslandGemLand2 => false;
}
