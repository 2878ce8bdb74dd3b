/*
 * Checks when a pack counts as bought today or this week, by setting the clock to the purchase and
 * then to a later moment. Both go by the calendar in UTC, not by 24 hours or seven days.
 */
namespace Corvalis.Brambleton.Tests;

public class ShopSaveManagerTests
{
    [Theory]
    [InlineData("2026-03-04 23:59", "2026-03-04 23:59", true, true)]
    [InlineData("2026-03-04 23:59", "2026-03-05 00:00", false, true)]
    [InlineData("2026-03-07 12:00", "2026-03-08 00:00", false, false)] // from Saturday to Sunday
    [InlineData("2025-12-31 12:00", "2026-01-01 12:00", false, false)] // one week, but two years
    [InlineData("2025-03-05 12:00", "2026-03-04 12:00", false, false)]
    public void APackIsSoldOncePerDayOrWeek(string bought, string now, bool isToday, bool isThisWeek)
    {
        using var game = new HeadlessGame("...");
        var pack = new PremiumCurrencyPackDefinition { SaveID = "daily_1" };
        Clock.Set(DateTimeOffset.Parse(bought + "Z"));
        ShopSaveManager.PurchaseNow(pack);
        Clock.Set(DateTimeOffset.Parse(now + "Z"));
        Assert.Equal((isToday, isThisWeek), (ShopSaveManager.IsBuyToday(pack), ShopSaveManager.IsBuyThisWeek(pack)));
        // There is time left to wait only while the pack counts as bought today.
        Assert.Equal(isToday, ShopSaveManager.NextUpdateTime(pack) > TimeSpan.Zero);
    }
}
