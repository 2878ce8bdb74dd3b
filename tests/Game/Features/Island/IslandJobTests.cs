namespace Corvalis.Brambleton.Tests;

public sealed class IslandJobTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>It takes a while to lift, but it is paid at once.</summary>
    [Fact]
    public void MistThatWasPaidLiftsEvenAfterAKill()
    {
        var plug = new PulledPlug(_folder);
        using (var run = Sail(_folder.Path))
        {
            Currencies.Credit(CurrencyID.IslandPower, 5);
            run.Step(30);
            Board.Instance.m_fogMap.FogAreas[FogGroupID.DI1].Tapped();
            run.Step(5);
            plug.Pull();
        }
        using (var run = Sail(plug.Left[0]))
        {
            run.Step(600);
            Assert.DoesNotContain(FogGroupID.DI1, Board.Instance.m_fogMap.FogAreas.Keys);
            Assert.Equal(0, Currencies.IslandPower);
        }
    }

    static GameRun Sail(string disk)
    {
        var run = new GameRun(disk, now: new(2027, 3, 1, 10, 0, 0));
        run.Enter();
        run.SailToIsland();
        return run;
    }
}
