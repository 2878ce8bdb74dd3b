namespace Corvalis.Brambleton;

/// <remarks>What opens without being asked for keeps to one rule. It covers nothing that the player is just looking at.
/// Two such windows in five minutes are the most, with time to play between them: the others come in a quiet moment, or when he arrives again.
/// And what costs something stays on its shelf in the first week. Later one such window opens a week, and only where nothing free has opened.</remarks>
[Listens(nameof(Listen))]
public sealed partial class UIManager
{
    const int MostWindows = 2;

    /// <summary>Seconds for which a window counts.</summary>
    const float Memory = 300;

    /// <summary>Seconds without any window, after which another is no trouble.</summary>
    const float QuietMoment = 60;

    /// <summary>How long one looks at what has come out of a merge, at land that has woken, or at a place that one comes to.</summary>
    const float SecondsToSeeIt = 2;

    const float SecondsBetweenLooks = 5;

    const int DaysWithoutPrices = 7, DaysBetweenPrices = 7;

    /// <summary>Preference: the day on which something with a price has opened by itself.</summary>
    const string LatestPrice = "Price_ShownByItself";

    /// <summary>When the player had to look at something that he hadn't asked for.</summary>
    static List<double> _windows = [];
    static double _latestWindow = double.NegativeInfinity, _latestSight = double.NegativeInfinity;

    static bool _isVisiting, _isBackFromVisit;

    /// <summary>Whether what opens now hasn't been asked for.</summary>
    static bool _opensByItself;

    static List<(bool HasPrice, Func<bool> IsDue, Action Show)> _postponed = [];

    /// <summary>Whether the player can bear another window that he hasn't asked for.</summary>
    public static bool HasPatience => HasPatienceFor(1);

    static bool HasPatienceFor(int windows) => CountRecent() + windows <= MostWindows && Clock.Time > _latestWindow + QuietMoment;

    static int CountRecent()
    {
        int count = 0;
        foreach (double time in _windows) if (Clock.Time < time + Memory) count++;
        return count;
    }

    /// <summary>Whether the player has been here long enough to be told, unasked, what costs something.</summary>
    public static bool MayNamePrices => LocalDB.GetLoginDayCount() > DaysWithoutPrices;

    /// <summary>Nobody who comes from a friend is received with a price.</summary>
    static bool IsTimeForPrice => !_isBackFromVisit && CountRecent() == 0 && MayNamePrices
        && (Clock.LocalDate - (DateForm.Day.Past(LatestPrice, Clock.LocalDate) ?? default)).Days >= DaysBetweenPrices;

    /// <summary>Shows something by itself that nobody misses: an offer, an introduction. It still has its button.</summary>
    /// <param name="hasPrice">It costs money, dew, or the time of a film.</param>
    /// <param name="isDue">Asked when its turn comes, which may be much later.</param>
    public void ShowInPatience(bool hasPrice, Func<bool> isDue, Action show) => ShowWhenSeen(() =>
    {
        if (!isDue() || hasPrice && !IsTimeForPrice) return;
        if (!HasLookedUp)
        {
            var place = Game.CurrentLevel;
            DelayInvoke.DelayDo(() =>
            {
                if (Game.CurrentLevel == place) ShowInPatience(hasPrice, isDue, show);
            }, SecondsBetweenLooks);
            return;
        }
        if (!HasPatience)
        {
            if (!_postponed.Exists(it => it.Show == show)) _postponed.Add((hasPrice, isDue, show));
            return;
        }
        if (hasPrice) DateForm.Day.Store(LatestPrice, Clock.LocalDate);
        ShowByItself(show);
    });

    /// <summary>Shows something by itself that mustn't be missed. Where there were windows enough it comes in the next quiet moment; if the player leaves meanwhile, when he is home again.</summary>
    /// <param name="windows">How many he will have to close.</param>
    public static void ShowInQuiet(Action show, int windows = 1) => Game.WhenNothingShows(() =>
    {
        if (HasPatienceFor(windows)) ShowByItself(show);
        else DelayInvoke.DelayDo(() =>
        {
            if (Game.IsAtHome) ShowInQuiet(show, windows);
            else Instance.DoAtHome(() => ShowInQuiet(show, windows));
        }, SecondsBetweenLooks);
    }, waitsForReturn: true);

