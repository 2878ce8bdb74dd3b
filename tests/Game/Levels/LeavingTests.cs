namespace Corvalis.Brambleton.Tests;

public class LeavingTests
{
    [Fact]
    public void WhoeverQuitsBeforeTheNextPlaceStandsFindsHisGardenAsItWas()
    {
        using var folder = new TemporaryFolder();
        int things;
        using (var run = new GameRun(folder.Path))
        {
            run.Enter();
            run.Step(60);
            things = Board.Instance.GetObjectsSaveData().Count;
            Game.LoadLevel(Consts.LEVEL_START_1);
            run.Until(static () => Board.Instance.m_ownerLevel is null);
        }
        using var next = new GameRun(folder.Path);
        next.Enter();

        Assert.NotEqual(0, things);
        Assert.Equal(things, Board.Instance.GetObjectsSaveData().Count);
    }
}
