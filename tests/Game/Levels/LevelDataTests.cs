namespace Corvalis.Brambleton.Tests;

public class LevelDataTests
{
    /// <summary>Each win makes a challenge harder; after the third there is nothing left to win.</summary>
    [Theory]
    [InlineData(0, 75f)]
    [InlineData(1, 50f)]
    [InlineData(2, 12f)] // 12.5 goes to the even neighbour
    [InlineData(3, null)]
    public void AChallengeGetsHarderWithEachWin(int timesWon, float? seconds)
    {
        var level = new LevelData { IsChallenge = true, TimeTarget_Good = 60, TimeTarget_Great = 40, TimeTarget_Epic = 10, TimesWon = timesWon };
        Assert.Equal(seconds, level.GetChallengeV2Data()?.TimeLimit);
    }
}
