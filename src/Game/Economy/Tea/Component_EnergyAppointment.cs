namespace Corvalis.Brambleton;

/// <summary>For the tea at home.</summary>
/// <param name="isLevelUI">Whether it says so when the pot is full.</param>
public sealed class Component_EnergyAppointment(bool isLevelUI = false) : TeaClock(isLevelUI)
{
    protected override TimeStamp? Next => Currencies.s_nextEnergyTime;

    protected override bool IsFull => Currencies.IsFull(CurrencyID.Energy);

    protected override void Pour() => Currencies.UpdateEnergyFromAppointment();

    protected override void Restart() => Currencies.ResetEnergyFromFullEnergy();
}
