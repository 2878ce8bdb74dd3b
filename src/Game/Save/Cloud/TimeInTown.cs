namespace Corvalis.Brambleton;

/// <summary>For how many seconds somebody has played in this town, wherever that was. They go along with it to each machine, and with what was done in them to the disk:
/// so of two towns that were one, each has as many more as would be lost with it. Dates can't tell that, since each machine has a clock of its own.</summary>
static class TimeInTown
{
    /// <summary>Preference.</summary>
    public const string Seconds = "Played";

    /// <summary>Preference: where they began to count, if the town was there before. Nobody knows then how many are missing, so they only compare with those that began there, too.</summary>
    const string Beginning = Seconds + "Since";

    /// <summary>Whoever touches nothing for longer isn't there.</summary>
    const double LongestPause = 60;

    static double _latestTouch = double.NegativeInfinity;
    static double _unsaved;

    /// <summary>A town begins.</summary>
    public static void Begin()
    {
        Forget();
        Prefs.SetInt(Seconds, 0);
    }

    /// <summary>Another town takes the place of this one, and may know its own.</summary>
    public static void Forget()
    {
        Prefs.DeleteKey(Seconds);
        Prefs.DeleteKey(Beginning);
        _unsaved = 0;
    }

    /// <summary>The player moves, presses or types something.</summary>
    public static void Touch()
    {
        double pause = Clock.Uptime - _latestTouch;
        if (pause <= LongestPause) _unsaved += pause;
        _latestTouch = Clock.Uptime;
    }

    /// <summary>To be called with each save. What is left of a second counts the next time.</summary>
    public static void Save()
    {
        if (!Prefs.HasKey(Seconds)) Prefs.SetString(Beginning, $"{Guid.NewGuid():N}");
        int seconds = (int)_unsaved;
        Prefs.SetInt(Seconds, Prefs.GetInt(Seconds) + seconds);
        _unsaved -= seconds;
    }

    /// <returns>How many more there are here than in a copy; null if that can't be said.</returns>
    public static int? MoreThanIn(CloudCopy copy) =>
        copy.Files.GetValueOrDefault(TownMemory.Name) is { } there && there.ContainsKey(Seconds) && Prefs.HasKey(Seconds) && Equals(there[Beginning], Prefs.Find(Beginning))
            ? Prefs.GetInt(Seconds) - there.GetInt(Seconds) : null;
}
