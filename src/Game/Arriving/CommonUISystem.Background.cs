namespace Corvalis.Brambleton;

/// <remarks>Whoever was away for long is greeted like somebody who has just come.</remarks>
public sealed partial class CommonUISystem
{
    static readonly TimeSpan LongTime = TimeSpan.FromMinutes(30);

    /// <summary>On the calendar, since a sleeping device counts no seconds.</summary>
    DateTime lastBackgroundTime = Clock.UtcDate;

    /// <summary>He goes away only now: how long he has played before is no absence.</summary>
    public void BeginAbsence() => lastBackgroundTime = Clock.UtcDate;

    /// <summary>Called whenever the player looks at the game again.</summary>
    /// <returns>Whether that was long after the last time.</returns>
    public bool CheckBackgroundTime()
    {
        bool wasLong = Clock.UtcDate - lastBackgroundTime > LongTime;
        lastBackgroundTime = Clock.UtcDate;
        return wasLong;
    }
}
