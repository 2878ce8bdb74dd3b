using System.Globalization;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>On a desktop, a game stays open for days. However somebody has spent the night, his morning brings what a restart would.</summary>
public sealed class OvernightTests : IDisposable
{
    const string Closed = "closed", Minimised = "minimised", Asleep = "asleep", OutOfFocus = "out of focus", Played = "played";
    const int MinutesToLook = 3;

    /// <summary>From a task of yesterday's that he has done.</summary>
    const string Present = "Super_Egg_Fragment,1";

    /// <summary>The birthday begins, while a festival is on.</summary>
    const string Party = "2026-12-22";

    /// <summary>So do a feast, a season and the next shelf, over the first days of a month.</summary>
    const string NewYear = "2027-01-05";

    static readonly DateTime Noon = new(2027, 1, 5, 12, 0, 0), FirstOfFeast = new(2027, 5, 3, 9, 0, 0);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <param name="nights">How long nobody looks at it.</param>
    [Theory]
    [InlineData(Minimised, Consts.LEVEL_HOME, Party)]
    [InlineData(Minimised, Consts.LEVEL_HOME, NewYear, 4)]
    [InlineData(Minimised, Consts.LEVEL_START_3, Party)]
    [InlineData(Asleep, Consts.LEVEL_HOME, NewYear, 4)]
    [InlineData(Asleep, Consts.LEVEL_ISLAND, Party)]
    [InlineData(OutOfFocus, Consts.LEVEL_HOME, Party)]
    [InlineData(OutOfFocus, "Level_Event_Christmas", Party)]
    [InlineData(Played, Consts.LEVEL_HOME, Party)]
    [InlineData(Played, Consts.LEVEL_START_3, Party)]
    public void TheMorningBringsWhatARestartWould(string night, string place, string date, int nights = 1)
    {
        var morning = DateTime.Parse(date, CultureInfo.InvariantCulture).AddMinutes(night == Played ? 1 : 8 * 60);
        string[] expected = Live(Closed, place, morning, nights), seen = Live(night, place, morning, nights);
        Assert.Contains(nameof(Component_Plume_FreeRewards), seen);
        Assert.Equal(expected, seen);
    }

    /// <summary>A feast begins, and he is still owed something of yesterday's list. Whatever he does at first, his gift comes first, then the feast, which may lead him away, and then the boat.</summary>
    /// <param name="touches">For so many seconds he touches the board.</param>
    /// <param name="looks">After so many he opens a window, and then again and again.</param>
    /// <param name="reads">For so many he looks at each.</param>
    [Theory]
    [InlineData(Closed, Consts.LEVEL_HOME, 0, 1)]
    [InlineData(Closed, Consts.LEVEL_HOME, 12, 10)]
    [InlineData(Closed, Consts.LEVEL_HOME, 20, 45)]
    [InlineData(Closed, Consts.LEVEL_HOME, 0, 45, 150)]
    [InlineData(Played, Consts.LEVEL_HOME, 3, 1)]
    [InlineData(Played, Consts.LEVEL_START_3, 0, 1)]
    public void HeIsGreetedWhateverHeDoesFirst(string night, string place, int touches, int looks, int reads = 3)
    {
        const int Minutes = 10, SecondsBetweenLooks = 45;
        var run = Settle(FirstOfFeast, nights: 1);
        Go(run, place);
        Prefs.SetString(Consts.DT_Left, Present);
        if (night == Played) Spend(run, night, FirstOfFeast.Date.AddMinutes(1));
        else
        {
            run.Dispose();
            run = Start(FirstOfFeast);
        }
        using (run)
        {
            Go(run, Consts.LEVEL_HOME);
            List<string> seen = [];
            for (int second = 0, next = looks, read = 0; second < Minutes * 60; second++, run.Step(Clock.Rate))
            {
                if (!DailyTaskSystem.IsSomethingLeft) seen.Add(Consts.DT_Left);
                var panel = UIManager.GetLastShowingUI();
                if (panel) seen.Add(panel!.GetType().Name);
                if (panel && ++read < reads) continue;
                if (panel) (read, next) = (0, Math.Max(next, second + SecondsBetweenLooks));
                if (panel) UIManager.Instance.CloseAllUI();
                else if (second >= next) UIManager.Instance.OpenUIPanel(Modal_Settings.Path);
                else if (second < touches) Touch(run);
            }
            string[] greeting = [nameof(Component_Plume_FreeRewards), nameof(UIPanel_EventEntrance), Consts.DT_Left];
            Assert.Equal(greeting, seen.Where(greeting.Contains).Distinct());
        }
    }

