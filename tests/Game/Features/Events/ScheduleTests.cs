/*
 * Follows events through their days: how an entry of the schedule is read, which state it has at a
 * given time, and what the player at home sees as events begin and end. Most tests set the clock
 * or server time, give the shared Feast.Event or NewcomerEvent some dates, and call Check or let
 * frames pass. Then they look at the current event, at what is left of the last one, and at the
 * buttons of the HUD. The last test is apart from that and concerns the text on a button.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>What the publisher says of the days of an event.</summary>
public sealed class ScheduleTests
{
    /// <summary>
    /// The inside of a JSON object without its braces, which the tests put around it. The four
    /// times split the calendar into the five states tested below.
    /// </summary>
    const string Dates = """ "notice":"2026-05-02 00:00:00","start":"2026-05-03 00:00:00","rank_end":"2026-05-07 22:00:00","end":"2026-05-08 00:00:00" """;

    /// <summary>
    /// One moment for each state. The fourth lies between the end of the ranks at 22:00 and the end
    /// of the event at midnight.
    /// </summary>
    [Theory]
    [InlineData("2026-05-01", EventState.ComingSoon)]
    [InlineData("2026-05-02 12:00", EventState.Notice)]
    [InlineData("2026-05-04", EventState.Run)]
    [InlineData("2026-05-07 23:00", EventState.RankSettle)]
    [InlineData("2026-05-09", EventState.End)]
    public void AnEventComesAndGoes(string now, EventState state)
    {
        using var game = new HeadlessGame("...");
        Clock.Set(new(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture), TimeSpan.Zero));
        // Two of the three braces belong to the interpolation, the third is JSON. The small
        // letters in the name don't matter to Read.
        Assert.Equal(state, Read($$"""{"event_id":"undead","dates":[{{{Dates}}}]}""")!.GetState(checkVersion: false));
    }

    /// <summary>
    /// An unknown name, a date that can't be read, and an array instead of an object.
    /// </summary>
    [Theory]
    [InlineData("""{"event_id":"Picnic","dates":[]}""")]
    [InlineData("""{"event_id":"Undead","dates":["soon"]}""")]
    [InlineData("[]")]
    public void WhatMakesNoSenseIsNoEvent(string entry)
    {
        using var game = new HeadlessGame("...");
        Assert.Null(Read(entry));
    }

    /// <summary>It is his at once, also while he is still to be asked what he wants of the last one. Two taps on Escape lead out of that, and then it doesn't come again.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheNextEventDoesntWaitUntilThePlayerIsDoneWithTheLast(bool hasPrize)
    {
        using var game = new HeadlessGame("...", isHome: true, prepare: static _ => CommonUISystem.SkipsNews = true);
        CommonUISystem.SkipsNews = false; // what was on when he came home, he knows
        Clock.Set(new(2026, 5, 4, 0, 0, 0, TimeSpan.Zero));
        long now = LocalDB.GetServerSecTimeNow();
        var feast = Feast.Event;
        (feast.Current, feast.Last, feast.Start, feast.LastEnd) = (EventLevelID.Undead, EventLevelID.Undead, now - 9000, now - 10);
        (NewcomerEvent.Pharaoh.Start, NewcomerEvent.Pharaoh.End) = (now - 5, now + 9000);
        // By its dates this event would be running now, yet the newcomer's event is the one he
        // gets.
        feast.TakeSchedule($$"""event_config|{"events":[{"event_id":"baking","dates":[{{{Dates}}}]}]}""");
        feast.Info = NewcomerEvent.Pharaoh.Info with { OpenVersionCode = LocalDB.GetCurrentVersionCode(update: false) };
        feast.LoadPrizes();
        // Written before Check, while the progress still belongs to Undead.
        if (hasPrize) feast.Progress[0] = feast.Progress[0] with { isCompleted = true, rewardReceivedTimes = 1 };
        feast.Check();
        // Pharaoh is current in both cases. Something of Undead is left only if a goal was
        // completed.
        Assert.Equal((EventLevelID.Pharaoh, hasPrize), (feast.Current, feast.Left is { Level: EventLevelID.Undead, Missed: 2 }));
        game.Step(10 * Clock.Rate);
        Assert.True(UIManager.GetUIByPrefabName(UIPanel_EventEntrance.Path)); // he hears of it first
        UIManager.Instance.CloseAllUI();
        game.Step(90 * Clock.Rate);
        // The window for missed prizes comes later by itself, and only if there is something in
        // it.
        Assert.Equal(hasPrize, UIManager.GetUIByPrefabName(UIPanel_Common_ReclaimPanel.Path));
        // The limit of three keeps a window that won't close from hanging the test.
        for (int i = 0; i < 3 && UIManager.HasUI; i++)
        {
            UIManager.GetLastShowingUI()!.GoBack(); // the window, the question, and the window again
            game.Step(Clock.Rate);
        }
        Assert.False(UIManager.HasUI);
        Assert.Null(feast.Left);
    }

    [Fact]
    public void ItsDoorFollowsTheClockWhileThePlayerStaysAtHome()
    {
        using var game = new HeadlessGame("...", isHome: true);
        long now = 1777852800;
        LocalDB.UpdateServerTime(now);
        var (feast, hud) = (Feast.Event, CommonUISystem.Instance.mainPanel);
        // Around now: notice 10 seconds ago, start in 10, end of the ranks in 90, end in 100. The
        // steps below cross these borders.
        feast.Info = new(EventLevelID.Undead, now + 10, now + 100) { NoticeSecTime = now - 10, RankEndSecTime = now + 90, OpenVersionCode = LocalDB.GetCurrentVersionCode(update: false) };
        feast.Check();
        Assert.Equal((true, Terms.Find("UI/Event/Soon")), (hud.eventLevelBtn.SceneObject.Active, hud.eventLevelBtn.Face.Caption));
        // Now 15 seconds have passed and the event runs, so the caption turns from the word for
        // soon into points of a goal.
        game.Step(15 * Clock.Rate);
        Assert.Contains("/", hud.eventLevelBtn.Face.Caption);

        feast.Attend();
        (EventLevelConfig.rankOpend, feast.Board, feast.LastBoard) = (true, "ranks", "ranks");
        // 105 seconds after the beginning, the event is over: its door goes and the one to the
        // ranks comes.
        game.Step(90 * Clock.Rate);
        Assert.Equal((false, true), (hud.eventLevelBtn.SceneObject.Active, hud.homeEventRankBtn.SceneObject.Active));
    }

    /// <summary>It has its door at once. When it is over, he is asked what he has missed, and his place has its prize.</summary>
    [Fact]
    public void ANewcomersEventBeginsAndEndsWhileHeIsAtHome()
    {
        // The server time is set before he comes home, so that the newcomer's event is dated from
        // it.
        using var game = new HeadlessGame("...", isHome: true, prepare: static _ => LocalDB.UpdateServerTime(1777852800));
        game.Step(30 * Clock.Rate);
        var (feast, door) = (Feast.Event, CommonUISystem.Instance.mainPanel.eventLevelBtn.SceneObject);
        NewcomerEvent.BeginNext(isNew: true);
        feast.Info = feast.Info! with { OpenVersionCode = LocalDB.GetCurrentVersionCode(update: false) };
        // Nobody calls Check here; the game has to notice the event by itself within two seconds.
        game.Step(2 * Clock.Rate);
        Assert.Equal((EventLevelID.Undead, true), (feast.Current, door.Active));

        feast.Attend();
        feast.Progress[0] = feast.Progress[0] with { isCompleted = true };
        EventLevelConfig.rankOpend = true;
        // Two seconds before the end, so the four seconds that follow carry him over it while he
        // stays at home.
        LocalDB.UpdateServerTime(NewcomerEvent.Undead.End - 2);
        game.Step(4 * Clock.Rate);
        Assert.Equal((2, true, false), (feast.Left?.Missed, feast.PrizeOfPlace is not null, door.Active));
    }

    /// <summary>The first one began years ahead. When the clock is right again it is over, and the second one comes and goes like any other.</summary>
    [Fact]
    public void NoEventLastsForYearsBecauseOfAWrongClock()
    {
        using var game = new HeadlessGame("...", isHome: true);
        Clock.Set(new(2029, 5, 4, 0, 0, 0, TimeSpan.Zero));
        NewcomerEvent.BeginNext(isNew: true);
        Assert.Same(NewcomerEvent.Undead, NewcomerEvent.Running);
        Clock.Set(new(2026, 5, 4, 0, 0, 0, TimeSpan.Zero));
        // The clock now stands years before the start of Undead, and an event that hasn't begun by
        // the clock isn't running.
        Assert.Null(NewcomerEvent.Running);
        // Undead has had its turn, although it was cut short, so the next one is Pharaoh.
        NewcomerEvent.BeginNext(isNew: false);
        Assert.Same(NewcomerEvent.Pharaoh, NewcomerEvent.Running);
        Clock.Step(TimeSpan.FromDays(5).TotalSeconds);
        Assert.Null(NewcomerEvent.Running);
    }

    /// <summary>He earned them as a newcomer, and has too little pluck for the events that come now.</summary>
    [Fact]
    public void PrizesDontWaitForThePluckOfTheNextEvent()
    {
        // All this is prepared before he comes home, since the prize is to be handed out on
        // arrival without any call from the test.
        using var game = new HeadlessGame("...", isHome: true, prepare: static _ =>
        {
            const long Now = 1777852800;
            LocalDB.UpdateServerTime(Now);
            var last = Feast.Event;
            (last.Current, last.Last, last.Start, last.LastEnd) = (EventLevelID.Pharaoh, EventLevelID.Pharaoh, Now - 9000, Now - 10);
            last.LoadPrizes();
            last.Progress[0] = last.Progress[0] with { isCompleted = true };
        });
        game.Step(30 * Clock.Rate);
        // No event is open to him, and still the completed goal has been paid once.
        Assert.Equal((false, 1), (EventLevelConfig.CheckEventOpened(), Feast.Event.Progress[0].rewardReceivedTimes));
    }

    /// <summary>Before an event is his, its island would send him home again.</summary>
    [Fact]
    public void TheHillLeadsOnlyToHisEvent()
    {
        using var game = new HeadlessGame("...", isHome: true);
        long now = LocalDB.GetServerSecTimeNow();
        // By its dates the event runs already, but it becomes his only with Check. The way on the
        // map has to wait for that.
        Feast.Event.Info = new(EventLevelID.Undead, now - 10, now + 9000) { RankEndSecTime = now + 9000, OpenVersionCode = LocalDB.GetCurrentVersionCode(update: false) };
        Assert.False(IsSeen());
        Feast.Event.Check();
        Assert.True(IsSeen());

        static bool IsSeen() => MapWay.All.Any(static way => way is { Name: "HUD/Feast", IsThere: true });
    }

    /// <summary>
    /// Thousands are cut, not rounded: 1999 gives 1.9k, so a goal doesn't look reached one point
    /// early. Exactly 1000 is still written out, and German has a comma.
    /// </summary>
    [Theory]
    [InlineData(500, 800, "500/800")]
    [InlineData(500, 2000, "500/2k")]
    [InlineData(80, 1300, "80/1.3k")]
    [InlineData(1999, 2000, "1.9k/2k")]
    [InlineData(1999, 2000, "1,9k/2k", "de")]
    [InlineData(1000, 1000, "1000/1000")]
    public void PointsAreShortOnAButton(int points, int needed, string text, string language = "en")
    {
        using var game = new HeadlessGame("...");
        LanguageManager.CurrentLangaugeCode = language;
        Assert.Equal(text, FeastButton.Tell(points, needed));
    }

    /// <summary>
    /// A name that is no event becomes NONE, for which Read gives null, as with Picnic above.
    /// </summary>
    static EventLevelInfo? Read(string entry) =>
        EventLevelInfo.Read(JsonNode.Parse(entry), static name => Enum.TryParse<EventLevelID>(name, ignoreCase: true, out var level) ? level : EventLevelID.NONE);
}
