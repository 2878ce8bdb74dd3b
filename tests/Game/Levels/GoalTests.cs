using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public class GoalTests
{
    [Theory]
    [InlineData(Match, CategoryID.ANY, "", 1, 1)]
    [InlineData(Match5Plus, CategoryID.ANY, "", 1, 1)]
    [InlineData(Create, CategoryID.NONE, "b", 2, 2)]
    [InlineData(Create, CategoryID.NONE, "c", 1, 0)]
    [InlineData(Have, CategoryID.NONE, "b", 5, 2)]
    [InlineData(HealLandCell, CategoryID.NONE, "", 9, 9)] // nothing is left to wake
    [InlineData(HealAllLand, CategoryID.NONE, "", 1, 1)]
    public void AMergeOfFiveCountsForWhatItIs(GameActionTypeID type, CategoryID category, string kind, int needed, int counted)
    {
        using var game = new HeadlessGame("AA.aa\n..a..");
        var goal = new Goal { LocalID = "1", GoalType = type, TargetCategory = category, PrefabName = kind, TimesToComplete = needed };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        game.Drag((2, 0), (2, 1));
        Assert.Equal((counted, counted == needed), (goal.TimesDoneSoFar, goal.m_completed));
    }

    [Fact]
    public void PointsCountAsTheyCome()
    {
        using var game = new HeadlessGame(".");
        var goal = new Goal { LocalID = "1", GoalType = Score, TimesToComplete = 10 };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        Game.CurrentLevel.UpdatePointsCount(4);
        Assert.Equal((4, false), (goal.TimesDoneSoFar, goal.m_completed));
        Game.CurrentLevel.UpdatePointsCount(7);
        Assert.Equal((10, true), (goal.TimesDoneSoFar, goal.m_completed));
    }

    [Fact]
    public void NothingCountsWhileAPlaceIsBuilt()
    {
        using var game = new HeadlessGame("aa...\n..a..");
        var goal = new Goal { LocalID = "1", GoalType = Match, TargetCategory = CategoryID.ANY };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        GoalManager.DisableGoalProgression();
        game.Drag((2, 0), (2, 1));
        GoalManager.EnableGoalProgression();
        Assert.Equal(0, goal.TimesDoneSoFar);
    }

    [Fact]
    public void HomeShowsTheNextGoalOfEachChain()
    {
        using var game = new HeadlessGame(".", isHome: true);
        var level = Game.CurrentLevel!.Data;
        Goal[] goals = [.. new[] { "A1", "A2", "B1" }.Select(id => new Goal { LocalID = id, ChainID = Enum.Parse<GoalChainID>(id[..1]) })];
        foreach (var goal in goals) goal.AddGoalToLevelData(level);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Assert.Equal(["A1", "B1"], level.ActiveStarGoals.Select(goal => goal.LocalID));

        goals[0].ForceReceive();
        goals[2].ForceReceive();
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Assert.Equal(["A2"], level.ActiveStarGoals.Select(goal => goal.LocalID));
    }

    [Fact]
    public void AFinishedGoalAtHomeGivesItsRewardAtATap()
    {
        using var game = new HeadlessGame("aa...\n..a..", isHome: true);
        var level = Game.CurrentLevel!.Data;
        level.GoalRewardPrefab = "x";
        foreach (string id in new[] { "A1", "A2" })
            new Goal { LocalID = id, ChainID = GoalChainID.A, GoalType = Match, TargetCategory = CategoryID.ANY }.AddGoalToLevelData(level);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        CommonUISystem.Instance.ResetGoal();
        game.Drag((2, 0), (2, 1));
        Assert.Equal("A1", level.ActiveStarGoals[0].LocalID);

        InLevel_UIEventHandler.GoalTapped(0);
        game.Step(60);
        Assert.Equal("A2", level.ActiveStarGoals[0].LocalID);
        Assert.Contains('x', game.Board);
    }
}
