/*
 * Checks when the player is told, on lifting a thing whose merge would win the level, that a star
 * is still open. Open builds a level that is won with a number of b and gives it a goal; Lift then
 * starts a drag without dropping, so the warning comes before the merge. IsTold looks for a
 * floating text on the screen. The cases vary what the win would bring by itself, what is already
 * on its way, and what was won or said before.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

/// <summary>A win takes the stars with it that are still open.</summary>
public class OpenStarTests
{
    const int Soon = 30, Later = 600, MuchLater = 2700;

    /// <summary>
    /// Three a merge into one b. With one b wanted that wins, with two it does so only if another b
    /// already lies there. A single Match is fulfilled by the winning merge itself, so just a
    /// second one leaves the star open.
    /// </summary>
    [Theory]
    [InlineData("a.a.a:", HealAllLand, 1, 1, true)]
    [InlineData("a.a...:", HealAllLand, 1, 1, false)] // no merge yet
    [InlineData("a.a.a:", HealAllLand, 1, 2, false)] // it takes two
    [InlineData("a.a.a.b:", HealAllLand, 1, 2, true)]
    [InlineData("a.a.a:", Match, 1, 1, false)] // the win brings that star
    [InlineData("a.a.a:", Match, 2, 1, true)]
    public void WhoeverLiftsWhatWinsHearsOfAnOpenStar(string board, GameActionTypeID deed, int times, int wanted, bool isTold)
    {
        using var game = Open(board, wanted, new() { LocalID = "1", GoalType = deed, TargetCategory = CategoryID.ANY, TimesToComplete = times });
        Assert.False(IsTold);
        Lift(game);
        Assert.Equal(isTold, IsTold);
    }

    [Fact]
    public void HeHearsItWhenTheThirdComesAndOnlyOnceMoreMuchLater()
    {
        using var game = Open("a.a...:", wanted: 1, new() { LocalID = "1", GoalType = HealAllLand });
        DrawnObject.CreateInFreeCell("a");
        // Nothing is lifted here: the arrival of the third a is enough for the first telling.
        game.Step(4 * Soon);
        List<bool> told = [IsTold];
        foreach (int wait in new[] { Later, MuchLater, MuchLater })
        {
            game.Step(wait);
            Lift(game);
            told.Add(IsTold);
            game.Lift((0, 0));
        }
        // The lift after 600 steps stays silent, the one 2700 steps later tells him again, and
        // after another 2700 there is silence for good within this test.
        Assert.Equal([true, false, true, false], told);
    }

    /// <summary>At first, some of them would have to be woken.</summary>
    [Fact]
    public void HeHearsItAtOnceWhenNothingHasToWakeForTheWinAnyMore()
    {
        using var game = Open("a.A.A....:", wanted: 1, new() { LocalID = "1", GoalType = HealAllLand });
        Lift(game);
        List<bool> told = [IsTold];
        game.Lift((0, 0));
        game.Step(Later);
        told.Add(IsTold);
        foreach (int _ in (int[])[1, 2]) DrawnObject.CreateInFreeCell("a");
        game.Step(4 * Soon);
        // The second telling comes about 750 steps after the first, well short of MuchLater: once
        // three a lie awake, the long pause no longer holds it back.
        Assert.Equal([true, false, true], [.. told, IsTold]);
    }

    /// <summary>One sunbeam brings the star where little sleeps.</summary>
    [Theory]
    [InlineData("a.a.a:", HealAllLand, 1, false)]
    [InlineData("a.a.a::::::::", HealAllLand, 1, true)]
    [InlineData("a.a.a::::::::", HealLandCell, 5, true)]
    public void DaylightOnItsWayOnlyMattersIfItIsEnough(string board, GameActionTypeID deed, int times, bool isTold)
    {
        using var game = Open(board, wanted: 1, new() { LocalID = "1", GoalType = deed, TimesToComplete = times });
        DrawnObject.Create("l")!.SetRootPosition(Board.Instance.GetCell(4, 0)!.Center);
        game.Press((0, 0));
        game.Move((1, 0));
        // Two steps are few enough that the l is still on its way. It covers the single sleeping
        // cell of the short board, but neither the long row nor a goal of five cells.
        game.Step(2);
        Assert.Equal(isTold, IsTold);
    }

    /// <summary>The win waits for the sunbeam that its merge frees.</summary>
    [Theory]
    [InlineData("a.a.a:", false)]
    [InlineData("a.a.a::::::::", true)]
    public void TheWinningMergeMayWakeTheRest(string board, bool isTold)
    {
        using var game = Open(board, wanted: 1, new() { LocalID = "1", GoalType = HealAllLand });
        var recipe = MatchObjectDefinition.Definitions["a"]!.MatchRecipe!;
        // Makes the extra output certain, so the winning merge is sure to free an l. That suffices
        // for one sleeping cell and not for the long row.
        recipe.m_chanceOfAChanceDrop = 1;
        recipe.m_additionalChanceOutputs.Add(new("l", new(1, 1)), 1);
        Lift(game);
        Assert.Equal(isTold, IsTold);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void WhatWinsMayBeWhatAStarIsFor(int wanted, bool isTold)
    {
        // The parameter goes into the goal; the win itself still takes one b. That b fulfils a
        // goal of one, while a goal of two stays open.
        using var game = Open("a.a.a", wanted: 1, new() { LocalID = "1", GoalType = Create, PrefabName = "b", TimesToComplete = wanted });
        Lift(game);
        Assert.Equal(isTold, IsTold);
    }

    /// <summary>What he has won before is his, whichever goals it was for.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void WhoeverPlaysAgainIsWarnedOnlyOfStarsThatHeLacks(int won, bool isTold)
    {
        using var game = Open("a.a.a:", wanted: 1, new() { LocalID = "1", GoalType = HealAllLand });
        // Now there are two goals, both unfulfilled. With one star won before, another can still
        // be gained; with two there is none left to warn of.
        new Goal { LocalID = "2", GoalType = HarvestFrom }.AddGoalToLevelData(Game.CurrentLevel!.Data);
        Game.CurrentLevel.Data.MaxStarsAchieved = won;
        Lift(game);
        Assert.Equal(isTold, IsTold);
    }

    /// <summary>Land that has had its daylight counts in a moment.</summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void LandThatSinksInBringsTheStarIfThereIsEnoughOfIt(int wanted, bool isTold)
    {
        using var game = Open("a.a.a::::::::", wanted: 1, new() { LocalID = "1", GoalType = HealLandCell, TimesToComplete = wanted });
        // Both cells have been hit but haven't finished waking after two steps. They already
        // count, so a goal of two is met and a goal of three lacks one.
        foreach (int x in (int[])[5, 6]) Board.Instance.GetCell(x, 0)!.DeathComponent!.HitByLifeParticle(strength: 2, particleItemLevel: 1);
        game.Press((0, 0));
        game.Move((1, 0));
        game.Step(2);
        Assert.Equal(isTold, IsTold);
    }

    /// <summary>
    /// The winning condition is set while the level is prepared, the goal only afterwards on the
    /// running level. The caller owns the game and must dispose it.
    /// </summary>
    static HeadlessGame Open(string board, int wanted, Goal goal)
    {
        var game = new HeadlessGame(board, prepare: level => (level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount) = ("b", wanted));
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        game.Step(Later);
        return game;
    }

    /// <summary>
    /// Keeps hold of the thing, so nothing merges. Before lifting again, a test has to let go with
    /// game.Lift.
    /// </summary>
    static void Lift(HeadlessGame game)
    {
        game.Press((0, 0));
        game.Move((1, 0));
        game.Step(Soon);
    }

    /// <summary>
    /// Takes any visible floating text for the warning, so a text from another source would count
    /// too.
    /// </summary>
    static bool IsTold => Scenes.Components.OfType<FloatingTextPlume>().Any(static it => it.SceneObject.ActiveInTree);
}
