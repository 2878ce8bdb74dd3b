using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>How much the player can bear of what he hasn't asked for: a window in five minutes, one word at a time with play between them, two things that are new in a day, and one price a week.</summary>
/// <remarks>He gets into his game and unloads his prizes before he hears of what lies beyond the board. Some leave their prizes aboard, and hear of it all the same.
/// What costs something stays on its shelf in the first week. Later it only opens where nothing free has opened.</remarks>
public static class Patience
{
    const int DaysWithoutPrices = 7, DaysBetweenPrices = 7, DaysInVain = 3;

    /// <summary>Preferences: when he had to look last at something that he hadn't asked for, or has heard of something new, and when before. He still knows that after a restart.</summary>
    static readonly string[] Windows = ["UI/Window_Last", "UI/Window_Before"], News = ["UI/News_Last", "UI/News_Before"];

    /// <summary>For so long a window counts.</summary>
    static readonly TimeSpan Memory = TimeSpan.FromMinutes(5);

    /// <summary>Seconds without any window, after which another is no trouble.</summary>
    const float QuietMoment = 60;

    /// <summary>For so many seconds on the board after his arrival, he is greeted whatever he opens himself. Once that has begun, the rest has as long again.</summary>
    const float SecondsToGreet = 120;

    /// <summary>A day begins with play, whoever comes home looks around first, and nobody is spoken to while he is just closing what he has read.</summary>
    const float SecondsBetweenWords = 30, SecondsToBegin = 60, SecondsToLookAround = 20, SecondsToGoOn = 3;

    const float SecondsBetweenNews = 180, SecondsForPrizes = 600;

    /// <summary>For so long after a panel nothing new comes. Some look up one thing after the other, and hear of it all the same.</summary>
    const float SecondsWithoutNews = 5;

    /// <summary>Preference: the day on which something with a price has opened by itself.</summary>
    const string LatestPrice = "Price_ShownByItself";

    /// <summary>How the preferences begin that know since when he is owed something. They count the days of his town.</summary>
    internal const string Debts = "UI/Waits_";

    /// <summary>Preference: nothing new has shown itself since the last start.</summary>
    const string WithoutNews = "UI/WithoutNews";

    /// <summary>When a panel has closed, and when there was still something to unload.</summary>
    static double _latestWindow = double.NegativeInfinity, _latestPrizes = double.NegativeInfinity;

    /// <summary>When somebody has spoken, and when something new has shown itself; null before the player has arrived for the first time.</summary>
    static double? _latestWord, _latestNews;

    static bool _isVisiting, _isBackFromVisit;

    /// <summary>Whether what opens now hasn't been asked for, and whether it is counted.</summary>
    static bool _opensByItself, _isCounted;

    /// <summary>Seconds that he has had the board before him since his arrival.</summary>
    static float _secondsHere;

    /// <summary>The same since he was greeted last.</summary>
    static float _secondsGreeted = float.PositiveInfinity;

    /// <summary>Whether the player has been here long enough to be told, unasked, what costs something.</summary>
    public static bool MayNamePrices => LocalDB.GetLoginDayCount() > DaysWithoutPrices;

    /// <summary>Nobody who comes from a friend is received with a price.</summary>
    internal static bool IsTimeForPrice => HasRoom && !_isBackFromVisit && MayNamePrices
        && (Clock.LocalDate - (DateForm.Day.Past(LatestPrice, Clock.LocalDate) ?? default)).Days >= DaysBetweenPrices;

    /// <summary>Whether a word has brought another window, which is enough.</summary>
    internal static bool IsExhausted => IsRecent(Windows[1]);

    /// <summary>Whether the player can bear a window that he hasn't asked for.</summary>
    public static bool HasRoom => !IsRecent(Windows[0]) && IsQuiet;

    internal static bool HasRoomAfterGreeting => !IsRecent(Windows[0]) && (IsQuiet || _secondsHere < SecondsToGreet);

    /// <summary>Whether he has played for a while since he closed the last window.</summary>
    internal static bool IsQuiet => Clock.Time > _latestWindow + QuietMoment;

    /// <summary>A greeting may have several windows. They follow each other, however long he looks at the first.</summary>
    internal static bool IsTimeToGreet => IsQuiet || Math.Min(_secondsHere, _secondsGreeted) < SecondsToGreet;

    internal static bool IsTimeForWords => !IsExhausted && Calm.SinceArrival > SecondsToLookAround
        && Clock.Time > _latestWindow + SecondsToGoOn && Clock.Time > _latestWord + SecondsBetweenWords;

    /// <summary>Whoever has just closed a panel wants to go on with what he did before, and nothing new.</summary>
    internal static bool IsTimeForNews => IsTimeForWords && HasNewsLeft && Clock.Time > _latestWindow + SecondsWithoutNews
        && Clock.Time > _latestNews + (Clock.Time > _latestPrizes + SecondsToLookAround ? SecondsBetweenNews : SecondsForPrizes);

