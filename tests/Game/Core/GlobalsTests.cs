/*
 * Checks small helpers for days, decimals and paths by their results alone, and the delayed call
 * by opening another level before its time is up.
 */
namespace Corvalis.Brambleton.Tests;

public class GlobalsTests
{
    /// <summary>
    /// Two minutes over midnight are a day. 2024 has 366 days, so the second case makes 367. Dates
    /// in the wrong order give 0.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01 23:59", "2026-03-02 00:01", 1)]
    [InlineData("2023-12-31", "2025-01-01", 367)]
    [InlineData("2026-03-02", "2026-03-01", 0)]
    public void DaysAreCountedByTheCalendar(string earlier, string later, int days) =>
        Assert.Equal(days, Globals.DaysAgo(DateTime.Parse(earlier), DateTime.Parse(later)));

    /// <summary>
    /// Digits are cut off or filled up with zeros; with 0 decimals the point stays.
    /// </summary>
    [Theory]
    [InlineData("3.14159", 2, "3.14")]
    [InlineData("3.1", 0, "3.")]
    [InlineData("3", 3, "3.000")]
    [InlineData("3.5", 1, "3.5")]
    public void ANumberKeepsItsDecimals(string text, int decimals, string shown) => Assert.Equal(shown, Globals.TruncateFloatString(text, decimals));

    /// <summary>
    /// A path that ends in a slash has no name after it and comes back whole.
    /// </summary>
    [Theory]
    [InlineData("Prefabs/Plume/Rose.prefab", "Rose")]
    [InlineData("Rose", "Rose")]
    [InlineData("Prefabs/", "Prefabs/")]
    public void APathLeadsToItsName(string path, string name) => Assert.Equal(name, Globals.StripPathAndFileExtension(path));

    /// <summary>What belongs to a place ends with it.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void WhoeverLeavesMissesWhatWasToCome(bool belongsHere, int expected)
    {
        using var game = new HeadlessGame(".");
        int calls = 0;
        Globals.WaitThenDo(2, () => calls++, belongsHere);
        Level.Open(new("Test", Game.CurrentLevel!.m_mapData));
        // Longer than the wait of 2, so a call that outlives its level has happened by now.
        game.Step(150);
        Assert.Equal(expected, calls);
    }
}
