/*
 * Checks that goods sent by ship reach the board or stay on the ship, none lost and none doubled,
 * through restarts, full boards, changes of level and hasty taps. Give and Moor send a ship, steps
 * of the game let it arrive, ClosePopup ends the full-screen show if there is one, and TapShip
 * unloads onto free cells. Waiting counts what is still on ships, so Waiting plus the things on
 * the board is the sum that must hold. The ships are kept in statics of GoodsShipManager, so each
 * test starts a game of its own first.
 */
namespace Corvalis.Brambleton.Tests;

public class GoodsShipTests
{
    /// <summary>Three things find room, two don't.</summary>
    const string Map = "x..\nxx.";

    /// <summary>After each step, what is on the disk is what a killed game leaves. The next game shows what is left of the ship.</summary>
    [Theory]
    [InlineData(RewardFromType.None)]
    [InlineData(RewardFromType.UberShop)] // it unloads itself
    public void WheneverThePlugIsPulledTheShipBringsAllOfItOnce(RewardFromType from)
    {
        using var folder = new TemporaryFolder();
        var left = new List<string>();
        using (var game = Start(folder.Path))
        {
            Give("d,5", from);
            // A copy of the disk is made before each of the 12 steps. The popup is closed after
            // 200 frames and the ship tapped after 240. From there the steps are 7 frames long
            // instead of 40, so that several copies fall into the unloading.
            for (int i = 0; i < 12; i++)
            {
                PullThePlug();
                if (i == 6 && from == RewardFromType.None) TapShip();
                game.Step(i < 6 ? 40 : 7);
                if (i == 4) ClosePopup();
            }
        }

        foreach (string disk in left)
        {
            using var game = Start(disk);
            game.Step(150);
            ClosePopup();
            game.Step(90);
            // How many are ashore depends on when the plug was pulled. Three can lie on the board
            // while two wait, or all five can wait, so the sum is what counts.
            Assert.Equal(5, Waiting + game.Board.Count('d'));
        }

        void PullThePlug()
        {
            // The level is saved first and the flush comes after it. Copying before both were done
            // would miss the latest state.
            QVSaveLoad.AutoSaveLevel();
            QVSyncManager.Instance!.Flush();
            string disk = Directory.CreateDirectory(folder.File($"{left.Count}")).FullName;
            // GetFiles takes what lies directly in the folder, so the earlier copies, which are
            // folders inside it, aren't copied along.
            foreach (string file in Directory.GetFiles(folder.Path)) File.Copy(file, Path.Combine(disk, Path.GetFileName(file)));
            left.Add(disk);
        }
    }

    /// <summary>The board at home remembers the ship that lies there, and what was on it. What comes from a level must not end up there.</summary>
    [Fact]
    public void WhatComesHomeFromALevelHasAShipOfItsOwn()
    {
        using var game = Start();
        var ship = GoodsShipManager.CreateShipData(RewardFromType.None, GoodsShipType.FullScreen, generateSortOrderIdx: true);
        ship.CollectToOwnedLevel(Consts.LEVEL_HOME, [.. ShipCollectData.Many("d", 2)]);
        ship.CollectToOwnedLevel(Consts.LEVEL_START_4, [.. ShipCollectData.Many("d", 3)]);
        GoodsShipManager.AddGoodsShipData(ship);
        // One ship holds 2 things for home and 3 for the level. Taking the 3 home must give a
        // second ship, not a first one with 5.
        GoodsShipManager.TakeHome(Consts.LEVEL_START_4);
        Assert.Equal([2, 3], GoodsShipManager.AllShipDataList.Select(static it => it.GetOwnedLevel(Consts.LEVEL_HOME)!.dataList.Count));
    }

