/*
 * Checks the ladder of stages on a table of three rows, then what a new season leaves of the
 * points. The first test starts with an empty table, fills it, sets a score and takes the present;
 * the second needs no rows.
 */
namespace Corvalis.Brambleton.Tests;

public class StageTests
{
    const int PointsOfScore = 500;

    /// <summary>Three stretches, of which the first and the last begin a division.</summary>
    [Fact]
    public void APresentWaitsAtTheEndOfEachStretch()
    {
        using var folder = new TemporaryFolder();
        using var game = new HeadlessGame("..", savesFolder: folder.Path, isHome: true);
        var ladder = StageActivity.Instance;
        ladder.Initialize();
        Assert.Equal((0, 0, 1, 0, 2f, 0), (ladder.CurentStage, ladder.NextStage, ladder.CurentReceiveIndex, ladder.GetStageReceiveCount(), ladder.GetProgressMeterValue(), StageData.Max));

        StageData.StageRewards.AddRange([Row(1, 0, 1), Row(2, 10, 0), Row(3, 20, 2)]);
        // 7999 points are 15 whole steps of 500, and the remaining 499 don't show. The call with
        // -1 leaves it at 15.
        ladder.SetStageScore(15 * PointsOfScore + 499);
        ladder.SetStageScore(-1);
        Assert.Equal((15, 1, 1), (ladder.CurentScore, ladder.CurentStage, ladder.NextStage));
        // The meter stays full while a present waits. Once that is taken it shows the way through
        // the second row, (15 - 10) / 10 = 0.5.
        Assert.Equal((1, 1f, 0), (ladder.GetStageReceiveCount(), ladder.GetProgressMeterValue(), ladder.CurentReceiveIndex));

        Assert.Null(ladder.Receive(2));
        Assert.NotNull(ladder.Receive(1));
        Assert.Null(ladder.Receive(1));
        Assert.Equal((0, .5f, 1), (ladder.GetStageReceiveCount(), ladder.GetProgressMeterValue(), ladder.CurentReceiveIndex));
        Assert.Equal([true, false, false], ladder.GetSaveDataObject().receiveStage!);
    }

    [Theory]
    [InlineData(2_000_000, 2_000_000)]
    [InlineData(2_000_100, 2_025_000)]
    public void ASeasonKeepsSomeOfThePoints(int before, int after)
    {
        using var game = new HeadlessGame("..", isHome: true);
        StageActivity.Instance.SetStageScore(before);
        StageActivity.Instance.Reset();
        Assert.Equal(after, StageActivity.Instance.GetSaveDataObject().curentStageScore);
    }

    /// <summary>
    /// Each row is 10 long and ends where the next one starts.
    /// </summary>
    static StageData Row(int id, int start, int division) =>
        new() { stageId = id, startScore = start, endScore = start + 10, stage = division, rewardName = "Coin", rewardCount = 1 };
}
