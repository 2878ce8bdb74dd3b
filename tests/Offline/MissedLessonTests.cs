/*
 * Lets a player do what a lesson should follow, takes him away before the lesson comes, and checks
 * that what it opens is there when he returns. Each entry of Cases joins the missed lessons to a
 * deed and to a line of text that describes what must be found. AllIsOpenWhenHeIsBack runs one
 * entry through a return in the same run, through restarts from disks kept by PulledPlug, and
 * through a last restart after the gift is used.
 */
using Corvalis.Brambleton.Offline;
using static Corvalis.Brambleton.FogGroupID;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody does what a lesson follows on, and is gone before its turn.</summary>
public sealed class MissedLessonTests : IDisposable
{
    /// <summary>
    /// The keys name the theory's rows and find the case again, as the delegates in a Case are no
    /// data for a test row. Wanted must match the text of Find letter by letter.
    /// </summary>
    static readonly Dictionary<string, Case> Cases = new()
    {
        ["has won farther on than the first nap"] = new([Tip_ItemStore, Tip_AllAsleep], static game =>
            {
                // Everybody is asleep when this returns, so the "up 1" that is wanted can only be
                // somebody woken afterwards.
                SendToBed(game);
                Win("Level_1_4");
            },
            static () => $"shop {IsOnHud(static hud => hud.UberShopButton)}, houses {HasHouses()}, newcomers' pack {UI_3DaysNewbiePack_Btn.IsOpen()}, up {Monster.ActiveMonsters.Count}", "shop True, houses True, newcomers' pack True, up 1")
            { Gift = static () => Prefs.GetInt(Consts.FirstWakeUpElf) != 0, Use = static () => Prefs.SetInt(Consts.FirstWakeUpElf, 0) },
        ["has won beyond the first hard level"] = new([Tip_DragonBook, Tip_CompleteLevel_hard], static _ => Win("Level_2_2"),
            static () => $"book {IsOnHud(static hud => hud.Obj_DragonBookButton)}, goals {Goals}, newcomer {UI_TutorManager.HasFirstTasks}", "book True, goals 3, newcomer False"),
        ["wakes the beavers"] = new([Tip_DemonIsland_Horn], WakeBeavers,
            static () => $"horns at home {!UI_TutorManager.IsPending(Tip_DemonIsland_Horn)}", "horns at home True"),
        ["pays for the first mist"] = new([Tip_DemonIsland_Task1], static game => Pay(game, DI1),
            static () => $"book {IsOnHud(static hud => hud.DiscoveryNewBtn)}, goals {Goals}", "book True, goals 3") { IsAshore = true },
        ["pays for the second mist"] = new([Tip_DemonIsland_DemonShip1, Tip_DemonIsland_DemonShip2, Tip_DemonIsland_DemonShip3], static game => Pay(game, DI1, DI2),
            static () => $"pass {IsOnHud(static hud => hud.IslandBattlePassBtn)}, films {IsOnHud(static hud => hud.IslandVideoFreeRewardBtn)}, magic {IsOnHud(static hud => hud.mergeAssistantBtn)}",
            "pass True, films True, magic True") { IsAshore = true },
        ["pays for the third mist"] = new([Tip_DemonIsland_Mine, Tip_DemonIsland_Castle1], static game => Pay(game, DI1, DI2, DI3),
            static () => $"tea {IsOnHud(static hud => hud.EnergyShopBtn)}, wind {!UI_TutorManager.IsPending(Tip_DemonIsland_Castle1)}", "tea True, wind True")
            { IsAshore = true, Gift = static () => MineObject.IsDigFree, Use = static () => MineObject.IsDigFree = false },
    };

    readonly TemporaryFolder _folder = new();

    public static TheoryData<string> Deeds => [.. Cases.Keys];

    /// <summary>
    /// Needs a loaded level, so it may be asked only once the game is playable.
    /// </summary>
    static int Goals => Game.CurrentLevel!.Data.ActiveStarGoals.Count;

    public void Dispose() => _folder.Dispose();

    /// <summary>He comes back in the same run, after the game was killed, with a garden that an older version has left so, and once more when he has used what there was for him.</summary>
    [Theory]
    [MemberData(nameof(Deeds))]
    public void AllIsOpenWhenHeIsBack(string deed)
    {
        var it = Cases[deed];
        var plug = new PulledPlug(_folder);
        using (var game = Run(_folder.Path, isTaught: false))
        {
            // The first plug is pulled right after the deed, with the lessons as the deed has left
            // them. The second comes after Forget has marked them as pending again, like a garden
            // from an older version. Use comes only after both, so those disks still hold the
            // gift, while the folder itself must show it as spent and not given anew.
            Prepare(game, it);
            it.Do(game);
            plug.Pull();
            Forget(it);
            plug.Pull();
            GoElsewhere(game);
            AssertThatAllIsOpen(game, it, hasGift: true);
            it.Use?.Invoke();
        }
        foreach (string disk in plug.Left) AssertThatAllIsOpenLater(disk, it, hasGift: true);
        AssertThatAllIsOpenLater(_folder.Path, it, hasGift: false);
    }

