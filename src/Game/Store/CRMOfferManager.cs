namespace Corvalis.Brambleton;

/// <summary>Offers made to some players only.</summary>
public static partial class CRMOfferManager
{
    /// <summary>Counts the days on which he has come, one after the other.</summary>
    [NotBuilt]
    public static void UpdateLoginCounter() { }
}
