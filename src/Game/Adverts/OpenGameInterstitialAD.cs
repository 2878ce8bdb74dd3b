namespace Corvalis.Brambleton;

/// <summary>The advert at the beginning of a run.</summary>
public static partial class OpenGameInterstitialAD
{
    [NotBuilt]
    public static void ShowAD() { }
}
