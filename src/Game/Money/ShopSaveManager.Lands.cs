/*
 * Gives each piece of shop land a yes-or-no flag that is read from and written straight to _saved,
 * the object that GetSaveDataObject hands out. InitFromSaveData puts another object there, so all
 * these flags change together when a game is loaded, and one set before that is lost.
 */
namespace Corvalis.Brambleton;

/// <remarks>Land that was bought in the shop.</remarks>
public static partial class ShopSaveManager
{
    /// <summary>
    /// Setting it only marks the land as bought; opening the land and writing the save are up to
    /// the caller.
    /// </summary>
    public static bool DidPurchasePremiumLand { get => _saved.DidPurchasePremiumLand; set => _saved.DidPurchasePremiumLand = value; }

    public static bool DidPurchasePremiumLand2 { get => _saved.DidPurchasePremiumLand2; set => _saved.DidPurchasePremiumLand2 = value; }

    public static bool DidPurchasePremiumLand3 { get => _saved.DidPurchasePremiumLand3; set => _saved.DidPurchasePremiumLand3 = value; }

    public static bool DidPurchasePremiumLand0 { get => _saved.DidPurchasePremiumLand0; set => _saved.DidPurchasePremiumLand0 = value; }

    public static bool DidPurchaseGemLand1 { get => _saved.DidPurchaseGemLand1; set => _saved.DidPurchaseGemLand1 = value; }

    public static bool DidPurchaseIslandPremiumLand1 { get => _saved.DidPurchaseIslandPremiumLand1; set => _saved.DidPurchaseIslandPremiumLand1 = value; }

    public static bool DidPurchaseIslandPremiumLand2 { get => _saved.DidPurchaseIslandPremiumLand2; set => _saved.DidPurchaseIslandPremiumLand2 = value; }

    public static bool DidPurchaseIslandGemLand1 { get => _saved.DidPurchaseIslandGemLand1; set => _saved.DidPurchaseIslandGemLand1 = value; }

    public static bool DidPurchaseIslandGemLand2 { get => _saved.DidPurchaseIslandGemLand2; set => _saved.DidPurchaseIslandGemLand2 = value; }
}
