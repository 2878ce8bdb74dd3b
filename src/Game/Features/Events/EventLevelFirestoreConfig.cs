namespace Corvalis.Brambleton;

/// <summary>When which event takes place.</summary>
public static partial class EventLevelFirestoreConfig
{
    /// <summary>The event of these days; null while there is none.</summary>
    [NotBuilt]
    public static EventLevelInfo? curEventLevelInfo { get; set; }

    /// <param name="checkVersion">Whether it matters if this version of the game has the event.</param>
    [NotBuilt]
    public static EventState GetCurEventLevelState(bool checkVersion) => EventState.ComingSoon;

    [NotBuilt]
    public static EventRequestState GetEventRequestState() => EventRequestState.None;

    [NotBuilt]
    public static void RequestEventLevelConfigs() { }

    /// <summary>Marks the reports of an event that only newcomers get; empty for all others.</summary>
    [NotBuilt]
    public static string NewComerTrackTag() => "";
}
