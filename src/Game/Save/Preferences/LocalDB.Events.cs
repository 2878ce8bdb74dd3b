using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>Which event and which festival are on, and which were on last. Ranks and rewards of the last one are still to be settled.</remarks>
public static partial class LocalDB
{
    /// <summary>Whether the player was invited to the ranks.</summary>
    public const string EventRankHelp = "EvtLvRankHelpSt", FestivalRankHelp = "FstLvRankHelpSt";

    const int None = -1;

    const string EventGoal = "EvtGoalRwdSt", FestivalGoal = "FstGoalRwdSt";

    public static EventLevelID curEventLevelId => ReadName<EventLevelID>("EvtLvId");
    public static EventLevelID lastEventLevelId => ReadName<EventLevelID>("LstEvtLvId");
    public static FestivalLevelID curFestivalLevelId => ReadName<FestivalLevelID>("FstLvId");
    public static FestivalLevelID lastFestivalLevelId => ReadName<FestivalLevelID>("LstFsttLvId");

    /// <summary>The ranks on which the player is.</summary>
    public static string curEventLevelRankId => Prefs.GetString("EvtRkId");
    public static string lastEventLevelRankId => Prefs.GetString("LstEvtRkId");
    public static string curFestivalLevelRankId => Prefs.GetString("FstRkId");
    public static string lastFestivalLevelRankId => Prefs.GetString("LstFstRkId");

    // In the server's seconds.
    public static long eventLevelStartSecTime => ReadSeconds("EvtLvStartTime");
    public static long lastEventLevelCloseSecTime => ReadSeconds("LstEvEndTime");
    public static long festivalLevelStartSecTime => ReadSeconds("FstLvStartTime");
    public static long lastFestivalLevelCloseSecTime => ReadSeconds("LstFsEndTime");

    /// <summary>How long it lasts, in seconds. Its schedule says so in each run.</summary>
    public static int eventLevelTotalSecTime { get; private set; } = -1;
    public static int festivalLevelTotalSecTime { get; private set; } = -1;

    /// <summary>Whether the last event belonged to a festival. Christmas always has, and old saves don't know it.</summary>
    public static bool lastEventLevelIsFestival => lastEventLevelId == EventLevelID.Christmas || GetFlag("LstEvtIsFstvl");

    /// <summary>Whether the reward for all goals of the level was taken.</summary>
    public static bool GetEventLevelGoalRewardClaimState() => GetFlag(EventGoal);

    public static bool GetFestivalLevelGoalRewardClaimState() => GetFlag(FestivalGoal);

    public static void UpdateEventLevelGoalRewardClaimState(bool state) => SetFlag(EventGoal, state);

    public static void UpdateFestivalLevelGoalRewardClaimState(bool state) => SetFlag(FestivalGoal, state);

    public static void UpdateEventLevelId(EventLevelID id) => Prefs.SetString("EvtLvId", $"{id}");

    public static void UpdateLastEventLevelId(EventLevelID id) => Prefs.SetString("LstEvtLvId", $"{id}");

    public static void UpdateFestivalLevelId(FestivalLevelID id) => Prefs.SetString("FstLvId", $"{id}");

    public static void UpdateLastFestivalLevelId(FestivalLevelID id) => Prefs.SetString("LstFsttLvId", $"{id}");

    public static void UpdateEventLevelRankId(string id) => Prefs.SetString("EvtRkId", id);

    public static void UpdateLastEventLevelRankId(string id) => Prefs.SetString("LstEvtRkId", id);

    public static void UpdateFestivalLevelRankId(string id) => Prefs.SetString("FstRkId", id);

    public static void UpdateLastFestivalLevelRankId(string id) => Prefs.SetString("LstFstRkId", id);

    public static void UpdateEventLevelStartTime(string seconds) => Prefs.SetString("EvtLvStartTime", seconds);

    public static void UpdateLastEventLevelEndTime(string seconds) => Prefs.SetString("LstEvEndTime", seconds);

    public static void UpdateFestivalLevelStartTime(string seconds) => Prefs.SetString("FstLvStartTime", seconds);

    public static void UpdateLastFestivalLevelEndTime(string seconds) => Prefs.SetString("LstFsEndTime", seconds);

    public static void UpdateEventLevelTotalSec(int seconds) => eventLevelTotalSecTime = seconds;

    public static void UpdateFestivalLevelTotalSec(int seconds) => festivalLevelTotalSecTime = seconds;

    public static void UpdateLastEventLevelIsFestival(bool isFestival) => SetFlag("LstEvtIsFstvl", isFestival);

    /// <summary>Which event it is has no answer when none is on.</summary>
    static E ReadName<E>(string key) where E : struct, Enum => Enum.TryParse<E>(Prefs.GetString(key), out var id) ? id : (E)Enum.ToObject(typeof(E), None);

    static long ReadSeconds(string key) => long.TryParse(Prefs.GetString(key), CultureInfo.InvariantCulture, out long seconds) ? seconds : 0;
}
