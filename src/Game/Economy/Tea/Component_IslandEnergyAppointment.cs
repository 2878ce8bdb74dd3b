/*
 * Hands TeaClock what it needs to run on the island's tea; the time of the next cup, the pouring
 * and the restart stay with Currencies, which keeps that state.
 */
namespace Corvalis.Brambleton;

/// <summary>For the island's tea. Sometimes it flows without end.</summary>
public sealed class Component_IslandEnergyAppointment : TeaClock
{
    protected override TimeStamp? Next => Currencies.s_nextIslandEnergyTime;

    protected override bool IsFull => Currencies.IsFull(CurrencyID.IslandEnergy);

    protected override int SecondsWithoutEnd => LocalDB.GetInfiniteEnergyLeftSeconds();

    protected override void Pour() => Currencies.UpdateIslandEnergyFromAppointment();

    protected override void Restart() => Currencies.ResetIslandEnergyFromFullEnergy();
}
