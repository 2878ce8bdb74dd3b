/*
 * Reads the island's card in the hub in each state that it can be in during these tests, and
 * follows its button. A test begins a run, changes the island through console commands or
 * currencies, and calls LookAround to open the hub afresh. Then it searches the window for the
 * expected sentence or calls Go and waits to see where that leads. LookAround has to come after
 * the change, or the text is that of the state before.
 */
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
        using var run = Begin();
        LookAround(run);
        // The sentence is built from the same values that the game uses, so a new threshold needs
        // no change here.
        Assert.NotNull(Interface.FindText($"You have {DrawnObject.TotalDragonPower} pluck. Nobody rows out there with less than {DemonIslandManager.openPowerNeeded:n0}."));

        ConsoleCommands.OpenIsland();
        LookAround(run);
        Assert.NotNull(Interface.FindText(Terms.Find("UI/Event/Island/Tea")));
        Go();
        run.Until(static () => Game.InDemonIsland && Game.IsPlayable);
    }

    /// <summary>It said "34 of 30 horns. Then the next mist goes."</summary>
    [Theory]
    [InlineData(-1, "UI/Event/Island/Mist")]
    [InlineData(0, "UI/Event/Island/Enough")]
    [InlineData(4, "UI/Event/Island/Enough")]
    public void ItCountsHornsUntilThereAreEnough(int more, string term)
    {
        using var run = Begin();
        ConsoleCommands.OpenIsland();
        // The number wanted comes from the level's own data for the current mist. If it were 30,
        // the three cases would set 29, 30 and 34 horns, and only the first should still count up
        // to 30.
        int needed = LevelDataManager.LevelData[Consts.LEVEL_ISLAND]!.FogGoals[DemonIslandManager.CurrentFog].TimesToComplete;
        Currencies.SetCurrencyAmount(CurrencyID.IslandEnergy, 1, allowOverflowOfCap: false);
        // Overflow is allowed so that the cap can't cut off the horns beyond what is needed.
        Currencies.SetCurrencyAmount(CurrencyID.IslandPower, needed + more, allowOverflowOfCap: true);
        LookAround(run);
        Assert.NotNull(Interface.FindText(Terms.Say(term, needed + more, needed)));
    }

    /// <summary>From the sixth mist on, horns are only half of it.</summary>
    [Fact]
    public void ItNamesTheCastleThatTheMistWantsToSee()
    {
        using var run = Begin();
        ConsoleCommands.OpenIsland();
        DemonIslandManager.CurrentFog = FogGroupID.DI6;
        Currencies.SetCurrencyAmount(CurrencyID.IslandEnergy, 1, allowOverflowOfCap: false);
        // The horns are set high so that the missing castle is what the card has left to ask for.
        Currencies.SetCurrencyAmount(CurrencyID.IslandPower, 1000, allowOverflowOfCap: true);
        LookAround(run);
        Assert.NotNull(Interface.FindText(Terms.Say("UI/DemonIsland/FogUnlockTip", DemonIslandManager.NextMist!.MissingPiece!.Name)));
    }

    /// <summary>First it lies behind fog, and then its story is told.</summary>
    [Fact]
    public void ItLeadsToTheShipAsLongAsThatWantsMending()
    {
        using var run = Begin(TutorStep.Tip_DemonIsland2);
        ConsoleCommands.OpenIsland();
        LookAround(run);
        Go();
        run.Step(180);
        var fog = Board.Instance.GetFogArea(FogGroupID.Z3)!;
        // While the fog lies there, the button must close the window and bring the fog's icon into
        // view.
        Assert.Equal((false, true), (UIManager.HasUI, CameraManager.Instance.IsInSight(fog.DragonPowerIcon)));

        ConsoleCommands.Unfog("Z3");
        run.Until(static () => !Board.Instance.GetFogArea(FogGroupID.Z3));
        LookAround(run);
        Go();
        // With the fog gone, the same button leads to the lesson, and the wreck's keeper has to be
        // there for it.
        run.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland2 && BrokenShipKeeper.Here);
    }

    /// <param name="pending">Lessons that he hasn't had.</param>
    GameRun Begin(params TutorStep[] pending)
    {
        var run = new GameRun(_folder.Path, now: new(2026, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        // Lessons are marked before Enter, so the game already finds them pending when it starts.
        foreach (var lesson in pending) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        run.Enter();
        run.Step(480);
        return run;
    }

    static void LookAround(GameRun run)
    {
        // Closing everything first makes sure that the hub is opened anew, and the long wait lets
        // it settle before its text is read.
        UIManager.Instance.CloseAllUI();
        run.Step(60);
        UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
        run.Step(420);
    }

    static void Go() => Finger.Press(Terms.Find("UI/GoThere"));
}
