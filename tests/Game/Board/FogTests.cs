/*
 * Checks how fog is lifted by power, a key or a purchase, what lies below it afterwards, and what
 * becomes of it when the game ends halfway. In the text of a board ? is fog of group A, ! of group
 * B and % the fog behind a keyhole. The board that is read back leaves out squares in fog, so its
 * lines grow as land is cleared. Rows count from the bottom. Power is a running total that is not
 * used up: group A lifts at 2 and group B at 3, and at home it flies to the fog by itself unless
 * something holds it up.
 */
namespace Corvalis.Brambleton.Tests;

public class FogTests
{
    const string Bank = "..??!\n..??!";

    /// <summary>So much land that fog at its end is out of sight.</summary>
    static readonly string Way = new('.', 30);

    static FogMap Fog => Board.Instance.m_fogMap;

    [Fact]
    public void AreasOfferThemselvesOneAfterTheOther()
    {
        using var game = new HeadlessGame(Bank);
        // Only the first area is on offer while it stands before the second.
        Assert.Equal([true, false], Fog.FogAreas.Values.Select(area => area.IsFogAreaVisibility));
    }

    [Fact]
    public void ATapLiftsFogThatIsPaidForAndWhatItHidIsThere()
    {
        using var game = new HeadlessGame(Bank);
        // There is no power yet, so the tap lifts nothing and opens the panel instead.
        Fog.FogAreas[FogGroupID.A].Tapped();
        game.Step(60);
        Assert.Equal("..\n..", game.Board);
        Assert.IsType<GoalFog_InfoPanel>(UIManager.GetLastShowingUI());
        UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);

        // Enough for both areas, yet each one still waits for its own tap here, as this is not the
        // home.
        DrawnObject.CheatDragonPowerTo(3);
        Fog.FogAreas[FogGroupID.A].Tapped();
        game.Step(60);
        Assert.Equal("....\n....", game.Board);
        // Four columns by two rows: the land from below the fog is alive and empty.
        Assert.Equal(8, Board.Instance.EmptyLivingCells.Count);

