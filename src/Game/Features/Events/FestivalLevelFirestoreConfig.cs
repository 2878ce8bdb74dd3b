namespace Corvalis.Brambleton;

/// <summary>When which festival takes place.</summary>
public static partial class FestivalLevelFirestoreConfig
{
    /// <summary>The festival of these days; null while there is none.</summary>
    [NotBuilt]
    public static FestivalLevelInfo? curFestivalLevelInfo { get; set; }

    /// <param name="checkVersion">Whether it matters if this version of the game has the festival.</param>
    [NotBuilt]
    public static EventState GetCurFestivalLevelState(bool checkVersion) => EventState.ComingSoon;

    [NotBuilt]
    public static EventRequestState GetFestivalRequestState() => EventRequestState.None;

    [NotBuilt]
    public static void RequestFestivalLevelConfigs() { }
}
