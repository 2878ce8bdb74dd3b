/*
 * Checks when something handed to Turns.Ask gets its turn, and in which order. A test builds a
 * HeadlessGame, asks for a Moment with an action that counts, records or opens a panel, and then
 * steps frames until the action must or must not have run. Three helpers shape the time between:
 * Play keeps the player busy, Exhaust lets one window open and closes it, so that the next has to
 * wait, and Read steps through minutes, closing and naming the panels it meets. Requests, panels
 * and clock are static, so they belong to whichever game is running.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What shows itself unasked comes once, in its place and in a pause.</summary>
public sealed class TurnTests
{
    /// <summary>
    /// Both count frames, as Step does, while Play takes seconds and Read takes minutes.
    /// </summary>
    const int Second = Clock.Rate, Minute = 60 * Second;

    /// <summary>He taps the board every second, and rests at last.</summary>
    [Theory]
    [InlineData(Moment.Gift)]
    [InlineData(Moment.Offer)]
    [InlineData(Moment.Price)]
    [InlineData(Moment.News)]
    public void NoWindowOpensBetweenTwoMoves(Moment moment)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Prefs.SetInt("LoginDayCount", 30);
        // He is already busy when the request is made, so it can't slip in at the quiet start.
        Play(game, seconds: 10);
        int count = 0;
        Turns.Ask(moment, () => count++);
        Play(game, seconds: 400);
        Assert.Equal(0, count);
        // Ten seconds of rest are enough after 400 seconds of waiting, and the action runs once,
        // not once for each pause.
        game.Step(10 * Second);
        Assert.Equal(1, count);
    }

    /// <summary>He comes home again and again, and has closed so much already that it has to wait.</summary>
    [Fact]
    public void WhatIsOverIsSettledOnce()
    {
        using var game = new HeadlessGame("...", isHome: true);
        Exhaust(game);
        // Room is used up for a second kind of moment too, so the reward is still waiting while he
        // comes and goes below.
        Exhaust(game, Moment.Word);
        ForestManager.LastRewardDic["a"] = 2;
        // Each of three homecomings could ask for the same reward again. Read must still find a
        // single panel in the quarter of an hour that follows.
        for (int i = 0; i < 3; i++)
        {
            Visit(game, "Garden", isHome: true);
            game.Step(10 * Second);
        }
        Assert.Equal([nameof(UIPanel_Forest_FinishReward)], Read(game, minutes: 15));
    }

    /// <summary>Its prizes can only be handed over there.</summary>
    [Fact]
    public void WhatBelongsToTheIslandStaysThere()
    {
        using var game = new HeadlessGame("...", place: Consts.LEVEL_ISLAND, prepare: static level => level.EventType = EventTypeID.DemonIsland);
        Exhaust(game);
        // Asked right after another window, so it is still waiting when he leaves the island. Ten
        // minutes in the garden would be ample for it to open if it had come along.
        Turns.Ask(Moment.Gift, static () => UIManager.Instance.OpenUIPanel(Modal_Settings.Path));
        Visit(game, "Garden", isHome: true);
        Assert.Empty(Read(game, minutes: 10));
    }

    /// <summary>Two things that could wait for ever have been told today.</summary>
    [Fact]
    public void AFeastIsToldOfOnItsFirstDay()
    {
        using var game = new HeadlessGame("...", isHome: true);
        int told = 0;
        // Both share one rank and only add to a number. They open no panel, so Read can list
        // nothing but the entrance of the feast.
        foreach (int lesson in (int[])[1, 2]) Turns.Ask(new(Moment.News, () => told += lesson) { Rank = 20 });
        BeginFeast();
        Assert.Equal([nameof(UIPanel_EventEntrance)], Read(game, minutes: 15));
    }

    [Fact]
    public void WhoeverComesFromAFeastIsntToldOfIt()
    {
        // News is skipped only while the game is being built. It is allowed again before the feast
        // begins, so the silence at the end can't come from this switch.
        using var game = new HeadlessGame("...", isHome: true, prepare: static _ => CommonUISystem.SkipsNews = true);
        CommonUISystem.SkipsNews = false;
        BeginFeast();
        Visit(game, "Feast", EventTypeID.CommonScoreCollection);
        game.Step(10 * Second);
        UIManager.Instance.CloseAllUI(); // its rules
        Visit(game, "Garden", isHome: true);
        // Checked once more at home, where the feast would otherwise be announced. Having been
        // there has to count as having heard of it.
        Feast.Event.Check();
        Assert.Empty(Read(game, minutes: 15));
    }

    /// <summary>Whatever there is to tell him, he plays between.</summary>
    [Fact]
    public void WindowsComeFarApart()
    {
        const int LeastSeconds = 290;
        using var game = new HeadlessGame("...", isHome: true);
        List<double> times = [];
        // Three different panels are asked for in the same frame, so only the turns can set them
        // apart. Each notes the time at which it opens.
        foreach (string path in (string[])[Modal_Settings.Path, UIPanel_CoinInfo.Path, UIPanel_EventEntrance.Path]) Turns.Ask(Moment.Gift, () =>
        {
            times.Add(Clock.Time);
            UIManager.Instance.OpenUIPanel(path);
        });
        Assert.Equal(3, Read(game, minutes: 15).Count);
        // Pairs each opening with the one before it: times of 10, 310 and 620 give the gaps 300
        // and 310, and both pass.
        Assert.All(times.Skip(1).Zip(times), static it => Assert.True(it.First - it.Second >= LeastSeconds));
    }

    /// <summary>It comes on each day, but not in one breath with another, once he has been here for a while.</summary>
    [Fact]
    public void TheWindowOfTheDayWaitsForAQuietMinute()
    {
        using var game = new HeadlessGame("...", isHome: true);
        int opened = 0;
        game.Step(2 * Minute);
        Exhaust(game);
        Turns.Ask(Moment.Day, () => opened++);
        // Exhaust has already stepped one second since it closed its window, so the two checks
        // fall 51 and 71 seconds after the closing.
        game.Step(50 * Second);
        Assert.Equal(0, opened);
        game.Step(20 * Second);
        Assert.Equal(1, opened);
    }

    /// <summary>A boat comes between, and he fetches some tea.</summary>
    /// <param name="seconds">For so long he has played before he was greeted.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void AGreetingGoesOnWhereItWas(int seconds)
    {
        using var game = new HeadlessGame("...", isHome: true);
        int opened = 0;
        Play(game, seconds);
        // The greeting begins with a window of the day. The panel opened next by hand stands for
        // what interrupts it.
        Exhaust(game, Moment.Day);
        Open();
        game.Step(3 * Minute);
        UIManager.Instance.CloseAllUI();
        Turns.Ask(Moment.Day, () => opened++);
        // Five seconds are enough here, whereas after the window of a gift the day's window has to
        // wait for more than fifty.
        game.Step(5 * Second);
        Assert.Equal(1, opened);
    }

    [Fact]
    public void TheWindowOfTheDayTakesNoRoom()
    {
        using var game = new HeadlessGame("...", isHome: true);
        Exhaust(game, Moment.Day);
        Turns.Ask(Moment.Gift, Open);
        // Two minutes would be too short after another gift, since gifts keep at least 290 seconds
        // apart. After the window of the day they must do.
        game.Step(2 * Minute);
        Assert.True(UIManager.HasUI);
    }

    /// <summary>Whoever leaves after some minutes would never hear of it.</summary>
    [Fact]
    public void WhatIsBehindItsButtonLetsNewsGoFirst()
    {
        using var game = new HeadlessGame("...", isHome: true);
        List<Moment> shown = [];
        // The offer is asked for first and still comes second: the kind of moment decides, not the
        // order of asking.
        foreach (var moment in (Moment[])[Moment.Offer, Moment.News]) Turns.Ask(moment, () => shown.Add(moment));
        game.Step(15 * Minute);
        Assert.Equal([Moment.News, Moment.Offer], shown);
    }

    /// <summary>He looks up one thing after the other.</summary>
    [Fact]
    public void NewsComeSoonAfterAPanel()
    {
        using var game = new HeadlessGame("...", isHome: true);
        game.Step(4 * Minute);
        Open();
        game.Step(5 * Second);
        UIManager.Instance.CloseAllUI();
        bool isTold = false;
        Turns.Ask(Moment.News, () => isTold = true);
        // Four seconds after the panel was closed are too few, and ten in all are enough.
        game.Step(4 * Second);
        Assert.False(isTold); // he may go on with what he did before
        game.Step(6 * Second);
        Assert.True(isTold);
    }

    /// <summary>Whoever doesn't follow it hears of news all the same.</summary>
    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 60)]
    public void WhoeverHasAskedForTheHandFollowsItFirst(bool follows, int seconds)
    {
        // Three of a kind lie apart, at 0, 2 and 4, so there is a match for the hand to point at.
        using var game = new HeadlessGame("a.a.a", isHome: true);
        game.Step(4 * Minute);
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.Match, TargetCategory = CategoryID.ANY }, isTask: false);
        bool isTold = false;
        Turns.Ask(Moment.News, () => isTold = true);
        game.Step(30 * Second);
        Assert.False(isTold);
        // Cell 3 lies between the other two, so this one drag brings all three together and does
        // what was asked for. Without it, news has to come within 90 seconds of the request.
        if (follows) game.Drag((0, 0), (3, 0));
        game.Step(seconds * Second);
        Assert.True(isTold);
    }

    /// <summary>He looks in each day, and there is no room for its window. On the third, he may go on with a town from another machine, which is owed nothing yet.</summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 6)]
    public void WhatIsOwedComesWithoutItsWindowInTheEnd(bool takesTown, int arrival)
    {
        // All games of this test share the folder, so what one has saved about windows and debts
        // is known to the next.
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame("...", folder.Path, isHome: true)) Exhaust(game);
        var now = Clock.LocalDate;
        List<string> come = [];
        for (int day = 1; day <= 6; day++)
        {
            using var game = new HeadlessGame("...", folder.Path, isHome: true);
            // The clock is put back to the same moment for each visit, 20 seconds after the first
            // game, and a visit lasts 20 seconds more. So the pause after the window never grows
            // long enough, and only LoginDayCount moves on.
            Clock.Set(new(now.AddSeconds(20), TimeSpan.Zero));
            Prefs.SetInt("LoginDayCount", day);
            if (takesTown && day == 3) TownMemory.TakeOver(new());
            // The debt is first met on day 1 and arrives three days later, on day 4. A town taken
            // over on day 3 owes nothing before that, so it arrives on day 6. It comes once,
            // though he goes on asking until the last day.
            Turns.Ask(new(Moment.Gift, () => come.Add("window")) { Who = "Debt", Arrives = () => come.Add($"boat on day {day}") });
            game.Step(20 * Second);
        }
        Assert.Equal([$"boat on day {arrival}"], come);
    }

    /// <summary>He looks things up every half minute, so there is never a quiet minute for a gift.</summary>
    [Fact]
    public void WhatHasNoRoomLetsOthersSpeak()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isSaid = false;
        Play(game, seconds: 30);
        // This gift waits throughout for a quiet minute that doesn't come. The word asked for
        // after it must not be held up behind it.
        Turns.Ask(new(Moment.Gift, static () => { }) { TakesView = true });
        Play(game, seconds: 10);
        Turns.Ask(Moment.Word, () => isSaid = true);
        // Six rounds of a panel for one second and play for thirty make about three minutes, with
        // no longer rest in them.
        for (int i = 0; i < 6; i++)
        {
            Open();
            game.Step(Second);
            UIManager.Instance.CloseAllUI();
            Play(game, seconds: 30);
        }
        Assert.True(isSaid);
    }

    [Fact]
    public void NothingFollowsAtOnceOnAWindow()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isShown = false;
        game.Step(10 * Second);
        Open();
        game.Step(2 * Second);
        UIManager.Instance.CloseAllUI();
        // Two frames, not seconds: the request comes almost at once after the closing. Half a
        // second later it must still wait, and one more second must be enough.
        game.Step(2);
        Turns.Ask(Moment.Seen, () => isShown = true);
        game.Step(Second / 2);
        Assert.False(isShown);
        game.Step(Second);
        Assert.True(isShown);
    }

    /// <summary>He compares prices there.</summary>
    [Fact]
    public void NobodySpeaksOverTheOpenDrawer()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isShown = false;
        game.Step(10 * Second);
        CommonUISystem.Instance.mainPanel.OfferShelf.IsOpen = true;
        // One frame passes with the drawer open before anything is asked for.
        game.Step();
        Turns.Ask(Moment.Free, () => isShown = true);
        // A whole minute without a touch would do for this request if the drawer were closed. Two
        // seconds are enough once it is.
        game.Step(Minute);
        Assert.False(isShown);
        CommonUISystem.Instance.mainPanel.OfferShelf.IsOpen = false;
        game.Step(2 * Second);
        Assert.True(isShown);
    }

    [Fact]
    public void ARestartMakesNoRoom()
    {
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame("...", folder.Path, isHome: true)) Exhaust(game);
        var now = Clock.LocalDate;
        using var next = new HeadlessGame("...", folder.Path, isHome: true);
        // The new game goes on 20 seconds after the old one. Two minutes later, at about 140
        // seconds, the gift must still wait; after three more, at about 320, it is past the 290
        // seconds that gifts keep between them.
        Clock.Set(new(now.AddSeconds(20), TimeSpan.Zero));
        Turns.Ask(Moment.Gift, Open);
        next.Step(2 * Minute);
        Assert.False(UIManager.HasUI);
        next.Step(3 * Minute);
        Assert.True(UIManager.HasUI);
    }

    /// <summary>Whoever throws is reported once, and nobody waits for him.</summary>
    [Fact]
    public void OneThatFailsIsDropped()
    {
        using var game = new HeadlessGame("...", isHome: true);
        bool isShown = false;
        game.Step(10 * Second);
        // Held down while both are asked for, so that they are waiting together when he lets go,
        // the failing one in front.
        Input.Press(Screen.Middle);
        Turns.Ask(new(Moment.Free, static () => { }) { IsDue = static () => throw new InvalidOperationException() });
        Turns.Ask(Moment.Free, () => isShown = true);
        Input.Release(Screen.Middle);
        game.Step(5 * Second);
        // Exactly one error after five seconds of frames means that the condition which threw
        // wasn't tried again.
        Assert.Equal((true, 1), (isShown, game.TakeErrors()));
    }

    static void Open() => UIManager.Instance.OpenUIPanel(Modal_Settings.Path);

    static void Play(HeadlessGame game, int seconds)
    {
        // One tap stands for one second; nothing else in the loop steps the game.
        for (int second = 0; second < seconds; second++) game.Tap((1, 0));
    }

    /// <summary>A window opens by itself, and he closes it.</summary>
    static void Exhaust(HeadlessGame game, Moment moment = Moment.Gift)
    {
        Turns.Ask(moment, Open);
        game.Step(Minute);
        // Makes sure that the window really came within the minute. Otherwise it would still be
        // waiting, and the caller would measure the wrong pause.
        Assert.True(UIManager.HasUI);
        UIManager.Instance.CloseAllUI();
        game.Step(Second);
    }

    /// <summary>Closes whatever opens.</summary>
    static List<string> Read(HeadlessGame game, int minutes)
    {
        List<string> read = [];
        for (int second = 0; second < minutes * 60; second++)
        {
            game.Step(Second);
            // Looks once a second and names only the panel shown last. Whatever else is open then
            // is closed with it, unnamed.
            var panel = UIManager.GetLastShowingUI();
            if (!panel) continue;
            read.Add(panel.GetType().Name);
            UIManager.Instance.CloseAllUI();
        }
        return read;
    }

    static void BeginFeast()
    {
        // Has to come before the time is read. The moment lies after the start in the schedule
        // below and before its rank_end, so the feast is running.
        Clock.Set(new(2026, 5, 4, 0, 0, 0, TimeSpan.Zero));
        // The span set from it began five seconds ago and lasts another 90000 seconds, which is 25
        // hours and so outlasts any Read here.
        long now = LocalDB.GetServerSecTimeNow();
        (NewcomerEvent.Pharaoh.Start, NewcomerEvent.Pharaoh.End) = (now - 5, now + 90000);
        Feast.Event.TakeSchedule("""event_config|{"events":[{"event_id":"baking","dates":[{"notice":"2026-05-02 00:00:00","start":"2026-05-03 00:00:00","rank_end":"2026-05-07 22:00:00","end":"2026-05-08 00:00:00"}]}]}""");
        Feast.Event.Info = NewcomerEvent.Pharaoh.Info with { OpenVersionCode = LocalDB.GetCurrentVersionCode(update: false) };
        // Comes last, since it has to find the clock, the schedule and the info in place.
        Feast.Event.Check();
    }

    static void Visit(HeadlessGame game, string place, EventTypeID kind = EventTypeID.NONE, bool isHome = false)
    {
        // Replaces whatever was known of the place, so coming back to it starts from fresh data.
        LevelDataManager.LevelData[place] = new() { LevelID = place, IsAHomeArea = isHome, EventType = kind };
        // Clears the windows of the place he leaves, so that what is found afterwards was opened
        // since.
        UIManager.Instance.CleanAll();
        Level.Open(new(place, BoardText.Read("...")));
        game.Step();
    }
}
