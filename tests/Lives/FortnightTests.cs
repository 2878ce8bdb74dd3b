using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Two weeks of newcomers who come twice a day, for three minutes or for half an hour, and close the game wherever they are. Each visit has a line in the output.</summary>
public sealed class FortnightTests(ITestOutputHelper output) : IDisposable
{
    const int Days = 14, HoursBetween = 9, ShortestVisit = 3, LongestVisit = 30;

    /// <summary>In seconds. After another window, the calendar leaves a quiet minute.</summary>
    const double ShortestPause = 3, LongAtHome = 90;

    static readonly DateTime FirstMorning = new(2027, 2, 24, 9, 0, 0);

    /// <summary>What follows from his own deeds, and the windows of lessons.</summary>
    static readonly string[] Expected = ["ElvesBookView", nameof(UIPanelSysUnlockedTip), nameof(UIPanel_NewFunctionTips_SoulEgg)];

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <param name="rest">For how many frames he looks at each of his moves.</param>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 60)]
    public void NobodyIsInterruptedOrMissesADay(int seed, int rest) => Live(seed, rest);

    /// <summary>Takes half an hour, and is run when something else shows itself, or opens.</summary>
    [Fact(Explicit = true)]
    public void AtAllPaces()
    {
        foreach (int rest in (int[])[6, 20, 60])
            for (int seed = 3; seed <= 10; seed++)
            {
                Directory.Delete(_folder.Path, recursive: true);
                Directory.CreateDirectory(_folder.Path);
                output.WriteLine($"Life {seed}, {rest} frames");
                Live(seed, rest);
            }
    }

    void Live(int seed, int rest)
    {
        var chance = new Random(seed);
        for (int day = 1; day <= Days; day++)
        {
            Visit[] visits = [Begin(day, hour: 0, rest, chance), Begin(day, HoursBetween, rest, chance)];
            bool hasCalendar = Array.Exists(visits, static it => it.HasSeenCalendar), couldSeeIt = Array.Exists(visits, static it => it.IsCalendarOpen && it.SecondsAtHome > LongAtHome);
            Assert.True(hasCalendar || !couldSeeIt || day == 1, $"The calendar has stayed away on day {day}.");
        }
        Assert.DoesNotContain([TutorStep.Tip_ItemStore, TutorStep.Tip_AllAsleep, TutorStep.Tip_CompleteLevel_hard], UI_TutorManager.IsPending);
    }

    Visit Begin(int day, int hour, int rest, Random chance)
    {
        using var run = new GameRun(_folder.Path, isTaught: true, now: FirstMorning.AddDays(day - 1).AddHours(hour), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        Globals.s_randomNumberGenerator = new(chance.Next());
        CommonUISystem.SkipsNews = false;
        run.Enter();
        var visit = new Visit();
        run.AfterFrame = visit.Look;
        var player = new Resident(run, rest);
        player.Arrive();
        player.Live(chance.Next(ShortestVisit, LongestVisit + 1), leavesAnywhere: true);
        visit.IsCalendarOpen = Game.InAHomeArea && !Component_Plume_FreeRewards.IsCalendarLocked;
        output.WriteLine($"{day,2}. {player.Minutes,2} min, until {Game.CurrentLevelID}: {string.Join(", ", visit.Sights)}");

        Assert.Empty(run.TakeErrors());
        Sight[] unasked = [.. visit.Sights.Where(static it => !Expected.Contains(it.Window))];
        Assert.DoesNotContain(unasked, static it => it.Pause < ShortestPause);
        Assert.Equal(unasked.Length, unasked.DistinctBy(static it => it.Window).Count());
        return visit;
    }

    /// <param name="Pause">For how many seconds his hand had rested.</param>
    sealed record Sight(string Window, double Minute, double Pause)
    {
        public override string ToString() => $"{Minute:0.0} {Window} ({Pause:0.0})";
    }

    /// <summary>What somebody sees who looks over his shoulder.</summary>
    sealed class Visit
    {
        readonly double _begin = Clock.Time;
        readonly HashSet<PopupUIBase> _open = [];

        public List<Sight> Sights { get; } = [];

        public bool HasSeenCalendar { get; private set; }

        public bool IsCalendarOpen { get; set; }

        public double SecondsAtHome { get; private set; }

        public void Look()
        {
            if (Game.IsPlayable && Game.InAHomeArea) SecondsAtHome += Clock.FrameTime;
            _open.RemoveWhere(static it => !UIManager.GetAllShowingUI().Contains(it));
            var panel = UIManager.GetLastShowingUI();
            if (!panel || !_open.Add(panel!)) return;
            HasSeenCalendar |= panel is Component_Plume_FreeRewards;
            string page = panel switch
            {
                Component_Plume_FreeRewards gifts => $" {gifts.currentTabIndex}",
                UIPanel_BattlePass_ShowReward => $" {BattlePassActivity.GetCurrentLevel()}",
                _ => "",
            };
            if (panel!.OpensByItself) Sights.Add(new(panel.GetType().Name + page, (Clock.Time - _begin) / 60, Clock.RealTime - MasterObjectMover.Instance.LatestTouch));
        }
    }
}
