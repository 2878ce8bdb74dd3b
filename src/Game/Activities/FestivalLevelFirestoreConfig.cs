namespace Corvalis.Brambleton;

/// <summary>When which festival takes place.</summary>
public static partial class FestivalLevelFirestoreConfig
{
    /// <summary>When the ranks close, in the server's seconds; null while no festival runs.</summary>
    [NotBuilt]
    public static long? RankEndSecTime => null;

    [NotBuilt]
    public static void RequestFestivalLevelConfigs() { }
}
