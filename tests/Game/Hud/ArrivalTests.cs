/*
 * Checks what the game brings up by itself after an arrival, a return or a pause, and in which
 * order. Most cases queue a callback with Turns.Ask, pass time with Step or with taps, and look at
 * a flag or list that the callback changes. The waiting times are pinned from both sides: one
 * check shortly before the moment, one shortly after. Steps are frames, and Clock.Rate of them
 * make a second. Visit opens a small level of a given kind, for the cases that depend on where the
 * player is.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What follows when the player has arrived, and what doesn't because he has left again.</summary>
public class ArrivalTests
{
    /// <summary>Ranks and rewards are settled by what was played last. A newcomer sees the way to the ranks at once, whatever he has met at home.</summary>
    [Theory]
    [InlineData(EventTypeID.CommonScoreCollection, "LstEvtLvId", "Pharaoh", "LstEvEndTime", "2000000000")]
    [InlineData(EventTypeID.FestivalScoreCollection, "LstFsttLvId", "Tulip", "LstFsEndTime", "2000000001")]
    public void AnEventIsRememberedAndShowsItsRanks(EventTypeID kind, string idKey, string id, string endKey, string end)
    {
        using var game = new HeadlessGame("...");
        Feast.Event.Info = new(EventLevelID.Pharaoh, StartSecTime: 1900000000, EndSecTime: 2000000000);
        // Both events are set, and their ends differ by one second, so the remembered pair shows
        // which of the two was taken.
        Feast.Festival.Info = new(EventLevelID.Tulip, StartSecTime: 1900000000, EndSecTime: 2000000001);
        EventLevelConfig.rankOpend = true;
        Acquaintance.Fill();
        Visit(game, kind);
        game.Step(20);
        Assert.True(Acquaintance.Has(nameof(EventLevelRankButton)));
        Assert.Equal((id, end), (Prefs.GetString(idKey), Prefs.GetString(endKey)));
        Assert.True(CommonUISystem.Instance.mainPanel.eventLevelRankBtn.SceneObject.Active);

        // A visit to a level without an event has to hide the button again.
        Visit(game, EventTypeID.NONE);
        Assert.False(CommonUISystem.Instance.mainPanel.eventLevelRankBtn.SceneObject.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsLeftFromTheForestIsOfferedToWhoeverStaysAtHome(bool stays)
    {
        using var game = new HeadlessGame("...");
        ForestManager.LastRewardDic["a"] = 2;
        Visit(game, EventTypeID.NONE, isHome: true);
        // The offer is due in the 20 steps after these 230. Leaving just before it has to cancel
        // it, though it was already on its way.
        game.Step(230);
        Assert.False(UIManager.HasUI);
        if (!stays) Visit(game, EventTypeID.NONE);
        game.Step(20);
        Assert.Equal(stays, UIManager.GetUIByPrefabName(UIPanel_Forest_FinishReward.Path));
    }

    [Theory]
    [InlineData(1800, false)]
    [InlineData(1801, true)]
    public void WhoeverWasAwayForLongIsGreetedOnce(double seconds, bool isGreeted)
    {
        using var game = new HeadlessGame("...");
        var hub = CommonUISystem.Instance;
        // The hour of play comes before the focus is lost, so it must not count as absence. Only
        // the seconds after Focus(false) do, and exactly 1800 of them are still too few.
        Clock.Step(3600); // he has played until then
        FrameLoop.Focus(false);
        Clock.Step(seconds);
        // The tuple is evaluated from left to right: the first call reports the absence and uses
        // it up, so the second gives false in both cases.
        Assert.Equal((isGreeted, false), (hub.CheckBackgroundTime(), hub.CheckBackgroundTime()));
    }

    /// <summary>He has closed two windows, and wants to play.</summary>
    [Fact]
    public void WhatMustntBeMissedWaitsForAQuietMoment()
    {
        const int Minute = 60 * Clock.Rate;
        using var game = new HeadlessGame("...", isHome: true);
        bool isShown = false;
        for (int i = 0; i < 2; i++)
        {
            UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
            // Each window stays open for more than a minute, so time spent reading can't pass for
            // the quiet that is needed.
            game.Step(Minute + 60); // he reads it
            UIManager.Instance.CloseAllUI();
            game.Step(60);
        }
        Turns.Ask(Moment.Gift, () => isShown = true);
        // The gift has to come between 0.9 and 1.1 minutes after it was asked for. Multiplying
        // before dividing keeps the whole-number result exact.
        game.Step(Minute * 9 / 10);
        Assert.False(isShown);
        game.Step(Minute / 5);
        Assert.True(isShown);
    }

    /// <summary>He has just read a window that came by itself, however long that took.</summary>
    [Fact]
    public void NobodySpeaksRightAfterAnother()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isSaid = false;
        game.Step(40 * Clock.Rate);
        Turns.Ask(Moment.Gift, static () => UIManager.Instance.OpenUIPanel(Modal_Settings.Path));
        Turns.Ask(Moment.Word, () => isSaid = true);
        // The gift opens its window within this minute, and the word stays behind it. The silence
        // is counted from the closing: 20 seconds are too short, 35 are enough.
        game.Step(60 * Clock.Rate);
        UIManager.Instance.CloseAllUI();
        game.Step(20 * Clock.Rate);
        Assert.False(isSaid);
        game.Step(15 * Clock.Rate);
        Assert.True(isSaid);
    }

    /// <summary>He taps the board every second. But others wait for what takes the view, so it can't wait for ever.</summary>
    [Fact]
    public void WhatTakesTheViewComesInAPauseOrAfterTwoMinutes()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isSaid = false;
        Say();
        // Seventy taps in a row hold it back, and then five seconds of rest are enough to let it
        // come.
        Play(seconds: 70);
        Assert.False(isSaid);
        game.Step(5 * Clock.Rate);
        Assert.True(isSaid);

        // The flag is used a second time, so it has to be cleared before the next request. Now
        // there is no rest, and the turn comes between the 140th and the 160th tap.
        isSaid = false;
        Say();
        Play(seconds: 140);
        Assert.False(isSaid);
        Play(seconds: 20);
        Assert.True(isSaid);

        void Say() => Turns.Ask(new(Moment.Word, () => isSaid = true) { TakesView = true });

        void Play(int seconds)
        {
            for (int second = 0; second < seconds; second++) game.Tap((1, 0));
        }
    }

    /// <summary>He never rests for long, and land wakes after each of his moves.</summary>
    [Fact]
    public void NothingTakesTheViewWhileThereIsMoreToSee()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isShown = false;
        // Land wakes before the request is made, so the request already meets a busy view.
        Play(seconds: 10, wakes: true);
        Turns.Ask(new(Moment.Free, () => isShown = true) { TakesView = true });
        // In 160 rounds, taps alone would no longer hold it back, as the case before shows. Here
        // the waking land does, and five rounds without it are enough, although he goes on
        // tapping.
        Play(seconds: 160, wakes: true);
        Assert.False(isShown);
        Play(seconds: 5, wakes: false);
        Assert.True(isShown);

        void Play(int seconds, bool wakes)
        {
            for (int second = 0; second < seconds; second++)
            {
                game.Tap((1, 0));
                // No land is healed on this board; only the count is registered, as that is what
                // the waiting goes by.
                if (wakes) GameActionHandler.RegisterCount(GameActionTypeID.HealLandCell);
            }
        }
    }

    /// <summary>What helps him with what he does needn't wait for it.</summary>
    [Fact]
    public void WhatIsNewComesOneByOneOnceHeHasPlayed()
    {
        // The hint is no news and comes within two minutes in spite of its rank of 3. Of the news,
        // the list with rank 1 comes before the friends with rank 2, though it was asked for
        // later.
        const int Minute = 60 * Clock.Rate;
        using var game = new HeadlessGame("...", isHome: true);
        List<string> said = [];
        Say("friends", rank: 2, isNews: true);
        Say("list", rank: 1, isNews: true);
        Say("hint", rank: 3, isNews: false);
        game.Step(2 * Minute);
        Assert.Equal(["hint"], said);
        game.Step(2 * Minute);
        Assert.Equal(["hint", "list"], said);
        game.Step(3 * Minute);
        Assert.Equal(["hint", "list", "friends"], said);

        Say("book", rank: 4, isNews: true);
        game.Step(10 * Minute);
        Assert.Equal(3, said.Count); // that is enough for today
        // A new date makes room for more news, and one minute is then enough for the book.
        Clock.Set(new(Clock.LocalDate.AddDays(1), TimeSpan.Zero));
        game.Step(Minute);
        Assert.Equal("book", said[^1]);

        void Say(string what, int rank, bool isNews) => Turns.Ask(new(isNews ? Moment.News : Moment.Word, () => said.Add(what)) { Rank = rank });
    }

    /// <summary>
    /// Three visits of two minutes share one folder, so what the first leaves on disk counts for
    /// the second. The news is heard in the second visit alone: the first is too short for it, and
    /// the third doesn't bring it again.
    /// </summary>
    [Fact]
    public void WhoeverOnlyLooksInForTwoMinutesHearsOfNewsTheNextTime()
    {
        using var folder = new TemporaryFolder();
        List<int> heard = [];
        for (int visit = 1; visit <= 3; visit++)
        {
            // It is disposed at the end of each round, before the next game opens the same folder.
            using var game = new HeadlessGame("...", folder.Path, isHome: true);
            // The loop has a single variable for all rounds, and the callback reads it when it
            // runs. That gives the right number because it runs while its own game steps.
            Turns.Ask(Moment.News, () => heard.Add(visit));
            game.Step(2 * 60 * Clock.Rate);
        }
        Assert.Equal([2], heard);
    }

    /// <summary>He may have another garden, and signing in has taken its time.</summary>
    [Fact]
    public void WhichGardenGoesOnIsAskedBeforeAllElse()
    {
        using var game = new HeadlessGame("...", isHome: true);
        List<string> shown = [];
        // The open window holds both requests back until both are queued. Otherwise the gift,
        // asked for first, could run before the question had a chance to overtake it by its rank.
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
        game.Step(60);
        Turns.Ask(Moment.Gift, () => shown.Add("gift"));
        Turns.Ask(new(Moment.Free, () => shown.Add("question")) { Rank = Turn.First, IsForHome = true });
        UIManager.Instance.CloseAllUI();
        game.Step(100 * Clock.Rate);
        Assert.Equal(["question", "gift"], shown);
    }

    /// <summary>Until he has answered, none of his copies is sent.</summary>
    [Fact]
    public void WhichGardenGoesOnIsAskedEvenIfHeIsBusyAtFirst()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isAsked = false;
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
        game.Step(60);
        Turns.Ask(new(Moment.Free, () => isAsked = true) { Rank = Turn.First, IsForHome = true });
        UIManager.Instance.CloseAllUI();
        // The finger stays down for three seconds, which counts as being busy, so even the first
        // rank has to wait. The request must outlast this and come after the release.
        Input.Press(Screen.Middle);
        game.Step(3 * Clock.Rate);
        Assert.False(isAsked);

        Input.Release(Screen.Middle);
        game.Step(30 * Clock.Rate);
        Assert.True(isAsked);
    }

    /// <summary>He taps the board twice a second. The next lesson may be his way on.</summary>
    [Theory]
    [InlineData(15, false)]
    [InlineData(25, true)]
    public void WhoeverNeverRestsIsOnlyInterruptedAfterAWhile(int seconds, bool isShown)
    {
        using var game = new HeadlessGame("a....\n.....", isHome: true);
        game.Step(Clock.Rate);
        game.Tap((0, 1));
        bool isThere = false;
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: true, () => isThere = true);
        // Each round is half a second, a quarter pressed and a quarter released. So 15 seconds are
        // 30 taps and 25 seconds are 50, and the limit lies between them.
        for (int i = 0; i < seconds * 2; i++)
        {
            Input.Press(Screen.Middle);
            game.Step(Clock.Rate / 4);
            Input.Release(Screen.Middle);
            game.Step(Clock.Rate / 4);
        }
        Assert.Equal(isShown, isThere);
    }

    /// <summary>Nobody works behind a window, or while the player is in a level: so the time in which nobody gets tired stands still.</summary>
    [Fact]
    public void NeitherWindowsNorLevelsTakeFromTheTimeWithoutNaps()
    {
        // Of the ten minutes, one passes at home and leaves nine. Two behind a window take
        // nothing, one more at home leaves eight, three in a level take nothing, and the last one
        // at home leaves seven. The tolerance of a tenth is six seconds, for the steps in between.
        const int Minutes = 10;
        using var game = new HeadlessGame("...", isHome: true);
        var monitor = CommonUISystem.Instance.mainPanel.BuffMonitor;
        RewardItemSystem.EnableUnlimitedWorkSystem(TimeSpan.FromMinutes(Minutes), laterShowUI: false);
        game.Step(60 * Clock.Rate);
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
        game.Step(120 * Clock.Rate);
        Assert.Equal(Minutes - 1, monitor.GetLimitlessTimeLeft().TotalMinutes, .1);
        UIManager.Instance.CloseAllUI();
        game.Step(60 * Clock.Rate);
        Assert.Equal(Minutes - 2, monitor.GetLimitlessTimeLeft().TotalMinutes, .1);

        Visit(game, EventTypeID.NONE);
        // The monitor has to look at the new place before the minutes there run, and again after
        // the way back.
        monitor.CheckStatus();
        game.Step(180 * Clock.Rate);
        Visit(game, EventTypeID.NONE, isHome: true);
        monitor.CheckStatus();
        game.Step(60 * Clock.Rate);
        Assert.Equal(Minutes - 3, monitor.GetLimitlessTimeLeft().TotalMinutes, .1);
    }

    /// <summary>He ends the game in a level, and sleeps over it. A window at home keeps nothing for him.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTimeWithoutNapsWaitsUntilHeIsHomeAgain(bool wasAway)
    {
        const int Minutes = 10;
        var evening = new DateTime(2026, 3, 9, 20, 0, 0);
        using var folder = new TemporaryFolder();
        // The block ends the first game before the second one opens the folder.
        using (var game = new GameRun(folder.Path, now: evening))
        {
            game.Enter();
            RewardItemSystem.EnableUnlimitedWorkSystem(TimeSpan.FromMinutes(Minutes), laterShowUI: false);
            if (wasAway) Game.LoadLevel(Consts.LEVEL_START_1);
            else UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
            game.Until(() => wasAway ? Game.InAwayLevel && Game.IsPlayable : UIManager.HasUI);
            game.Step(Clock.Rate);
        }
        // Ten hours are far more than the ten minutes he has. So they are all left if he was away,
        // and all gone if only a window was open.
        using var next = new GameRun(folder.Path, now: evening.AddHours(10));
        next.Enter();
        Game.LoadLevel(Consts.LEVEL_HOME);
        next.Until(static () => Game.IsAtHome);
        next.Step(Clock.Rate);
        Assert.Equal(wasAway, LocalDB.isELF_LimitlessWork);
        if (wasAway) Assert.Equal(Minutes, CommonUISystem.Instance.mainPanel.BuffMonitor.GetLimitlessTimeLeft().TotalMinutes, .5);
    }

    /// <summary>He wanted to tap a button when the window came.</summary>
    [Fact]
    public void WhatComesByItselfTakesNoTapThatWasMeantForSomethingElse()
    {
        using var game = new HeadlessGame("...", isHome: true);
        game.Step(5 * Clock.Rate);
        Turns.Ask(Moment.Gift, static () => UIManager.Instance.OpenUIPanel(Modal_Settings.Path));
        // After 20 steps the window is open but still ignores a tap beside it. After 60 more, the
        // same tap closes it.
        game.Step(20);
        Assert.True(IsOpenAfterTapBeside());
        game.Step(60);
        Assert.False(IsOpenAfterTapBeside());

        bool IsOpenAfterTapBeside()
        {
            var corner = new Vector2(5);
            Input.Press(corner);
            game.Step(2);
            Input.Release(corner);
            game.Step(2);
            // The pattern matches null, too, and only gives the result a name; the check after it
            // covers the case that no window is left.
            return UIManager.GetLastShowingUI() is var panel && panel && panel.isShowUI;
        }
    }

    /// <summary>
    /// The id is made of kind and isHome, so home and away are different levels even with the same
    /// kind. The data is stored under that id before the level opens, and a second visit replaces
    /// it.
    /// </summary>
    static void Visit(HeadlessGame game, EventTypeID kind, bool isHome = false)
    {
        string id = $"{kind} {isHome}";
        LevelDataManager.LevelData[id] = new() { LevelID = id, IsAHomeArea = isHome, EventType = kind };
        Level.Open(new(id, BoardText.Read("...")));
        game.Step();
    }
}
