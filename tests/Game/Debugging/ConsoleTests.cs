namespace Corvalis.Brambleton.Tests;

public class ConsoleTests
{
    [Theory]
    [InlineData("spawnobjecttype a 2", "", 2)]
    [InlineData("SpawnFromList \"a,b\" 1,3", "", 1)]
    [InlineData("SpawnObjectType a many", "'many' doesn't do for count.", 0)]
    [InlineData("SpawnObjectType", "It goes so: SpawnObjectType prefabName [count]", 0)]
    [InlineData("flowers", "There is no command flowers. There are SpawnFlowers.", 0)]
    [InlineData("DailyPass_Clear", "DailyPass_Clear is still to come.", 0)]
    [InlineData("  ", "", 0)]
    public void ALineIsCarriedOutOrSaysWhatIsWrongWithIt(string line, string answer, int spawned)
    {
        using var game = new HeadlessGame(".....\n.....");
        Assert.Equal(answer, DeveloperConsole.Instance.Run(line));
        game.Step(200);
        Assert.Equal(spawned, game.Board.Count('a'));
    }

    [Fact]
    public void ABrokenCommandIsReportedAndTheGameGoesOn()
    {
        using var game = new HeadlessGame(".....\n.....");
        Assert.Contains("SkipQuestFromChain has failed", DeveloperConsole.Instance.Run("SkipQuestFromChain 99"));
        Assert.Equal(1, game.TakeErrors());
    }

    [Fact]
    public void CheatsReachTheWalletAndAllSleepingLand()
    {
        using var game = new HeadlessGame(":::..\n:::..");
        DeveloperConsole.Instance.Run("SetCoins 123456");
        DeveloperConsole.Instance.Run("HealTiles 4");
        game.Step(200);
        Assert.Equal((123456, 2), (Currencies.GetCurrencyAmount(CurrencyID.Emblems), game.Board.Count(':')));
    }
}
