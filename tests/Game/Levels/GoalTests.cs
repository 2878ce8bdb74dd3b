/*
 * Plays small boards without a screen and checks how goals count, finish, follow one another and
 * are paid for. Many tests draw a map as text, hand a Goal to the level's data with
 * AddGoalToLevelData, act on the board and then read TimesDoneSoFar and m_completed. A goal that
 * counts deeds is added before the deed. Tests at home with chained goals also call
 * TryUpdateActiveGoalSetIfChainsExist, which picks the goals in force. In the maps the last row of
 * text is y = 0, and a capital letter is a thing on sleeping land.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Tests;

public class GoalTests
{
    /// <summary>
    /// The drag fills the gap between AA and aa, so five a merge into two b and wake the two cells
    /// under the capitals. That is one Match, one Match5Plus, two times Create b and no Create c.
    /// HealLandCell asks for 9 though only two cells slept, and still ends at 9 of 9.
    /// </summary>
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
        // Being done has to agree with the count: 2 of 2 closes the Create goal, 2 of 5 leaves the
        // Have goal open.
        Assert.Equal((counted, counted == needed), (goal.TimesDoneSoFar, goal.m_completed));
    }

    /// <summary>A Yawn may put more to sleep than slept at first. What is asked for doesn't grow by that.</summary>
    [Fact]
    public void OfAllTheLandEachPatchIsSeenToCount()
    {
        using var game = new HeadlessGame("AB.\n...");
        var goal = new Goal { LocalID = "1", GoalType = HealAllLand };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        var cells = Board.Instance.AllCells;
        List<string> seen = [goal.CountLabelText];
        // Asleep are 2 cells at first, then 1, then 2 again, then 0, and the label shows 2 minus
        // that. A total that grew with MakeDead would give 1 / 3 in third place. The first cell is
        // looked up when the array is built, the empty one when its lambda runs.
        foreach (var change in new Action[] { cells.Find(static it => it.Dead)!.TryInstantHeal, () => cells.Find(static it => !it.Occupied)!.MakeDead(1), HealRest })
        {
            change();
            game.Step(60);
            seen.Add(goal.CountLabelText);
        }
        Assert.Equal(["0 / 2", "1 / 2", "0 / 2", "2 / 2"], seen);
        Assert.True(goal.m_completed);

        void HealRest() => cells.ForEach(static it => it.TryInstantHeal());
    }

    [Fact]
    public void PointsCountAsTheyCome()
    {
        using var game = new HeadlessGame(".");
        var goal = new Goal { LocalID = "1", GoalType = Score, TimesToComplete = 10 };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        Game.CurrentLevel.UpdatePointsCount(4);
        Assert.Equal((4, false), (goal.TimesDoneSoFar, goal.m_completed));
        // Points are added up, 4 + 7 = 11, and the count stops at the 10 that are asked for.
        Game.CurrentLevel.UpdatePointsCount(7);
        Assert.Equal((10, true), (goal.TimesDoneSoFar, goal.m_completed));
    }

    [Fact]
    public void NothingCountsWhileAPlaceIsBuilt()
    {
        using var game = new HeadlessGame("aa...\n..a..");
        var goal = new Goal { LocalID = "1", GoalType = Match, TargetCategory = CategoryID.ANY };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        // The whole merge lies between these two calls. A 0 after enabling shows that it isn't
        // made up for later either.
        GoalManager.DisableGoalProgression();
        game.Drag((2, 0), (2, 1));
        GoalManager.EnableGoalProgression();
        Assert.Equal(0, goal.TimesDoneSoFar);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsThrownAwayOrPackedUpNoLongerCountsForTheLevel(bool isPacked)
    {
        using var game = new HeadlessGame("bb.");
        (Game.CurrentLevel!.Data.LevelCompletion_PrefabName, Game.CurrentLevel.Data.LevelCompletion_PrefabAmount) = ("b", 3);
        MatchObjectDefinition.Definitions["b"]!.m_baseSellValue = 0;
        CommonUISystem.Instance.mainPanel.TopLevelGoal.SceneObject.Active = true;
        var thing = Board.Instance.GetCell(0, 0)!.Occupant!;
        if (isPacked) thing.WrapIntoLootOrb();
        else thing.TrySell();
        game.Step(60);

        // This also checks the count, which falls from two b to one: with any other text, count
        // would be null and PlaceOnScreen would throw.
        var count = Interface.FindText("1 / 3")!;
        Assert.False(CommonUISystem.Instance.mainPanel.ToWinPanel.IsShowing);
        Input.Press(count.PlaceOnScreen);
        game.Step();
        Input.Release(count.PlaceOnScreen);
        game.Step(2);
        Assert.True(CommonUISystem.Instance.mainPanel.ToWinPanel.IsShowing);
    }

    [Fact]
    public void HomeShowsTheNextGoalOfEachChain()
    {
        using var game = new HeadlessGame(".", isHome: true);
        var level = Game.CurrentLevel!.Data;
        // The first letter of the id gives the chain, so A1 and A2 share one and B1 has its own.
        Goal[] goals = [.. new[] { "A1", "A2", "B1" }.Select(id => new Goal { LocalID = id, ChainID = Enum.Parse<GoalChainID>(id[..1]) })];
        foreach (var goal in goals) goal.AddGoalToLevelData(level);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Assert.Equal(["A1", "B1"], level.ActiveStarGoals.Select(goal => goal.LocalID));

        goals[0].ForceReceive();
        goals[2].ForceReceive();
        // Received goals make room when the set is chosen anew. Chain A moves on to A2, while
        // chain B is used up and shows nothing.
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
        // The merge fulfils A1, but it keeps its place until it is tapped, because the tap is what
        // brings the reward.
        Assert.Equal("A1", level.ActiveStarGoals[0].LocalID);

        InLevel_UIEventHandler.GoalTapped(0);
        game.Step(60);
        Assert.Equal("A2", level.ActiveStarGoals[0].LocalID);
        Assert.Contains('x', game.Board);
    }

    [Fact]
    public void WhatThePlayerHasAlreadyCountsForTheNextGoal()
    {
        using var game = new HeadlessGame("aaaaa\n.....", isHome: true);
        var level = Game.CurrentLevel!.Data;
        Goal[] goals = [.. new[] { 1, 9 }.Select(count => new Goal { LocalID = $"{count}", ChainID = GoalChainID.A, GoalType = Have, PrefabName = "a", TimesToComplete = count })];
        foreach (var goal in goals) goal.AddGoalToLevelData(level);
        goals[0].ForceReceive();
        // Five a lie there from the start and nothing is moved, so the 5 of 9 must come from
        // counting the board when the second goal gets its turn.
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Assert.Equal(5, goals[1].TimesDoneSoFar);
    }

    /// <summary>Those behind him count, and later ones as soon as he is back.</summary>
    [Fact]
    public void HomeCountsTheLevelsThatWereWonElsewhere()
    {
        using var game = new HeadlessGame(".", isHome: true);
        var home = Game.CurrentLevel!.Data;
        var goal = new Goal { LocalID = "1", ChainID = GoalChainID.A, GoalType = CompleteLevel, TimesToComplete = 2 };
        goal.AddGoalToLevelData(home);
        home.TryUpdateActiveGoalSetIfChainsExist(force: false);
        List<(int, bool)> seen = [];
        for (int won = 1; won <= 2; won++)
        {
            // Each level was won three times but adds 1, so levels are counted and not wins.
            // Nothing happens on this board, so the refresh has to find the new entry in
            // LevelData.
            LevelDataManager.LevelData[$"Win_{won}"] = new() { LevelID = $"Win_{won}", TimesWon = 3 };
            GoalManager.RefreshActiveGoals();
            seen.Add((goal.TimesDoneSoFar, goal.m_completed));
        }
        Assert.Equal([(1, false), (2, true)], seen);
    }

    /// <summary>He may have merged on before he was asked for it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatThereIsOnlyOnceNeedntBeMadeAgain(bool isUnique)
    {
        using var game = new HeadlessGame("a....", isHome: true);
        var level = Game.CurrentLevel!.Data;
        // Has to be set before the goals are chosen, since that is when a unique thing already on
        // the board fulfils a Create goal.
        MatchObjectDefinition.GetDefinition("a")!.IsUnique = isUnique;
        var castle = new Goal { LocalID = "1", ChainID = GoalChainID.A, GoalType = Create, PrefabName = "a" };
        castle.AddGoalToLevelData(level);
        level.TryUpdateActiveGoalSetIfChainsExist(force: false);
        Assert.Equal(isUnique, castle.m_completed);
    }

    /// <summary>It asks for less than when he played last.</summary>
    [Theory]
    [InlineData(19, false)]
    [InlineData(45, true)]
    public void WhatHeHasCountedStaysCounted(int done, bool isDone)
    {
        var goal = new Goal { LocalID = "B5", GoalType = GameActionTypeID.Match, TimesToComplete = 20 };
        // The save leaves m_completed unset, so being done is worked out from the count: 45 of 20
        // is done, 19 isn't. The 45 is kept and not cut to 20.
        goal.InitFromSaveData(new() { m_localID = "B5", m_timesDoneSoFar = done });
        Assert.Equal((done, isDone), (goal.TimesDoneSoFar, goal.m_completed));
    }

    /// <summary>B has joined the chain since he played last.</summary>
    [Theory]
    [InlineData("A", "ABCD")]
    [InlineData("C", "CD")]
    [InlineData("D", "D")]
    public void AGoalThatIsNewLeadsNobodyBack(string last, string comes)
    {
        using var game = new HeadlessGame(".", isHome: true);
        var level = Game.CurrentLevel!.Data;
        foreach (char id in "ABCD") new Goal { LocalID = $"{id}", ChainID = GoalChainID.A }.AddGoalToLevelData(level);
        // Builds the save of a chain A, C, D up to the goal he was at, with those before it
        // received. For C that is A received and C open; B is unknown to the save but stands
        // before C, so it is skipped and CD follows. For A nothing later is saved, and B comes in
        // its turn.
        level.RestoreGoals([.. "ACD".TakeWhile(id => id <= last[0]).Select(id => new SaveData_Goal { m_localID = $"{id}", m_completed = id < last[0], m_received = id < last[0] })]);
        string seen = "";
        // Receives one goal after another and notes their order, until no goal is active.
        for (level.TryUpdateActiveGoalSetIfChainsExist(force: false); level.ActiveStarGoals is [var next]; level.TryUpdateActiveGoalSetIfChainsExist(force: false))
        {
            seen += next.LocalID;
            next.ForceReceive();
        }
        Assert.Equal(comes, seen);
    }

    /// <summary>
    /// He pays the price less the reduction, but not below zero: 30 - 0 leaves 15 of 45, and 30 -
    /// 45 costs nothing. 30 - 10 = 20 is more than his 15, so nothing is taken. A price of 0
    /// doesn't make the goal free.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 45, true, 15)]
    [InlineData(30, 45, 10, true, 10)] // adverts have paid for all of it
    [InlineData(30, 10, 15, false, 15)]
    [InlineData(0, 0, 45, false, 45)] // not for sale
    public void AGoalCanBeBought(int price, int reduction, int dew, bool isDone, int dewLeft)
    {
        using var game = new HeadlessGame(".");
        var goal = new Goal { LocalID = "1", GoalType = Match, TimesToComplete = 5, SkipCostGems = price };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        Prefs.SetInt("GWVRC.1", reduction);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, dew, allowOverflowOfCap: true);
        // SkipQuest takes no goal, so the tap has to say first which one is meant.
        InLevel_UIEventHandler.GoalTapped(0);
        Assert.Equal(isDone, InLevel_UIEventHandler.SkipQuest());
        Assert.Equal((isDone, dewLeft), (goal.m_completed, Currencies.Premium));
    }

    /// <summary>The window was still open.</summary>
    [Fact]
    public void WhatIsDoneMeanwhileIsntPaidFor()
    {
        using var game = new HeadlessGame(".");
        var goal = new Goal { LocalID = "1", GoalType = Match, SkipCostGems = 30 };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 45, allowOverflowOfCap: true);
        InLevel_UIEventHandler.GoalTapped(0);
        // Fulfilled between the tap and the purchase, so SkipQuest must look at the goal's state
        // again. Below, the tuple is evaluated from left to right, and Premium is read after the
        // attempt.
        goal.SatisfyOnce();
        Assert.Equal((false, 45), (InLevel_UIEventHandler.SkipQuest(), Currencies.Premium));
    }

    [Fact]
    public void TheTasksOfANewcomerCountLikeGoals()
    {
        using var game = new HeadlessGame("::...\n..e..\nee...");
        Goal patches = new() { GoalType = HealLandCell, TimesToComplete = 2 }, pluck = new() { GoalType = DragonPower, TimesToComplete = 9 };
        // These tasks stand in the tutor's list and not in the level's data, yet the same deeds
        // must reach them. Two woken cells finish patches, and one merge of three e brings pluck
        // to 3 of 9.
        NewTutorTaskSystem.activeTasks.AddRange([patches, pluck]);
        foreach (int x in new[] { 0, 1 }) Board.Instance.GetCell(x, 2)!.ForceReturnedToLife();
        game.Drag((2, 1), (2, 0));
        Assert.Equal((true, 3), (patches.m_completed, pluck.TimesDoneSoFar));
    }

    [Fact]
    public void ACounterThatBreaksStopsNeitherTheBoardNorTheOthers()
    {
        using var game = new HeadlessGame("aa...\n..a..");
        int counted = 0;
        // The thrower has to come first. A plain call of a multicast delegate ends at the first
        // exception, so the second handler gets its turn only if the exception is caught for each
        // handler.
        GameActionHandler.OnAction += static (_, _) => throw new InvalidOperationException();
        GameActionHandler.OnAction += (id, _) => counted += id == Match ? 1 : 0;
        game.Drag((2, 0), (2, 1));
        Assert.Equal(1, counted);
        // The exception may not vanish either; it has to be among the game's errors.
        Assert.NotEqual(0, game.TakeErrors());
    }
}