    /// <summary>He goes to the feast, and closes the game there.</summary>
    [Fact]
    public void WhatHeHasntWaitedForComesTheNextTime()
    {
        using (Settle(FirstOfFeast, nights: 1)) Prefs.SetString(Consts.DT_Left, Present);
        using (var run = Start(FirstOfFeast))
        {
            for (int second = 0; UIManager.GetLastShowingUI() is not UIPanel_EventEntrance; second++, run.Step(Clock.Rate))
            {
                Assert.InRange(second, 0, MinutesToLook * 60);
                UIManager.Instance.CloseAllUI();
            }
            Feast.Event.Enter();
            run.Until(static () => Feast.Event.IsHere && Game.IsPlayable);
        }
        for (int day = 1; day < 3; day++)
        {
            using var run = Start(FirstOfFeast.AddDays(day));
            Assert.Contains(nameof(Component_Plume_FreeRewards), LookAround(run));
            string thing = Present.Split(',')[0];
            Assert.Equal(1, GoodsShipManager.GetPerfabNameFromGoodsShip().Count(it => it == thing) + DrawnObject.GetAllDrawnObjects().Count(it => it.GetPrefabName() == thing));
        }
    }

    /// <summary>He finds no list of yesterday's. Whoever is just looking at it keeps it, and whatever else stands there waits for him.</summary>
    [Theory]
    [InlineData(UIPanel_DailyTask.Path, 8 * 60, false)]
    [InlineData(UIPanel_DailyTask.Path, 1, true)]
    [InlineData(UIPanel_BuyDailyQuestBP_Tips.Path, 8 * 60, true)]
    [InlineData(UIPanel_Forest_Activity.Path, 8 * 60, true)]
    public void OnlyYesterdaysMakesWayForTheDay(string path, int minutes, bool stays)
    {
        var midnight = Noon.Date.AddDays(1);
        using var run = Settle(midnight.AddHours(8), nights: 1);
        Clock.Set(new(midnight.AddMinutes(-1), TimeSpan.Zero));
        Touch(run);
        if (path == UIPanel_Forest_Activity.Path) ConsoleCommands.Climb(3);
        else UIManager.Instance.OpenUIPanel(path);
        run.Step(Clock.Rate);
        Clock.Set(new(midnight.AddMinutes(minutes), TimeSpan.Zero));
        run.Step(5 * Clock.Rate);
        Assert.Equal((stays, stays), ((bool)UIManager.GetUIByPrefabName(path), DailyTaskSystem.CheckShouldUpdateData()));
        if (stays) UIManager.Instance.CloseAllUI();
        run.Step(10 * Clock.Rate);
        Assert.True(UIManager.HasUI); // he is greeted
    }

    /// <summary>He looks in once, for a few minutes, and was away for more than a month. His gift comes first, as on each day.</summary>
    [Fact]
    public void WhoeverComesBackIsWelcomed()
    {
        using (Settle(Noon, nights: 1))
        {
            Prefs.SetInt("LoginDayCount", 9);
            DateForm.Second.Store("LLoginDate", Noon.AddDays(-40));
        }
        using var run = Start(Noon);
        string[] greeting = [nameof(Component_Plume_FreeRewards), nameof(UIPanel_ReturnReward_WelcomeBack)];
        Assert.Equal(greeting, LookAround(run).Where(greeting.Contains));
    }

