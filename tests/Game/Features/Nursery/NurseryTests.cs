/*
 * Plays the nursery at home, from a wish that is offered to the piece of picture it uncovers.
 * BabyTaskSystem finishes and settles wishes and pays out rewards, the panel settles a finished
 * wish when it is shown, and BabyHomeKeeper has the wish put into its place in the garden. The
 * number of stars decides whether a wish can be had, so the tests set it before they ask for one.
 * Nearly all of this is reached through statics, so a GameRun has to be started and loaded first.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class NurseryTests
{
    /// <summary>All twelve wishes over several runs: whoever leaves in between finds each settled once, and each present there once.</summary>
    [Fact]
    public void TwelveWishesUncoverAPicture()
    {
        using var folder = new TemporaryFolder();
        // What the next run has to find. The folder outlives each GameRun, which is disposed at
        // the end of its pass through the loop, so the state can only come back from what was
        // saved.
        var expected = (Dew: 0, Pieces: 0);
        for (int run = 0; run < 4; run++)
        {
            using var game = new GameRun(folder.Path);
            game.Until(() => Game.IsLoaded);
            Game.GoTo(Consts.LEVEL_HOME);
            game.Until(() => Game.IsPlayable);
            var chapter = BabyTaskSystem.GetChapterData(1)!;
            // Compared before this run changes anything: the first finds (0, 0), the second three
            // pieces and the premium reward that was claimed for them.
            Assert.Equal(expected, (Currencies.Premium, chapter.GetPictureUnlockCount()));
            ConsoleCommands.SetStars(74);
            Assert.DoesNotContain(BabyTaskSystem.GetCurrentShowTaskData(), static task => task.IsCanReceive);
            ConsoleCommands.SetStars(800);
            // Four runs of three wishes make twelve. Single also demands that settling one wish
            // brings up exactly one other, not two and not the same list grown longer.
            for (int i = 0; i < 3; i++)
            {
                var task = Assert.Single(BabyTaskSystem.GetCurrentShowTaskData());
                BabyTaskSystem.FinishTaskData(task.taskID);
                Assert.True(task.IsPlayOver);
                // No panel has been opened that would settle the finished wish, so the test does
                // it by hand, after IsPlayOver has been set.
                BabyTaskSystem.Settle(task);
                expected.Pieces++;
            }
            // One piece too many is refused. The refusal must not use up the claim for the right
            // number, which succeeds once just below and fails when repeated.
            Assert.False(BabyTaskSystem.ClaimReward(chapter, expected.Pieces + 1));
            foreach (bool isFirst in (bool[])[true, false]) Assert.Equal(isFirst, BabyTaskSystem.ClaimReward(chapter, expected.Pieces));
            // The rewards are keyed by the number of pieces, here 3, 6, 9 and 12. Other kinds of
            // reward are left out, as they don't change the premium balance.
            expected.Dew += chapter.rewardDict[expected.Pieces].Where(static it => it.Type == BabyTask_ChapterData.RewardType.Premium).Sum(static it => it.Amount);
        }
        Assert.True(BabyTaskSystem.GetChapterData(1)!.IsFinishedPicture);
        Assert.Empty(BabyTaskSystem.GetCurrentShowTaskData());
    }

    /// <summary>Whoever wins all levels and does what there is to do at home can have all that stars bring, without the island.</summary>
    [Fact]
    public void ThereAreStarsEnough()
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        int possible = LevelDataManager.TotalLevelStarsPossible + LevelDataManager.TotalHomeStarsPossible;
        // Checks a whole chain: a suit wants no more stars than the nursery, and the nursery no
        // more than can be won.
        Assert.InRange(BabyHomeKeeper.StarsWantedForSuit, BabyHomeKeeper.StarsWanted, possible);
        Assert.All(BabyTaskSystem.taskDataDict.Values, task => Assert.InRange(task.starCondition, BabyHomeKeeper.StarsWanted, possible));
        Assert.All(ClothesChangeInfo.Columns.ReadAll(ClothesChangeManager.ClothesChangeFileName), piece => Assert.InRange(piece.openStar, BabyHomeKeeper.StarsWantedForSuit, possible));
        // The upper bound is one lower than for wishes and clothes: a prize may not need the very
        // last star.
        Assert.All(GrowthFundData.All, prize => Assert.InRange(prize.limitStar, 0, possible - 1));
    }

    /// <summary>The panel settles the last wish itself, and then shows the whole picture until it is tapped.</summary>
    [Fact]
    public void TheLastWishShowsTheWholePicture()
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        ConsoleCommands.SetStars(800);
        ConsoleCommands.FulfilWishes(BabyTask_ChapterData.Pieces);
        BabyTaskSystem.ShowBabyTaskSystem();
        game.Until(() => UIManager.GetUIByPrefabName(UIPanel_BabyTask.Path) is UIPanel_BabyTask { IsShowingPicture: true });
        Assert.True(BabyTaskSystem.GetChapterData(1)!.IsFinishedPicture);
        // The star tally is lifted to depth 34 while the picture is showing, and has to return to
        // 2 after the panel is closed.
        Assert.Equal(34, FindStars().Depth);
        UIManager.Instance.CloseUIPanel(UIManager.GetUIByPrefabName(UIPanel_BabyTask.Path));
        game.Until(static () => FindStars().Depth == 2);

        static SceneObject FindStars() => CommonUISystem.Instance.mainPanel.GoalContainer.StarTally_Obj.SceneObject;
    }

    /// <summary>Someone who brings a wish sees it come, puts it there, and is back at the panel, which settles it.</summary>
    [Fact]
    public void AWishIsPutIntoItsPlace()
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        ConsoleCommands.SetStars(800);
        var task = Assert.Single(BabyTaskSystem.GetCurrentShowTaskData());
        BabyTaskSystem.FinishTaskData(task.taskID);
        var keeper = BabyHomeKeeper.Instance;
        Assert.Same(task, keeper.CurrentPlayTask);
        // Asked for straight after finishing, before anybody has tapped the button in the garden,
        // the keeper has to refuse.
        Assert.False(keeper.UpadteHomeSparePart(task.taskID));
        game.Until(() => keeper.SceneObject.GetAll<WorldButton>().Any());
        keeper.SceneObject.GetAll<WorldButton>().Single().On_GameObject_Tapped();
        game.Until(() => task.IsCollected);
        Assert.Null(keeper.CurrentPlayTask);
    }

    /// <summary>The view went to the far corner of the garden.</summary>
    [Fact]
    public void ATapOnTheHouseShowsWhoLivesThere()
    {
        using var game = new GameRun();
        game.Enter();
        ConsoleCommands.SetStars(BabyHomeKeeper.StarsWanted);
        InLevel_UIEventHandler.LoadBabyRoot();
        var news = BabyHomeKeeper.Instance.SceneObject.Find("News")!;
        // Goes through the collider instead of calling the keeper directly, so the test also fails
        // if something else lies on top at the spot where the news hangs.
        Collider.At(news.Position.AsVector2())!.SceneObject.Get<BabyHomeKeeper>()!.On_GameObject_Tapped();
        game.Step(2 * Clock.Rate);
        foreach (var place in (Vector2[])[BabyHomeKeeper.Middle, BabyHomeKeeper.Instance.BabyOsso!.SceneObject.Position.AsVector2()])
            Assert.True(CameraManager.Instance.IsInSight(place));
    }

    /// <summary>He has missed the button with which he puts it there. From the list, it would be ticked off before anybody has seen it.</summary>
    [Fact]
    public void WhatWaitsBesideTheHouseComesBeforeTheList()
    {
        using var game = new GameRun();
        game.Enter();
        ConsoleCommands.SetStars(800);
        BabyTaskSystem.FinishTaskData(BabyTaskSystem.GetCurrentShowTaskData()[0].taskID);
        var keeper = BabyHomeKeeper.Instance;
        game.Until(() => keeper.SceneObject.GetAll<WorldButton>().Any());
        // The view is moved after the button has appeared, so the last check looks at where the
        // tap on the house has taken it.
        CameraManager.Instance.SwoopTo(default);
        game.Step(2 * Clock.Rate);
        keeper.On_GameObject_Tapped();
        game.Step(2 * Clock.Rate);
        Assert.False(InLevel_UIEventHandler.IsBabyMenuShowing);
        Assert.True(CameraManager.Instance.IsInSight(keeper.SceneObject.GetAll<WorldButton>().Single().SceneObject.Position.AsVector2()));
    }
}
