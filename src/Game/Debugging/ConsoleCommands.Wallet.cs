/*
 * Console commands that set currencies, their caps and the stars to given values. The four amounts
 * go through SetCurrency, while caps, timers and dragon power are set directly where they are
 * kept.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    public static void SetPremium(int amount) => SetCurrency(CurrencyID.Premium, amount);

    public static void SetStone(int amount) => SetCurrency(CurrencyID.Stone, amount);

    public static void SetCoins(int amount) => SetCurrency(CurrencyID.Emblems, amount);

    public static void SetEnergy(int amount) => SetCurrency(CurrencyID.Energy, amount);

    public static void SetCapCoins(int cap) => Currencies.DEBUG_CheatCapTo(CurrencyID.Emblems, cap);

    public static void SetCapStone(int cap) => Currencies.DEBUG_CheatCapTo(CurrencyID.Stone, cap);

    public static void SetDragonPower(int power) => DrawnObject.CheatDragonPowerTo(power);

    public static void SetEnergySecsLeft(int seconds) => Currencies.s_nextEnergyTime = new(seconds);

    public static void SetLifeSecsLeft(int seconds) => EngineLog.Notice("'Life' currency is deprecated!");

    public static void SetStars(int number)
    {
        LevelDataManager.TotalLevelStarsEarned = number;
        // The shop's pips are brought up to date after the new total is in place, since they would
        // otherwise show the old state.
        Currencies.UpdateShopPips();
    }

    static void SetCurrency(CurrencyID currency, int amount)
    {
        // The cap comes first: setting 500 under a cap of 200 raises the cap to at least 500
        // before the amount is written.
        Currencies.MakeSureCapIsAtLeast(currency, amount);
        Currencies.SetCurrencyAmount(currency, amount, allowOverflowOfCap: true);
    }
}
