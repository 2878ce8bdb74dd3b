namespace Corvalis.Brambleton;

/// <summary>A game may stand open for days, and meanwhile the player is at another machine.</summary>
static class Absence
{
    /// <summary>After so long, he may have played elsewhere. Whoever is asked which town goes on may have gone over to look at the other one.</summary>
    static readonly TimeSpan LongAbsence = TimeSpan.FromMinutes(30), ShortAbsence = TimeSpan.FromMinutes(1);

    static Vector2 _pointer;
    static DateTime? _latestArrival, _latestPlay;

    /// <summary>On the calendar, since a sleeping device counts no seconds.</summary>
    public static DateTime? LatestTouch { get; private set; }

    /// <summary>Whoever has only just come hasn't played yet.</summary>
    public static DateTime? LastPlayed => _latestPlay ?? LocalDB.LastPlayed;

    /// <summary>Called in every frame.</summary>
    internal static void Watch()
    {
        if (LatestTouch is not null && Input.Pointer == _pointer && !Input.IsDown && Input.Keys.Count == 0) return;
        TimeInTown.Touch();
        var now = Clock.LocalDate;
        bool isAsked = now - LatestTouch > ShortAbsence && UIManager.GetUIByPrefabName(UIPanelCloudDataMismatch.Path);
        if (now - LatestTouch > (isAsked ? ShortAbsence : LongAbsence))
        {
            if (!isAsked) _latestPlay = LatestTouch;
            _latestArrival = now;
            QVSaveLoad.LookNow();
        }
        (_pointer, LatestTouch, _latestArrival) = (Input.Pointer, now, _latestArrival ?? now);
        if (now - _latestArrival > ShortAbsence && !UIManager.HasUI) _latestPlay = now;
    }
}
