/*
 * Pins down two date rules: a range of month and day that may run over New Year, and the ground
 * prefab chosen for home land in winter.
 */
namespace Corvalis.Brambleton.Tests;

public class SeasonTests
{
    /// <summary>
    /// The first day counts and the last does not, so January 10 is out. Equal ends cover the whole
    /// year, and February 29 as a start takes in February 28.
    /// </summary>
    [Theory]
    [InlineData(12, 20, 1, 10, "2026-12-25", true)]
    [InlineData(12, 20, 1, 10, "2026-01-05", true)]
    [InlineData(12, 20, 1, 10, "2026-01-10", false)]
    [InlineData(3, 1, 3, 1, "2026-02-28", true)]
    [InlineData(2, 29, 3, 5, "2026-02-28", true)]
    public void ASeasonMayGoOnIntoTheNextYear(int month, int day, int endMonth, int endDay, string date, bool holds) =>
        Assert.Equal(holds, new MapElementsData((month, day), (endMonth, endDay)).Contains(DateTime.Parse(date)));

    /// <summary>In a game that stays open, it neither comes nor goes while somebody looks.</summary>
    [Theory]
    [InlineData("2026-11-30", "Cell_Grass_Dark")]
    [InlineData("2026-12-01", "Cell_Snow_Light")]
    [InlineData("2027-02-28", "Cell_Snow_Light")]
    [InlineData("2027-03-01", "Cell_Grass_Dark")]
    public void InWinterThereIsSnowAtHome(string date, string ground)
    {
        FreshStatics.Restore();
        var today = DateTimeOffset.Parse($"{date}T12:00Z");
        // December 1 plus 100 days is March 11, yet snow is still expected: the first answer holds
        // until the statics are restored.
        foreach (int later in (int[])[0, 100])
        {
            Clock.Set(today.AddDays(later));
            Assert.Equal(ground, MapElementsManager.LoadLandCellPrefabName("Cell_Grass_Light"));
        }
    }
}