    /// <summary>Shows something once nothing else does, and the player has seen what he has just made, or where he is. If he leaves meanwhile, it doesn't follow him.</summary>
    public void ShowWhenSeen(Action show)
    {
        if (HasSeenIt) TryShowTipActionWithoutUI(canChangeScene: false, show);
        else StartRoutine(WaitForIt(Game.CurrentLevel));

        IEnumerator<Wait?> WaitForIt(Level? place)
        {
            yield return Wait.Until(static () => HasSeenIt);
            if (Game.CurrentLevel == place) TryShowTipActionWithoutUI(canChangeScene: false, show);
        }
    }

    /// <summary>Whether the player has had time to look at what has come last.</summary>
    static bool HasSeenIt => Clock.RealTime >= _latestSight + SecondsToSeeIt;

    /// <summary>Whether he has something in his hand, or still looks at what he has just merged or woken. Then his view is his own.</summary>
    internal static bool IsEngrossed => MasterObjectMover.IsDraggingObject() || !HasSeenIt && Clock.Time > _latestArrival + SecondsToSeeIt;

    /// <summary>There is something new to look at.</summary>
    internal static void CountSight() => _latestSight = Clock.RealTime;

    /// <summary>Counts what opens now among what the player hasn't asked for. Whoever calls this has asked for his patience.</summary>
    internal static void ShowByItself(Action show)
    {
        _opensByItself = true;
        try
        {
            show();
        }
        finally
        {
            _opensByItself = false;
        }
    }

    /// <summary>A tap that was on its way to something else when the panel came neither closes it nor answers it.</summary>
    static void KeepFromTaps(PopupUIBase panel)
    {
        const float SecondsToNotice = .4f;
        panel.SceneObject.TakesTaps = false;
        DelayInvoke.DelayDo(() =>
        {
            if (panel && panel.isShowUI) panel.SceneObject.TakesTaps = true;
        }, SecondsToNotice, ignoreTimeScale: true);
    }

    static void Listen()
    {
        GameActionHandler.OnAction += static (kind, _) =>
        {
            if (kind == GameActionTypeID.Match) CountSight();
        };
        GameActionHandler.OnCount += static (kind, _) =>
        {
            if (kind == GameActionTypeID.HealLandCell) CountSight();
        };
    }

    /// <summary>What follows on another window belongs to it.</summary>
    static void CountWindow()
    {
        if (!_opensByItself || uiList.Count > 0) return;
        _windows.RemoveAll(static time => Clock.Time >= time + Memory);
        _windows.Add(Clock.Time);
        CountNews();
    }

    /// <summary>The last one has closed. Reading it was no quiet moment.</summary>
    static void CountQuiet() => _latestWindow = Clock.Time;

    /// <summary>The player has come to another place, and may be greeted there.</summary>
    internal static void CountArrival()
    {
        (_latestWindow, _latestSight, _isBackFromVisit, _isVisiting) = (double.NegativeInfinity, Clock.RealTime, _isVisiting, false);
        (_latestArrival, _latestWord, _latestNews) = (Clock.Time, _latestWord ?? Clock.Time + SecondsToBegin - SecondsBetweenWords, _latestNews ?? BeginNews());
    }

    internal static void CountVisit() => _isVisiting = true;

    /// <summary>He is home again, and there is nothing to learn.</summary>
    /// <returns>Whether something has waited for that.</returns>
    internal static bool ShowPostponed()
    {
        var waiting = _postponed;
        _postponed = [];
        foreach (var (hasPrice, isDue, show) in waiting.OrderBy(static it => it.HasPrice)) Instance.ShowInPatience(hasPrice, isDue, show);
        return waiting.Count > 0;
    }
}