    /// <summary>He chooses the garden of his other machine while a ship of this one is about to arrive.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void AShipOnItsWayStaysWithItsGarden(int frames)
    {
        using var game = Start();
        Give("d,2");
        game.Step(frames);
        // Loading null leaves no ships, as in a garden that has none. The steps that follow are
        // long enough for the old ship to turn up if anything still held on to it.
        GoodsShipManager.InitFromSavedData(null);
        game.Step(150);
        ClosePopup();
        game.Step(120);
        Assert.False(Ship);
        Assert.Empty(GoodsShipManager.AllShipDataList);
    }

    [Fact]
    public void WhatFindsNoRoomStaysOnBoardForTheNextTap()
    {
        using var game = Start();
        // Four things are sent and three cells are free, so one has to stay on board.
        Give("d,2;d,2");
        game.Step(150);
        ClosePopup();
        game.Step(120);
        TapShip();
        // The second tap comes in the same frame, while the first is still being carried out, and
        // must not bring anything twice.
        TapShip();
        game.Step(60);
        Assert.Equal((3, 1), (game.Board.Count('d'), Waiting));

        // One thing is cleared away, which makes just enough room for the one that waited.
        Board.Instance.GetCell(0, 0)!.Occupant!.DestroyDrawnObject();
        game.Step(10);
        TapShip();
        game.Step(90);
        Assert.Equal((4, 0), (game.Board.Count('d'), Waiting));
        Assert.Null(Ship);
        Assert.Empty(GoodsShipManager.AllShipDataList);
    }

    /// <summary>Also after a restart, nothing is missing or there twice.</summary>
    [Fact]
    public void WhatComesLaterIsLoadedOnTheShipThatLiesThere()
    {
        using var folder = new TemporaryFolder();
        using (var game = Start(folder.Path))
        {
            // Three ships of 2 things are sent, and they must end up as one ship with 6.
            for (int i = 0; i < 3; i++) Moor(game);
            Assert.Equal((1, 6), (CountShips(), Waiting));
        }
        using var later = Start(folder.Path);
        later.Step(150);
        Assert.Equal((1, 6), (CountShips(), Waiting));
    }

