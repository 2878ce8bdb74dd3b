namespace Corvalis.Brambleton;

/// <remarks>Whoever was away for long is greeted like somebody who has just come.</remarks>
public sealed partial class CommonUISystem
{
    const double SecondsAway = 30 * 60;

    double _lastLook = Clock.Uptime;

    /// <summary>Called whenever the player looks at the game again.</summary>
    /// <returns>Whether that was long after the last time.</returns>
    public bool CheckBackgroundTime()
    {
        bool wasLong = Clock.Uptime - _lastLook > SecondsAway;
        _lastLook = Clock.Uptime;
        return wasLong;
    }

    public void BackgroundReturnPopUp() => HomeAutoPushUINew();

    /// <summary>Shows the same to those who have come home, once no lesson is in the way.</summary>
    [NotBuilt]
    static IEnumerator<Wait?> CheckHomeAutoPushUI()
    {
        yield break;
    }

    /// <summary>Shows at home, one after the other, what is new today.</summary>
    [NotBuilt]
    static void HomeAutoPushUINew() { }
}
