/*
 * Plays short scenes in a headless game and reads from the HUD what is shown, where it stands and
 * when it goes. Each test starts its own game first, because Hud asks for the current main panel
 * every time. Then it sets the wallet, the levels or the buttons, lets frames pass and looks. The
 * numbers of frames belong to what is tested: some let an animation end, others cut into it on
 * purpose. Visit takes the player to a kind of place by opening a level made for it.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What the player sees around the board: in which place, and how it counts.</summary>
public class HudTests
{
    const string Field = "...\n...\n...";

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>A gain is counted slowly, a price fast; near the end it goes one by one.</summary>
    [Theory]
    [InlineData(0, 1000, 129, 40, 78, 114)]
    [InlineData(100, 0, 21, 80, 64, 52)]
    [InlineData(7, 10, 3, 8, 9, 10)]
    public void ThePurseCountsTowardsTheWallet(int from, int to, int frames, params int[] shown)
    {
        // The rows fit a step of 4% of what is missing for a gain and 20% for a price, rounded
        // down, but at least 1. From 0 to 1000 that is 40, then 38 of 960, then 36 of 922, which
        // gives 114. From 100 to 0 it is 20, 16 and 12, which gives 52.
        using var game = new HeadlessGame(Field);
        // The cap must lie above the highest amount, as the wallet is set without overflow, and it
        // is the second number in the text sought at the end.
        Currencies.DEBUG_CheatCapTo(CurrencyID.Emblems, 5000);
        // What the purse shows is kept apart from what the wallet holds. Setting it first decides
        // where the counting starts.
        Currencies.currentShowCountDict[CurrencyID.Emblems] = from;
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, to, allowOverflowOfCap: false);
        foreach (int count in shown)
        {
            game.Step();
            Assert.Equal(count, Currencies.currentShowCountDict[CurrencyID.Emblems]);
        }
        // This stops one frame before the end: with 129 frames, 3 are done and 125 follow, so the
        // goal must not be reached until the last one. From 7 to 10 the three shown counts are the
        // whole way, so the goal is already reached here.
        game.Step(frames - shown.Length - 1);
        Assert.Equal(frames > shown.Length, Currencies.currentShowCountDict[CurrencyID.Emblems] != to);
        game.Step();
        Assert.True(Interface.FindText($"{to}/5000"));
    }

    /// <summary>The lock belongs to whoever has won a level; what leads to panels that aren't built is nowhere.</summary>
    [Theory]
    [InlineData("home", "Bar_Coins Bar_Premium Bar_Energy btn_Home_ChooseLevel Obj_DragonBookButton Obj_PointsArea plume_profile settingBtn UberShopButton")]
    [InlineData("level", "Bar_Coins Bar_Premium btn_Level_Exit LockScreenBtn settingBtn")]
    [InlineData("event", "mergeAssistantBtn Bar_Coins Bar_Premium btn_Level_Exit LockScreenBtn settingBtn")]
    [InlineData("island", "Bar_Coins Bar_Premium btn_Level_Exit LockScreenBtn plume_profile settingBtn")]
    public void EachKindOfPlaceHasItsParts(string kind, string parts)
    {
        using var game = new HeadlessGame(Field);
        Visit(game, kind);
        // The parts are gathered from the panel's properties, so a new bar or button is checked
        // without being listed here. The types are compared exactly; a property of a derived type,
        // such as a feature, isn't among them.
        string[] all = [.. typeof(UIPanel_MainPanel).GetProperties()
            .Where(static part => part.PropertyType == typeof(Component_CurrencyBar) || part.PropertyType == typeof(UIHudButton) || part.Name == "Obj_PointsArea")
            .Select(static part => part.Name)];
        Assert.Equal(parts.Split(' ').Order(), all.Where(static part => Interface.Find(part)).Order());
    }

    /// <summary>Whoever holds the view still sees what holds it once he drags at that, and at nothing else.</summary>
    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(0, 2, false)]
    [InlineData(1, 2, true)]
    public void TheLockComesToWhoeverDragsAtTheView(int from, int to, bool comes)
    {
        // The last line of the text is row 0, so the press at (0, 0) takes hold of the a, and the
        // one at (1, 0) of bare ground. Only the latter drags at the view, and only if the finger
        // moves.
        using var game = new HeadlessGame("...\n...\na..");
        CameraManager.Instance.isLocked = true;
        Hud.SetLockScreenBtn();
        game.Press((from, 0));
        game.Move((to, 0));
        game.Step(5);
        Assert.Equal(comes, (bool)Interface.Find(nameof(Hud.LockedDragAnim)));
    }

    /// <summary>The class alone isn't enough: the HUD needs its property.</summary>
    [Fact]
    public void WhatFeaturesBringStandsOnTheHud()
    {
        // Every feature that can be created is compared by its exact type with the properties of
        // the panel, so a new one without a property fails here.
        var features = typeof(HudFeature).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(HudFeature)));
        Assert.Empty(features.Except(typeof(UIPanel_MainPanel).GetProperties().Select(static property => property.PropertyType)));
    }

    [Fact]
    public void WhatBelongsToTheIslandDoesNotFollowThePlayerHome()
    {
        using var game = new HeadlessGame(Field);
        Visit(game, "island");
        // Switched on by hand, so that there is something for the way home to clear away.
        Hud.EnergyShopBtn.SceneObject.Active = true;
        Visit(game, "home");
        Assert.False(Hud.EnergyShopBtn.SceneObject.Active);
    }

    [Fact]
    public void GoingHomeAndAwayTenTimesLeavesNothingBehind()
    {
        using var game = new HeadlessGame(Field);
        int[] objects = new int[10];
        for (int i = 0; i < objects.Length; i++)
        {
            Visit(game, "home");
            Visit(game, "level");
            // Long enough for what is being closed or animated to be gone before the objects are
            // counted.
            game.Step(600);
            objects[i] = Count(UIManager.Instance.SceneObject);
        }
        // The first round is left out, as it may build things that stay for good. From the second
        // on, the number must not change.
        Assert.All(objects[1..], count => Assert.Equal(objects[1], count));
    }

    [Fact]
    public void TheHudComesBackWhole()
    {
        using var game = new HeadlessGame(Field);
        Hud.HideMainPanelAnimation();
        game.Step(40);
        Assert.False(Interface.Find("settingBtn"));
        Hud.ShowMainPanelAnimation();
        game.Step(10);
        // This hides what is only halfway back, and the visit below comes while that is still
        // going on. Neither may leave the HUD hidden.
        Hud.HideMainPanelAnimation();
        game.Step(10);
        Visit(game, "level"); // whoever leaves meanwhile finds it in the next place
        game.Step(60);
        Assert.True(Interface.Find("settingBtn"));
        Assert.False(Hud.IsMainPanelHide);
    }

    /// <summary>Whoever has nobody left to work is sent to the levels, until he has no tea for the way.</summary>
    [Fact]
    public void SleepersSendThePlayerToTheLevels()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        LevelDataManager.LevelData[Consts.LEVEL_START_1] = new() { LevelID = Consts.LEVEL_START_1, TimesWon = 1 };
        Hud.btn_Home_ChooseLevel.SceneObject.Active = true;
        // The arrow needs tea for the way: with 3 it comes along with the headline, and with 0 it
        // has to go.
        Currencies.SetCurrencyAmount(CurrencyID.Energy, 3, allowOverflowOfCap: true);
        game.Step(60);
        Assert.False(Hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing);

        UIPanel_MainPanel.ShowAllMonsterSleepTips();
        Assert.True(Hud.Headline_DragonsAsleep_Transitioner.IsShowing);
        Assert.True(Hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing);

        Currencies.SetCurrencyAmount(CurrencyID.Energy, 0, allowOverflowOfCap: true);
        game.Step(60);
        Assert.False(Hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing);
    }

    /// <summary>However hastily they are folded and unfolded, in the end they are there or not.</summary>
    [Fact]
    public void SeldomUsedButtonsFoldAwayWithTheirNews()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        Hud.helpBtn.SceneObject.Active = true;
        // Comes after the button was switched on, so that the fold reckons with it.
        Hud.InfoldBtn.CheckStatus();
        VantorSdkListener.Receive("unreadMessageCount", "3");
        Assert.Equal(3, Hud.helpBtn.News);

        // Four frames are too few for a fold to finish, so each order overtakes the one before.
        // The last one, to unfold, must win.
        foreach (bool isOpen in new[] { true, false, true })
        {
            if (isOpen) Hud.InfoldBtn.ForceUnfold();
            else Hud.InfoldBtn.ForceFold();
            game.Step(4);
        }
        game.Step(60);
        Assert.True(Interface.Find("helpBtn"));
        Hud.InfoldBtn.ForceFold();
        game.Step(60);
        Assert.False(Interface.Find("helpBtn"));
    }

    /// <summary>A feast's own count comes late, say.</summary>
    [Fact]
    public void UnfoldedButtonsMakeWayForABarThatGrows()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        foreach (var button in (UIHudButton[])[Hud.helpBtn, Hud.friendBtn, Hud.mailBtn, Hud.saveBtn, Hud.HomeLockBtn]) button.SceneObject.Active = true;
        // The bars are taken away first, so that the place is measured while the purse is short.
        // All three come back while the buttons are already out.
        foreach (var bar in (Component_CurrencyBar[])[Hud.Bar_Stone, Hud.Bar_IslandEnergy, Hud.Bar_IslandPower]) bar.SceneObject.Active = false;
        Hud.InfoldBtn.CheckStatus();
        Hud.InfoldBtn.ForceUnfold();
        game.Step(60);
        float before = Place();
        Hud.Bar_Stone.SceneObject.Active = Hud.Bar_IslandEnergy.SceneObject.Active = Hud.Bar_IslandPower.SceneObject.Active = true;
        game.Step(5);
        // Y grows downwards on the screen, so a greater one means that the buttons have moved
        // down.
        Assert.True(Place() > before, $"{before} {Place()}");

        static float Place() => Hud.InfoldBtn.Unfolded!.PlaceOnScreen.Y;
    }

    /// <summary>The island's bars wait for their lesson. Whoever leaves in the middle of it finds them all the next time.</summary>
    [Fact]
    public void TheIslandsBarsComeWithTheirLesson()
    {
        using var game = new HeadlessGame(Field);
        Visit(game, "island");
        Hud.HideDemonIslandTopUI();
        // The bars are hidden by a scale of zero, so the checks look at the scale and not at
        // Active.
        Assert.Equal(default, Hud.Bar_IslandPower.SceneObject.Scale);
        Hud.ShowHornFlyToUI();
        game.Step(320);
        Assert.Equal(Vector2.One, Hud.Bar_IslandPower.SceneObject.Scale);
        // The horn brings only the bar of power. That of energy is still hidden when the player
        // leaves, which is the middle of the lesson.
        Assert.Equal(default, Hud.Bar_IslandEnergy.SceneObject.Scale);

        Visit(game, "level");
        Visit(game, "island");
        Assert.Equal(Vector2.One, Hud.Bar_IslandEnergy.SceneObject.Scale);
    }

    /// <summary>However tall the window is, the middle belongs to the board.</summary>
    [Fact]
    public void TheHudKeepsToTheEdgesOfTheWindow()
    {
        using var game = new HeadlessGame(Field);
        var inside = Interface.Find("settingBtn")!.PlaceOnScreen;
        var corner = new Vector2(Screen.Width, 0);
        Screen.Fit(new(1080, 1920));
        // The button keeps its distance from the upper right corner. Each place is measured from
        // the corner of its own window, since the width changes in between.
        Assert.Equal(inside - corner, Interface.Find("settingBtn")!.PlaceOnScreen - new Vector2(Screen.Width, 0));
    }

    [Fact]
    public void AGiftOutOfSightIsPointedAt()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        // A newcomer meets new things one at a time, so the hint is made known before it is used.
        Acquaintance.Make(nameof(Homeland_GiftHint));
        var hint = new Homeland_GiftHint("1f381", static () => true);
        Kit.Pin(Hud.SceneObject, .5f, .5f, hint);
        hint.BindObject(CameraManager.Instance.Position2D);
        game.Step();
        Assert.False(hint.isActivate);

        // Up is positive on the board but negative on the screen. A gift 100 to the left and 100
        // up must therefore have its pointer at a smaller X and a smaller Y than the middle.
        hint.BindObject(CameraManager.Instance.Position2D + new Vector2(-100, 100));
        game.Step();
        Assert.True(hint.isActivate);
        Assert.True(hint.PlaceOnScreen.X < Screen.Middle.X && hint.PlaceOnScreen.Y < Screen.Middle.Y);
    }

    [Fact]
    public void PointersToSeveralGiftsStandSideBySide()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        Acquaintance.Make(nameof(Homeland_GiftHint));
        List<Homeland_GiftHint> hints = [.. Enumerable.Range(0, 3).Select(static _ => new Homeland_GiftHint("1f381", static () => true))];
        foreach (var hint in hints)
        {
            Kit.Pin(Hud.SceneObject, .5f, .5f, hint);
            // All of them point to the same spot, so they would cover each other if they didn't
            // make room.
            hint.BindObject(CameraManager.Instance.Position2D + new Vector2(100, -100));
        }
        game.Step(60);
        foreach (var hint in hints)
            Assert.All(hints, it => Assert.True(it == hint || Vector2.Distance(it.PlaceOnScreen, hint.PlaceOnScreen) > it.Size.X));
    }

    /// <summary>Then nothing at home needs daylight any more, and pluck for the next fog comes from the hill.</summary>
    [Fact]
    public void OnceAllLandIsAwakeAnArrowPointsToTheLevels()
    {
        using var game = new HeadlessGame("::...", isHome: true);
        LevelDataManager.LevelData[Consts.LEVEL_START_1] = new() { TimesWon = 1 };
        // The two colons are the land that still sleeps. After the cell at 1 has woken, the one at
        // 0 still sleeps and the arrow must wait; it comes with the last.
        foreach (int x in new[] { 1, 0 })
        {
            Assert.False(Hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing);
            Board.Instance.GetCell(x, 0)!.ForceReturnedToLife();
        }
        Assert.True(Hud.Headline_DragonsAsleep_WorldMapArrowReminder.IsShowing);
    }

    /// <summary>An egg below it could neither be seen nor taken.</summary>
    [Fact]
    public void ThePinStepsAsideFromThings()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 30), 30)), isHome: true);
        Acquaintance.Make(nameof(Homeland_GiftHint));
        var hint = new Homeland_GiftHint("1f381", static () => true);
        Kit.Pin(Hud.SceneObject, .5f, .5f, hint);
        hint.BindObject(CameraManager.Instance.Position2D + new Vector2(-100, 0));
        game.Step();
        var place = hint.PlaceOnScreen;
        // The cell that lies behind the pin is found through the camera, so that the egg is put
        // exactly below it.
        var cell = Board.Instance.GetCell(CameraManager.Instance.Camera.ToWorld(place))!;
        DrawnObject.Create("x")!.PutOn(Board.Instance.GetMetaCell(cell.XIndex, cell.YIndex, 1, 1)!);
        game.Step(30);
        Assert.NotEqual(place, hint.PlaceOnScreen);
    }

    /// <summary>A newcomer reads about his first pluck without pointing at it, once. A pointer on its way to something else passes the counters quietly, and so does one that was just pressed there.</summary>
    [Fact]
    public void WhoeverPointsAtACounterReadsWhatItCounts()
    {
        using var game = new GameRun();
        game.Enter();
        // The words come by themselves the first time. Pointing at another counter hides them, and
        // they return when the pointer leaves it.
        game.Until(static () => Find());
        Input.Move(Hud.Bar_Premium.PlaceOnScreen);
        game.Step(40);
        Assert.Null(Find());
        Input.Move(Screen.Middle);
        game.Step(2);
        Assert.NotNull(Find());
        // Gives the newcomer's words time to go, so that those found below come from pointing.
        game.Step(600);
        Input.Move(Hud.GoalContainer.ElfTally_Label.PlaceOnScreen);
        // After 10 frames the pointer might still be passing; after 40 it has stayed.
        game.Step(10);
        Assert.Null(Find());
        game.Step(30);
        Assert.NotNull(Find());
        Input.Move(Screen.Middle);
        game.Step(2);
        Assert.Null(Find());

        var flame = Hud.GoalContainer.ElfTally_Label.PlaceOnScreen;
        Input.Press(flame);
        Input.Release(flame);
        game.Step(60);
        // The press may have opened something. Once that is closed, the pointer still rests on the
        // counter, which stays silent until the pointer has left and come back.
        UIManager.Instance.CloseAllUI();
        game.Step(60);
        Assert.Null(Find());
        Input.Move(Screen.Middle);
        game.Step(2);
        Input.Move(flame);
        game.Step(40);
        Assert.NotNull(Find());

        static Widget? Find() => Interface.FindText(Terms.Find("HUD/AboutPluck"));
    }

    /// <summary>What nobody misses comes when the last time brought nothing new. After a week, all is known.</summary>
    [Fact]
    public void ANewcomerMeetsOneNewThingEachTimeHeComesHome()
    {
        using var game = new HeadlessGame(Field, isHome: true);
        Acquaintance.Greet();
        // Somebody is the new thing of the first visit. Then the pin comes, then the offer. The
        // visit after that brings nothing new, as the lock can wait and the one before did bring
        // something. So the lock comes one visit later.
        Assert.True(Acquaintance.Meets("somebody"));
        Assert.Equal("pin", Arrive());
        Assert.Equal("pin offer", Arrive());
        Assert.Equal("pin offer", Arrive());
        Assert.Equal("lock pin offer", Arrive());

        static string Arrive()
        {
            Acquaintance.Greet();
            return string.Join(' ', new[] { "lock", "pin", "offer" }.Where(static name => Acquaintance.Meets(name, canWait: name == "lock")));
        }
    }

    static void Visit(HeadlessGame game, string kind)
    {
        // Each visit replaces the level's data, so nothing earned or won there before is carried
        // over. A kind that isn't named below is a plain level without an event.
        LevelDataManager.LevelData[kind] = new()
        {
            LevelID = kind,
            IsAHomeArea = kind == "home",
            EventType = kind switch { "event" => EventTypeID.CommonScoreCollection, "island" => EventTypeID.DemonIsland, _ => EventTypeID.NONE },
        };
        Level.Open(new(kind, BoardText.Read(Field)));
        game.Step(2);
    }

    /// <summary>
    /// Counts the object itself and all below it: one with two bare children gives 3.
    /// </summary>
    static int Count(SceneObject top) => 1 + top.Children.Sum(Count);
}
