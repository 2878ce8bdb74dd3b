/*
 * Keeps a base cap for each currency and works out the real one from it. GetCurrencyCaps adds the
 * storage bonus at the time of asking, while the Base methods read and write the bare number, so a
 * bonus must never be written back as a base. Having an entry here is also what makes a currency
 * known to the wallet: SetCurrencyAmount refuses the others.
 */
namespace Corvalis.Brambleton;

/// <summary>How much fits into the wallet.</summary>
public static partial class Currencies
{
    static UberDictionary<CurrencyID, int> CurrencyCaps = new("CurrencyCaps", "Currencies");

    public static bool IsCurrencyCaps(CurrencyID currency) => CurrencyCaps.ContainsKey(currency);

    /// <summary>
    /// A currency without an entry counts as full, since an amount of 0 already reaches its cap of
    /// -1.
    /// </summary>
    public static bool IsFull(CurrencyID currency) => GetCurrencyAmount(currency) >= GetCurrencyCaps(currency);

    /// <summary>The cap with all that makes it larger; -1 for what the wallet doesn't hold.</summary>
    public static int GetCurrencyCaps(CurrencyID currency)
    {
        if (!CurrencyCaps.TryGetValue(currency, out int cap)) return -1;
        if (currency is not (CurrencyID.Emblems or CurrencyID.Stone)) return cap;
        // A base of 250 with a bonus of .1 holds 275. Nothing is stored, so the cap follows when
        // the bonus changes.
        return (int)Math.Round(cap * (1 + BuffImproveManager.GetCurrentValue(BuffImproveID.Dragon_Storage_Capacity)));
    }

    public static int GetBaseCurrencyCaps(CurrencyID currencyType)
    {
        if (CurrencyCaps.TryGetValue(currencyType, out int cap)) return cap;
        EngineLog.Error($"GetBaseCurrencyCaps Error!currencyType not exist!currencyType={currencyType}");
        return -1;
    }

    public static void SetBaseCurrencyCaps(CurrencyID currencyType, int value)
    {
        // Only replaces an entry that exists. Adding one here would make an unknown currency pass
        // IsCurrencyCaps.
        if (IsCurrencyCaps(currencyType)) CurrencyCaps[currencyType] = value;
        else EngineLog.Error($"SetBaseCurrencyCaps Error!currencyType not exist!currencyType={currencyType}");
    }

    public static void MakeSureCapIsAtLeast(CurrencyID currency, int cap) => CurrencyCaps[currency] = Math.Max(CurrencyCaps[currency], cap);

    /// <summary>Storage was built or lost. The cap never sinks below what a new player has.</summary>
    public static void UpdateCurrencyCap(CurrencyID currency, int delta, bool decreaseCurrencyIfCapSinksBelowIt)
    {
        int cap = CurrencyCaps[currency], least = Globals.CurrencyBaseStorageAmounts.GetValueOrDefault(currency), next = cap + delta;
        // With a starting value of 500 and a cap of 600, a delta of -200 asks for 400 and gets
        // 500.
        if (next < least)
        {
            EngineLog.Error($"Trying to reduce currency cap below the base starting value: {currency}. Request cap: {next}");
            next = least;
        }
        bool sinks = delta < 0 && decreaseCurrencyIfCapSinksBelowIt && currency != CurrencyID.Premium;
        // The amount is trimmed while the old cap is still in place; the new cap is written
        // further down. Premium is left out, so a smaller cap never takes any of it away.
        if (sinks && GetCurrencyAmount(currency) > next) SetCurrencyAmount(currency, next, allowOverflowOfCap: false);
        if (DEBUG.PrintCurrencyCapUpdates) DEBUG.Log($"{currency} >> Old Cap: {cap} New Cap: {next}");
        CurrencyCaps[currency] = next;
        if (currency == CurrencyID.Emblems && CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.Bar_Coins.RefreshInfo();
    }

    public static void DEBUG_CheatCapTo(CurrencyID currency, int cap)
    {
        // Here the cap comes first and the amount is trimmed to it afterwards. The starting value
        // is no lower limit, unlike in UpdateCurrencyCap.
        CurrencyCaps[currency] = cap;
        if (currency != CurrencyID.Premium && GetCurrencyAmount(currency) > cap) SetCurrencyAmount(currency, cap, allowOverflowOfCap: false);
    }
}
