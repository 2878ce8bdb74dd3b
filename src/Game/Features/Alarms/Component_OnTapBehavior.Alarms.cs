/*
 * Opens the offer for the tapped clock with the time it has left; an object without a clock does
 * nothing.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Tells what it costs to keep it.</summary>
    public void CustomCall_OnTapAlarmBonus()
    {
        if (SceneObject.Get<Component_AlarmBonus>() is var bonus && bonus && bonus.alarmClock is { } alarm)
            InLevel_UIEventHandler.ShowTimedBonusObjectOffer(alarm, bonus.GetTimeRemaining());
    }
}
