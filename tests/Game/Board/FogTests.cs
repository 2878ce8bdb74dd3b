namespace Corvalis.Brambleton.Tests;

public class FogTests
{
    const string Bank = "..??!\n..??!";

    static FogMap Fog => Board.Instance.m_fogMap;

    [Fact]
    public void AreasOfferThemselvesOneAfterTheOther()
    {
        using var game = new HeadlessGame(Bank);
        Assert.Equal([true, false], Fog.FogAreas.Values.Select(area => area.IsFogAreaVisibility));
    }

    [Fact]
    public void ATapLiftsFogThatIsPaidForAndWhatItHidIsThere()
    {
        using var game = new HeadlessGame(Bank);
        Fog.FogAreas[FogGroupID.A].Tapped();
        game.Step(60);
        Assert.Equal("..\n..", game.Board);

        DrawnObject.CheatDragonPowerTo(3);
        Fog.FogAreas[FogGroupID.A].Tapped();
        game.Step(60);
        Assert.Equal("....\n....", game.Board);
        Assert.Equal(8, Board.Instance.EmptyLivingCells.Count);

        Fog.FogAreas[FogGroupID.B].Tapped();
        game.Step(60);
        Assert.Equal("....a\n....a", game.Board);
        Assert.Empty(Fog.FogAreas);
    }

    [Fact]
    public void AKeyholeTakesOnlyItsKeyWhichLiftsTheFog()
    {
        using var game = new HeadlessGame("b.k.%\na...%");
        game.Drag((0, 1), (2, 1));
        Assert.Equal("b...\na...", game.Board);
        game.Drag((0, 0), (2, 1));
        Assert.Equal("b.a..\n.....", game.Board);
    }

    [Fact]
    public void LiftedFogAndWokenLandStayAsTheyAre()
    {
        using var folder = new TemporaryFolder();
        string before;
        using (var game = new HeadlessGame("..??!\n:.??!", folder.Path))
        {
            DrawnObject.CheatDragonPowerTo(2);
            Fog.FogAreas[FogGroupID.A].Tapped();
            Board.Instance.GetCell(0, 0)!.TryInstantHeal();
            game.Step(60);
            before = game.Board;
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var again = new HeadlessGame("..??!\n:.??!", folder.Path);
        Assert.Equal("....\n....", before);
        Assert.Equal(before, again.Board);
        Assert.Equal([FogGroupID.B], Fog.FogAreas.Keys);
    }

    /// <summary>At home power flies to the fog, and what one area doesn't need flies on to the next.</summary>
    [Theory]
    [InlineData(1, "..\n..")]
    [InlineData(2, "....\n....")]
    [InlineData(3, "....a\n....a")]
    public void AtHomeNewPowerLiftsFogByItself(int power, string after)
    {
        using var game = new HeadlessGame(Bank, isHome: true);
        DrawnObject.TotalDragonPower = power;
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, power);
        GoalManager.DragonPowerChanged();
        game.Step(1200);
        Assert.Equal(after, game.Board);
        Assert.Equal((false, 0), (Game.IsFlyDragonToUnFog, Game.CurFlyDragonPowerIconCount));
    }
}
