namespace Corvalis.Brambleton;

/// <summary>The shop where gems are bought.</summary>
public static partial class PremiumShopSystem
{
    [NotBuilt]
    public static void ShowPanel() { }
}
