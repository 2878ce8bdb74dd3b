namespace Corvalis.Brambleton;

/// <remarks>What the player has, and how much he can hold.</remarks>
public static partial class Currencies
{
    static Dictionary<CurrencyID, int> CurrencyAmounts = [];
    static Dictionary<CurrencyID, int> CurrencyCaps = [];

    /// <summary>When the next unit comes by itself.</summary>
    public static TimeStamp? s_nextEnergyTime;
    public static TimeStamp? s_nextIslandEnergyTime;

    public static int GetCurrencyAmount(CurrencyID currency) => CurrencyAmounts.GetValueOrDefault(currency);

    [NotBuilt]
    public static void SetCurrencyAmount(CurrencyID currency, int newAmount, bool allowOverflowOfCap) => CurrencyAmounts[currency] = newAmount;

    public static int GetBaseCurrencyCaps(CurrencyID currency) => CurrencyCaps.GetValueOrDefault(currency);

    public static void SetBaseCurrencyCaps(CurrencyID currency, int value) => CurrencyCaps[currency] = value;

    /// <summary>Gives a new player what he starts with.</summary>
    [NotBuilt]
    public static void SetNewGameData() { }
}
