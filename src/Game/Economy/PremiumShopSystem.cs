namespace Corvalis.Brambleton;

/// <summary>The shop where gems are bought.</summary>
public static partial class PremiumShopSystem
{
    /// <summary>Whether dew can be bought; until then nothing leads there.</summary>
    [NotBuilt]
    public static bool IsPremiumShopActive => false;

    [NotBuilt]
    public static void ShowPanel() { }
}
