namespace Corvalis.Brambleton;

/// <summary>When which event takes place.</summary>
public static partial class EventLevelFirestoreConfig
{
    /// <summary>When the ranks close, in the server's seconds; null while no event runs.</summary>
    [NotBuilt]
    public static long? RankEndSecTime => null;

    [NotBuilt]
    public static void RequestEventLevelConfigs() { }

    /// <summary>Marks the reports of an event that only newcomers get; empty for all others.</summary>
    [NotBuilt]
    public static string NewComerTrackTag() => "";
}
