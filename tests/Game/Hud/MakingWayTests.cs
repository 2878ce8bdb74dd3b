/*
 * Crowds the screen by moving the view, fitting the window or switching on buttons, and then
 * checks that things, words and buttons don't hide each other. Touch compares two widgets as boxes
 * on the screen, while View.Camera translates between board and screen. Tests that bring a thing
 * to a certain place widen View.bounds first, so that the view may go there. Others follow the
 * pointer, and check who gets a press, a drag or a turn of the wheel where HUD, windows and board
 * overlap.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Nothing that the player wants to touch or read stays below the HUD.</summary>
public class MakingWayTests
{
    /// <summary>
    /// The thing stands at (1, 1), in the middle, with free cells all around it.
    /// </summary>
    const string Meadow = "...\n.a.\n...";

    static CameraManager View => CameraManager.Instance;

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    [Theory]
    [InlineData(3)]
    [InlineData(9)]
    public void TheOutermostLandCanBeBroughtOut(float zoom)
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 34), 34)), isHome: true);
        View.Zoom = zoom;
        foreach (var (x, y) in new[] { (0, 0), (33, 0), (0, 33), (33, 33) })
        {
            // The corner holds the cell's own centre, even if the view is held back by its bounds.
            // So this asks whether the cell is seen, not whether the view got there.
            var corner = View.Position2D = Board.Instance.GetCell(x, y)!.Center;
            game.Step();
            Assert.True(View.IsInSight(corner), $"{x}, {y}");
        }
    }

    /// <summary>The owl speaks below, except where levels stand there.</summary>
    [Fact]
    public void ATipCoversNoLevel()
    {
        using var game = new GameRun();
        game.Enter();
        Assert.True(TellTip() > Screen.Middle.Y);
        UIManager.Instance.OpenUIPanel(ModalDialogDefinition.GetCustomOpenChooseLevelDefine(showAssignLevel: false, showLevelID: ""));
        game.Step(60);
        Assert.True(TellTip() < Screen.Middle.Y);

        float TellTip()
        {
            UI_TutorManager.Instance.ShowTomeTip("Tip_UnlockChest", 0);
            game.Step(20);
            float height = Interface.FindText("One at a time")!.PlaceOnScreen.Y;
            // Hidden again, so that the second call shows the tip anew and it finds its place with
            // the window open.
            UI_TutorManager.Instance.guideTomeTipDlg.Hide();
            return height;
        }
    }

    /// <summary>Their names stand below them.</summary>
    [Fact]
    public void NoticesStandBelowButtonsThatWereFoldedOut()
    {
        const string Words = "So many words that they reach from one side of the screen to the other, or nearly so";
        using var game = new GameRun();
        game.Enter();
        // The banner has its own place at the top, so the test waits until it is gone.
        game.Until(static () => !Hud.IsBannerUp);
        foreach (var button in (UIHudButton[])[Hud.friendBtn, Hud.mailBtn, Hud.saveBtn, Hud.HomeLockBtn]) button.SceneObject.Active = true;
        Hud.InfoldBtn.ForceUnfold();
        Toast.ShowTip(Words);
        game.Step(1);
        // Checked in each frame until the notice is gone, so that it may not cross the button on
        // its way in or out either.
        for (var notice = Interface.FindText(Words)!; notice.SceneObject.ActiveInTree; game.Step(1)) Assert.False(Touch(notice, Hud.friendBtn));
    }

    /// <summary>Everybody sleeps, and his copy has just arrived.</summary>
    [Theory]
    [InlineData(1920, 1080, true)]
    [InlineData(1920, 1080, false)]
    [InlineData(800, 600, true)]
    [InlineData(800, 600, false)]
    public void NoticesStandBelowAdvice(int width, int height, bool isNoticeFirst)
    {
        const string Advice = "Everybody needs a nap. There's work elsewhere.", Words = "A copy of your town is in the drawer now. The town itself didn't notice.";
        using var game = new GameRun();
        game.Enter();
        Screen.Fit(new(width, height));
        game.Until(static () => !Hud.IsBannerUp);
        Hud.Headline_Text.Text = Advice;
        // Runs twice, once for each of the two, in the order that the row asks for. Whichever
        // comes second has to respect what is already there.
        foreach (bool isNotice in (bool[])[isNoticeFirst, !isNoticeFirst])
        {
            if (isNotice) Toast.ShowTip(Words);
            else Hud.Headline_TipTransitioner.Show();
            game.Step(20);
        }
        var notice = Interface.FindText(Words)!;
        // What surrounds the words is compared, not the words alone, and for a whole second, as
        // either may still be moving.
        for (int frame = 0; frame < Clock.Rate; frame++, game.Step(1)) Assert.False(Touch(notice.Around!, Hud.Headline_Text.Around!));
    }

    /// <summary>They go up where they would hide the thing itself.</summary>
    [Fact]
    public void TheWordsAboutAThingCanBeRead()
    {
        const string Words = "Nothing to see here, and much to read, all the same";
        using var game = new HeadlessGame(Meadow, isHome: true);
        var thing = Board.Instance.GetCell(1, 1)!.Occupant!;
        View.bounds = new(default, new(1000));
        // Moves the view so that the thing appears 90 above the lower edge. If that place shows
        // (5, 2) and the thing is at (1, 1), the view goes by (-4, -1), and the place then shows
        // (1, 1).
        View.Position2D += thing.Position2D - View.Camera.ToWorld(new(Screen.Middle.X, Screen.Height - 90));
        game.Until(static () => !Hud.IsBannerUp);
        Hud.ObjectInfoBar.ShowFor(thing);
        Toast.ShowTip(Words);
        // Pointing at the counter brings a second text to the top, where the bar has to go as
        // well.
        Input.Move(Hud.Bar_Premium.PlaceOnScreen);
        game.Step(40);
        Assert.True(Hud.ObjectInfoBar.Place.PlaceOnScreen.Y < Screen.Middle.Y);
        foreach (string words in (string[])[Words, Terms.Find("HUD/AboutDew")]) Assert.False(Touch(Interface.FindText(words)!.Around!, Hud.ObjectInfoBar.Place), words);
    }

    /// <summary>In German, the last name is wider than its button, and a ring may close around that beside it.</summary>
    [Fact]
    public void NamesThatWereFoldedOutEndBeforeTheOffers()
    {
        using var game = new GameRun();
        game.Enter();
        LanguageManager.CurrentLangaugeCode = "de";
        Hud.HomeLockBtn.SceneObject.Active = true;
        // The offers are looked for among inactive objects too, and each is made known before it
        // is switched on, so that the shelf is well filled.
        foreach (var offer in Hud.OfferShelf.SceneObject.GetAll<HudFeature>(inactive: true).Take(20))
        {
            Acquaintance.Make(offer.GetType().Name);
            offer.SceneObject.Active = true;
        }
        Hud.InfoldBtn.ForceUnfold();
        game.Step(60);
        var name = Interface.FindText(Hud.HomeLockBtn.Caption)!;
        var offers = Hud.OfferShelf.SceneObject.GetAll<UIHudButton>().ToArray();
        // Without any offers, the check below would pass without having tested anything.
        Assert.NotEmpty(offers);
        // A box is given by its middle and its full size, so twice the distance leaves room for
        // one on either side of the name.
        var room = new Bounds(name.PlaceOnScreen, name.Size + new Vector2(2 * Tokens.Near, 0));
        Assert.DoesNotContain(offers, offer => room.Intersects(new(offer.PlaceOnScreen, offer.Size)));
    }

    /// <summary>In a narrow window, the purse takes the line in which they would come out. And what a counter says fits in.</summary>
    [Theory]
    [InlineData(900, 1300)]
    [InlineData(1080, 1440)]
    [InlineData(1920, 1080)]
    [InlineData(800, 1200, 3)]
    public void NothingLiesOverButtonsThatWereFoldedOut(int width, int height, int count = 4)
    {
        using var game = new GameRun();
        game.Enter();
        Screen.Fit(new(width, height));
        // With a count of 3, the last button, saveBtn, is left out and switched off below, so a
        // shorter menu is tried as well.
        UIHudButton[] all = [Hud.friendBtn, Hud.mailBtn, Hud.HomeLockBtn, Hud.saveBtn], menu = all[..count];
        foreach (var button in all) button.SceneObject.Active = menu.Contains(button);
        Widget[] purse = [Hud.Bar_Coins, Hud.Bar_Premium, Hud.Bar_Energy, Hud.Obj_PointsArea];
        foreach (var bar in purse) bar.SceneObject.Active = true;
        Hud.InfoldBtn.ForceUnfold();
        game.Step(30);
        Assert.All(menu, button => Assert.DoesNotContain(purse, bar => Touch(button, bar)));

        LanguageManager.CurrentLangaugeCode = "de";
        Input.Move(Hud.Obj_PointsArea.PlaceOnScreen);
        game.Step(60);
        var hint = Interface.FindText(Terms.Find("HUD/AboutPoints"))!;
        // The place is the middle of the hint, so it must keep half its width from both sides.
        // German is set before the pointer comes, so the hint is written in it.
        Assert.InRange(hint.PlaceOnScreen.X, hint.Size.X / 2, Screen.Width - hint.Size.X / 2);
    }

    [Fact]
    public void TheWordOnTheShopLeavesTheButtonsOverItFree()
    {
        using var game = new GameRun();
        game.Enter();
        Hud.UberShopButton.SceneObject.Active = Hud.mergeAssistantBtn.SceneObject.Active = true;
        Component_Plume_ShopButton.ShowMainPanelShopArrow(isMaxCoinOnly: false, isFullCoin: true);
        game.Step(60);
        // A banner that isn't shown would touch nothing, so it is first made sure that it is
        // there.
        Assert.True(Hud.Label_SpendBanner.SceneObject.ActiveInTree);
        Assert.False(Touch(Hud.Label_SpendBanner.Around!, Hud.OfferShelf));
    }

    /// <summary>In Spanish, the drawer pushed its first word off the screen. That was "No". In narrow windows, it left room for a single letter.</summary>
    [Theory]
    [InlineData(800, 600)]
    [InlineData(800, 1200)]
    [InlineData(960, 1040)]
    [InlineData(1920, 1080)]
    public void ANoticeIsReadWhileTheDrawerIsOpen(int width, int height)
    {
        const string Words = "No hay céntimos suficientes. Hace un minuto estaban aquí.";
        using var game = new GameRun();
        game.Enter();
        Screen.Fit(new(width, height));
        foreach (var offer in Hud.OfferShelf.SceneObject.GetAll<HudFeature>(inactive: true).Take(20))
        {
            Acquaintance.Make(offer.GetType().Name);
            offer.SceneObject.Active = true;
        }
        Hud.OfferShelf.IsOpen = true;
        Toast.ShowTip(Words);
        game.Step(30);
        var notice = Interface.FindText(Words)!;
        // A notice that ends above the shelf may use the whole width; beside it, only what the
        // drawer leaves. At a width of 800, a reach of 300 and a notice 400 wide, its middle may
        // lie from 200 to 600 above, but only from 200 to 300 beside.
        bool isAbove = notice.PlaceOnScreen.Y + notice.Size.Y / 2 < Hud.OfferShelf.Top;
        Assert.InRange(notice.PlaceOnScreen.X, notice.Size.X / 2, Screen.Width - (isAbove ? 0 : Hud.OfferShelf.Reach) - notice.Size.X / 2);
        // A notice squeezed into a narrow column would stay on the screen and still be unreadable,
        // so it must be at least twice as wide as high.
        Assert.InRange(notice.Size.X, 2 * notice.Size.Y, float.PositiveInfinity);
    }

    /// <summary>
    /// Places are the middles of widgets, and sizes are full ones, both in units of the screen.
    /// </summary>
    static bool Touch(Widget one, Widget other) => new Bounds(one.PlaceOnScreen, one.Size).Intersects(new(other.PlaceOnScreen, other.Size));

    /// <summary>Half a word beside a button would look like a part of it.</summary>
    [Fact]
    public void SignsDontSlipBelowButtons()
    {
        using var game = new HeadlessGame(Meadow);
        var thing = Board.Instance.GetCell(1, 1)!.Occupant!;
        thing.SetLabel("For you");
        var words = thing.ObjectLabel!.Words;
        Assert.Equal(0, AlphaAt(Hud.settingBtn.PlaceOnScreen));
        Assert.Equal(1, AlphaAt(Screen.Middle));
        Hud.SceneObject.Active = false;
        // At the same place, but without the HUD, the words are back. So it is the button that
        // hides them, and not the place.
        Assert.Equal(1, AlphaAt(Hud.settingBtn.PlaceOnScreen));

        float AlphaAt(Vector2 place)
        {
            View.bounds = new(default, new(1000));
            // Goes by the words and not by the thing below them, so that the words themselves come
            // to lie at the place.
            View.Position2D += words.SceneObject.Position.AsVector2() - View.Camera.ToWorld(place);
            game.Step(2);
            return words.Alpha;
        }
    }

    /// <summary>A chain of merges leaves its parcel anywhere. Words over a thing that can't be seen go with it.</summary>
    [Theory]
    [InlineData(-10, true)]
    [InlineData(400, false)]
    public void WordsAtTheSideOfTheScreenArentCutOff(float beyond, bool areWhole)
    {
        using var game = new HeadlessGame(Meadow);
        var thing = Board.Instance.GetCell(1, 1)!.Occupant!;
        thing.SetLabel("Chain reaction!");
        View.bounds = new(default, new(1000));
        // With -10 the thing is still just on the screen, and its words must be moved inwards.
        // With 400 it is far beyond the right side, and they must stay out there with it.
        View.Position2D += thing.Position2D - View.Camera.ToWorld(new(Screen.Width + beyond, Screen.Middle.Y));
        game.Step(2);
        var words = thing.ObjectLabel!.Words;
        // The size of words on the board is in units of the board, so it takes the zoom to find
        // their right end on the screen.
        float right = View.Camera.ToScreen(words.SceneObject.Position.AsVector2()).X + words.Size.X / 2 * View.Camera.Zoom;
        Assert.Equal(areWhole, right < Screen.Width);
    }

    /// <summary>What a thing at the edge has to say is read beside the button, whichever way is shorter. And its arrow stands over its words.</summary>
    [Fact]
    public void WordsOverTheBoardComeOutFromBelowButtons()
    {
        using var game = new HeadlessGame(Meadow);
        Hud.btn_Level_Exit.SceneObject.Active = true;
        game.Step(2);
        foreach (var button in (Widget[])[Hud.settingBtn, Hud.Bar_Coins, Hud.btn_Level_Exit])
        {
            // Slightly off the middle of the button, so that one way out is shorter than the
            // other. Place and size are in units of the board, as KeepClear takes them.
            var (place, size) = (View.Camera.ToWorld(button.PlaceOnScreen + new Vector2(20, 10)), new Vector2(2.5f, .5f));
            var free = View.Camera.ToScreen(UIPanel_MainPanel.KeepClear(place, size));
            // Two are taken off the size, so that words which just meet the button don't count as
            // lying below it.
            Assert.False(new Bounds(free, size * View.Camera.Zoom - new Vector2(2)).Intersects(new(button.PlaceOnScreen, button.Size)), button.Name);
        }
        var thing = Board.Instance.GetCell(1, 1)!.Occupant!;
        thing.AddTapArrowObstacle(liveTime: -1, arrowOffset: 0);
        float bare = thing.m_tapArrow!.LocalPosition.Y;
        thing.SetLabel("Chain reaction!");
        // The arrow rises by exactly the height of the words, and it must come back to its old
        // height once they are cleared.
        Assert.Equal(thing.ObjectLabel!.Words.Size.Y, thing.m_tapArrow.LocalPosition.Y - bare, .001f);
        thing.ClearLabel();
        Assert.Equal(bare, thing.m_tapArrow.LocalPosition.Y);
    }

    [Fact]
    public void ButtonsLetThroughWhatIsDraggedThere()
    {
        using var game = new HeadlessGame(Meadow);
        var (button, picture) = (Hud.settingBtn.PlaceOnScreen, Hud.settingBtn.Around!);
        View.isLocked = true;
        game.Press((1, 1));
        Input.Move(button);
        game.Step(30);
        // Faint enough to see through, but not gone. It must be whole again after the release.
        Assert.InRange(picture.Alpha, .1f, .5f);
        Input.Release(button);
        game.Step(30);
        Assert.Equal(1, picture.Alpha);
    }

    [Fact]
    public void TheWheelZoomsOverTheHudButNotOverPanels()
    {
        using var game = new HeadlessGame(Meadow);
        Input.Move(Hud.settingBtn.PlaceOnScreen);
        game.Step(2);
        Assert.True(Zooms());

        UIManager.Show(Modal_Settings.Path);
        game.Step(60);
        Assert.False(Zooms());

        bool Zooms()
        {
            // Any change counts. At the end of its range the zoom couldn't change, so there must
            // be room left in the direction of this turn.
            float before = View.Zoom;
            Input.Turn(1);
            game.Step();
            return View.Zoom != before;
        }
    }

    [Fact]
    public void WhatLiesBelowAButtonCanBeDraggedOut()
    {
        using var game = new HeadlessGame(Meadow);
        var (button, thing) = (Hud.settingBtn.PlaceOnScreen, Board.Instance.GetCell(1, 1)!.Occupant!);
        View.bounds = new(default, new(1000));
        View.Position2D += thing.DrawnCenter - View.Camera.ToWorld(button);
        game.Step(2);
        Input.Press(button);
        game.Step(2);
        // The finger goes in three steps, with frames between them, so that it is seen as a drag
        // that begins on the button and leaves it.
        foreach (float way in (float[])[.3f, .6f, 1])
        {
            Input.Move(Vector2.Lerp(button, Screen.Middle, way));
            game.Step(2);
        }
        Assert.True(MasterObjectMover.Instance.IsDragObject(thing));
        Input.Release(Screen.Middle);
        game.Step(30);
        // The press began on the settings button, but as it became a drag, its release must not
        // open the window.
        Assert.False(UIManager.HasUI);
    }

    /// <summary>Whoever closes a window and takes a thing at once presses on what is left of the window.</summary>
    [Fact]
    public void AThingBehindAPanelThatIsJustClosingCanBeDragged()
    {
        using var game = new HeadlessGame(Meadow);
        UIManager.Show(Modal_Settings.Path);
        game.Step(60);
        UIManager.Instance.CloseAllUI();
        // Only three frames, so that the window is still on its way out when the press comes.
        game.Step(3);
        game.Press((1, 1));
        Assert.True(Pointer.HasPress);
        game.Move((2, 1));
        game.Step(30);
        game.Lift((2, 1));
        game.Step(30);
        Assert.Equal("...\n..a\n...", game.Board);
    }

    [Fact]
    public void PraiseForAChainOfMergesGoesAfterAWhile()
    {
        // The a from (0, 0) joins the two in the row above, and what they become lies beside the
        // two b, so that one move sets off a second merge.
        using var game = new HeadlessGame("aa..:\na.bb.");
        // The chain leaves something by this name, which needs a definition to be created, so it
        // borrows that of l.
        MatchObjectDefinition.Definitions["Life_Particle_1_Root"] = MatchObjectDefinition.Definitions["l"];
        game.Drag((0, 0), (1, 0));
        var parcel = DrawnObject.GetAllDrawnObjects().Single(static it => it.GetPrefabName() == "Loot_Orb_1_Root");
        Assert.True(parcel.ObjectLabel);
        game.Step(300);
        Assert.False(parcel.ObjectLabel);
    }
}
