namespace Corvalis.Brambleton;

/// <summary>The advert for whoever leaves.</summary>
public static partial class InterstitialAD_Exit
{
    [NotBuilt]
    public static bool ReadyToShowAD() => false;

    [NotBuilt]
    public static void ShowAD() { }

    /// <summary>Finds out when it may be shown.</summary>
    [NotBuilt]
    public static void CheckData() { }
}
