/*
 * Has the login reward state checked at each OnDay call, whether the day is new or not.
 */
namespace Corvalis.Brambleton;

/// <summary>Rewards for coming back.</summary>
sealed class CalendarsFeature() : Feature(order: 0)
{
    protected internal override void OnDay(bool isNew) => LocalDB.CheckLoginRewardState();
}
