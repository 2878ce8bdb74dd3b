/*
 * Passes the game's events on to QVAlarmClockManager and keeps nothing itself; without a save it
 * loads an empty record, which clears what the manager held before.
 */
namespace Corvalis.Brambleton;

/// <summary>Stars bring alarm clocks to the home camp.</summary>
sealed class AlarmsFeature() : Feature(order: 0)
{
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => QVAlarmClockManager.OnLoad(saved ?? new());

    protected override void OnSaving(SaveData_PlayerData record) => QVAlarmClockManager.OnSave(record);

    protected internal override void OnStars() => QVAlarmClockManager.OnStarCountUpdated();

    protected internal override void OnHome(bool isNewcomer) => QVAlarmClockManager.OnEnterHome();
}