        Fog.FogAreas[FogGroupID.B].Tapped();
        game.Step(60);
        Assert.Equal("....a\n....a", game.Board);
        Assert.Empty(Fog.FogAreas);
    }

    [Fact]
    public void FogAnswersWhereverItIsTapped()
    {
        using var game = new HeadlessGame("..??!\n..??!", isHome: true);
        // This square belongs to group B. The answer is a line of text with the number group A
        // asks for, and no panel.
        game.Tap((4, 0)); // another one goes first
        game.Step(30);
        Assert.False(UIManager.HasUI);
        Assert.True(Interface.FindText(Terms.Say("Board/FogInTurn", Fog.FogAreas[FogGroupID.A].m_fogGoal!.TimesToComplete)));
        game.Tap((2, 0));
        game.Step(30);
        Assert.IsType<GoalFog_InfoPanel>(UIManager.GetLastShowingUI());
    }

    [Fact]
    public void AKeyholeTakesOnlyItsKeyWhichLiftsTheFog()
    {
        using var game = new HeadlessGame("b.k.%\na...%");
        // (0, 1) is the b in the upper line. The keyhole refuses it, and it stays where it was.
        game.Drag((0, 1), (2, 1));
        Assert.Equal("b...\na...", game.Board);
        // (0, 0) is the a. It fits, and the column behind the keyhole becomes part of the board.
        game.Drag((0, 0), (2, 1));
        Assert.Equal("b.a..\n.....", game.Board);
    }

    [Fact]
    public void AKeyThatWasOnItsWayWhenTheGameEndedStillFits()
    {
        // Without the a, so that an a in the second game can only have come from the save.
        const string Locked = "b.k.%\n....%";
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame("b.k.%\na...%", folder.Path))
        {
            game.Press((0, 0));
            game.Move((2, 1));
            game.Step(30);
            game.Lift((2, 1));
            // Saved with no frame after the finger let go, while the key has neither arrived nor
            // opened anything.
            QVSaveLoad.AutoSaveLevel();
        }
        using var again = new HeadlessGame(Locked, folder.Path);
        // The key lies just below the keyhole, free to be used again.
        Assert.Equal("b...\n..a.", again.Board);
        again.Drag((2, 0), (2, 1));
        Assert.Equal("b.a..\n.....", again.Board);
    }

    [Fact]
    public void LiftedFogAndWokenLandStayAsTheyAre()
    {
        using var folder = new TemporaryFolder();
        string before;
        using (var game = new HeadlessGame("..??!\n:.??!", folder.Path))
        {
            DrawnObject.CheatDragonPowerTo(2);
            Fog.FogAreas[FogGroupID.A].Tapped();
            // The dead square in the lower left corner is healed, so that the save has to keep
            // woken land as well as lifted fog.
            Board.Instance.GetCell(0, 0)!.TryInstantHeal();
            game.Step(60);
            before = game.Board;
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var again = new HeadlessGame("..??!\n:.??!", folder.Path);
        Assert.Equal("....\n....", before);
        Assert.Equal(before, again.Board);
        // Not only is the land clear, its area is gone too and can't ask for power again.
        Assert.Equal([FogGroupID.B], Fog.FogAreas.Keys);
    }

    /// <summary>He has left before it did.</summary>
    [Fact]
    public void FogThatThePlayerHasPowerForLiftsWhenHeComesHome()
    {
        using var game = new HeadlessGame(Bank, isHome: true);
        // Set without telling anyone, so the game has to notice by itself that the fog can go.
        DrawnObject.TotalDragonPower = 2;
        game.Step(600);
        Assert.Equal("....\n....", game.Board);
    }

    /// <summary>A price would stand over land that is clear already, for as long as a lesson or a panel keeps new power from flying.</summary>
    [Fact]
    public void FogThatWasLiftingWhenTheGameEndedAsksForNothingMore()
    {
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame(Bank, folder.Path, isHome: true))
        {
            DrawnObject.TotalDragonPower = 2;
            GoalManager.DragonPowerChanged();
            Fog.FogAreas[FogGroupID.A].Unfog();
            game.Step();
            // Four squares were clear from the start, so exactly one of the four in fog has gone
            // and the save catches the area halfway.
            Assert.Equal(5, game.Board.Count('.'));
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var again = new HeadlessGame(Bank, folder.Path, isHome: true);
        DrawnObject.TotalDragonPower = 2;
        // The panel would hold back new power. The area must go on lifting nonetheless, which
        // shows that it was saved as lifting.
        UIManager.Show(Modal_Settings.Path);
        again.Step(60);
        Assert.True(Fog.FogAreas[FogGroupID.A].IsLifting);
        UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
        again.Step(60);
        Assert.Equal("....\n....", again.Board);
    }

    /// <summary>Whoever has paid for land and leaves before its fog is gone finds it all open, and pays no second time.</summary>
    [Fact]
    public void LandIsBoughtOnceAndForAll()
    {
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame(Bank, folder.Path, isHome: true))
        {
            var land = OfferLand(price: 60);
            // One short of the price, so nothing is sold.
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 59, allowOverflowOfCap: true);
            Assert.False(land.TryBuy());
            UIManager.Instance.CloseAllUI(progressCB: false, isUseTween: false);
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, allowOverflowOfCap: true);
            Assert.True(land.TryBuy());
            // Already sold. Had it been charged twice, the 40 left over from 100 below would not
            // be there.
            Assert.False(land.TryBuy());
            game.Step();
            Assert.Equal((5, 40), (game.Board.Count(square => square == '.'), Currencies.Premium));
            QVSaveLoad.AutoSaveLevel();
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var again = new HeadlessGame(Bank, folder.Path, isHome: true);
        // The offer is made by hand and has to be repeated in the new game, but nobody buys here:
        // the land must open because of the first purchase.
        OfferLand(price: 60);
        again.Step(120);
        Assert.Equal("....\n....", again.Board);
    }

    /// <summary>He sees what he would pay for. His tasks send him elsewhere for it.</summary>
    [Fact]
    public void LandForSaleShinesThroughItsFogOnceItCanBeBought()
    {
        using var run = new GameRun();
        run.Enter();
        Assert.Empty(Thin());
        DrawnObject.TotalDragonPower = 1;
        GoalManager.DragonPowerChanged();
        Assert.Equal([FogGroupID.M3, FogGroupID.N3, FogGroupID.O3, FogGroupID.X3, FogGroupID.Y3], Thin());

        // Looks through the squares of one area for the first thing hidden there, whatever the map
        // holds.
        string hidden = Fog.FogAreas[FogGroupID.M3].Fog.Select(static it => Board.Instance.m_mapData[MapTileLayerID.Entities, it.X, it.Y]?.Definition).First(static it => it is not null)!.PrefabName;
        // A search for something that lies in fog for sale must not put an arrow on any fog.
        GoalSearch.Begin(new() { GoalType = GameActionTypeID.Have, PrefabName = hidden }, isTask: false);
        run.Step(30);
        Assert.DoesNotContain(Fog.FogAreas.Values, static it => it.SceneObject.Find("TapArrow_Root"));

        static IEnumerable<FogGroupID> Thin() => Fog.FogAreas.Values.Where(static it => it.IsThin).Select(static it => it.m_fogGroup).Order();
    }

    static Component_FogArea OfferLand(int price)
    {
        // Turns group A into land for sale. Its goal is marked as completed, so that only the
        // price is left to be met.
        var land = Fog.FogAreas[FogGroupID.A];
        (land.m_fogGoal!.GoalType, land.m_fogGoal.SkipCostGems, land.m_fogGoal.m_completed) = (GameActionTypeID.GemLand1, price, true);
        return land;
    }

    /// <summary>At home power flies to the fog, and what one area doesn't need flies on to the next. Where the player sees it, he goes on playing.</summary>
    [Theory]
    [InlineData(1, "..\n..")]
    [InlineData(2, "....\n....")]
    [InlineData(3, "....a\n....a")]
    public void AtHomeNewPowerLiftsFogByItself(int power, string after)
    {
        using var game = new HeadlessGame(Bank, isHome: true);
        Gain(power);
        // Checked in every frame, as a short block in between would be gone by the end.
        for (int i = 0; i < 300; i++)
        {
            game.Step();
            Assert.False(CommonUISystem.Instance.InputBlock || CommonUISystem.Instance.mainPanel.IsMainPanelHide);
        }
        Assert.Equal((after, 0), (game.Board, Game.CurFlyDragonPowerIconCount));
    }

    /// <summary>He is shown what he has won, and may look around there, whatever he has been doing before.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FogOutOfSightTakesThePlayerAlongForThreeSecondsAtMost(bool wasPlaying)
    {
        using var game = new HeadlessGame($"..??{Way}!", isHome: true);
        // Kept now, because the area is no longer in the list once it has lifted.
        var land = Fog.FogAreas[FogGroupID.A].DragonPowerIcon;
        // Asks for more than the 5 to come, so only group A lifts and the rest can be counted.
        Fog.FogAreas[FogGroupID.B].m_fogGoal!.TimesToComplete = 10;
        if (wasPlaying) game.Tap((2 + Way.Length / 2, 0));
        // Five seconds without a touch, after which he no longer counts as playing.
        game.Step(5 * Clock.Rate);
        Gain(5);
        game.Step(60);
        Assert.True(Game.IsFlyDragonToUnFog);
        int frames = 60;
        // Goes on from the 60 frames already stepped, and counts the whole time since the power
        // came.
        for (; Game.IsFlyDragonToUnFog; game.Step()) frames++;
        Assert.InRange(frames, 60, 3 * Clock.Rate);
        Assert.Equal(($"....{Way}", false), (game.Board, CommonUISystem.Instance.InputBlock));
        var view = CameraManager.Instance.Position2D;
        game.Step(10 * Clock.Rate);
        // Ten seconds later the view is still at the new land. It doesn't fly back.
        Assert.Equal((true, view), (CameraManager.Instance.IsInSight(land), CameraManager.Instance.Position2D));
        Assert.Equal(5, Fog.FogAreas[FogGroupID.B].m_fogGoal!.TimesDoneSoFar);
    }

    /// <summary>He taps the board every second, far from the fog. It goes without him, and he hears of it when there is land to see.</summary>
    [Fact]
    public void WhoeverPlaysOnKeepsHisView()
    {
        using var game = new HeadlessGame($"..??{Way}!", isHome: true);
        Fog.FogAreas[FogGroupID.B].m_fogGoal!.TimesToComplete = 10;
        var view = CameraManager.Instance.Position2D;
        // Remembers whether the fog was still there when the message was first seen. It has to end
        // up false: true means told too early, and null, which fails as well, not told at all.
        bool? fogWhenTold = null;
        game.Tap((1, 0));
        Gain(5);
        for (int second = 0; second < 90; second++)
        {
            game.Tap((1, 0));
            for (int i = 0; i < Clock.Rate; i++)
            {
                game.Step();
                if (Interface.FindText(Terms.Find("UI/Fog/Gone")) != null) fogWhenTold ??= Fog.FogAreas.ContainsKey(FogGroupID.A);
            }
            Assert.Equal((view, false), (CameraManager.Instance.Position2D, Game.IsFlyDragonToUnFog));
        }
        Assert.False(fogWhenTold);
    }

    /// <summary>He has tapped something, and reads what it is. His view stays with it for a while.</summary>
    [Fact]
    public void WhoeverLooksAtSomethingIsNotTakenToTheFog()
    {
        using var game = new HeadlessGame($"a.??{Way}", isHome: true);
        game.Tap((0, 0));
        Gain(5);
        // Nothing may happen for four and a half seconds after the tap.
        for (int i = 0; i < 4.5 * Clock.Rate; i++)
        {
            game.Step();
            Assert.False(Game.IsFlyDragonToUnFog);
        }
        game.Step(5 * Clock.Rate);
        // The flight may have come and gone within these five seconds, so lifted fog counts as
        // well.
        Assert.True(Game.IsFlyDragonToUnFog || !Fog.FogAreas.ContainsKey(FogGroupID.A));
    }

    /// <summary>He reaches for something just as the view flies off. When it is his again, other things lie below his finger, and stay where they are.</summary>
    [Fact]
    public void AFlightPutsNothingIntoHisHand()
    {
        const string Row = "a..a..a..a..a..a..a..a..a..a..a..a.";
        using var game = new HeadlessGame($"{Row}??", isHome: true);
        Gain(5);
        game.Step(60);
        Assert.True(Game.IsFlyDragonToUnFog);
        // Pressed in the middle of the flight, then moved far enough for a drag.
        Input.Press(Screen.Size / 2);
        game.Step(4);
        Input.Move(Screen.Size * .55f);
        game.Step(300);
        // The finger is still down when the flight ends, and must not have picked up what lies
        // there now.
        Assert.False(Game.IsFlyDragonToUnFog || MasterObjectMover.IsDraggingObject());
        Input.Release(Input.Pointer);
        game.Step(150);
        Assert.Equal(Row, game.Board[..Row.Length]);
        // A fresh drag works again, so his hand was only kept empty for that one touch.
        game.Drag((3, 0), (4, 0));
        Assert.Equal("a...a.", game.Board[..6]);
    }

    /// <summary>What he has in his hand while fog goes, and what he makes of it, is still his.</summary>
    [Fact]
    public void ThePlayerMergesOnWhileFogLifts()
    {
        using var game = new HeadlessGame("aa..a??\n.....??", isHome: true);
        Gain(2);
        game.Step(60);
        Assert.Equal(1, Game.CurFlyDragonPowerIconCount);
        // The a at the right of the upper line is taken before the fog has gone and let go beside
        // the other two afterwards.
        game.Press((4, 1));
        game.Move((2, 1));
        game.Step(200);
        Assert.Empty(Fog.FogAreas);
        game.Lift((2, 1));
        game.Step(150);
        Assert.Equal(1, game.Board.Count('b'));
        // Seven by two squares are 14, and the three a's have become one b, so 13 are empty.
        Assert.Equal(13, game.Board.Count('.'));
    }

    /// <summary>He has just got the view back, and wants to play.</summary>
    [Theory]
    [InlineData(false, "")]
    [InlineData(true, "a")]
    public void SoonAfterAFlightTheNextFogWaitsUnlessThePlayerTapsIt(bool taps, string soon)
    {
        using var game = new HeadlessGame($"..??{Way}!", isHome: true);
        Gain(2);
        // The first flight is over by now, and the last area needs just one more.
        game.Step(1200);
        Gain(1);
        Assert.True(CommonUISystem.Instance.mainPanel.GoalContainer.StarTally_Obj.SceneObject.Active); // only the very first fog comes before it
        if (taps) Fog.FogAreas[FogGroupID.B].Tapped();
        game.Step(600);
        Assert.Equal(($"....{Way}{soon}", false), (game.Board, Game.IsFlyDragonToUnFog));
        // Left alone, the waiting power flies in the end without a tap.
        game.Step(3600);
        Assert.Equal(($"....{Way}a", 0, false), (game.Board, Game.CurWaitInQueueFlyPower, Game.IsFlyDragonToUnFog));
    }

    static void Gain(int power)
    {
        // The total goes up first, because the two calls after it go by what has been reached.
        DrawnObject.TotalDragonPower += power;
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, power);
        GoalManager.DragonPowerChanged();
    }

    /// <summary>While the fog lifts, no panel can be touched, so none may keep it from lifting.</summary>
    [Fact]
    public void APanelThatComesWhileFogLiftsCanBeClosedAfterwards()
    {
        using var game = new HeadlessGame($"..??{Way}", isHome: true);
        Gain(2);
        game.Step(60);
        Assert.True(Game.IsFlyDragonToUnFog);
        // Opened in the middle of the flight. Afterwards the fog must be gone and input free
        // again.
        UIManager.Show(Modal_Settings.Path);
        game.Step(1200);
        Assert.Equal(($"....{Way}", false), (game.Board, CommonUISystem.Instance.InputBlock));
    }

    /// <summary>He comes home to a panel, and what he has brought along lifts the fog that his power was enough for already.</summary>
    [Fact]
    public void PowerThatCameBehindAPanelDoesntKeepTheFogWaiting()
    {
        using var game = new HeadlessGame(Bank, isHome: true);
        UIManager.Show(Modal_Settings.Path);
        game.Step(60);
        DrawnObject.TotalDragonPower = 2;
        Fog.FogAreas[FogGroupID.A].m_fogGoal!.m_completed = true;
        // Both calls come while the panel is open: one for the power he came home with, one for
        // what he has just gained. Closing the panel has to set off whatever they left waiting.
        Game.CheckToUnfogInHomeAreaOnEnterHome();
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, 1);
        UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI());
        game.Step(1800);
        Assert.Equal(("....\n....", false, false), (game.Board, Game.IsFlyDragonToUnFog, CommonUISystem.Instance.InputBlock));
    }

    /// <summary>Nobody would see it fly behind a panel.</summary>
    [Fact]
    public void PowerThatIsGainedBehindAPanelWaitsAndFliesInOneGo()
    {
        using var game = new HeadlessGame(Bank, isHome: true);
        UIManager.Instance.OpenUIPanel(GoalFog_InfoPanel.Path);
        foreach (int power in new[] { 2, 3 })
        {
            DrawnObject.TotalDragonPower = power;
            // The totals are 2 and 3, so 2 and then 1 are gained.
            Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, power == 2 ? 2 : 1);
        }
        game.Step(120);
        // All 3 wait together, and none has set off.
        Assert.Equal((3, 0, "..\n.."), (Game.CurWaitInQueueFlyPower, Game.CurFlyDragonPowerIconCount, game.Board));
        UIManager.Instance.CloseAllUI(progressCB: true, isUseTween: false);
        game.Step(1200);
        Assert.Equal("....a\n....a", game.Board);
    }
}
