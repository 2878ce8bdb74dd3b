/*
 * Counts logins on days in a row by the server's time: a second login on one day adds nothing, and
 * a skipped day sets the counter back to 0.
 */
namespace Corvalis.Brambleton.Tests;

public class CRMOfferTests
{
    /// <summary>
    /// An hour before midnight, so two hours later is already the next day.
    /// </summary>
    static readonly DateTimeOffset Monday = new(2026, 3, 2, 23, 0, 0, TimeSpan.Zero);

    [Theory]
    [InlineData(new[] { 0, 24, 48 }, 2)]
    [InlineData(new[] { 0, 2, 3 }, 1)] // past midnight, and once more on that day
    [InlineData(new[] { 0, 24, 72 }, 0)]
    [InlineData(new[] { 0, 24, 72, 96 }, 1)]
    public void DaysInARowAreCounted(int[] hours, int count)
    {
        using var game = new HeadlessGame("...");
        foreach (int hour in hours)
        {
            LocalDB.UpdateServerTime(Monday.AddHours(hour).ToUnixTimeSeconds());
            CRMOfferManager.CountLogin();
        }
        Assert.Equal(count, CRMOfferManager.LoginCounter);
    }
}
