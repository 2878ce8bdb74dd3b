namespace Corvalis.Brambleton;

/// <summary>The player's place among all who play a festival.</summary>
public static partial class FestivalLevelFirestoreRank
{
    /// <summary>He has points enough for a place.</summary>
    [NotBuilt]
    public static void RequestFestivalRankInit() { }

    /// <summary>He has more points.</summary>
    [NotBuilt]
    public static void RequestFestivalRankUpdate() { }

    /// <summary>The others see him as he is now.</summary>
    [NotBuilt]
    public static void RequestFestivalRankUpdateProfile() { }
}
