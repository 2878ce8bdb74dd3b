using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>What all offers have in common.</summary>
public static class Offer
{
    /// <summary>Offers are made at home, and to nobody who hasn't seen everybody asleep.</summary>
    public static bool IsTime => Game.InAHomeArea && !UI_TutorManager.IsPending(TutorStep.Tip_AllAsleep);

    /// <summary>What a pack's dew would cost by the jar, as the store writes prices. Empty where that isn't more than the pack.</summary>
    public static string DewAlone(int billingId, int drops)
    {
        decimal price = AmountOf(billingId), jars = 0;
        foreach (var jar in PremiumCurrencyPackDefinition.Definitions.Where(static pack => pack.IsCurrencyPack && pack.NumberOfGems > 0).OrderByDescending(static pack => pack.NumberOfGems))
        {
            jars += drops / jar.NumberOfGems * AmountOf(jar.StoreId);
            drops %= jar.NumberOfGems;
        }
        string asked = PriceOf(billingId), number = price.ToString(CultureInfo.InvariantCulture);
        return price > 0 && jars > price && asked.Contains(number) ? asked.Replace(number, jars.ToString(CultureInfo.InvariantCulture)) : "";
    }

    static decimal AmountOf(int billingId) =>
        decimal.TryParse($"{UIGlobal.GetPaymentDataByBillingId(billingId)?["price_amount"]}", CultureInfo.InvariantCulture, out decimal amount) ? amount : 0;

    /// <summary>As the store writes it.</summary>
    public static string PriceOf(int billingId) => UIGlobal.GetPaymentDataByBillingId(billingId)?["price"]?.ToString() ?? "???";

    public static BillingData Pack(int billingId, IEnumerable<RewardItemSystem.RewardID> rewards) => new(billingId,
        [.. rewards.Select(static reward => new GoodsData(Enum.Parse<GoodsType>(reward.type), reward.name, reward.count))]);

    /// <returns>Nothing where nothing is promised.</returns>
    public static RewardItemSystem.RewardGroup Read(string? promise, GroupLibUseType useType = GroupLibUseType.Default, bool isFestival = false) =>
        new RewardItemSystem.ParseRewardGroup().ParseData(promise, useType, isFestival: isFestival) ?? new();

    /// <summary>Weeks are counted from New Year's Day on. One that goes on over the New Year lasts until it is seven days old.</summary>
    /// <param name="firstDay">On which all but the first begin.</param>
    public static bool IsSameWeek(DateTime past, DateTime now, DayOfWeek firstDay)
    {
        if (now.Year < past.Year) return false;
        if (now.Year > past.Year) return now.Year == past.Year + 1 && Globals.DaysAgo(past, now) < 7;
        return WeekOf(past) == WeekOf(now);

        int WeekOf(DateTime date) => CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, firstDay);
    }
}
