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

    /// <summary>Players may get other times than their friends.</summary>
    [Theory]
    [InlineData(ChallengeLevelV2VariantID.Variant1_Easier, 75, 50, 125)]
    [InlineData(ChallengeLevelV2VariantID.Variant2_Normal, 60, 40, 100)]
    [InlineData(ChallengeLevelV2VariantID.Variant3_Harder, 45, 34, 90)]
    [InlineData(ChallengeLevelV2VariantID.Variant4_EasierFirstPartOnly, 75, 40, 100)]
    [InlineData(ChallengeLevelV2VariantID.Variant5_V1TimesPlus2Levels, 80, 40, 100)]
    public void EachFormOfAChallengeHasItsTimes(ChallengeLevelV2VariantID variant, float first, float second, float third)
    {
        var level = new LevelData { IsChallenge = true, TimeTarget_Good = 60, TimeTarget_Great = 40, TimeTarget_Epic = 100, TimeTarget_V1 = 80 };
        Assert.Equal([first, second, third], Enum.GetValues<ChallengeLevelDifficultyID>().Select(it => new ChallengeLevelData(level, it).GetTimeLimit(variant)));
    }
}
