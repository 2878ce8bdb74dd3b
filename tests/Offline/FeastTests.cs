/*
 * Plays a feast through several sessions of the game on one temporary folder, and checks what is
 * left after each. Live opens a GameRun at a given date, enters it and runs the body of the test;
 * the next Live finds what the last one left in the folder. The helpers GrowUp, LookAround, Go and
 * AssertRank step the run in _run, so they work only within such a body. GrowUp comes before the
 * first visit to a feast, and Go must have arrived before points are given, as they go to the
 * current level.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>An event from its notice until its last prize has come, with a new run at each step, a clock that is set back, and days without a visit.</summary>
public sealed class FeastTests : IDisposable
{
    const string Wonder = "Dragon_Crimson_4_Root";
    /// <summary>
    /// Pluck is the least dragon power that GrowUp must reach. Points is the score the tests give,
    /// and AssertRank compares the others with exactly this number.
    /// </summary>
    const int Pluck = 60, Points = 2600;

    readonly TemporaryFolder _folder = new();
    /// <summary>
    /// Live sets it before it calls the body and disposes the run afterwards, so outside Live it is
    /// null or already closed.
    /// </summary>
    GameRun _run = null!;

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(EventLevelID.Undead, "2026-05-03", false)]
    [InlineData(EventLevelID.Halloween, "2026-10-27", false)]
    [InlineData(EventLevelID.Undead, "2026-05-20", true)]
    [InlineData(EventLevelID.Pharaoh, "2026-05-20", true)]
    public void EachPrizeOfAnEventComesOnce(EventLevelID level, string day, bool isNewcomer)
    {
        var start = DateTime.Parse(day, System.Globalization.CultureInfo.InvariantCulture);
        bool isFestival = level == EventLevelID.Halloween;
        // Asked anew at each use rather than kept in a variable, because each Live brings a new
        // run.
        Feast Of() => isFestival ? Feast.Festival : Feast.Event;
        // One entry for each piece, so a prize of three adds its name three times. The last step
        // compares both sides sorted, and a prize that came twice or not at all shows up as a
        // different number of entries.
        List<string> expected = [];
        void Expect((string Name, int Count) prize) => expected.AddRange(Enumerable.Repeat(prize.Name, prize.Count));

        // For a newcomer who starts on 20 May the end is 24 May at 01:00, 97 hours later. The
        // event of 3 May ends on 8 May at 00:00.
        var end = isNewcomer ? start.AddHours(97) : start.AddDays(5);
        // Twelve hours early, only the notice is there. For a newcomer the event begins with his
        // first visit, so he comes at the start itself and finds it running.
        Live(start.AddHours(isNewcomer ? 0 : -12), () =>
        {
            // The flags choose the case: somebody who isn't new has both newcomer runs behind him,
            // the newcomer to Pharaoh has had the first and is due for the second, and the
            // newcomer to Undead gets no flag.
            string? hadBefore = !isNewcomer ? LocalDB.NewComer_Has_Run2 : level == EventLevelID.Pharaoh ? LocalDB.NewComer_Should_Run2 : null;
            if (hadBefore is not null) foreach (string key in (string[])[LocalDB.NewComer_Has_Run, hadBefore]) LocalDB.SetFlag(key, true);
            GrowUp();
            LookAround();
            Assert.Equal((isNewcomer ? EventState.Run : EventState.Notice, level), (Of().State, Of().Current));
        });
        Live(start.AddHours(2), () =>
        {
            Assert.Equal((EventState.Run, level), (Of().State, Of().Current));
            Go(Of());
            Game.CurrentLevel!.UpdateEventLevelScore(Points);
            _run.Step(300);
            Assert.NotEqual("", Of().Board);
            // The first claim must bring something and the second nothing. What each step gives is
            // looked up with Show, for ClaimPrizes only tells which steps were claimed.
            var prizes = Of().ClaimPrizes();
            Assert.NotEmpty(prizes);
            foreach (var (step, _) in prizes) Expect(Of().Show(step).Free);
            Assert.Empty(Of().ClaimPrizes());
            AssertRank(Of());
        });
        // The clock is three days back, before the start. Nothing may be given again, and the next
        // session must still find the score.
        Live(start.AddDays(-3), () => Assert.Empty(Of().ClaimPrizes()));
        Live(start.AddHours(5), () =>
        {
            Go(Of());
            Assert.Equal((Points, 0), (Game.CurrentLevel!.Points, Of().ClaimPrizes().Count));
        });
        Live(end.AddHours(3), () =>
        {
            // Other panels may open first, and each is closed until the one for missed prizes is
            // on top. It gets at most 600 rounds of 60 steps.
            for (int second = 0; second < 10 * 60 && UIManager.GetLastShowingUI() is not UIPanel_Common_ReclaimPanel; second++)
            {
                var other = UIManager.GetLastShowingUI();
                if (other) other.GoBack();
                _run.Step(60);
            }
            _run.Step(60);
            // Only the missed step that is offered is bought, with the 500 credited here. The
            // others are given up by the press on "Leave it", so they must not be in the expected
            // list.
            int missed = Of().Left!.Missed;
            Currencies.Credit(CurrencyID.Premium, 500, EnumEconEarnType.COLLECT, null);
            Expect(Of().Show(missed).Free);
            Assert.True(Of().BuyMissed(missed));
            UIManager.GetLastShowingUI()!.GoBack();
            _run.Step(60);
            Finger.Press("Leave it");
            _run.Step(60);
            // A value below 1 means that no event is on. AssertRank uses the same test to choose
            // between the current board and the last one.
            Assert.True(Of().Current < (EventLevelID)1);

            LookAround();
            AssertRank(Of());
            // The prize for his place comes on top of those for his points, and is noted before he
            // presses "Claim".
            foreach (var prize in Of().RewardOf(Of().Place)!.goodsList) Expect((prize.goodsName!, prize.goodsCount));
            AssertBadges(isFestival, "1", "!");
            Finger.Press("Claim");
            _run.Step(120);
            AssertBadges(isFestival, "", $"{Of().Place}");
        });
        // The first of these times lies within the event again, though its end has been seen; the
        // other two lie after it. In none of them may a prize or the panel come back.
        foreach (var time in (DateTime[])[start.AddHours(6), end.AddHours(5), end.AddDays(3)])
            Live(time, () =>
            {
                LookAround();
                _run.Step(900);
                Assert.Empty(Of().ClaimPrizes());
                UIManager.Instance.CloseAllUI();
                _run.Step(900);
                Assert.False(UIManager.GetLastShowingUI() is UIPanel_Common_ReclaimPanel); // he has said that he leaves the rest
            });
        // Cargo is filtered by the expected names first, then compared with its duplicates.
        Live(end.AddDays(3), () => Assert.Equal(expected.Order(), Cargo.Where(expected.Contains).Order()));
    }

    /// <summary>It ends at the server's midnight. Whoever comes each evening hears of that once, wherever he lives.</summary>
    [Theory]
    [InlineData(-4)] // New York
    [InlineData(5.5)] // Delhi
    [InlineData(9)] // Tokyo
    public void ItsEndIsToldInTheEveningBefore(double zone) => Live(new(2026, 5, 3), () =>
    {
        foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
        GrowUp();
        Feast.Event.HasRead = true;
        // The predicate moves the clock as it is asked, so the days from 3 to 9 May pass in order,
        // and exactly one evening may bring the news. In New York 20:05 on 6 May is 00:05 UTC on
        // the 7th; in Tokyo 20:05 on 7 May is 11:05 UTC on the 7th. The evening that tells it
        // therefore has another date in each zone, but the same last day by UTC.
        Assert.Single(Enumerable.Range(3, 7), day =>
        {
            Clock.Set(new(2026, 5, day, 20, 5, 0, TimeSpan.FromHours(zone)));
            _run.Step(Clock.Rate);
            return Happening.All.SelectMany(static it => it.News).Contains($"{EventLevelID.Undead} ends");
        });
    });

    /// <summary>Olive writes to all who take part, also to those who weren't there when it was announced, or are there as it begins.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItsLetterIsThereOnTheFirstDay(bool isThere)
    {
        // Midnight UTC at the start of 3 May is 20:00 on 2 May at this offset.
        var newYork = TimeSpan.FromHours(-4); // there, it begins in the evening
        Live(new(2027, 4, 28), () =>
        {
            foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
            GrowUp();
        });
        Live(isThere ? new(2027, 5, 2, 20, 0, 0) : new(2027, 5, 3, 18, 0, 0), () =>
        {
            if (isThere)
            {
                // First 21:00 UTC, three hours before the beginning, then 00:01 UTC, a minute
                // after it. The event so begins while the game is running.
                Clock.Set(new(2027, 5, 2, 17, 0, 0, newYork));
                _run.Step(600);
                Clock.Set(new(2027, 5, 2, 20, 1, 0, newYork));
            }
            _run.Until(static () =>
            {
                UIManager.Instance.CloseAllUI(); // a season of leaves may begin as well
                return Globals.mailDataList.Exists(static it => it.mailCategory == MailCategory.CommonEvent);
            });
        });
    }

    [Fact]
    public void HisLastTapsCount() => Live(new(2026, 5, 20), () =>
    {
        GrowUp();
        LookAround();
        Go(Feast.Event);
        Game.CurrentLevel!.UpdateEventLevelScore(Points);
        _run.Step(300);
        // The jump ends two seconds early, and the rest is played, so that the points below fall
        // into the last fraction of the second before the end.
        Clock.Step(Feast.Event.SecondsLeft - 2);
        _run.Until(static () => Feast.Event.SecondsLeft <= 1);
        // Three quarters of a second more, after at most one was left. Two lots of points follow,
        // five steps apart, and both must reach the ranking although the end is so near.
        _run.Step(Clock.Rate * 3 / 4);
        foreach (int points in (int[])[10, 20_000])
        {
            Game.CurrentLevel!.UpdateEventLevelScore(points);
            _run.Step(5);
        }
        _run.Step(600);
        Assert.Equal(4, NewcomerEvent.Undead.Place);
    });

    /// <summary>He is taken home in the middle of his play.</summary>
    [Fact]
    public void WhatLiesThereAtTheEndStillCounts() => Live(new(2027, 5, 3), () =>
    {
        foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
        GrowUp();
        Go(Feast.Event);
        DrawnObject.CreateInFreeCell("Undead_Point_5");
        _run.Step(60);
        // Kept, because Game.CurrentLevel is another level once he has been taken home.
        var level = Game.CurrentLevel!;
        // Reckoned before the end: the score so far and what the thing on the ground is worth.
        int points = level.Points + Feast.PointsAtHand;
        Clock.Step(Feast.Event.SecondsLeft);
        _run.Until(static () => Game.InAHomeArea && Game.IsPlayable);
        _run.Step(600);
        Assert.Equal(points, level.Points);
        Assert.Contains(Feast.Event.Progress, static prize => prize.WasReceived);

        // The clock goes back into the event. The score must be the same and nothing may be at
        // hand, or the thing on the ground would count a second time.
        Clock.Set(new(2027, 5, 4, 9, 0, 0, TimeSpan.Zero)); // only the date was wrong
        Go(Feast.Event);
        Assert.Equal((points, 0), (Game.CurrentLevel!.Points, Feast.PointsAtHand));
    });

    /// <summary>His old island is still there, for a wrong date might have ended it. But the same feast begins anew half a year later, and the next one clears it away.</summary>
    [Fact]
    public void AnOldIslandStaysUntilHeIsOnTheNext()
    {
        Live(new(2027, 5, 4), () =>
        {
            foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
            GrowUp();
            Go(Feast.Event);
            Game.CurrentLevel!.UpdateEventLevelScore(Points);
            // A mark on the island: if it is still there in October, he was given the old island.
            DrawnObject.CreateInFreeCell(Wonder);
            _run.Step(300);
        });
        Live(new(2027, 10, 4), () =>
        {
            LookAround();
            // The same event as in May, yet its progress starts from nothing.
            Assert.Equal((EventLevelID.Undead, (0, 0)), (Feast.Event.Current, (Feast.Event.Next.Step, Feast.Event.Next.Points)));
            Go(Feast.Event);
            Assert.Equal((0, false), (Game.CurrentLevel!.Points, DrawnObject.GetAllDrawnObjects().Any(static it => it.GetPrefabName() == Wonder)));
        });
        Live(new(2027, 11, 4), () =>
        {
            LookAround();
            // Looking around doesn't remove the save of the last feast. Only entering the next one
            // does, as the line after Go checks.
            Assert.True(QVSaveLoad.HasGameData("Level_Event_Undead"));
            Go(Feast.Event);
            Assert.False(QVSaveLoad.HasGameData("Level_Event_Undead"));
        });
    }

    /// <summary>All that is on its way home for the player. One boat may bring other presents, too.</summary>
    static IEnumerable<string> Cargo => GoodsShipManager.AllShipDataList
        .SelectMany(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataList ?? []).Select(static thing => thing.prefabName!);

    void Live(DateTime now, Action live)
    {
        // Disposed when the body ends, also after a failed assertion, so that the next session can
        // open the same folder.
        using var run = _run = new GameRun(_folder.Path, now: now, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        run.Enter();
        run.Step(480);
        live();
    }

    void GrowUp()
    {
        // The win is set both in the loaded level data and in the saved stats, so that this run
        // and the later ones see it.
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        QVSaveLoad.SaveLevelStats(new() { m_timesWon = 1 }, Consts.LEVEL_START_1);
        // Eight of them lift the dragon power to at least Pluck, which is checked below so that a
        // change in their worth fails here and not in some later step.
        for (int i = 0; i < 8; i++) DrawnObject.CreateInFreeCell(Wonder);
        _run.Step(60);
        Assert.InRange(DrawnObject.TotalDragonPower, Pluck, 1000);
        Feature.TellDate();
        CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(Game.CurrentLevel!.Data);
        _run.Step(480);
    }

    void LookAround()
    {
        UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
        _run.Step(420);
    }

    void Go(Feast feast)
    {
        // Entering takes a while, and being there isn't enough: the level must be playable, too.
        // Panels that open on arrival are closed before the test goes on.
        feast.Enter();
        _run.Until(() => feast.IsHere && Game.IsPlayable);
        _run.Step(120);
        UIManager.Instance.CloseAllUI();
        _run.Step(60);
    }

    /// <summary>At home, a prize calls from both ways to it. Once he has it, only his place is left to tell.</summary>
    static void AssertBadges(bool isFestival, string whatsOn, string over)
    {
        // The button that opens the events shows whatsOn, the ranking's own button shows over. The
        // latter has one piece of news while whatsOn isn't empty, otherwise none.
        var hud = CommonUISystem.Instance.mainPanel;
        var door = (isFestival ? hud.homeFestivalRankBtn : hud.homeEventRankBtn).Face;
        Assert.Equal((whatsOn, over, whatsOn == "" ? 0 : 1), (hud.EventPullDataBtn.Face.Badge.Text, door.Badge.Text, door.News));
    }

    /// <summary>The player stands behind those who have more.</summary>
    void AssertRank(Feast feast)
    {
        // The ranks come through a callback, so the run is stepped until it has been called.
        // Reading them earlier would show an older list or none.
        bool isThere = false;
        bool isOver = feast.Current < (EventLevelID)1;
        feast.RequestRanks(feast.Last, EventLevelInfo.KeyOf(feast.Last, feast.LastEnd), isOver ? feast.LastBoard : feast.Board, () => isThere = true);
        _run.Until(() => isThere);
        // Only higher scores count, so with three above 2600 he is fourth, and those with the same
        // score stand behind him. The list starts at 0, hence the place less one below.
        Assert.Equal(feast.Ranks.Count(static it => it.score > Points) + 1, feast.Place);
        Assert.Equal(Feast.OwnId, feast.Ranks[feast.Place - 1].uid);
    }
}
