namespace Corvalis.Brambleton;

/// <summary>When which event takes place.</summary>
public static partial class EventLevelFirestoreConfig
{
    [NotBuilt]
    public static void RequestEventLevelConfigs() { }

    /// <summary>Marks the reports of an event for newcomers.</summary>
    [NotBuilt]
    public static string NewComerTrackTag() => "";
}
