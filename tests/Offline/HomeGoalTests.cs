/*
 * Tests the garden's chain of goals on a real save in a temporary folder. Enter opens the game on
 * that folder, Finish forces goals through and saves, and a second Enter sees what the first has
 * left behind. One test looks at which goals follow the first fourteen, the other at skipping a
 * goal for dew or a film.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>What the garden asks for, one after the other, for as long as there is fog.</summary>
public sealed class HomeGoalTests : IDisposable
{
    /// <summary>Saves know them by these names.</summary>
    static readonly string[] s_first = ["A1", "A2", "A3", "A4", "A5", "B6", "B7", "B8", "B9", "B10", "C11", "C12", "C13", "C14"];

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Once there were no more than these.</summary>
    [Fact]
    public void WhoHasDoneTheFirstOnesGetsThoseThatHaveComeSince()
    {
        // The first game is disposed before the next one opens the same folder, so the later one
        // starts from the save that Finish wrote.
        using (var game = Enter()) Finish(s_first);
        using var later = Enter();
        var home = Game.CurrentLevel!.Data;
        // Takes the received goals at the head of each chain and stops at the first that isn't.
        // Equality therefore demands that all fourteen are still received and that none of the
        // newer ones is.
        Assert.Equal(s_first, home.ChainGoals.OrderBy(static chain => chain.Key).SelectMany(static chain => chain.Value.TakeWhile(static goal => goal.m_received)).Select(static goal => goal.LocalID));
        Assert.Equal(3, home.ActiveStarGoals.Count(static goal => !goal.m_completed));
        Assert.All(CommonUISystem.Instance.mainPanel.GoalContainer.GoalButtons_Group, static slot => Assert.True(slot.SceneObject.ActiveInTree));
    }

    /// <summary>One film a day does it, too.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatTakesLongCanBeHadForDewOrAFilm(bool isForDew)
    {
        using var game = Enter();
        Finish("A1", "A2", "A3", "A4");
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 50, allowOverflowOfCap: true);
        // With A1 to A4 done, this is the goal in the first slot, the one that the tap on slot 0
        // opens.
        var goal = GoalManager.StarGoals![0];
        InLevel_UIEventHandler.GoalTapped(0);
        game.Step(60);
        // The dew button is found by its price, the other by its word.
        Finger.Press(isForDew ? $"{goal.SkipCostGems}" : "Skip");
        game.Until(() => goal.m_completed);
        // Dew falls by exactly the price, so a price of 8 would leave 42; the film must leave all
        // 50.
        Assert.Equal(isForDew ? 50 - goal.SkipCostGems : 50, Currencies.Premium);
    }

    static void Finish(params string[] goals)
    {
        var home = Game.CurrentLevel!.Data;
        foreach (string id in goals)
        {
            // A goal is completed and then received, and only after the whole list is the active
            // set worked out again and saved. Without the save, the next Enter wouldn't know of
            // it.
            home.AllGoalsIDMap[id].ForceComplete();
            home.AllGoalsIDMap[id].ForceReceive();
        }
        home.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Game.SaveCurrentSceneAndPlayerData();
    }

    GameRun Enter()
    {
        var game = new GameRun(_folder.Path, now: new(2027, 5, 3), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        game.Enter();
        game.Step(300);
        return game;
    }
}
