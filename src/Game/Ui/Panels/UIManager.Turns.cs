namespace Corvalis.Brambleton;

/// <remarks>Whoever has a word for the player at home that can wait takes his turn. One speaks at a time, the most important first, and before and after him there is time to play.
/// What the player has found out by himself meanwhile isn't said any more.</remarks>
public sealed partial class UIManager
{
    /// <summary>A day begins with play, whoever comes home looks around first, and nobody is spoken to while he is just closing what he has read.</summary>
    const float SecondsBetweenWords = 30, SecondsToBegin = 60, SecondsToLookAround = 20, SecondsToGoOn = 3;

    /// <summary>What lies beyond the board waits until the player has got into his game and has unloaded his prizes, and comes one by one. Some leave their prizes aboard, and hear of it all the same.</summary>
    const float SecondsBetweenNews = 180, SecondsForPrizes = 600;

    /// <summary>So much that is new can be remembered in one day. The rest comes the next, or after another start.</summary>
    const int MostNews = 2;

    /// <summary>A lesson that takes the view waits so long for somebody who never pauses. Others wait for it.</summary>
    const float LongestWaitForView = 120;

    /// <summary>Preference: nothing new has shown itself since the last start.</summary>
    const string WithoutNews = "UI/WithoutNews";

    /// <summary>In their turn.</summary>
    static List<(string Who, int Turn, bool IsNews, bool TakesView, Func<bool> IsDue, Action Speak)> _speakers = [];

    /// <summary>When somebody has spoken last; null before the player has come home for the first time.</summary>
    static double? _latestWord;

    /// <summary>When something new has shown itself last, or the visit has begun.</summary>
    static double? _latestNews;

    static (DateTime Day, int Count) _newsOfDay;

    /// <summary>Since when the next one could take the view, if the player didn't play on.</summary>
    static double? _waitsForViewSince;

    static double _latestArrival;

    /// <summary>When there was still something to unload. He looks at that first.</summary>
    static double _latestPrizes = double.NegativeInfinity;

    /// <param name="who">Nobody waits twice.</param>
    /// <param name="turn">The lowest comes first.</param>
    /// <param name="isDue">Asked when his turn comes, which may be much later.</param>
    /// <param name="isNews">It is about something new, and not about what he is doing.</param>
    /// <param name="takesView">He can neither move the view nor do anything else meanwhile.</param>
    public static void SpeakInTurn(string who, int turn, Func<bool> isDue, Action speak, bool isNews = false, bool takesView = false)
    {
        if (_speakers.Exists(it => it.Who == who)) return;
        int next = _speakers.FindIndex(it => it.Turn > turn);
        _speakers.Insert(next < 0 ? _speakers.Count : next, (who, turn, isNews, takesView, isDue, speak));
    }

    /// <summary>Called now and then while the player is at home.</summary>
    internal static void GiveTurn()
    {
        if (_speakers.Count == 0) return;
        if (Level.HasPrizesToUnload) _latestPrizes = Clock.Time;
        if (!IsTimeForWords) return;
        _speakers.RemoveAll(static it => !it.IsDue());
        int index = _speakers.FindIndex(static it => !it.IsNews || IsTimeForNews && (HasLookedUp || IsNewsOverdue));
        if (index >= 0 && _speakers[index].TakesView && !MayTakeView()) return;
        _waitsForViewSince = null;
        if (index < 0) return;
        var next = _speakers[index];
        _speakers.RemoveAt(index);
        if (next.IsNews)
        {
            CountNews();
            _newsOfDay = (Clock.LocalDate.Date, NewsToday + 1);
        }
        CountWord();
        HushArrows();
        ShowByItself(next.Speak);
    }

    /// <summary>Somebody else speaks now.</summary>
    internal static void HushArrows()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.KeepsArrowToLevels = false;
        hud.Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
    }

    static bool IsTimeForWords => !IsBusy && IsResting && HasSeenIt && CountRecent() < MostWindows
        && Clock.Time > _latestArrival + SecondsToLookAround && Clock.Time > _latestWindow + SecondsToGoOn && Clock.Time > _latestWord + SecondsBetweenWords;

    /// <summary>Whoever has just closed a panel wants to go on with what he did before, and nothing new.</summary>
    static bool IsTimeForNews => NewsToday < MostNews && Clock.Time > _latestWindow + SecondsToLookAround
        && Clock.Uptime > _latestNews + (Clock.Time > _latestPrizes + SecondsToLookAround ? SecondsBetweenNews : SecondsForPrizes);

    static int NewsToday => _newsOfDay.Day == Clock.LocalDate.Date ? _newsOfDay.Count : 0;

    static bool MayTakeView() => HasLookedUp || Clock.Time > (_waitsForViewSince ??= Clock.Time) + LongestWaitForView;

    /// <summary>Some never pause.</summary>
    static bool IsNewsOverdue => Clock.Uptime > _latestNews + 2 * SecondsForPrizes;

    static void CountNews()
    {
        _latestNews = Clock.Uptime;
        LocalDB.SetFlag(WithoutNews, false);
    }

    /// <summary>Whoever only ever looks in for a moment hears of something new on every second visit.</summary>
    static double BeginNews()
    {
        bool hasWaited = LocalDB.GetFlag(WithoutNews);
        LocalDB.SetFlag(WithoutNews, true);
        return hasWaited ? double.NegativeInfinity : Clock.Uptime;
    }

    /// <summary>Somebody speaks, or has just finished.</summary>
    internal static void CountWord() => _latestWord = Clock.Time;
}
