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

    /// <summary>Who needs it most can't do anything else any more.</summary>
    [Theory]
    [InlineData("Element_Friend_Honeydew_1", 0, 1)]
    [InlineData("Element_Friend_Honeydew_2", 3, 7)]
    public void WhoeverIsPutOnItLicksIt(string kind, int before, int after)
    {
        using var run = new GameRun();
        run.Enter();
        Monster.Cheat_AllAutonomyOn = false;
        var honeydew = DrawnObject.CreateInFreeCell(kind)!;
        var licker = (Monster)DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root")!;
        run.Step(60);
        licker.m_workCapacityLeft = before;
        licker.DroppedOnPotentialActionObject(honeydew);
        run.Until(() => !honeydew);
        Assert.Equal(after, licker.m_workCapacityLeft);
    }

    /// <summary>Half a minute is no gift for somebody who doesn't get tired anyway.</summary>
    [Theory]
    [InlineData("h....\n.fff.\n.....", true)]
    [InlineData(".....\n.fff.\n.....", false)] // nobody could go to bed
    public void ItWaitsWhileNobodyGetsTired(string camp, bool hasHouse)
    {
        using var game = new HeadlessGame(camp, isHome: true);
        game.Step(60);
        LocalDB.isELF_LimitlessWork = hasHouse;
        var licker = Monster.Monsters[0];
        licker.SetMonsterLimitlessEnergy();
        game.Step(40 * 60);
        Assert.Equal(30, licker.m_LimitlessEnergyLeftSecs);
        LocalDB.isELF_LimitlessWork = false;
        game.Step(40 * 60);
        Assert.Equal(hasHouse ? 0 : 30, licker.m_LimitlessEnergyLeftSecs);
    }
}