    /// <summary>He goes on shopping in a full garden. Wherever the game is closed, all of it is there, and once there is room, the only boat goes.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(4)]
    public void OneShipIsEnough(int free)
    {
        const int Times = 4, Things = 5;
        using var folder = new TemporaryFolder();
        for (int time = 1; time <= Times; time++)
        {
            // The game ends with each round and the next one loads the same folder, so the sums of
            // 5, 10, 15 and 20 also prove what was saved.
            using var game = Begin();
            Clear("x", free);
            game.Step(10);
            foreach (string promise in (string[])["d,3", "d,2"]) Give(promise, RewardFromType.UberShop);
            game.Step(300);
            ClosePopup();
            game.Step(300);
            Assert.Equal((1, time * Things), (CountShips(), Waiting + game.Board.Count('d')));
        }
        using var last = Begin();
        // With every x gone, the 36 cells have room for all 20 things, so the ship can empty
        // itself and leave.
        Clear("x", int.MaxValue);
        last.Step(10);
        TapShip();
        last.Step(300);
        Assert.Equal((0, Times * Things), (CountShips(), last.Board.Count('d')));

        HeadlessGame Begin()
        {
            var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('x', 6), 6)), folder.Path, isHome: true);
            GoodsShipManager.CheckCurrentLevelAllGoodsShip();
            game.Step(150);
            return game;
        }

        static void Clear(string kind, int count)
        {
            // The things are picked into a list first, so that none is destroyed while the search
            // is still going on.
            foreach (var thing in DrawnObject.GetAllDrawnObjects().Where(it => it.GetPrefabName() == kind).Take(count).ToList()) thing.DestroyDrawnObject_Immediate();
        }
    }

    /// <summary>
    /// The point asked about lies a little above the middle of the cell, where the thing on it is
    /// seen. Empty cells are passed over before the ship is looked at, and for the others there
    /// must be a ship.
    /// </summary>
    static bool IsHidden(Cell cell) => cell.Occupied && Ship!.ShipRoot!.Hides(cell.Center + new Vector2(0, .3f));

    /// <summary>The player may be about to merge what stands there.</summary>
    [Fact]
    public void AShipLiesOverNothingWhileThereIsRoomBesideIt()
    {
        // The seven rows in the middle are dotted with things that leave only small gaps, while
        // four free rows lie above and four below. A ship that simply took the middle would cover
        // some of them.
        using var game = new HeadlessGame("""
            ...............
            ...............
            ...............
            ...............
            ....d.d.d.d....
            .....d.d.d.....
            ....d.d.d.d....
            .....d...d.....
            ....d.d.d.d....
            .....d.d.d.....
            ....d.d.d.d....
            ...............
            ...............
            ...............
            ...............
            """, isHome: true);
        Moor(game);
        Assert.DoesNotContain(Board.Instance.LivingCells, IsHidden);
    }

    /// <summary>The player would read that he has got it, and see nothing.</summary>
    [Fact]
    public void WhatComesLaterLiesBesideTheShip()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 15), 15)), isHome: true);
        Moor(game);
        // The search begins right at the ship, where things would most easily end up behind it.
        // The count of 12 makes sure that none was left out instead.
        for (int i = 0; i < 12; i++) DrawnObject.CreateInFreeCell("d", searchCenter: Ship!.Position2D + new Vector2(0, .5f));
        Assert.Equal(12, game.Board.Count('d'));
        Assert.DoesNotContain(Board.Instance.LivingCells, IsHidden);
    }

    /// <summary>Land that lies alone is no place for an egg, unless nothing else is left.</summary>
    [Theory]
    [InlineData('.', false)]
    [InlineData('x', true)]
    public void NothingIsPutOnAScrapOfLandWhileThereIsRoomElsewhere(char mainland, bool isOnScrap)
    {
        // Each row is one cell, a gap and five cells of mainland, so the scrap is the column with
        // index 0. The search starts on the scrap itself, so nearness speaks for it, and it may
        // win only when the mainland is full.
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat($". {new string(mainland, 5)}", 4)), isHome: true);
        var room = Board.Instance.GetRoomAtHand(MatchObjectDefinition.GetDefinition("d")!, Board.Instance.GetCell(0, 1)!.Center);
        Assert.Equal(isOnScrap, room!.Anchor.XIndex == 0);
    }

    [Fact]
    public void ThingsOfAKindLieDownTogether()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 15), 15)), isHome: true);
        // The kinds take turns in the cargo, so laying things down in the order they come wouldn't
        // bring them together.
        Give(string.Join(';', Enumerable.Repeat("a,1;b,1;d,1;x,1", 4)));
        game.Step(150);
        ClosePopup();
        game.Step(120);
        TapShip();
        game.Step(150);
        foreach (char kind in "abdx")
        {
            var places = Board.Instance.LivingCells.Where(it => it.Occupant && it.Occupant.Definition.PrefabName == $"{kind}").ToList();
            Assert.Equal(4, places.Count);
            // Each thing needs another of its kind among the eight cells around it. One at 3,4 is
            // content with one at 4,5 but not with one at 5,4.
            Assert.All(places, it => Assert.Contains(places, other => other != it && Math.Abs(other.XIndex - it.XIndex) < 2 && Math.Abs(other.YIndex - it.YIndex) < 2));
        }
    }

    /// <summary>In a full town, nobody knew what had become of his presents.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatFindsNoRoomInSightIsShownAndThenTheViewComesBack(bool isFull)
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 30), 30)), isHome: true);
        game.Step(2);
        var view = CameraManager.Instance;
        if (isFull)
            foreach (var cell in Board.Instance.LivingCells.FindAll(cell => view.IsOnScreen(cell.Center))) DrawnObject.Create("x")!.PutOn(new(cell));
        Moor(game);
        // The place is noted after the ship has come, since its arrival may move the view as well.
        var before = view.Position2D;
        TapShip();
        bool isSeen = false;
        for (int i = 0; i < 600; i++)
        {
            game.Step(1);
            // What was seen at any step is kept, because the view is back again by the end. On the
            // board with room, the view must not leave its place to show a thing.
            isSeen |= view.Position2D != before && Board.Instance.LivingCells.Exists(cell => cell.Occupant && cell.Occupant.GetPrefabName() == "d" && view.IsUncovered(cell.Center));
        }
        // The distance is rounded to one decimal, so a rest of less than 0.05 counts as being
        // back.
        Assert.Equal((isFull, 0f), (isSeen, MathF.Round(Vector2.Distance(before, view.Position2D), 1)));
    }

    /// <summary>He claims something, and goes on merging where he was.</summary>
    [Fact]
    public void AShipOutOfSightThatTakesMoreOnBoardIsShownAndThenTheViewComesBack()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 40), 40)), isHome: true);
        game.Step(2);
        Moor(game);
        var view = CameraManager.Instance;
        // The view is moved near a corner, and the check below makes sure that the ship is really
        // out of sight, or the test would prove nothing.
        view.Position2D = Board.Instance.GetCell(3, 3)!.Center;
        game.Step(2);
        var before = view.Position2D;
        Assert.False(view.IsOnScreen(Ship!.Position2D));
        // The ship is sent without Moor, whose 150 steps would pass before anybody looked.
        GoodsShipManager.SendHome([new(GoodsType.Item, "d", 2)], RewardFromType.None, GoodsShipType.World);
        GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        bool isSeen = false;
        for (int i = 0; i < 600; i++)
        {
            game.Step(1);
            isSeen |= view.IsInSight(Ship!.Position2D);
        }
        Assert.Equal((true, 0f), (isSeen, MathF.Round(Vector2.Distance(before, view.Position2D), 1)));
    }

    /// <summary>Its old record would have a ship without any cargo.</summary>
    [Fact]
    public void AShipThatIsEmptyIsNotSavedWithWhatItOnceHad()
    {
        using var folder = new TemporaryFolder();
        using (var game = Start(folder.Path))
        {
            Moor(game);
        }
        using var later = Start(folder.Path);
        later.Step(30);
        // The ship is held here because it may be gone from the board once it is empty, and its
        // record is still to be asked for.
        var ship = Ship!;
        TapShip();
        later.Until(static () => Waiting == 0);
        Assert.Null(ship.GetSaveDataObject().shipData);
    }

    /// <summary>All ships are looked at again, just when the last thing has left this one.</summary>
    [Fact]
    public void AnEmptyShipIsSettledAtOnce()
    {
        using var game = Start();
        Moor(game);
        TapShip();
        // Waiting for the very step at which the cargo runs out catches the ship while it is empty
        // but not yet settled. Afterwards there must be 2 things, not 4, and no ship.
        game.Until(static () => Waiting == 0);
        GoodsShipManager.PreChangeLevelClearData();
        GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        game.Step(90);
        Assert.Equal(2, game.Board.Count('d'));
        Assert.Empty(GoodsShipManager.AllShipDataList);
    }

    [Fact]
    public void ATapOnAShipThatSailsOffDoesNothing()
    {
        using var game = Start();
        Moor(game);
        for (int i = 0; i < 90; i++)
        {
            // The ship is tapped at every frame as long as it exists, which covers the unloading
            // and the departure. TapShip can't be called without one.
            if (Ship) TapShip();
            game.Step(1);
        }
        Assert.Equal((2, false), (game.Board.Count('d'), (bool)Ship));
    }

    [Fact]
    public void WhoSendsAShipOnBeforeItHasArrivedStillGetsIt()
    {
        using var game = Start();
        Give("d,2");
        // The popup is closed at the first step that shows it, before the ship has had time to
        // come in.
        game.Until(static () => UIManager.GetLastShowingUI() is FullScreenGoodsShip);
        ClosePopup();
        game.Step(120);
        Assert.True(Ship);
    }

    [Fact]
    public void TheTapThatTheOwlAsksForBringsAllAshore()
    {
        using var game = Start();
        Give("d,2");
        game.Step(150);
        ClosePopup();
        // Nothing taps the ship here. Closing the popup is all that the player does, and it must
        // be enough to bring both things ashore and send the ship off.
        game.Step(240);
        Assert.Equal((2, false), (game.Board.Count('d'), (bool)Ship));
    }

    [Fact]
    public void TheOwlSaysTheSameOnlyOnceADay()
    {
        using var game = Start();
        // The two calls run from left to right, so the first is the one that may speak.
        Assert.Equal((true, false), (Speaks(), Speaks()));
        Clock.Step(TimeSpan.SecondsPerDay);
        Assert.True(Speaks());

        bool Speaks()
        {
            Give("d,2");
            game.Until(static () => UIManager.GetLastShowingUI() is FullScreenGoodsShip);
            game.Step(120);
            bool speaks = Interface.Find("_owl");
            // The popup must be gone before the next call, which would otherwise take it for its
            // own.
            ClosePopup();
            game.Step(120);
            return speaks;
        }
    }

    /// <summary>Somebody who shops for one egg after the other has seen it.</summary>
    [Theory]
    [InlineData(RewardFromType.UberShop, false)]
    [InlineData(RewardFromType.Billing, true)]
    public void ShoppingIsCelebratedOnceAndWhatIsGreaterAlways(RewardFromType from, bool again)
    {
        using var game = Start();
        Assert.Equal((true, again), (Celebrates(), Celebrates()));

        bool Celebrates()
        {
            // A long wait comes before each gift, so the second one isn't quiet merely because the
            // first show is still going on.
            game.Step(5 * 60 * Clock.Rate);
            Give("d,2", from);
            bool hasPopup = false;
            for (int i = 0; i < 300; i++)
            {
                // It is looked for at each step, so a popup that goes away by itself is noticed
                // too.
                hasPopup |= UIManager.GetLastShowingUI() is FullScreenGoodsShip;
                game.Step(1);
            }
            ClosePopup();
            game.Step(120);
            return hasPopup;
        }
    }

    /// <summary>What lies on the board of a level that is over is gone, and what is still on board goes home.</summary>
    [Fact]
    public void WhatWasBoughtStaysOnBoardWhenTheLevelIsOver()
    {
        using var game = new HeadlessGame(Map);
        Give("d,2", RewardFromType.UberShop);
        game.Until(static () => Ship);
        // The level ends as soon as the ship is there, while its goods are still on board. Later
        // they would have unloaded themselves, although the board has room for only three.
        Game.CurrentLevel!.SetState(LevelStateID.Complete);
        game.Step(120);
        Assert.Equal(2, Waiting);
    }

    /// <summary>
    /// Names are told apart by their case: gems,5 pays 5, while GEMS,1 pays nothing and counts as
    /// an error. The empty part is the other one. Energy,5 is no error.
    /// </summary>
    [Theory]
    [InlineData("gems,5;d,2", 5, 2, 0)]
    [InlineData("gems,-5;d,-1", 0, 0, 0)] // a promise never takes anything away
    [InlineData("Energy,5;;GEMS,1", 0, 0, 2)] // there are cups enough; an empty part, and a thing that nobody knows
    public void APromiseIsKept(string promise, int dew, int things, int errors)
    {
        using var game = Start();
        Give(promise);
        Assert.Equal((dew, things, errors), (Currencies.Premium, Waiting, game.TakeErrors()));
    }

    [Fact]
    public void WhoWantsNoShipsFindsHisPresentsAtHome()
    {
        using var folder = new TemporaryFolder();
        using (Start(folder.Path))
        {
            Game.GoodsShipOn = false;
            Give("d,2");
        }
        // The second run loads what the first one left and must again count 2. A list that was
        // handed out but not cleared would make it 4.
        for (int run = 0; run < 2; run++)
        {
            using var game = Start(folder.Path);
            RewardItem.InitHomeRewardList();
            Game.CurrentLevel!.TakeHomeRewardItemList(isAdReward: false);
            game.Step(60);
            Assert.Equal(2, game.Board.Count('d'));
        }
    }

    /// <summary>
    /// Finds the first ship on the board, or null. Things already destroyed count as false and are
    /// passed over before ShipRoot is read.
    /// </summary>
    static DrawnObject? Ship => DrawnObject.GetAllDrawnObjects().Find(static it => it && it.ShipRoot);

    static void ClosePopup()
    {
        // It does nothing unless the popup is the topmost window, so tests may call it without
        // knowing whether one came.
        if (UIManager.GetLastShowingUI() is FullScreenGoodsShip popup) popup.OnClose();
    }

    /// <summary>Each name joins those before it.</summary>
    [Fact]
    public void TheLastNoticeNamesAllThatIsOnItsWay()
    {
        using var run = new GameRun();
        run.Enter();
        // The first name comes twice in the promise, but the notice must have it once, in the
        // place where it first came.
        Give("Premium_1_Root,2;Mystery_Egg_2,1;Premium_1_Root,1");
        run.Step(90);
        string names = string.Join(", ", new[] { "Premium_1_Root", "Mystery_Egg_2" }.Select(static it => MatchObjectDefinition.GetDefinition(it)!.Name));
        Assert.True(Interface.FindText(Terms.Say("SceneUI/Receive_Reward", names)));
    }

    static int CountShips() => DrawnObject.GetAllDrawnObjects().Count(static it => it && it.ShipRoot);

    /// <summary>
    /// Counts single things on ships, not ships. It can be read right after Give, without a step in
    /// between.
    /// </summary>
    static int Waiting => GoodsShipManager.GetPerfabNameFromGoodsShip().Count;

    static void TapShip() => Ship!.TriggerTapBehavior();

    /// <summary>Some come without a flourish. They lie there until the player taps them.</summary>
    static void Moor(HeadlessGame game)
    {
        // The World kind comes without a popup, so nobody has to close one. The call after it
        // brings the ship onto the board, and the steps let it lie down.
        GoodsShipManager.SendHome([new(GoodsType.Item, "d", 2)], RewardFromType.None, GoodsShipType.World);
        GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        game.Step(150);
    }

    /// <summary>
    /// Takes parts of the form name,count with semicolons between them, and gives them inside
    /// Deal.Close. If the parser returns null, null is passed on as the reward.
    /// </summary>
    static void Give(string promise, RewardFromType from = RewardFromType.None) => Deal.Close(() =>
        RewardItemSystem.GiveReward(new RewardItemSystem.ParseRewardGroup().ParseData(promise)?.groupData, from));

    static HeadlessGame Start(string? folder = null)
    {
        var game = new HeadlessGame(Map, folder, isHome: true);
        // This looks for ships that an earlier game left in the folder, so it has to come after
        // the game has loaded.
        GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        return game;
    }

    /// <summary>It shows what goes home with him, and is no part of the board.</summary>
    [Fact]
    public void WhoeverStaysSeesTheShipForHomeOnlyWhileHeIsAsked()
    {
        using var game = new HeadlessGame("...");
        var ship = GoodsShipManager.CreateShipData(RewardFromType.None, GoodsShipType.InnerUI, generateSortOrderIdx: false);
        ship.CollectToOwnedLevel(Consts.LEVEL_HOME, [.. ShipCollectData.Many("a", 2)]);
        Component_Plume_ModalLevelOptions.ExtraHomeShipData = ship;
        var options = CommonUISystem.Instance.Modal_LevelOptions;
        // The second round shows that closing clears the ship away and that opening again brings
        // one, not two.
        for (int i = 0; i < 2; i++)
        {
            options.Show();
            game.Step(60);
            Assert.Equal(1, ShipsSeen());
            UIManager.Instance.CloseUIPanel(options);
            game.Step(60);
            Assert.Equal(0, ShipsSeen());
        }

        static int ShipsSeen() => UIManager.GetUIParent(UILayer.Tip).GetAll<InnerUIGoodsShip>().Count();
    }
}
