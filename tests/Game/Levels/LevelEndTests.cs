/*
 * Follows levels from a win or defeat to the saved stats and the gifts for home, with saves,
 * crashes, taps and late daylight in between. Win merges things and stops in the step in which the
 * level is complete; Celebrate steps on until the result is saved. Stats and Gifts read what was
 * saved, not the running level. Where a test opens a second game over the folder or a copy of it,
 * that game has to make up for what the first left uncounted, without counting anything twice.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What a level has brought reaches the player once, whatever happens on the way home.</summary>
public sealed class LevelEndTests : IDisposable
{
    const string Map = "aa...\n..a..";
    /// <summary>
    /// Limits the waiting loops in steps, so that a result that never comes fails a test instead of
    /// hanging it.
    /// </summary>
    const int LongEnough = 1200;

    /// <summary>
    /// xUnit makes a new instance for each test case, so games share this folder within a case but
    /// not between cases.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AWinAndItsFirstRewardAreSavedTogether()
    {
        using var game = Open();
        Win(game);
        Assert.Null(Stats);
        Celebrate(game);
        // The win, the three gifts and the removal of the level's own save belong together. A
        // board left behind would bring the won level back, so the later save mustn't write it
        // again.
        Assert.Equal((1, 3, false), (Stats?.m_timesWon, Gifts, QVSaveLoad.HasGameData("Test")));
        Game.SaveCurrentSceneAndPlayerData(); // the window is closed on the way home
        Assert.False(QVSaveLoad.HasGameData("Test"));
    }

    [Fact]
    public void AWinThatWasNotCountedYetIsCountedTheNextTime()
    {
        using (var game = Open())
        {
            Win(game);
            // Saves the level while it is complete but not yet counted. The next game has to add
            // the win and the gifts from that.
            Game.SaveCurrentSceneAndPlayerData();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var later = Open();
        later.Step(5);
        Assert.Equal((1, 3), (Stats?.m_timesWon, Gifts));
    }

    [Fact]
    public void AWinWaitsWhileThePlayerBuysSomething()
    {
        using var game = Open();
        Win(game);
        // The flag is static and holds the end panel back for as long as it is set, so it has to
        // be cleared before Celebrate can get anywhere.
        Level.isOpenPremiumShopOrAD = true;
        game.Step(LongEnough);
        Assert.False(CommonUISystem.uiPanel_LevelComplete);
        Level.isOpenPremiumShopOrAD = false;
        Celebrate(game);
        Assert.Equal(1, Stats?.m_timesWon);
    }

    [Fact]
    public void WhoeverWakesWhatIsWantedHasWonAndHasWokenAllLand()
    {
        using var game = new HeadlessGame("B..", _folder.Path);
        var goal = Ask(GameActionTypeID.HealAllLand);
        (Game.CurrentLevel!.Data.LevelCompletion_PrefabName, Game.CurrentLevel.Data.LevelCompletion_PrefabAmount) = ("b", 1);
        // An empty cell sleeps and wakes while B is still asleep. A b on sleeping land doesn't
        // count, so the level plays on. Waking cell 0 frees the b and is also the last land, so
        // one heal must give both the win and the goal.
        Board.Instance.GetCell(2, 0)!.MakeDead(1);
        Board.Instance.GetCell(2, 0)!.TryInstantHeal();
        game.Step(60);
        Assert.Equal(LevelStateID.Playing, Game.CurrentLevel.State);
        Board.Instance.GetCell(0, 0)!.TryInstantHeal();
        game.Step(60);
        Assert.Equal((LevelStateID.Complete, true), (Game.CurrentLevel.State, goal.m_completed));
    }

    /// <summary>Daylight takes a moment to sink in, and he may be gone by then.</summary>
    [Fact]
    public void LandThatStillWakesWhenThePlayerLeavesCountsOnce()
    {
        int woken = 0;
        Action<GameActionTypeID, int> count = (deed, _) => woken += deed == GameActionTypeID.HealLandCell ? 1 : 0;
        using (var game = new HeadlessGame("b:::", _folder.Path))
        {
            GameActionHandler.OnCount += count;
            // Strength 2 wakes a cell and 1 doesn't: cells 1 and 2 will wake and cell 3 stays
            // asleep, hence the b..: at the end.
            for (int x = 1; x < 4; x++) Board.Instance.GetCell(x, 0)!.DeathComponent!.HitByLifeParticle(strength: x < 3 ? 2 : 1, particleItemLevel: 1);
            game.Step(5);
            Assert.Equal(0, woken);
            // Saving counts at once what is about to wake. The 60 steps after it may not count the
            // same land again.
            Game.SaveCurrentSceneAndPlayerData();
            Assert.Equal(2, woken);
            game.Step(60);
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var later = new HeadlessGame("b:::", _folder.Path);
        // Subscribed for the later game too, so that a repeated count there would raise woken
        // above 2.
        GameActionHandler.OnCount += count;
        later.Step(60);
        Assert.Equal((2, "b..:"), (woken, later.Board));
    }

    /// <summary>Land that sinks in is saved as awake, and the game may be killed before it has counted. Fog over land that never slept changes nothing.</summary>
    [Theory]
    [InlineData("b:", true)]
    [InlineData("b:k%", true)]
    [InlineData("b::", false)]
    public void WhoeverWokeTheLastLandHasItsStarAfterACrashToo(string map, bool isReached)
    {
        var plug = new PulledPlug(_folder);
        using (var game = new HeadlessGame(map, _folder.Path, prepare: AskForAllLand))
        {
            Board.Instance.GetCell(1, 0)!.DeathComponent!.HitByLifeParticle(strength: 2, particleItemLevel: 1);
            game.Step(5);
            plug.Pull();
            // The copy was taken before the goal counted, so the later game can tell from the land
            // alone that the star is due. In b:: one cell still sleeps, and the goal stays open.
            Assert.False(Game.CurrentLevel!.Data.ActiveStarGoals[0].m_completed);
        }
        using var later = new HeadlessGame(map, plug.Left[0], prepare: AskForAllLand);
        later.Step(5);
        Assert.Equal(isReached, Game.CurrentLevel!.Data.ActiveStarGoals[0].m_completed);

        static void AskForAllLand(LevelData level) => new Goal { LocalID = "1", GoalType = GameActionTypeID.HealAllLand }.AddGoalToLevelData(level);
    }

    /// <summary>Its daylight goes from cell to cell, and that takes longer than the level waits before it wakes the rest itself.</summary>
    [Fact]
    public void WhatTheWinningMergeWakesCounts()
    {
        using var game = new HeadlessGame("b:::::", _folder.Path);
        MatchObjectDefinition.Definitions["Life_Particle_1_Root"] = MatchObjectDefinition.Definitions["l"];
        var goal = Ask(GameActionTypeID.HealAllLand);
        Game.CurrentLevel!.SetState(LevelStateID.Complete);
        // The level is already complete when the light falls. Strength 10 is enough for five cells
        // at 2 each, if what is left over moves on from the cell at the far end.
        Board.Instance.GetCell(5, 0)!.DeathComponent!.HitByLifeParticle(strength: 10, particleItemLevel: 1);
        game.Step(LongEnough);
        Assert.True(goal.m_completed);
    }

    [Fact]
    public void TheLandWakesFromTheWinningThingOutwards()
    {
        using var game = new HeadlessGame(":::::::b");
        (Game.CurrentLevel!.Data.LevelCompletion_PrefabName, Game.CurrentLevel.Data.LevelCompletion_PrefabAmount) = ("b", 2);
        // One b lies here and two are wanted, so the win is set by hand.
        Game.CurrentLevel.SetState(LevelStateID.Complete);
        var asleep = new List<int>();
        for (int i = 0; i < LongEnough && Board.Instance.HasDeadCells; i++)
        {
            game.Step();
            int count = Board.Instance.DeadCells.Count;
            // Notes the count when it changes. LastOrDefault gives 0 for the empty list, so the
            // first 7 is noted as well.
            if (asleep.LastOrDefault() != count) asleep.Add(count);
            // The b lies at x = 7, so the cells still asleep must be the leftmost: with 3 left, x
            // is 0 to 2. With none left there is nothing to check.
            Assert.All(Board.Instance.DeadCells, cell => Assert.InRange(cell.XIndex, 0, count - 1));
        }
        Assert.Equal([7, 6, 5, 4, 3, 2, 1, 0], asleep);
    }

    /// <summary>What the level wakes itself is nobody's merit, and the empty star says how far he had come.</summary>
    [Fact]
    public void WhatTheWinLeavesAsleepDoesNotCount()
    {
        using var game = new HeadlessGame("b:::::", _folder.Path);
        var goal = Ask(GameActionTypeID.HealAllLand);
        Game.CurrentLevel!.SetState(LevelStateID.Complete);
        game.Step(LongEnough);
        Assert.Equal((false, false), (Board.Instance.HasDeadCells, goal.m_completed));
        Assert.Contains(CommonUISystem.uiPanel_LevelComplete!.SceneObject.GetAll<UILabel>(), static it => it.Text == "0/5");
    }

    [Fact]
    public void ATapHurriesTheCelebration()
    {
        // With a tap it may take at most half the frames. The lower bound of 1 rules out a panel
        // that is there from the start.
        Assert.InRange(Measure(taps: true), 1, Measure(taps: false) / 2);

        long Measure(bool taps)
        {
            using var game = new HeadlessGame("b:::::");
            Game.CurrentLevel!.SetState(LevelStateID.Complete);
            long begin = Clock.Frame;
            if (taps) game.Tap((0, 0));
            while (Clock.Frame < begin + LongEnough && !CommonUISystem.uiPanel_LevelComplete) game.Step();
            return Clock.Frame - begin;
        }
    }

    /// <summary>Five make two, and the level is won with the first.</summary>
    [Fact]
    public void WhatTheWinningMergeMakesCounts()
    {
        using var game = Open("aa.aa\n..a..");
        var goal = Ask(GameActionTypeID.Create, "b", times: 2);
        Win(game);
        // Win stops as soon as the level is complete; these steps leave time for both b to be
        // counted.
        game.Step(60);
        Assert.True(goal.m_completed);
    }

    [Fact]
    public void LandWithNothingAwakeIsLost()
    {
        using var game = new HeadlessGame("A:::", _folder.Path);
        // No step has run yet: the level is lost as soon as it is set up. The loss is saved later,
        // which is why the loop follows.
        Assert.Equal(LevelStateID.Defeat, Game.CurrentLevel!.State);
        for (int i = 0; i < LongEnough && Stats is null; i++) game.Step();
        Assert.Equal((0, 1, 0), (Stats?.m_timesWon, Stats?.m_timesLost, Gifts));
    }

    [Theory]
    [InlineData(2, 0, false)]
    [InlineData(3, 0, true)]
    [InlineData(3, 1, false)]
    public void WhoKnowsTheGameIsAskedOnceAtHomeHowHeLikesIt(int days, int wasAsked, bool isAsked)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Prefs.SetInt("LoginDayCount", days);
        Prefs.SetInt(UIPanel_ScoreGuide.FirstLike, wasAsked);
        // Opens nothing by itself. The question comes at home, on day 3 but not on day 2, and not
        // if FirstLike is already 1.
        UIPanel_ScoreGuide.AskAfterWin();
        Assert.False(UIManager.HasUI);
        UIManager.Instance.ProgressCallBack(isResetMainPanel: true);
        game.Step(6000); // he looks around first, and plays
        Assert.Equal(isAsked, UIManager.HasUI);
    }

    /// <summary>
    /// A record without a win or a loss is taken for none, so loops can wait until this is no
    /// longer null.
    /// </summary>
    static SaveData_LevelStats? Stats => QVSaveLoad.LoadLevelStats("Test") is { m_timesWon: > 0 } or { m_timesLost: > 0 } ? QVSaveLoad.LoadLevelStats("Test") : null;

    static int Gifts => QVSaveLoad.LoadBringHomeData()?.m_drawnObjectsData?.Count ?? 0;

    HeadlessGame Open(string map = Map)
    {
        // The wanted thing and the reward are set on the level's data after the game is built, so
        // a later game over the same folder goes through here too.
        var game = new HeadlessGame(map, _folder.Path);
        var level = Game.CurrentLevel!.Data;
        (level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount) = ("b", 1);
        (level.FirstDropReward, level.FirstDropRewardCount) = (MatchObjectDefinition.GetDefinition("c"), 3);
        return game;
    }

    static Goal Ask(GameActionTypeID deed, string thing = "", int times = 1)
    {
        var goal = new Goal { LocalID = "1", GoalType = deed, PrefabName = thing, TimesToComplete = times };
        goal.AddGoalToLevelData(Game.CurrentLevel!.Data);
        return goal;
    }

    static void Win(HeadlessGame game)
    {
        // Drags step by step so that it can stop as soon as the win comes. What happens after that
        // is left to the caller.
        Input.Press(MiddleOf(2, 0));
        Input.Move(MiddleOf(2, 1));
        game.Step(30);
        Input.Release(MiddleOf(2, 1));
        for (int i = 0; i < LongEnough && Game.CurrentLevel!.State != LevelStateID.Complete; i++) game.Step();
        Assert.Equal(LevelStateID.Complete, Game.CurrentLevel!.State);
    }

    /// <summary>Looks at everything, and taps as soon as that goes on.</summary>
    static void Celebrate(HeadlessGame game)
    {
        for (int i = 0; i < LongEnough && Stats is null; i++)
        {
            game.Step();
            // The panel may take a while to come, so it is looked for after each step until the
            // stats are saved.
            if (CommonUISystem.uiPanel_LevelComplete) CommonUISystem.uiPanel_LevelComplete.GoBack();
        }
    }

    /// <summary>
    /// Half a cell is added to get from the cell's corner to its middle.
    /// </summary>
    static Vector2 MiddleOf(int x, int y) => CameraManager.Instance.Camera.ToScreen(Board.MapGridToWorld(x + .5f, y + .5f));
}
