namespace Corvalis.Brambleton;

/// <summary>The shop of all things.</summary>
public static partial class UberShopSystem
{
    /// <summary>The player leaves the place in which it was open.</summary>
    [NotBuilt]
    public static void CleanUberShop() { }
}
