namespace Corvalis.Brambleton;

/// <summary>A game may stand open for days, and meanwhile the player is at another machine.</summary>
static class Absence
{
    /// <summary>After so long, he may have played elsewhere. Whoever is asked which town goes on may have gone over to look at the other one.</summary>
    static readonly TimeSpan LongAbsence = TimeSpan.FromMinutes(30), ShortAbsence = TimeSpan.FromMinutes(1);

    static readonly TimeSpan LongestPause = TimeSpan.FromSeconds(BrambletonAppConfig.AUTO_SAVE_INTERVAL);

    static Vector2 _pointer;

    /// <summary>On the calendar, since a sleeping device counts no seconds.</summary>
    static DateTime? _latestArrival, _latestTouch, _latestPlay;

    /// <summary>When he has played here last. Whoever has only just come hasn't played yet.</summary>
    public static DateTime? LastPlayed => _latestPlay ?? LocalDB.LastPlayed;

    /// <summary>Whether all that he has done here is in the latest copy. What the bramblings do without him is worth none: it would lie in the way of what he does elsewhere.</summary>
    public static bool HasBegun => Clock.UtcDate - _latestTouch > LongestPause;

    /// <summary>Called in every frame.</summary>
    internal static void Watch()
    {
        if (_latestTouch is not null && Input.Pointer == _pointer && !Input.IsDown && Input.Keys.Count == 0) return;
        var now = Clock.UtcDate;
        bool isAsked = UIManager.GetUIByPrefabName(UIPanelCloudDataMismatch.Path);
        if (now - _latestTouch > (isAsked ? ShortAbsence : LongAbsence))
        {
            _latestArrival = now;
            QVSaveLoad.LookForLater();
        }
        (_pointer, _latestTouch, _latestArrival) = (Input.Pointer, now, _latestArrival ?? now);
        if (now - _latestArrival > ShortAbsence && !UIManager.HasUI) _latestPlay = Clock.LocalDate;
    }
}
