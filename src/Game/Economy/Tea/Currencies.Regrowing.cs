namespace Corvalis.Brambleton;

/// <remarks>Tea is made all the time, also while the game is closed. What doesn't fit into the pot is lost.</remarks>
public static partial class Currencies
{
    /// <summary>Seconds for a cup. Passes can make it quicker.</summary>
    static int EnergyInterval => (int)((1 - BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Energe_Recovery)) * k_energyEveryNSeconds);

    public static void UpdateEnergyFromAppointment() => Regrow(CurrencyID.Energy, ref s_nextEnergyTime, EnergyInterval, nameof(s_nextEnergyTime));

    public static void UpdateIslandEnergyFromAppointment() =>
        Regrow(CurrencyID.IslandEnergy, ref s_nextIslandEnergyTime, k_islandEnergyEveryNSeconds, nameof(s_nextIslandEnergyTime));

    /// <summary>While the pot is full, the next cup isn't begun.</summary>
    public static void ResetEnergyFromFullEnergy() => s_nextEnergyTime = new(EnergyInterval);

    public static void ResetIslandEnergyFromFullEnergy() => s_nextIslandEnergyTime = new(k_islandEnergyEveryNSeconds);

    public static void UpdateLifeFromAppointment() => DEBUG.LogWarning("'Life' currency is deprecated!");

    /// <summary>Seconds until the pot is full.</summary>
    public static int GetEnergyToFullTime() => GetSecondsUntil(GetBaseCurrencyCaps(CurrencyID.Energy));

    /// <summary>Seconds until there are so many cups in the pot.</summary>
    public static int GetSecondsUntil(int cups)
    {
        int missing = cups - Energy;
        if (missing <= 0) return 0;
        int pending = Math.Max(0, s_nextEnergyTime?.SecondsLeft ?? 0);
        return pending + (pending > 0 ? missing - 1 : missing) * EnergyInterval;
    }

    static void Regrow(CurrencyID currency, ref TimeStamp? next, int interval, string name)
    {
        if (next is null)
        {
            EngineLog.Notice($"Trying to update energy based on time since last login, but {name} is null. It should have been loaded.");
            next = new(interval);
            return;
        }
        if (next.SecondsLeft > interval) next = new(interval); // the clock was set back
        int cups = next.Appointment_GetElapsedCycles(interval, makeTimerCurrent: true);
        if (cups > 0) Credit(currency, cups, EnumEconEarnType.TIME_PASS);
    }
}
