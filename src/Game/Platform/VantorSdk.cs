namespace Corvalis.Brambleton;

/// <summary>The one way to the publisher's services.</summary>
public sealed partial class VantorSdk
{
    [NotBuilt]
    public static string GetConfig(int configId) => configId switch
    {
        8 => "1000",
        9 => "1.0.0",
        _ => "",
    };

    /// <summary>What the store says of a product, as a JSON text; empty when it doesn't know it.</summary>
    [NotBuilt]
    public static string GetPaymentData(int billingId) => "";

    [NotBuilt]
    public static string GetPaymentDatas() => "";
}
