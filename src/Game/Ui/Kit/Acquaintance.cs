namespace Corvalis.Brambleton;

/// <summary>In his first week, the player meets what is new around the board one by one: one thing each time that he comes home or to a feast, or when a lesson points at it.</summary>
public static class Acquaintance
{
    const int FirstDays = 7;

    /// <summary>Preference: the names of those that he has met. They belong to the town.</summary>
    internal const string Met = "HUD_Met";

    static HashSet<string> _met = [];
    static string? _read;
    static bool _mayMeetAnother = true, _hasArrived, _wasQuiet;

    /// <remarks>Another town may take the place of this one at any time.</remarks>
    static HashSet<string> All
    {
        get
        {
            string names = Prefs.GetString(Met);
            if (names != _read) (_read, _met) = (names, [.. names.Split(';')]);
            return _met;
        }
    }

    /// <summary>He has arrived. What he has won for the first time is new enough.</summary>
    public static void Greet()
    {
        bool isBackFromFirstWin = Game.m_levelIDJustCompletedForFirstTime != "" && LevelDataManager.GetNumLevelsWon() <= 1;
        (_wasQuiet, _hasArrived, _mayMeetAnother) = (_hasArrived && _mayMeetAnother, true, !isBackFromFirstWin);
    }

    public static bool Has(string name) => All.Contains(name) || LocalDB.GetLoginDayCount() > FirstDays;

    /// <summary>Whoever asks first gets the turn.</summary>
    /// <param name="canWait">It only comes when he has met nothing new the last time.</param>
    /// <returns>Whether he knows it, or meets it now.</returns>
    public static bool Meets(string name, bool canWait = false)
    {
        if (Has(name)) return true;
        if (!_mayMeetAnother || canWait && !_wasQuiet) return false;
        _mayMeetAnother = false;
        Make(name);
        return true;
    }

    /// <summary>He is being told of something new. The next comes when he is home again.</summary>
    public static void Fill() => _mayMeetAnother = false;

    public static void Make(string name)
    {
        if (All.Add(name)) Prefs.SetString(Met, string.Join(';', All));
    }
}
