using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>What all offers have in common.</summary>
public static class Offer
{
    /// <summary>Offers are made at home, and to nobody who hasn't seen everybody asleep.</summary>
    public static bool IsTime => Game.InAHomeArea && !UI_TutorManager.GetTutorState(TutorStep.Tip_AllAsleep);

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
