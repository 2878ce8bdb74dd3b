/*
 * Moves currency in and out of the wallet. Credit, Charge and Fill all end in
 * UpdateCurrencyAmount, which limits the result, stores it, books spending, asks for a save and
 * then tells the interface. What didn't fit is returned, and it is lost unless the caller does
 * something with it, as the coins and bricks on the board do through CreateOverflow.
 * SetCurrencyAmount takes a shorter way: it stores and announces, but neither books nor saves.
 */
namespace Corvalis.Brambleton;

/// <summary>All that comes in and goes out. Amounts change here and nowhere else.</summary>
public static partial class Currencies
{
    const float SecondsUntilSave = .3f;

    /// <returns>What did not fit.</returns>
    public static int UpdateCurrencyAmount(CurrencyID currency, int delta, bool isNewGame = false, bool forceAdd = false)
    {
        // For these two the cap isn't a limit: it is raised to whatever the amount reaches.
        bool hasNoEnd = currency is CurrencyID.IslandPower or CurrencyID.Premium;
        bool mayOverflow = forceAdd || (isNewGame && currency == CurrencyID.Energy);
        // Protects an amount that is above its cap already. With 38 of 30, a gain of 5 would
        // otherwise be cut down to 30; so it stays at 38 and all 5 are returned.
        if (delta > 0 && !hasNoEnd && !mayOverflow && IsFull(currency)) return delta;

        // Added as long, so that a huge gain stops at int.MaxValue instead of turning negative.
        // Spending 50 out of 30 leaves 0.
        int next = (int)Math.Clamp((long)GetCurrencyAmount(currency) + delta, 0, int.MaxValue), overflow = 0;
        if (delta > 0 && next > GetCurrencyCaps(currency))
        {
            // With 90 of 100, a gain of 30 stores 100 and returns 20. The right side is worked out
            // before either variable changes, so the overflow still sees 120. If overflowing is
            // allowed, the amount stays at 120 and the cap at 100.
            if (hasNoEnd) SetBaseCurrencyCaps(currency, next);
            else if (!mayOverflow) (next, overflow) = (GetCurrencyCaps(currency), next - GetCurrencyCaps(currency));
        }
        Store(currency, next);
        if (delta < 0) QVAnalyticsHelper.UpdateEconSpend(currency, -delta);
        Game.SaveLevelOrCamp(SecondsUntilSave);
        // Comes after storing, so that whoever is told reads the new amount.
        Announce(currency);
        return overflow;
    }

    /// <returns>What did not fit.</returns>
    public static int Credit(CurrencyID currency, int delta, bool forceAdd = false) => UpdateCurrencyAmount(currency, delta, forceAdd: forceAdd);

    /// <summary>As the short one, and counts it among what the level has brought.</summary>
    public static int Credit(CurrencyID i_currency, int i_delta, EnumEconEarnType i_creditType, DrawnObject? i_source = null, bool forceAdd = false)
    {
        int overflow = Credit(i_currency, i_delta, forceAdd);
        LevelUtils.levelStats.CountEarned(i_currency);
        return overflow;
    }

    /// <summary>Spends; whether the player can afford it was asked before.</summary>
    public static void Charge(CurrencyID currency, int delta, bool DailyTaskAvailable = true)
    {
        // The sign is turned around below, so a negative price would pay the player. A price of 0
        // passes.
        if (delta < 0)
        {
            EngineLog.Error($"A price can't be negative: {delta} {currency}");
            return;
        }
        if (currency == CurrencyID.IslandEnergy && LocalDB.IsInfiniteEnergy) return;
        UpdateCurrencyAmount(currency, -delta);
        if (currency != CurrencyID.Premium) return;
        // Without DailyTaskAvailable the spending doesn't count for tasks, but it still goes into
        // the metrics.
        if (DailyTaskAvailable) GameActionHandler.RegisterCount(GameActionTypeID.Diamond, delta);
        InnerMetrics.GemsSpent += delta;
    }

    public static void Charge(CurrencyID i_currency, int i_delta, EnumEconSpendType i_creditType, MatchObjectDefinition? i_source = null) => Charge(i_currency, i_delta);

    public static void Fill(CurrencyID currency)
    {
        // Negative when there is more than fits, as with 38 of 30. Then nothing happens, so
        // filling never takes anything away.
        int missing = GetCurrencyCaps(currency) - GetCurrencyAmount(currency);
        if (missing > 0) Credit(currency, missing);
    }

    /// <summary>Puts an amount there without counting it as earned or spent: for what was saved, and for developers.</summary>
    public static void SetCurrencyAmount(CurrencyID currencyType, int newAmount, bool allowOverflowOfCap)
    {
        if (!IsCurrencyCaps(currencyType))
        {
            EngineLog.Error($"Unhandled Currency type in Currencies::GetCurrencyAmount() >> {currencyType}");
            return;
        }
        if (newAmount < 0)
        {
            EngineLog.Error($"Can't have a negative amount of currency: {currencyType} value requested: {newAmount}");
            newAmount = 0;
        }
        int cap = GetCurrencyCaps(currencyType);
        // The pattern takes both currencies together, so the comparison with the cap applies to
        // either. Their cap is raised before the amount is stored; others are cut to the cap
        // unless overflow is allowed.
        if (newAmount > cap && currencyType is CurrencyID.IslandPower or CurrencyID.Premium) SetBaseCurrencyCaps(currencyType, Math.Max(cap, newAmount));
        else if (newAmount > cap && !allowOverflowOfCap)
        {
            EngineLog.Error($"Requesting a currency amount of : {currencyType} that exceeds the current cap: {cap}");
            newAmount = cap;
        }
        Store(currencyType, newAmount);
        Announce(currencyType);
    }

    static void Store(CurrencyID currency, int amount) => CurrencyAmounts[currency] = amount;

    /// <summary>A mistake in the interface never undoes a payment.</summary>
    static void Announce(CurrencyID currency)
    {
        // One try holds all the calls, so a failure skips those after it. The amount is stored by
        // then, and the caller still gets its overflow.
        try
        {
            UpdateShopPips();
            UpdateShopBanners(currency, isFirstLoad: false);
            if (currency == CurrencyID.IslandPower) GoalManager.CheckIslandFogUnLock();
            if (currency == CurrencyID.Premium) GoalManager.DewChanged();
        }
        catch (Exception mistake)
        {
            EngineLog.Error(mistake.ToString());
        }
    }
}
