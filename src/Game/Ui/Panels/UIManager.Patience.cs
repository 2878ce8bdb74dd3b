namespace Corvalis.Brambleton;

/// <remarks>Nobody has to close more than a few windows before he may play. What can wait without losing anything comes when he arrives again.</remarks>
public sealed partial class UIManager
{
    const int MostWindows = 2;

    /// <summary>Seconds without a window, after which another is no trouble.</summary>
    const float QuietMoment = 60;

    /// <summary>How many have opened since the player came here, or had a quiet moment: also those that follow one another.</summary>
    static int _windows;
    static double _latestWindow;
    static bool _hadPrice;

    static List<(bool HasPrice, Func<bool> IsDue, Action Show)> _postponed = [];

    /// <summary>Whether the player can bear another window that he hasn't asked for.</summary>
    public static bool HasPatience => _windows < MostWindows || Clock.RealTime > _latestWindow + QuietMoment;

    /// <summary>Shows something by itself that nobody misses: an offer, an introduction. It still has its button.</summary>
    /// <param name="hasPrice">One such window is enough for each arrival, and a newcomer's first hour has none.</param>
    /// <param name="isDue">Asked when its turn comes, which may be much later.</param>
    public void ShowInPatience(bool hasPrice, Func<bool> isDue, Action show) => TryShowTipActionWithoutUI(canChangeScene: false, () =>
    {
        if (!isDue()) return;
        if (!HasPatience || hasPrice && (_hadPrice || LocalDB.IsFirstHour))
        {
            if (!_postponed.Exists(it => it.Show == show)) _postponed.Add((hasPrice, isDue, show));
            return;
        }
        _hadPrice |= hasPrice;
        show();
    });

    static void CountWindow()
    {
        _windows = HasPatience && _windows >= MostWindows ? 1 : _windows + 1;
        _latestWindow = Clock.RealTime;
    }

    /// <summary>The player has come to another place.</summary>
    internal static void CountWindowsAnew() => (_windows, _hadPrice) = (0, false);

    /// <summary>He is home again, and there is nothing to learn.</summary>
    /// <returns>Whether something has waited for that.</returns>
    internal static bool ShowPostponed()
    {
        var waiting = _postponed;
        _postponed = [];
        foreach (var (hasPrice, isDue, show) in waiting) Instance.ShowInPatience(hasPrice, isDue, show);
        return waiting.Count > 0;
    }
}
