namespace Corvalis.Brambleton;

/// <summary>The advert for whoever comes back to the game.</summary>
public static partial class BackHomeInterstitialAD
{
    [NotBuilt]
    public static void SetBackHomeInterstitialAD() { }
}
