namespace Corvalis.Brambleton.Tests;

public class SeasonTests
{
    [Theory]
    [InlineData(12, 20, 1, 10, "2026-12-25", true)]
    [InlineData(12, 20, 1, 10, "2026-01-05", true)]
    [InlineData(12, 20, 1, 10, "2026-01-10", false)]
    [InlineData(3, 1, 3, 1, "2026-02-28", true)]
    [InlineData(2, 29, 3, 5, "2026-02-28", true)]
    public void ASeasonMayGoOnIntoTheNextYear(int month, int day, int endMonth, int endDay, string date, bool holds) =>
        Assert.Equal(holds, new MapElementsData((month, day), (endMonth, endDay)).Contains(DateTime.Parse(date)));
}
