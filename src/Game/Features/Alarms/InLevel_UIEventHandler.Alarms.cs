namespace Corvalis.Brambleton;

/// <remarks>Alarm clocks are offered where they stand.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    public static void ShowTimedBonusObjectOffer(QVAlarmClock alarmClock, float timeRemaining) => Modal_TimedBonus.Open(alarmClock, timeRemaining);
}
