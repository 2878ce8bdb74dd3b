namespace Corvalis.Brambleton;

/// <summary>Counters beside the wallet: no cap of the purse holds for them, and no bar shows them.</summary>
public static class QVCurrencyManager
{
    static Dictionary<QVCurrencyId, QVCurrency> currencies = [];

    public enum QVCurrencyId
    {
        EventCurrency,
    }

    public static void SetCurrency(QVCurrencyId currencyId, int value)
    {
        if (currencies.TryGetValue(currencyId, out var currency)) currency.Value = value;
        else currencies[currencyId] = new(value, maxValue: -1);
    }

    public static int GetCurrencyValue(QVCurrencyId currencyId) => Find(currencyId).Value;

    /// <summary>Whatever comes of it, even less than nothing.</summary>
    public static void AdjustCurrency(QVCurrencyId currencyId, int valueDelta) => Find(currencyId).Value += valueDelta;

    /// <returns>False if there is too little of it, or no room. Nothing has changed then.</returns>
    public static bool TryAdjustCurrency(QVCurrencyId currencyId, int valueDelta)
    {
        var currency = Find(currencyId);
        long next = (long)currency.Value + valueDelta;
        if (next < 0 || next > (currency.MaxValue > 0 ? currency.MaxValue : int.MaxValue)) return false;
        currency.Value = (int)next;
        return true;
    }

    public static void OnLoad(SaveData_PlayerData data) => SetCurrency(QVCurrencyId.EventCurrency, data.eventCurrencyValue);

    public static void OnSave(SaveData_PlayerData data) => data.eventCurrencyValue = GetCurrencyValue(QVCurrencyId.EventCurrency);

    public static void SetNewGameData() => SetCurrency(QVCurrencyId.EventCurrency, 0);

    static QVCurrency Find(QVCurrencyId currencyId) =>
        currencies.GetValueOrDefault(currencyId) ?? throw new InvalidOperationException($"Currency {currencyId} not set");
}

/// <param name="maxValue">0 or below for none.</param>
public sealed class QVCurrency(int value, int maxValue)
{
    public int Value { get; set; } = value;
    public int MaxValue { get; set; } = maxValue;
}
