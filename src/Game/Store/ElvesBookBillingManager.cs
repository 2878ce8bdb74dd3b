namespace Corvalis.Brambleton;

/// <summary>The sale on the pages of the book.</summary>
public static partial class ElvesBookBillingManager
{
    /// <summary>Finds out whether there is one now.</summary>
    [NotBuilt]
    public static void UpdateBillingData() { }

    /// <summary>Takes over the server's time, if that is known.</summary>
    [NotBuilt]
    public static void UpdateServeTime() { }
}