    /// <summary>Nobody can say what time it is where the server stands.</summary>
    [Fact]
    public void ADayBeginsWithoutTheServerToo()
    {
        using var run = Settle(Noon, nights: 1);
        Clock.Set(new(Noon, TimeSpan.Zero));
        OrrinHttpHelper.Home = null;
        Assert.Contains(nameof(Component_Plume_FreeRewards), LookAround(run));
    }

    /// <returns>What has opened by itself at home, what the HUD shows there, and the letters.</returns>
    string[] Live(string night, string place, DateTime morning, int nights)
    {
        var run = Settle(morning, nights);
        Go(run, place);
        if (night == Closed)
        {
            run.Dispose();
            run = Start(morning);
        }
        else Spend(run, night, morning);
        using (run)
        {
            run.Step(Clock.Rate);
            Go(run, Consts.LEVEL_HOME);
            var windows = LookAround(run);
            long ahead = LocalDB.GetServerSecTimeNow() - new DateTimeOffset(Clock.UtcDate, TimeSpan.Zero).ToUnixTimeSeconds();
            var buttons = CommonUISystem.Instance.mainPanel.SceneObject.GetAll<HudFeature>().Where(static it => it.SceneObject.Active && it is not IslandOfferButton).Select(static it => it.GetType().Name).Order();
            return [.. windows, .. buttons, .. Globals.mailDataList.Select(static it => it.mailId), $"The server's clock is right: {Math.Abs(ahead) < 2}"];
        }
    }

    static void Spend(GameRun run, string night, DateTime morning)
    {
        if (night is Minimised or OutOfFocus) FrameLoop.Focus(false);
        if (night == Minimised) FrameLoop.Pause(true);
        if (night == Asleep) Clock.Set(new(morning, TimeSpan.Zero)); // nothing counts the seconds
        else if (night == Minimised) Clock.Step((morning - Clock.LocalDate).TotalSeconds);
        while (Clock.LocalDate < morning)
        {
            Clock.Step(Math.Min(20, (morning - Clock.LocalDate).TotalSeconds));
            run.Step(1);
        }
        if (night == Minimised) FrameLoop.Pause(false);
        if (night is Minimised or OutOfFocus) FrameLoop.Focus(true);
    }

    /// <summary>It is the last evening before, and somebody lives there who has looked in before.</summary>
    GameRun Settle(DateTime morning, int nights)
    {
        Directory.Delete(_folder.Path, recursive: true);
        Directory.CreateDirectory(_folder.Path);
        using (var first = Start(morning.AddDays(-20))) SharedGardenTests.GrowUp(first);
        var run = Start(morning.Date.AddDays(-nights).AddHours(20));
        LookAround(run);
        return run;
    }

    GameRun Start(DateTime now)
    {
        var run = new GameRun(_folder.Path, now: now, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(1);
        CommonUISystem.SkipsNews = false;
        run.Enter();
        return run;
    }

    static void Touch(GameRun run)
    {
        Input.Press(default);
        run.Step(1);
        Input.Release(default);
    }

    static void Go(GameRun run, string place)
    {
        if (Game.CurrentLevelID != place) Game.GoTo(place);
        run.Until(() => Game.CurrentLevelID == place && Game.IsPlayable);
    }

    /// <summary>Closes whatever opens by itself.</summary>
    static List<string> LookAround(GameRun run)
    {
        List<string> seen = [];
        for (double end = Clock.Time + MinutesToLook * 60; Clock.Time < end; run.Step(Clock.Rate))
        {
            var panel = UIManager.GetLastShowingUI();
            if (!panel) continue;
            seen.Add(panel!.GetType().Name);
            panel.GoBack();
        }
        return seen;
    }
}
