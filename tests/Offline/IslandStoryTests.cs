/*
 * Plays the island's story from the wreck at home to the first castle lesson. Lessons are marked
 * as pending before the game is entered, and then either Newcomer follows what is shown or the
 * test acts itself and waits for the lesson that should come. Sail sets up the tests that begin
 * ashore; the others build their own run, since they start at home or need no lessons. Waiting is
 * done with Until and Step, so the order of the calls is the order of the story.
 */
using Corvalis.Brambleton.Offline;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton.Tests;

/// <summary>The way to the island, and the first minutes there.</summary>
public sealed class IslandStoryTests : IDisposable
{
    /// <summary>
    /// Marked as pending before the first test begins, and expected to be gone once he has sailed.
    /// </summary>
    static readonly TutorStep[] AtHome = [Tip_DemonIsland1, Tip_DemonIsland2, Tip_DemonIsland3];

    static readonly TutorStep[] Ashore =
    [
        Tip_DemonIsland_Craftsman, Tip_DemonIsland_Obstacle, Tip_DemonIsland_StormPort, Tip_DemonIsland_EvilFog, Tip_DemonIsland_Horn, Tip_DemonIsland_Task1,
    ];

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhoeverDoesWhatIsShownSailsOverAndLiftsTheFirstMist()
    {
        using var game = new GameRun(_folder.Path, now: new(2026, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        // Both groups are marked at once, so the whole way is played in one run without a restart.
        foreach (var lesson in AtHome.Concat(Ashore)) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        game.Enter();
        game.Step(480);
        // Gives one creature all the pluck that opening the island takes, instead of raising many.
        DrawnObject.GetAllDrawnObjects()[0].AddDragonPower(DemonIslandManager.openPowerNeeded, checkFly: false);
        Assert.True(Newcomer.Learn(game, static () => DrawnObject.GetDefObject("DI_Tut_Rudder_2") is { Count: > 0 })); // he has merged its parts, where it has come ashore
        Assert.True(Newcomer.Learn(game, static () => !BrokenShipKeeper.Here));
        // The keeper of the mended ship has replaced the one of the wreck and is fully faded in.
        Assert.Equal((true, 1f), (ShipKeeper.Here is HomeShipKeeper, ShipKeeper.Here!.SceneObject.Get<DrawnObject>()!.Renderer.Alpha));
        Assert.True(CameraManager.Instance.IsInSight(ShipKeeper.Here.Berth)); // and not below the buttons
        Assert.True(Newcomer.Learn(game, static () => Game.InDemonIsland));
        Assert.DoesNotContain(AtHome, UI_TutorManager.IsPending);
        game.Until(static () => Game.IsPlayable);
        Newcomer.Learn(game);
        // The heap is taken by its cell, so moving it on the island's map breaks this test.
        var pile = (ObstacleObject)Board.Instance.GetCell(14, 5)!.Occupant!;
        Assert.True(game.Work(pile));
        game.Until(() => pile.HasCustomLoot);
        // It may take several taps to empty the heap. The loop ends as soon as it is gone, and
        // after five taps at the latest.
        for (int i = 0; i < 5 && pile; i++)
        {
            pile.Tapped();
            game.Step(30);
        }
        Newcomer.Learn(game);
        Newcomer.AssertThatAllIsFree(game);
        Assert.DoesNotContain(Ashore, UI_TutorManager.IsPending);
        Assert.False(Board.Instance.GetFogArea(FogGroupID.DI1));
        // Both beavers are idle again: no lesson has left one at work.
        Assert.Equal("2/2", Worker.GetUIWorkerInfo());
    }

    /// <summary>He has lifted the fog himself. What lay under it is no surprise, even if the calendar has just been one.</summary>
    [Fact]
    public void TheWreckIsToldOfAsSoonAsItsFogHasLifted()
    {
        using var game = new GameRun(_folder.Path, now: new(2026, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        UI_TutorManager.UpdateTutorState(Tip_DemonIsland2, isPending: true);
        game.Enter();
        game.Step(480);
        // Puts the calendar before him and closes it again, so that another surprise has just been
        // shown when the fog lifts.
        Turns.Ask(Moment.Gift, static () => UIManager.Show(Doors.Gifts, Doors.Calendar));
        game.Until(static () => UIManager.HasUI);
        UIManager.Instance.CloseAllUI();
        game.Step(120);
        Board.Instance.GetFogArea(FogGroupID.Z3)!.Unfog();
        game.Until(static () => !Board.Instance.GetFogArea(FogGroupID.Z3));
        game.Step(600);
        Assert.Equal(Tip_DemonIsland2, UI_TutorManager.currentTutorStep);
    }

    /// <summary>The fourth one is dear, and a castle is a long way off.</summary>
    [Fact]
    public void WhoeverBuildsOnFromTheFerryLiftsTheNextMist()
    {
        using var game = new GameRun(_folder.Path);
        game.Enter();
        game.SailToIsland();
        // Each stage of the port is set down finished, and the goal in the first slot is tapped
        // after it, so that its reward is in before the next.
        foreach (int step in (int[])[3, 5, 6, 7])
        {
            DrawnObject.CreateInFreeCell($"DI_A_StormPort_{step}");
            game.Step(60);
            InLevel_UIEventHandler.GoalTapped(0);
            game.Step(60);
        }
        // A list is made first, because tapping horns can change the collection that is being
        // walked through.
        foreach (var horns in DrawnObject.GetDefObject("DI_Item_Horn_2")!.Where(static it => !it.InFog).ToList()) horns.Tapped();
        game.Step(300);
        // Any amount from the fourth mist's price upwards will do.
        Assert.InRange(Currencies.IslandPower, Board.Instance.GetFogArea(FogGroupID.DI4)!.m_fogGoal!.TimesToComplete, int.MaxValue);
    }

    /// <summary>The next mist calls his view just before.</summary>
    [Fact]
    public void TheShipIsInTheLightAsSoonAsTheRestIsDark()
    {
        using var game = Sail(Tip_DemonIsland_DemonShip1);
        game.Pay(FogGroupID.DI1, FogGroupID.DI2);
        game.Until(static () => UI_TutorManager.currentTutorStep == Tip_DemonIsland_DemonShip1);
        game.Step(90);
        // Pulls the view away to the third mist on purpose, after the lesson has begun but before
        // its mask is up.
        CameraManager.Instance.SwoopTo(Board.Instance.GetFogArea(FogGroupID.DI3)!.SceneObject.Position.AsVector2());
        game.Until(static () => Newcomer.Step is UI_TutorShowWorldMask);
        // Looks at every step for as long as the mask may stand, since a single look at the end
        // would miss a view that arrives late.
        for (int i = 0; i < 120; i++)
        {
            Assert.True(CameraManager.Instance.IsInSight(ShipKeeper.Here!.Berth));
            game.Step(1);
        }
    }

    /// <summary>He looks around before he lets anybody dig.</summary>
    [Fact]
    public void TheLessonOnTheCastleFollowsOnTheMineAndTheDigStaysFree()
    {
        using var game = Sail(Tip_DemonIsland_Mine, Tip_DemonIsland_Castle1);
        game.Pay(FogGroupID.DI1, FogGroupID.DI2, FogGroupID.DI3);
        game.Until(static () => Newcomer.Step is UI_TutorShowWorldMask);
        // Opens the popup of a mine that is out of the fog. As long as it is open, the lesson on
        // the castle has to wait.
        DrawnObject.AllMineList.First(static mine => !mine.InFog).Tapped();
        game.Step(15 * Clock.Rate);
        Assert.Equal(TutorStep.None, UI_TutorManager.currentTutorStep); // he may be about to press the button
        Component_WorldPopup.RemovePopWorldUI();
        // With the popup gone, nothing holds the lesson back, and the free dig must not have been
        // used up by it.
        game.Until(static () => UI_TutorManager.currentTutorStep == Tip_DemonIsland_Castle1);
        Assert.True(MineObject.IsDigFree);
    }

    GameRun Sail(params TutorStep[] lessons)
    {
        var game = new GameRun(_folder.Path, now: new(2026, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        // Lessons have to be pending before Enter and the crossing, so that they can start ashore.
        foreach (var lesson in lessons) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        game.Enter();
        game.SailToIsland();
        return game;
    }
}
