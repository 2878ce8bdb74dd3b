namespace Corvalis.Brambleton;

/// <remarks>Whoever was away for long is greeted like somebody who has just come.</remarks>
public sealed partial class CommonUISystem
{
    static readonly TimeSpan LongTime = TimeSpan.FromMinutes(30);

    /// <summary>On the calendar, since a sleeping device counts no seconds.</summary>
    DateTime lastBackgroundTime = Clock.UtcDate;

    /// <summary>Called whenever the player looks at the game again.</summary>
    /// <returns>Whether that was long after the last time.</returns>
    public bool CheckBackgroundTime()
    {
        bool wasLong = Clock.UtcDate - lastBackgroundTime > LongTime;
        lastBackgroundTime = Clock.UtcDate;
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
