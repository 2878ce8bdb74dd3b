/*
 * Plays the real game through GameRun and checks when houses go on sale, and when a lesson about
 * naps or about the way onward may begin. The tests bring about the needed state by hand, by
 * marking a tutor step as pending, putting things down or counting a win, and then step the clock.
 * Tutor manager, board and monster lists are static, so they are touched only after Enter. A
 * pending step is merely due; it has begun once currentTutorStep names it.
 */
namespace Corvalis.Brambleton.Tests;

public class FirstHourTests
{
    /// <summary>Before level 4 is won, houses are sold only to whoever has seen somebody nap. So the first bed has to lie at home.</summary>
    [Fact]
    public void BehindTheSecondFogATiredBramblingFindsABedAndThenThereAreHousesToBuy()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_AllAsleep, isPending: true);
        // No house is put down here, unlike in the nap tests below, so he has to find his bed on
        // the board as it is once these two fogs are gone.
        foreach (var fog in new[] { FogGroupID.A, FogGroupID.B0 }) Board.Instance.GetFogArea(fog)!.Unfog();
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        // One is awake and the shop is still shut. Without this check, the last one could pass
        // although the nap had opened nothing.
        Assert.Equal((1, false), (Monster.ActiveMonsters.Count, Component_Plume_BuildMenu.IsBuildShopActive));

        Monster.AllMonsterToSleep(tutor: true);
        game.Until(static () => Monster.ActiveMonsters.Count == 0);
        Newcomer.Learn(game);
        Assert.Single(Monster.ActiveMonsters); // he needn't wait for them
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Assert.True(Component_Plume_BuildMenu.IsBuildShopActive);
    }

    /// <summary>That is what the shop has promised him.</summary>
    [Fact]
    public void WhoeverHasWonLevelFourBeforeTheShopOpensFindsHousesThere()
    {
        using var game = new GameRun();
        game.Enter();
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_AllAsleep, isPending: true);
        // Nobody naps here and the tip stays pending, so the win alone has to open the shop at the
        // next refresh.
        LevelDataManager.LevelData[LevelManager.FormOf(Consts.LEVEL_START_4)].CountWin(points: 1, seconds: 1);
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        Assert.True(Component_Plume_BuildMenu.IsBuildShopActive);
    }

    /// <summary>The first nap is left alone. From the second one he learns how to end it.</summary>
    [Fact]
    public void WhoNapsAgainIsWokenForNothing()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DrawnObject.CreateInFreeCell("MonsterHouse_1");
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        UI_TutorDoAction.UpdateTutorWakeUpElf();
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_AwakeElf, isPending: true);
        Monster.AllMonsterToSleep(tutor: false);
        game.Until(static () => UI_TutorManager.currentTutorStep == TutorStep.Tip_AwakeElf);
        Newcomer.Learn(game);
        // The lesson ends at the window that asks for the price, with its step used up and nothing
        // to pay.
        Assert.IsType<Component_Plume_ModalConfirmPurchase>(UIManager.GetLastShowingUI());
        Assert.False(UI_TutorManager.IsPending(TutorStep.Tip_AwakeElf));
        Assert.Equal(0, Component_MonsterHome.GetAllMonsterHomes()![0].GetSpeedUpCost());
    }

    /// <summary>Where they nap may be far from where he merges.</summary>
    [Fact]
    public void WhoeverPlaysOnWhileAllFallAsleepKeepsHisViewUntilHePauses()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        DrawnObject.CreateInFreeCell("MonsterHouse_1");
        DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_AllAsleep, isPending: true);
        // Taken while he is awake: sleepers leave ActiveMonsters, so index 0 would fail later.
        var tired = Monster.ActiveMonsters[0].Position2D;
        var meadow = Board.Instance.EmptyLivingCells.Where(static cell => CameraManager.Instance.IsUncovered(cell.Center)).MaxBy(cell => Vector2.Distance(cell.Center, tired))!;
        var farFromHim = CameraManager.Instance.Camera.ToScreen(meadow.Center);
        Monster.AllMonsterToSleep(tutor: false);
        // Forty taps, about a second apart: two steps held, then Clock.Rate steps released. They
        // keep the lesson waiting even when the last one has fallen asleep.
        for (int second = 0; second < 40; second++)
        {
            Input.Press(farFromHim);
            game.Step(2);
            Input.Release(farFromHim);
            game.Step(Clock.Rate);
        }
        Assert.Equal((0, false), (Monster.ActiveMonsters.Count, UI_TutorManager.IsTutoring));

        // Four seconds without a tap are enough for the lesson that was held back.
        game.Step(4 * Clock.Rate);
        Assert.Equal(TutorStep.Tip_AllAsleep, UI_TutorManager.currentTutorStep);
    }

    /// <summary>The way farther out leads away from home, and may wait for a quiet minute there.</summary>
    [Fact]
    public void WhoHasClosedTwoWindowsPlaysBeforeHeIsLedAwayAgain()
    {
        using var game = new GameRun();
        game.Enter();
        game.Step(300);
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_CompleteLevel_hard, isPending: true);
        UIManager.Show(Modal_Settings.Path);
        UIManager.Show(Modal_LanguageSelector.Path);
        game.Step(60);
        UIManager.Instance.CloseAllUI();
        NewTutorTaskSystem.NotFinishedLevelFour = true;
        UI_TutorManager.Teach("won", Consts.LEVEL_START_4);
        // Nothing may begin within 50 seconds of play, but after 50 + 15 = 65 the lesson has to be
        // there, so the wait ends somewhere between the two.
        game.Step(50 * Clock.Rate);
        Assert.False(UI_TutorManager.IsTutoring);

        game.Step(15 * Clock.Rate);
        Assert.Equal(TutorStep.Tip_CompleteLevel_hard, UI_TutorManager.currentTutorStep);
    }
}