    /// <summary>Whether he can still hear of something new today.</summary>
    internal static bool HasNewsLeft => Read(News[1])?.Date != Clock.LocalDate.Date;

    static bool IsRecent(string window) => (Clock.LocalDate - Read(window))?.Duration() < Memory;

    static DateTime? Read(string key) => DateForm.Second.Past(key, Clock.LocalDate);

    static void Remember(string[] latest)
    {
        Prefs.SetString(latest[1], Prefs.GetString(latest[0]));
        DateForm.Second.Store(latest[0], Clock.LocalDate);
    }

    /// <summary>Shows what has waited, and counts it.</summary>
    internal static void Give(Turn turn)
    {
        if (turn.Moment == Moment.Day) _secondsGreeted = 0;
        if (turn.Moment == Moment.Price) DateForm.Day.Store(LatestPrice, Clock.LocalDate);
        if (turn.Moment == Moment.News)
        {
            CountNews();
            Remember(News);
        }
        if (turn.IsSpoken)
        {
            CountWord();
            CommonUISystem.Instance.mainPanel.HushArrows();
        }
        if (turn.Arrives is not null) Prefs.DeleteKey(KeyOf(turn));
        if (turn.Manners.IsUnasked) ShowByItself(turn.Show, turn.Manners.IsCounted);
        else turn.Show();
    }

    /// <summary>Counts on how many of his days he was owed something.</summary>
    /// <returns>How it comes: after too many of them, without its window.</returns>
    internal static Turn CountDebt(Turn turn)
    {
        if (turn.Arrives is not { } arrive || !turn.IsDue()) return turn;
        int today = LocalDB.GetLoginDayCount(), first = Math.Min(today, FirstDayOf(turn) ?? today); // he may have taken over a younger town
        Prefs.SetString(KeyOf(turn), $"{first} {turn.Debt()}");
        return today - first < DaysInVain ? turn : turn with { Moment = Moment.Seen, Show = arrive };
    }

    /// <returns>Null if it was another debt that has waited.</returns>
    static int? FirstDayOf(Turn turn) =>
        Prefs.GetString(KeyOf(turn)).Split(' ', 2) is [var day, var debt] && debt == turn.Debt() && int.TryParse(day, CultureInfo.InvariantCulture, out int first) ? first : null;

    /// <summary>Preference: the day of his on which it was owed first, and which debt it was.</summary>
    static string KeyOf(Turn turn) => $"{Debts}{turn.Who}";

    /// <summary>Counts what opens now among what the player hasn't asked for. Whoever calls this has asked whether there is room.</summary>
    internal static void ShowByItself(Action show, bool isCounted = true)
    {
        (_opensByItself, _isCounted) = (true, isCounted);
        try
        {
            show();
        }
        finally
        {
            _opensByItself = false;
        }
    }

    /// <summary>A panel opens. What follows on another one belongs to it.</summary>
    /// <returns>Whether it comes by itself.</returns>
    internal static bool CountWindow(bool isFirst)
    {
        if (!_opensByItself || !isFirst || !_isCounted) return _opensByItself;
        Remember(Windows);
        CountNews();
        return true;
    }

    /// <summary>The last one has closed. Reading it was no quiet moment.</summary>
    internal static void CountQuiet(bool cameByItself)
    {
        _latestWindow = Clock.Time;
        if (cameByItself) CountWord();
    }

    /// <summary>The player has come to another place, and may be greeted there.</summary>
    internal static void CountArrival()
    {
        (_secondsHere, _latestWindow, _isBackFromVisit, _isVisiting) = (0, double.NegativeInfinity, _isVisiting, false);
        (_latestWord, _latestNews) = (_latestWord ?? Clock.Time + SecondsToBegin - SecondsBetweenWords, _latestNews ?? BeginNews());
    }

    /// <summary>Called in every frame in which he neither reads nor learns.</summary>
    internal static void CountPlay() => (_secondsHere, _secondsGreeted) = (_secondsHere + Clock.FrameTime, _secondsGreeted + Clock.FrameTime);

    internal static void CountVisit() => _isVisiting = true;

    /// <summary>Somebody speaks, or has just finished.</summary>
    internal static void CountWord() => _latestWord = Clock.Time;

    /// <summary>He looks at his prizes first.</summary>
    internal static void CountPrizes()
    {
        if (Level.HasPrizesToUnload) _latestPrizes = Clock.Time;
    }

    static void CountNews()
    {
        _latestNews = Clock.Time;
        LocalDB.SetFlag(WithoutNews, false);
    }

    /// <summary>Whoever only ever looks in for a moment hears of something new on every second visit.</summary>
    static double BeginNews()
    {
        bool hasWaited = LocalDB.GetFlag(WithoutNews);
        LocalDB.SetFlag(WithoutNews, true);
        return hasWaited ? double.NegativeInfinity : Clock.Time;
    }
}
