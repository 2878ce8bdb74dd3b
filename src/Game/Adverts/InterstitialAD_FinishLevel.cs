namespace Corvalis.Brambleton;

/// <summary>The advert for whoever comes home from a finished level.</summary>
public static partial class InterstitialAD_FinishLevel
{
    [NotBuilt]
    public static bool ReadyToShowAD() => false;

    [NotBuilt]
    public static void ShowAD() { }
}
