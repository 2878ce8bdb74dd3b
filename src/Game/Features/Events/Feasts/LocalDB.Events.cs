/*
 * Gives static access to what Feast.Event and Feast.Festival keep. Getters read through to the
 * feast and most Update methods write through to it, so there is no second copy to keep in step.
 * Festivals are kept under the event of the same name, so their ids are turned by FestivalOf when
 * read and by ThemeOf when written. Start and end times come in as text and go through Read.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What the player has to do with events and festivals. <see cref="Feast"/> keeps it.</remarks>
public static partial class LocalDB
{
    public static EventLevelID lastEventLevelId => Feast.Event.Last;
    public static FestivalLevelID lastFestivalLevelId => FestivalOf(Feast.Festival.Last);

    /// <summary>The ranks on which the player is.</summary>
    public static string curEventLevelRankId => Feast.Event.Board;
    public static string lastEventLevelRankId => Feast.Event.LastBoard;
    public static string curFestivalLevelRankId => Feast.Festival.Board;
    public static string lastFestivalLevelRankId => Feast.Festival.LastBoard;

    // In the server's seconds.
    public static long eventLevelStartSecTime => Feast.Event.Start;
    public static long lastEventLevelCloseSecTime => Feast.Event.LastEnd;
    public static long festivalLevelStartSecTime => Feast.Festival.Start;
    public static long lastFestivalLevelCloseSecTime => Feast.Festival.LastEnd;

    /// <summary>How long it lasts, in seconds. Its schedule says so in each run.</summary>
    public static int eventLevelTotalSecTime => Feast.Event.Length;
    /// <summary>
    /// Kept in memory only: -1 in a new run until it is set, 0 after ResetCurFestivalLevelData.
    /// </summary>
    public static int festivalLevelTotalSecTime => Feast.Festival.Length;

    /// <summary>The player's place on the ranks; the winner's is 1.</summary>
    public static int eventLevelRankIdx => Feast.Event.Place;
    public static int festivalLevelRankIdx => Feast.Festival.Place;

    /// <summary>Whether the last event belonged to a festival. Christmas always has, and old saves don't know it.</summary>
    public static bool lastEventLevelIsFestival => lastEventLevelId == EventLevelID.Christmas || GetFlag("LstEvtIsFstvl");

    /// <summary>Whether the reward for all goals of the level was taken.</summary>
    public static bool GetEventLevelGoalRewardClaimState() => Feast.Event.HasGoals;

    public static bool GetFestivalLevelGoalRewardClaimState() => Feast.Festival.HasGoals;

    public static void UpdateEventLevelGoalRewardClaimState(bool state) => Feast.Event.HasGoals = state;

    public static void UpdateFestivalLevelGoalRewardClaimState(bool state) => Feast.Festival.HasGoals = state;

    /// <summary>
    /// The id decides whose schedule counts: Feast.Own takes the known one only if its EventId is
    /// this id, or if this id is below 1.
    /// </summary>
    public static void UpdateEventLevelId(EventLevelID id) => Feast.Event.Current = id;

    public static void UpdateLastEventLevelId(EventLevelID id) => Feast.Event.Last = id;

    public static void UpdateFestivalLevelId(FestivalLevelID id) => Feast.Festival.Current = ThemeOf(id);

    public static void UpdateLastFestivalLevelId(FestivalLevelID id) => Feast.Festival.Last = ThemeOf(id);

    public static void UpdateEventLevelRankId(string id) => Feast.Event.Board = id;

    public static void UpdateLastEventLevelRankId(string id) => Feast.Event.LastBoard = id;

    public static void UpdateFestivalLevelRankId(string id) => Feast.Festival.Board = id;

    public static void UpdateLastFestivalLevelRankId(string id) => Feast.Festival.LastBoard = id;

    /// <summary>
    /// While no schedule of its own is known, id and start together name the occasion, such as
    /// Christmas1700, by which Feast tells an old island from this one.
    /// </summary>
    public static void UpdateEventLevelStartTime(string seconds) => Feast.Event.Start = Read(seconds);

    /// <summary>
    /// Feast.End and RankEnd fall back on it while the event's own schedule is unknown.
    /// </summary>
    public static void UpdateLastEventLevelEndTime(string seconds) => Feast.Event.LastEnd = Read(seconds);

    public static void UpdateFestivalLevelStartTime(string seconds) => Feast.Festival.Start = Read(seconds);

    public static void UpdateLastFestivalLevelEndTime(string seconds) => Feast.Festival.LastEnd = Read(seconds);

    public static void UpdateEventLevelTotalSec(int seconds) => Feast.Event.Length = seconds;

    public static void UpdateFestivalLevelTotalSec(int seconds) => Feast.Festival.Length = seconds;

    public static void UpdateLastEventLevelIsFestival(bool isFestival) => SetFlag("LstEvtIsFstvl", isFestival);

    /// <summary>
    /// Reads the same key that UpdateRemainsBeingInOneDay counts on, so both must change together.
    /// </summary>
    public static int GetRemainsBeingInOneDay(EventLevelConfig.RemiansBeing reward) => Prefs.GetInt(KeyOf(reward));

    public static void UpdateRemainsBeingInOneDay(EventLevelConfig.RemiansBeing reward, int addNum) => CountToday(KeyOf(reward), addNum);

    /// <summary>
    /// Matches by name, case included: a festival called Halloween becomes EventLevelID.Halloween.
    /// A name that no event has gives Undefine, and so does Undefine itself, which lets the resets
    /// pass it through.
    /// </summary>
    static EventLevelID ThemeOf(FestivalLevelID festival) => Enum.TryParse<EventLevelID>($"{festival}", out var id) ? id : EventLevelID.Undefine;

    /// <summary>
    /// Whole numbers only: "1700" gives 1700, while null, empty text or "12.5" gives 0, the same as
    /// the "0" that the resets pass.
    /// </summary>
    static long Read(string seconds) => long.TryParse(seconds, CultureInfo.InvariantCulture, out long number) ? number : 0;
}
