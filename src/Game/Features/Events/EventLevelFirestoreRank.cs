namespace Corvalis.Brambleton;

/// <summary>The player's place among all who play an event.</summary>
public static partial class EventLevelFirestoreRank
{
    /// <summary>He has points enough for a place.</summary>
    [NotBuilt]
    public static void RequestRankInit() { }

    /// <summary>He has more points.</summary>
    [NotBuilt]
    public static void RequestRankUpdate() { }

    /// <summary>The others see him as he is now.</summary>
    [NotBuilt]
    public static void RequestRankUpdateProfile() { }
}
