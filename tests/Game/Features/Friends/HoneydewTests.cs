namespace Corvalis.Brambleton.Tests;

public sealed class HoneydewTests
{
    /// <summary>A sleeper gets it before all others, and is up at once. Where nobody lives, it stays.</summary>
    [Theory]
    [InlineData("h....\n.fff.\n.....", 1)]
    [InlineData(".....\n.....\n.....", 0)]
    public void WhoeverIsTiredGetsIt(string camp, int woken)
    {
        using var game = new HeadlessGame(camp, isHome: true);
        var honeydew = DrawnObject.CreateInFreeCell("a")!;
        game.Step(60);
        Monster.AllMonsterToSleep(tutor: false);
        game.Step(600);
        int awake = Monster.ActiveMonsters.Count;
        Friend_Honeydew.Click_Event(honeydew);
        game.Step(60);
        Assert.Equal((awake + woken, woken == 0), (Monster.ActiveMonsters.Count, (bool)honeydew));
    }
}
