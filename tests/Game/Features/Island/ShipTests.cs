/*
 * Tests the ship that carries things between home and island: nothing gets lost, a trip has a
 * limited length and a price for cutting it short, and the panels and drags around it behave.
 * Visit opens a headless game on either side over the same _folder, so state passes from one visit
 * to the next through the saves, while _passed moves each new game's clock on. The test of the
 * week takes a snapshot after each step, and CountOn counts them afterwards. The last two tests
 * use GameRun to travel between the scenes.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What the ship carries lies on one of the two boards or in one of the two holds, at any moment.</summary>
public sealed class ShipTests : IDisposable
{
    /// <summary>
    /// Six things fit the eight cells at home, and seven days reach both the forgotten day 3 and
    /// the cancelled day 5.
    /// </summary>
    const int Things = 6, Days = 7;

    /// <summary>
    /// xUnit builds a new ShipTests for each test, so the folder and _passed are shared by the
    /// visits of one test but not between tests.
    /// </summary>
    readonly TemporaryFolder _folder = new();
    double _passed;

    public void Dispose() => _folder.Dispose();

    /// <summary>Each day it goes there with as much as there is and back again, and the board over there is too small for all of it. After
    /// each step the game could be killed.</summary>
    [Fact]
    public void AWeekOfSailingLosesNothingAndDoublesNothing()
    {
        var plug = new PulledPlug(_folder);
        using (Visit(isIsland: false))
        {
            for (int i = 0; i < Things; i++) DrawnObject.CreateInFreeCell("x");
            plug.Pull();
        }
        for (int day = 0; day < Days; day++)
            foreach (bool isIsland in (bool[])[false, true])
            {
                // Disposed at the end of each pass, also on continue, before the next game opens
                // the same folder.
                using var game = Visit(isIsland);
                Do(DemonShipManager.RemoveAllItemFromShip);
                if (DemonShipManager.IsOurs && DemonShipManager.IsShipComplete) Do(DemonShipManager.GiveRemainReward);
                if (DemonShipManager.ShipType != ShipTypeID.Idle) continue;
                // With four aboard and one taken out again, three sail. The island has two cells,
                // so one of them must stay in the hold.
                foreach (var thing in OnBoard.Take(4)) Do(() => DemonShipManager.AddItemToShip(thing));
                Do(() => DemonShipManager.RemoveItemFromShip("x"));
                // Goes on to the island on the same day, with the load still in the hold and no
                // time added.
                if (day == 3) continue; // he forgets to send it
                Do(DemonShipManager.StartShip);
                if (day == 5) Do(DemonShipManager.CancelShip);
                // Three hours outlast a trip, which takes two at most. The sum is kept because the
                // next Visit makes a new game and steps its clock by all the time so far.
                _passed += 3 * 60 * 60;
                Clock.Step(3 * 60 * 60);
            }

        // Counted only after the games are closed, since CountOn loads each snapshot into the
        // static DemonShipManager that a running game uses too.
        var counts = plug.Left.ConvertAll(CountOn);
        Assert.All(counts, static count => Assert.Equal(Things, count.AtHome + count.OnBoard + count.OnIsland));
        // Proves that the tight case did occur: both island cells taken and something still
        // aboard. The sums alone would also hold if it never had.
        Assert.Contains(counts, static count => count is { OnIsland: 2, OnBoard: > 0 });

        void Do(Action step)
        {
            step();
            plug.Pull();
        }
    }

    /// <summary>It comes out of the hold right into his hand. Nothing merges while he packs, or his load would change under it.</summary>
    [Fact]
    public void WhatIsPulledOutOfTheHoldMergesOnlyWhenThePanelHasGone()
    {
        using var game = Visit(isIsland: false, ".....\n.aa..\n.....", "a");
        // This is the third a; the other two lie at (1,1) and (2,1).
        Assert.True(DemonShipManager.AddItemToShip(DrawnObject.CreateInFreeCell("a")!));
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip2, TutorStep.Tip_DemonIsland_DemonShip3);
        var panel = (UIPanel_DemonShip)UIManager.Instance.OpenUIPanel(UIPanel_DemonShip.Path)!;
        game.Step(60);
        var slot = Scenes.Components.OfType<UI_DemonShip_Item>().First().PlaceOnScreen;
        Input.Press(slot);
        game.Step(2);
        Input.Move(slot - new Vector2(0, 80));
        game.Step(2);
        // Pulling it away from the slot has already unloaded it, before the finger is lifted.
        Assert.Empty(DemonShipManager.Outgoing);
        var beside = CameraManager.Instance.Camera.ToScreen(Board.Instance.GetCell(3, 1)!.Center);
        Input.Move(beside);
        game.Step(60);
        Input.Release(beside);
        game.Step(150);
        // Three lie side by side and stay three, because the panel is still open.
        Assert.Equal(".....\n.aaa.\n.....", game.Board);
        panel.GoBack();
        game.Step(200);
        Assert.False(UIManager.IsPacking);
        // At (0,1) it lies next to the other two again, so this move makes three in a row with
        // packing over, and they become one b.
        game.Drag((3, 1), (0, 1));
        Assert.Equal("b", string.Concat(game.Board.Where(char.IsLetter)));
    }

    /// <summary>It has never been there, so it brings no greetings from the island.</summary>
    [Fact]
    public void WhatWasCalledBackComesAshoreAtTheFirstTap()
    {
        using var game = Visit(isIsland: false, ".....\n.....", "a");
        Assert.True(DemonShipManager.AddItemToShip(DrawnObject.CreateInFreeCell("a")!));
        DemonShipManager.StartShip();
        DemonShipManager.CancelShip();
        DemonShipManager.ShowRewardPanel();
        // No panel is left open, and the a is back on the board as its only letter.
        Assert.Equal((false, 1), (UIManager.HasUI, game.Board.Count(char.IsLetter)));
    }

    /// <summary>Neither the red frame of land that it came past, nor its card.</summary>
    [Fact]
    public void WhatGoesAboardLeavesNothingBehind()
    {
        using var game = Visit(isIsland: false, ".....\na.:..\n.....", "a");
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip2, TutorStep.Tip_DemonIsland_DemonShip3);
        UIManager.Instance.OpenUIPanel(UIPanel_DemonShip.Path);
        game.Step(60);
        game.Press((0, 1));
        game.Move((2, 1));
        game.Step(20);
        // Both signs have to show first, or their absence at the end would prove nothing.
        Assert.Equal((true, true), Left());
        var hold = Scenes.Components.OfType<UI_DemonShip_Item>().First().PlaceOnScreen;
        Input.Move(hold);
        game.Step(10);
        Input.Release(hold);
        game.Step(60);
        Assert.Single(DemonShipManager.Outgoing);
        Assert.Equal((false, false), Left());

        static (bool Frame, bool Card) Left() =>
            (Board.Instance.AllCells.Any(static cell => cell.HighlightedRed), CommonUISystem.Instance.mainPanel.ObjectInfoBar.Place.SceneObject.GetAll<UIInfoBar>().Any());
    }

    /// <summary>A clock that was ahead keeps nobody waiting, and what was paid for is there at once.</summary>
    [Fact]
    public void NoTripTakesLongerThanTwoHoursWhateverTheClockDoes()
    {
        using var game = Visit(isIsland: false);
        Currencies.Credit(CurrencyID.Premium, 100);
        Assert.True(DemonShipManager.AddItemToShip(DrawnObject.CreateInFreeCell("x")!));
        DemonShipManager.StartShip();
        SetClockBack(TimeSpan.FromHours(5));
        // Without a limit, a trip of two hours would now have seven left. The lower bound makes
        // sure that the ship is still under way.
        Assert.InRange(DemonShipManager.ShippingTimeLeft, 1, 2 * 60 * 60);
        SetClockBack(TimeSpan.FromHours(1));
        Assert.True(DemonShipManager.FastShip(81));
        Assert.True(DemonShipManager.IsShipComplete);

        static void SetClockBack(TimeSpan far)
        {
            Clock.Set(Clock.LocalDate - far);
            // The server time moves along with the local clock, so that both tell the same earlier
            // hour.
            LocalDB.UpdateServerTime(new DateTimeOffset(Clock.UtcDate).ToUnixTimeSeconds());
        }
    }

    /// <summary>
    /// The price has to be worked out at the tap, not when the panel opens. After 115 minutes at
    /// most five of the two hours are left, and only 4 of the 100 Premium are taken.
    /// </summary>
    [Fact]
    public void WhoeverThinksAboutThePriceForLongPaysForTheRestOfTheWay()
    {
        using var game = Visit(isIsland: false);
        Currencies.Credit(CurrencyID.Premium, 100);
        DemonShipManager.StartShip();
        DemonShipManager.ShowGemPanel();
        game.Step(60);
        Clock.Step(115 * 60);
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIPrice>().Single().Button.Tapped!();
        Assert.Equal((96, true), (Currencies.Premium, DemonShipManager.IsShipComplete));
    }

    /// <summary>At home the ship lies far from where one usually looks.</summary>
    [Fact]
    public void TheCrabLeadsToTheShipOnTheOtherSide()
    {
        using var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0));
        ConsoleCommands.OpenIsland();
        run.Enter();
        run.SailToIsland();
        Assert.True(DemonShipManager.AddItemToShip(DrawnObject.CreateInFreeCell("Clock_2")!));
        DemonShipManager.StartShip();
        run.Step(600);
        // Longer than a trip can take, so the ship has arrived before its keeper is tapped.
        Clock.Step(3 * 60 * 60);
        ShipKeeper.Here!.On_GameObject_Tapped();
        run.Step(30);
        Finger.Press("Go there");
        run.Until(static () => Game.IsPlayable && Game.IsAtHome);
        run.Step(600);
        // Here is read again because the scene has changed since the tap. The berth must lie on
        // the screen without anyone moving the camera.
        var place = CameraManager.Instance.Camera.ToScreen(ShipKeeper.Here!.Berth);
        Assert.InRange(place.X, 0, Screen.Width);
        Assert.InRange(place.Y, 0, Screen.Height);

        run.Tap(Scenes.Components.OfType<MarkerRenderer>().Single(static it => it.SceneObject.Name == "ShipBubble").SceneObject.Position.AsVector2());
        run.Until(static () => UIManager.GetLastShowingUI() is UIPanel_DemonShip_ReceiveReward); // its sign answers as it does
    }

    /// <summary>What he has loaded sets sail with him, and takes its usual time.</summary>
    [Fact]
    public void WhoeverGoesAlongLeavesNothingBehind()
    {
        using var run = new GameRun(_folder.Path, now: new(2027, 3, 1, 10, 0, 0));
        ConsoleCommands.OpenIsland();
        run.Enter();
        run.SailToIsland();
        Assert.True(DemonShipManager.AddItemToShip(DrawnObject.CreateInFreeCell("Clock_2")!));
        UIManager.Instance.OpenUIPanel(UIPanel_DemonShip.Path);
        run.Step(60);
        // The test doesn't call StartShip, so the button itself has to send the ship. He is home
        // before his load, which is still under way in the list bound for home.
        Interface.Find("goAlongBtn")!.Tapped!();
        run.Until(static () => Game.IsPlayable && Game.IsAtHome);
        run.Step(300);
        Assert.Equal((ShipTypeID.ToHome, false), (DemonShipManager.ShipType, DemonShipManager.IsShipComplete));
        Assert.Equal(["Clock_2"], DemonShipManager.ToHomeRewardIds);
    }

    /// <summary>
    /// FindAll gives a list of its own, so things can go aboard while a caller walks through it.
    /// This is the playing board; in CountOn the same name means the ship.
    /// </summary>
    static IEnumerable<DrawnObject> OnBoard => DrawnObject.GetAllDrawnObjects().FindAll(static it => it && it.GetPrefabName() == "x");

    /// <summary>
    /// Counts the things in one snapshot. LoadGameState must run before the ship's lists are read,
    /// because they are static and show what was loaded last.
    /// </summary>
    static (int AtHome, int OnBoard, int OnIsland) CountOn(string disk)
    {
        using var saves = QVSyncManagerSQLite.Open(disk);
        saves.LoadGameState();
        return (Landed(Consts.LEVEL_HOME), DemonShipManager.ToHomeRewardIds.Count + DemonShipManager.ToIslandRewardIds.Count, Landed(Consts.LEVEL_ISLAND));

        // Anything other than an x counts for the names in its loot, so a container with three
        // counts as 3. A place without saved data counts as 0.
        static int Landed(string place) => (QVSaveLoad.LoadLevelData(place)?.m_drawnObjectsData ?? [])
            .Sum(static thing => thing.m_prefabName == "x" ? 1 : thing.m_customLootData?.m_lootPrefabNames?.Count ?? 0);
    }

    HeadlessGame Visit(bool isIsland) => Visit(isIsland, isIsland ? ".." : "....\n....", "x");

    /// <param name="traveller">The kind that may travel.</param>
    HeadlessGame Visit(bool isIsland, string board, string traveller)
    {
        var game = new HeadlessGame(board, _folder.Path, isHome: !isIsland, place: isIsland ? Consts.LEVEL_ISLAND : null,
            prepare: level =>
            {
                level.EventType = isIsland ? EventTypeID.DemonIsland : EventTypeID.NONE;
                // Replaces the kind's categories with ShipCoins, so that the ship takes it aboard.
                MatchObjectDefinition.GetDefinition(traveller)!.Categories = [CategoryID.ShipCoins];
            });
        Clock.Step(_passed);
        return game;
    }
}
