using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>The hub's card of the island.</summary>
public sealed class IslandCardTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void ItSaysHowMuchPluckIsWantedAndThenLeadsThere()
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        run.Step(480);
        LookAround();
        Assert.NotNull(Interface.FindText($"You have {DrawnObject.TotalDragonPower} pluck. Nobody rows out there with less than {DemonIslandManager.openPowerNeeded:n0}."));

        ConsoleCommands.OpenIsland();
        LookAround();
        Assert.NotNull(Interface.FindText(Terms.Find("UI/Event/Island/Tea")));
        Widget? go = Interface.FindText(Terms.Find("UI/GoThere"));
        while (go && go.Tapped is null) go = go.Around;
        go!.Tapped!();
        run.Until(static () => Game.InDemonIsland && Game.IsPlayable);

        void LookAround()
        {
            UIManager.Instance.CloseAllUI();
            run.Step(60);
            UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
            run.Step(420);
        }
    }
}
