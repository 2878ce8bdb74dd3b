using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody who has played for two evenings, and then looks in for a moment each day. What begins, opens or is owed to him comes all the same. Each visit has a line in the output.</summary>
public sealed class GlimpseTests(ITestOutputHelper output) : IDisposable
{
    const string Wonder = "Dragon_Crimson_4_Root";
    const int Days = 21, Points = 300, FirstEvening = 25;

    /// <summary>Visits, from when it is due on.</summary>
    const int LongestDebt = 5, LongestWait = 10;

    const double MinutesBetween = 5;

    /// <summary>The greeting of a day, and what follows from his own deeds or belongs to a lesson.</summary>
    static readonly string[] Expected = [nameof(Component_Plume_FreeRewards), nameof(UIPanel_EventEntrance), nameof(UIPanelSysUnlockedTip), nameof(FullScreenGoodsShip)];

    static readonly DateTime Feast1 = new(2027, 5, 6, 18, 0, 0), Wood = new(2027, 5, 14, 18, 0, 0), FirstGlimpse = new(2027, 5, 16, 8, 0, 0), NextFeast = new(2027, 6, 3);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>He has left points at a feast, a bag in the tall wood, and lessons that he hasn't had.</summary>
    [Fact]
    public void NothingWaitsForAWindow()
    {
        string before = Directory.CreateDirectory(Path.Combine(_folder.Path, "before")).FullName;
        Visit(before, Feast1, Celebrate);
        Visit(before, Wood, static (_, _) =>
        {
            ForestManager.StarGame();
            ForestManager.CompleteCurLevel(second: false, 0);
        });
        foreach (float minutes in (float[])[1.5f, 4, 6])
        {
            string town = Directory.CreateDirectory(Path.Combine(_folder.Path, $"{minutes}")).FullName;
            foreach (string file in Directory.GetFiles(before)) File.Copy(file, Path.Combine(town, Path.GetFileName(file)));
            LookIn(town, minutes);
        }
    }

    void LookIn(string town, float minutes)
    {
        int bag = 0, list = 0, pass = 0;
        for (int day = 0; day < Days; day++) Visit(town, FirstGlimpse.AddDays(day), (run, player) =>
        {
            List<(double Minute, string Name)> windows = [];
            HashSet<PopupUIBase> open = [];
            double begin = Clock.Time;
            run.AfterFrame = () =>
            {
                open.RemoveWhere(static it => !UIManager.GetAllShowingUI().Contains(it));
                var panel = UIManager.GetLastShowingUI();
                if (panel && open.Add(panel!) && panel!.OpensByItself) windows.Add(((Clock.Time - begin) / 60, panel.GetType().Name));
            };
            player.Arrive();
            player.Live(minutes - (float)(Clock.Time - begin) / 60);
            if (ForestManager.LastRewardDic.Count > 0) bag++;
            if (UI_TutorManager.IsPending(TutorStep.Tip_DailyTask)) list++;
            if (UI_TutorManager.IsPending(TutorStep.Tip_BattlePass)) pass++;
            output.WriteLine($"{Clock.LocalDate:dd.MM.} {minutes} min, {Feast.Event.Current}, without bag {bag}, list {list}, pass {pass}: {string.Join(", ", windows.Select(static it => $"{it.Minute:0.0} {it.Name}"))}");

            if (Clock.LocalDate.Date == NextFeast) Assert.Contains(windows, static it => it.Name == nameof(UIPanel_EventEntrance));
            windows.RemoveAll(static it => Expected.Contains(it.Name));
            Assert.DoesNotContain(windows.Skip(1).Zip(windows), static it => it.First.Minute - it.Second.Minute < MinutesBetween);
            if (Clock.LocalDate.Date == NextFeast) Assert.True(Feast.Event is { State: EventState.Run, IsHis: true } && CommonUISystem.Instance.mainPanel.eventLevelBtn.SceneObject.Active);
        });
        Assert.InRange(bag, 0, LongestDebt);
        Assert.InRange(Math.Max(list, pass), 0, LongestWait);
    }

    /// <summary>He has an evening for his garden, and for the feast that is on.</summary>
    static void Celebrate(GameRun run, Resident player)
    {
        player.Live(FirstEvening);
        foreach (string key in (string[])[LocalDB.NewComer_Has_Run, LocalDB.NewComer_Has_Run2]) LocalDB.SetFlag(key, true);
        for (int i = 0; i < 8; i++) DrawnObject.CreateInFreeCell(Wonder);
        run.Step(60);
        Feature.TellDate();
        CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(Game.CurrentLevel!.Data);
        run.Step(600);
        player.Travel(Feast.Event.Enter, static () => Feast.Event.IsHere);
        Game.CurrentLevel!.UpdateEventLevelScore(Points);
        player.Watch(3);
    }

    static void Visit(string town, DateTime now, Action<GameRun, Resident> live)
    {
        using var run = new GameRun(town, isTaught: true, now: now, world: () => OfflineWorld.Open(town, static _ => { }));
        Globals.s_randomNumberGenerator = new(now.DayOfYear);
        CommonUISystem.SkipsNews = false;
        run.Enter();
        live(run, new(run));
        run.AfterFrame = null;
    }
}
