namespace Corvalis.Brambleton;

/// <summary>Brings bonuses for stars to the home camp.</summary>
public static partial class QVAlarmClockManager
{
    [NotBuilt]
    public static void OnEnterHome() { }

    [NotBuilt]
    public static void OnStarCountUpdated() { }
}
