namespace Corvalis.Brambleton;

/// <remarks>What is paid with money.</remarks>
public static partial class Globals
{
    /// <summary>Lists, once, what each purchase brings.</summary>
    [NotBuilt]
    public static void InitPayWithPayloadBillingDics() { }

    /// <summary>What a purchase brings; null where it brings no goods of its own.</summary>
    [NotBuilt]
    public static BillingData? GetBillingDataByBillingId(int billingId, bool isFestival) => null;
}