    static GameRun Run(string folder, bool isTaught) => new(folder, isTaught, new(2026, 5, 3), () => OfflineWorld.Open(folder, static _ => { }));

    /// <summary>He has learnt all but what is missed, and still has the tasks of newcomers.</summary>
    static void Prepare(GameRun game, Case it)
    {
        game.Enter();
        // The fog goes first and 300 steps pass. Whatever these do to the missed lessons, Forget
        // overwrites it afterwards.
        foreach (var fog in (FogGroupID[])[A, B0, B, C, D]) Board.Instance.GetFogArea(fog)!.Unfog();
        game.Step(300);
        Forget(it);
        UI_TutorManager.HasFirstTasks = true;
    }

    static void Forget(Case it)
    {
        foreach (var lesson in it.Lessons) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
    }

    static void AssertThatAllIsOpenLater(string disk, Case it, bool hasGift)
    {
        using var game = Run(disk, isTaught: true);
        game.Enter();
        AssertThatAllIsOpen(game, it, hasGift);
    }

    static void AssertThatAllIsOpen(GameRun game, Case it, bool hasGift)
    {
        // Arriving is what counts as coming back: by ship for the cases on the island, at home for
        // the others.
        if (it.IsAshore) game.SailToIsland();
        else if (!Game.InAHomeArea) GoHome(game);
        // A case without a gift compares hasGift with itself and so passes either way. One with a
        // gift must have it at first, and must no longer have it after Use.
        Assert.Equal((it.Wanted, hasGift), (it.Find(), it.Gift?.Invoke() ?? hasGift));
        Assert.DoesNotContain(it.Lessons, UI_TutorManager.IsPending);
    }

    static void GoElsewhere(GameRun game)
    {
        // Whoever is away goes home, and whoever is at home goes to the first level, so he has
        // left the place in either case.
        if (!Game.InAHomeArea)
        {
            GoHome(game);
            return;
        }
        Game.LoadLevel(Consts.LEVEL_START_1);
        game.Until(static () => Game.IsPlayable && Game.InAwayLevel);
    }

    static void GoHome(GameRun game)
    {
        Game.Request_LoadHome();
        game.Until(static () => Game.IsPlayable && Game.InAHomeArea);
    }

    static void Win(string level)
    {
        // Distinct keeps a level from being won twice: "Level_1_4" gives two wins, "Level_2_2"
        // three. Each win is saved at once, so that it is on the disk when the plug is pulled.
        foreach (var won in ((string[])["Level_1_1", "Level_1_4", level]).Distinct().Select(static it => LevelDataManager.LevelData[LevelManager.FormOf(it)]))
        {
            won.CountWin(points: 1, seconds: 1);
            QVSaveLoad.SaveLevelStats(won.GetSaveDataObject(), won.LevelID);
        }
    }

    /// <summary>
    /// Makes a house and two dragons, lets them settle for 300 steps, and returns only when nobody
    /// is active any more.
    /// </summary>
    static void SendToBed(GameRun game)
    {
        DrawnObject.CreateInFreeCell("MonsterHouse_1");
        for (int i = 0; i < 2; i++) DrawnObject.CreateInFreeCell("Dragon_Crimson_1_Root");
        game.Step(300);
        Monster.AllMonsterToSleep(tutor: true);
        game.Until(static () => Monster.ActiveMonsters.Count == 0);
    }

    static void WakeBeavers(GameRun game)
    {
        // The lesson is marked as pending before he sails, so it is already waiting when he
        // arrives and the worker's flight is called.
        UI_TutorManager.UpdateTutorState(Tip_DemonIsland_Craftsman, isPending: true);
        game.SailToIsland();
        UI_TutorDoAction.DemonIsland_WorkerFly();
    }

    /// <summary>
    /// The mists are paid for in the order given, and the cases name each one from DI1 up to the
    /// one they mean.
    /// </summary>
    static void Pay(GameRun game, params ReadOnlySpan<FogGroupID> mists)
    {
        game.SailToIsland();
        game.Pay(mists);
    }

    static bool IsOnHud(Func<UIPanel_MainPanel, Widget> part) => part(CommonUISystem.Instance.mainPanel).SceneObject.Active;

    static bool HasHouses()
    {
        // The shop's state is refreshed before it is read, or the answer might be that of an
        // earlier moment.
        Component_Plume_BuildMenu.RefreshBuildCountButtonAndPips();
        return Component_Plume_BuildMenu.IsBuildShopActive;
    }

    /// <param name="Lessons">Those that he misses.</param>
    /// <param name="Find">What he finds when he is back.</param>
    sealed record Case(TutorStep[] Lessons, Action<GameRun> Do, Func<string> Find, string Wanted)
    {
        /// <summary>Whether he finds it on the island.</summary>
        public bool IsAshore { get; init; }

        /// <summary>Whether he has what the lesson gives.</summary>
        public Func<bool>? Gift { get; init; }

        /// <summary>
        /// Spends the gift, so that Gift answers false from then on; null where there is none.
        /// </summary>
        public Action? Use { get; init; }
    }
}
