namespace Corvalis.Brambleton;

/// <remarks>Nobody has to close more than a few windows before he may play. What can wait without losing anything comes when he arrives again.</remarks>
public sealed partial class UIManager
{
    const int MostWindows = 2;

    /// <summary>How often something has covered the place since the player came here.</summary>
    static int _windows;
    static bool _hadPrice;

    static List<(bool HasPrice, Func<bool> IsDue, Action Show)> _postponed = [];

    /// <summary>Shows something by itself that nobody misses: an offer, an introduction. It still has its button.</summary>
    /// <param name="hasPrice">One such window is enough for each arrival, and a newcomer's first hour has none.</param>
    /// <param name="isDue">Asked when its turn comes, which may be much later.</param>
    public void ShowInPatience(bool hasPrice, Func<bool> isDue, Action show) => TryShowTipActionWithoutUI(canChangeScene: false, () =>
    {
        if (!isDue()) return;
        if (_windows >= MostWindows || hasPrice && (_hadPrice || LocalDB.IsFirstHour))
        {
            if (!_postponed.Exists(it => it.Show == show)) _postponed.Add((hasPrice, isDue, show));
            return;
        }
        _hadPrice |= hasPrice;
        show();
    });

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
