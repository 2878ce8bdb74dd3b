/*
 * Switches abonus_enabled on, then runs the star check at once.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    public static void SellAlarmClocks()
    {
        Set("abonus_enabled", true);
        QVAlarmClockManager.OnStarCountUpdated();
    }
}
