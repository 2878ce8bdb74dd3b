namespace Corvalis.Brambleton;

/// <summary>Sells what costs money.</summary>
public static partial class Billing
{
    /// <summary>Whether the store can be asked.</summary>
    [NotBuilt]
    public static bool Ready => false;

    [NotBuilt]
    public static void TryMakePurchase(PremiumCurrencyPackDefinition pack) { }

    /// <summary>Sells a pack that isn't in the store's own list.</summary>
    [NotBuilt]
    public static void PayWithPayload(BillingData pack) { }

    [NotBuilt]
    public static void Initialize() { }

    /// <summary>The store has answered: what was bought arrives.</summary>
    [NotBuilt]
    public static void OnPaymentResult(VantorSdk.PaymentResult result, int billingId) { }

    [NotBuilt]
    public static void OnPaymentWithPayloadResult(VantorSdk.PaymentResult result, int billingId, string payload) { }
}
