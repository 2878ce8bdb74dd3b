namespace Corvalis.Brambleton;

/// <summary>When which event takes place.</summary>
public static class EventLevelFirestoreConfig
{
    /// <summary>The event of these days; null while there is none.</summary>
    public static EventLevelInfo? curEventLevelInfo => Feast.Event.Info;

    public static EventLevelID GetCurEventLevelId() => Feast.Event.Info?.EventId ?? EventLevelID.NONE;

    /// <param name="checkVersion">Whether it matters if this version of the game has the event.</param>
    public static EventState GetCurEventLevelState(bool checkVersion) => Feast.Event.Info?.GetState(checkVersion) ?? EventState.ComingSoon;

    public static EventRequestState GetEventRequestState() => Feast.Event.RequestState;

    public static void RequestEventLevelConfigs() => Feast.Event.RequestSchedule();

    /// <summary>Marks the reports of an event that only newcomers get; empty for all others.</summary>
    public static string NewComerTrackTag() => Feast.Event.Tag;
}

/// <summary>When which festival takes place.</summary>
public static class FestivalLevelFirestoreConfig
{
    /// <summary>The festival of these days; null while there is none.</summary>
    public static EventLevelInfo? curFestivalLevelInfo => Feast.Festival.Info;

    public static FestivalLevelID GetCurFestivalLevelId() => Enum.TryParse<FestivalLevelID>($"{Feast.Festival.Info?.EventId}", out var id) ? id : FestivalLevelID.NONE;

    public static EventState GetCurFestivalLevelState(bool checkVersion) => Feast.Festival.Info?.GetState(checkVersion) ?? EventState.ComingSoon;

    public static EventRequestState GetFestivalRequestState() => Feast.Festival.RequestState;

    public static void RequestFestivalLevelConfigs() => Feast.Festival.RequestSchedule();
}
