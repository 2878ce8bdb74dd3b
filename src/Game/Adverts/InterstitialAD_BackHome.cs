namespace Corvalis.Brambleton;

/// <summary>The advert for whoever goes back from the way up the hill.</summary>
public static partial class InterstitialAD_BackHome
{
    [NotBuilt]
    public static bool ReadyToShowAD() => false;

    [NotBuilt]
    public static void ShowAD() { }
}
