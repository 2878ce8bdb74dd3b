namespace Corvalis.Brambleton;

/// <remarks>How long the player has played.</remarks>
public static partial class LocalDB
{
    const string PlayTime = "PlyTime", LeftAt = "LeftAt";

    static double _playTimeCounted;

    /// <summary>When the player has last turned away from the game; null if he never did.</summary>
    public static DateTime? LastPlayed => DateForm.Second.Read(Prefs.GetString(LeftAt));

    /// <summary>In seconds.</summary>
    public static int GetUserPlayTime() => Prefs.GetInt(PlayTime);

    /// <summary>Adds what was played since the last call. What is left of a second counts the next time.</summary>
    /// <param name="resetToSeconds">What the player has on another device, if that is more.</param>
    public static void UpdateUserPlayTime(int resetToSeconds = 0)
    {
        if (resetToSeconds > GetUserPlayTime())
        {
            Prefs.SetInt(PlayTime, resetToSeconds);
            return;
        }
        int seconds = (int)(Clock.Time - _playTimeCounted);
        _playTimeCounted += seconds;
        Prefs.SetInt(PlayTime, GetUserPlayTime() + seconds);
    }
}
