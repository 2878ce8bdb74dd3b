namespace Corvalis.Brambleton;

/// <summary>Offers an alarm clock as long as it stands on the board.</summary>
public static partial class Modal_TimedBonus
{
    /// <summary>Tells how much less everybody sleeps now.</summary>
    [NotBuilt]
    public static void Event_PurchaseSuccess(QVAlarmClock alarm) { }
}
