namespace Corvalis.Brambleton;

/// <summary>The sale on the pages of the book.</summary>
public static partial class ElvesBookBillingManager
{
    /// <summary>Finds out whether there is one now.</summary>
    [NotBuilt]
    public static void UpdateBillingData() { }

    /// <summary>Whether it goes on now, for this player.</summary>
    [NotBuilt]
    public static bool IsOpen => false;

    [NotBuilt]
    public static TimeSpan GetRemainTime() => TimeSpan.Zero;

    /// <summary>Takes over the server's time, if that is known.</summary>
    [NotBuilt]
    public static void UpdateServeTime() { }
}
