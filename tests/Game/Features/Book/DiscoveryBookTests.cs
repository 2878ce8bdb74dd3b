/*
 * Checks the discovery book: which things count as news, what looking them up pays, and which
 * words it shows, together with the floating texts over the board. Begin starts a full run, marks
 * the lessons as done and discovers every kind by means of Find; LookUp then opens the book and
 * taps what is in view. Tests on the small Field board describe their own kinds with Describe and
 * choose the surroundings with Place. The lists of news are static members of
 * Menu_ItemsDiscovered, one each for home, island and event.
 */
namespace Corvalis.Brambleton.Tests;

public class DiscoveryBookTests
{
    const string Field = "...\n...\n...";

    /// <summary>Everything there is, with a restart in between, and once more from what a pulled plug has left on the disk.</summary>
    [Fact]
    public void EachThingIsFoundAndLookedUpAndPaidOnce()
    {
        using var folder = new TemporaryFolder();
        string cutOff = Directory.CreateDirectory(folder.File("CutOff")).FullName;
        int things;
        using (var run = Begin(folder.Path))
        {
            // Taken before the first look-up, when everything is still news. It serves as the
            // total that must have been paid in the end.
            things = Menu_ItemsDiscovered.NewDiscoveryList.Count;
            LookUp(run, pages: 3);
        }
        // Begin discovers everything again. What was looked up in the first run must not come back
        // as news, or it would be paid a second time.
        using (var run = Begin(folder.Path))
        {
            LookUp(run, pages: 3);
            QVSyncManager.Instance!.Flush();
            // Copied while the run is still going, so whatever is written when it ends is missing
            // from the copy. GetFiles doesn't go into folders, so CutOff isn't copied into itself.
            foreach (string file in Directory.GetFiles(folder.Path)) File.Copy(file, Path.Combine(cutOff, Path.GetFileName(file)));
        }
        using (var run = Begin(cutOff))
        {
            // Some things have been paid and some not; at either end the rest of the test would
            // show nothing.
            Assert.InRange(Currencies.Premium, 1, things - 1);
            // As many pages as there are things is an upper bound. The loop stops once no news is
            // left.
            LookUp(run, pages: things);
            // One dew for each thing, summed over all three runs.
            Assert.Equal((0, things), (Menu_ItemsDiscovered.NewDiscoveryList.Count, Currencies.Premium));
        }
    }

    /// <summary>Also what lies far below the rows in view, and if the player has closed the book by then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OneTapLooksUpAllOfATab(bool isClosed)
    {
        using var folder = new TemporaryFolder();
        using var run = Begin(folder.Path);
        var first = Menu_ItemsDiscovered.NewDiscoveryList[0];
        // Counted before the tap, since looking things up takes them off the list.
        int onOtherTabs = Menu_ItemsDiscovered.NewDiscoveryList.Count(kind => TabOf(kind) != TabOf(first));
        UIManager.Instance.OpenUIPanel(new DiscoveryMenuNewDefinition(null));
        run.Step(40);
        var book = UIManager.GetLastShowingUI()!;
        book.SceneObject.GetAll<UI_Discovery_new_Item>().First(it => it.ObjectDefinition == first).Tapped!();
        if (isClosed) UIManager.Instance.CloseUIPanel(book);
        // Long enough for the whole tab to be worked through after a single tap, with the book
        // open or closed.
        run.Step(1200);
        Assert.Equal(onOtherTabs, Menu_ItemsDiscovered.NewDiscoveryList.Count);
        // If all news lay on one tab, the check above would hold even for a tap that cleared
        // everything.
        Assert.NotEqual(0, onOtherTabs);

        // A thing's tab is that of the first link in its chain, not its own itemType.
        static DiscoveryItemType TabOf(MatchObjectDefinition kind) => UIPanel_Discovery_new.GetFirstChainDefinition(kind)!.itemType;
    }

    /// <summary>What one book knows is no news in the other. An egg is in both; b only at home, c only on the island.</summary>
    [Theory]
    [InlineData("home", "e b", "e")]
    [InlineData("island", "e", "e c")]
    [InlineData("level", "e b", "e")]
    public void AThingIsNewInTheBooksThatShowIt(string place, string home, string island)
    {
        // A thing enters the book of another place only if it belongs to both. At home the egg is
        // news in both books and "b" just in that of the home; "c" is ignored there, as "b" is on
        // the island. A level counts like home. "x" has no description and shows up nowhere.
        using var game = new HeadlessGame(Field);
        Place(place);
        Describe("e", DiscoveryItemType.Elf, IslandDiscoveryItemType.Dig);
        Describe("b", DiscoveryItemType.Resource, IslandDiscoveryItemType.None);
        Describe("c", DiscoveryItemType.None, IslandDiscoveryItemType.Chest);
        // The second round finds the same things again and must not list them twice.
        for (int i = 0; i < 2; i++)
            foreach (string kind in (string[])["e", "b", "c", "x"]) Find(kind);
        Assert.Equal((home, island), (Names(Menu_ItemsDiscovered.NewDiscoveryList), Names(Menu_ItemsDiscovered.NewIslandDiscoveryList)));
    }

    /// <summary>An event's book ends with it, and only has what grows there.</summary>
    [Fact]
    public void AnEventKeepsItsOwnBook()
    {
        using var game = new HeadlessGame(Field);
        Place("event");
        Describe("a", DiscoveryItemType.Resource, default).ChainTag = "Event";
        Describe("b", DiscoveryItemType.Resource, default).ChainTag = "Event";
        Describe("c", DiscoveryItemType.Resource, default);
        // "a" is found twice but stored once, and "c" is left out because its chain lacks the
        // event's tag.
        foreach (string kind in (string[])["a", "b", "a", "c"]) Find(kind);
        Assert.Equal("a,b", Prefs.GetString(Consts.E_NewDiscovery));

        // Emptied in memory, so that what comes back must have been read from the stored text.
        Menu_ItemsDiscovered.NewEventDiscoveryList = [];
        Menu_ItemsDiscovered.LoadNewEventDiscoveryList();
        Assert.Equal(["a", "b"], Menu_ItemsDiscovered.NewEventDiscoveryList);
        Menu_ItemsDiscovered.ResetEventDiscoveryList();
        // Loading after the reset shows that the stored text is gone as well, not just the list.
        Menu_ItemsDiscovered.LoadNewEventDiscoveryList();
        Assert.Empty(Menu_ItemsDiscovered.NewEventDiscoveryList);
    }

    /// <summary>Words over a thing near the top would stand behind the bars. What nobody sees isn't called to the edge.</summary>
    [Theory]
    [InlineData(400, 400)]
    [InlineData(20, 150)]
    [InlineData(-900, -900)]
    public void WordsOverAThingCanBeRead(float wished, float pixel)
    {
        using var folder = new TemporaryFolder();
        using var run = Begin(folder.Path);
        var camera = CameraManager.Instance.Camera;
        // The words are 40 pixels high, turned into world units by the zoom. Centred at pixel 150
        // their upper edge is at 130, just below the bars. A wish for 20 is moved there, 400
        // already fits, and -900 is out of view and left alone.
        float height = 40 / camera.Zoom;
        var place = FloatingText.KeepOnScreen(camera.ToWorld(new(960, wished)), new(1, height));
        Assert.Equal(pixel, camera.ToScreen(place).Y, .5f);
    }

    /// <summary>Whoever is new says so just where the pluck that he brings sets out for the fog.</summary>
    [Fact]
    public void GainedPluckStandsBesideWhatIsSaidThere()
    {
        using var folder = new TemporaryFolder();
        using var run = Begin(folder.Path);
        var place = CameraManager.Instance.Position2D;
        FloatingText.Create("Morning!", TextTypeID.Text, FloatingTextManager.ChainTextPrefabs[3], place + new Vector2(0, 1.6f), riseYDistance: 0, 0, 0, growToScale: 1);
        // Sets off one point of pluck from the very place over which the greeting was put.
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(new(place, 0), 1);
        run.Step(50);
        var (said, gain) = (Find("Morning!"), Find(Terms.Say("UI/Visit/Pluck", 1)));
        Assert.False(said.Intersects(gain), $"{said} {gain}");

        static Bounds Find(string text)
        {
            // Single fails when the words are missing or stand there twice. The bounds are built
            // from the centre and the size of the text.
            var words = Scenes.Components.OfType<WordsRenderer>().Single(it => it.Text == text);
            return new(words.SceneObject.Position.AsVector2(), words.Size);
        }
    }

    /// <summary>Above the first there is no room: the next ones stand below it.</summary>
    [Fact]
    public void WordsBelowTheBarsDontCoverEachOther()
    {
        using var game = new HeadlessGame(Field);
        var camera = CameraManager.Instance.Camera;
        // All three are asked for at the same spot, already as high as the bars allow, so the
        // later ones can't evade upwards.
        for (int i = 0; i < 3; i++)
            FloatingText.Create("Three at a stroke!", TextTypeID.Text, FloatingTextManager.ChainTextPrefabs[3], camera.ToWorld(new(960, 150)), riseYDistance: .5f, 0, 0, growToScale: 1);
        game.Step(90);
        // Screen pixels, sorted from top to bottom; Y grows downwards here.
        float[] places = [.. Scenes.Components.OfType<FloatingText>().Select(it => camera.ToScreen(it.SceneObject.Position.AsVector2()).Y).Order()];
        float height = Scenes.Components.OfType<FloatingText>().First().SceneObject.Get<WordsRenderer>()!.Size.Y * camera.Zoom;
        Assert.Equal(3, places.Length);
        // 129 instead of 130 leaves one pixel for rounding, as does the height less one below.
        Assert.True(places[0] - height / 2 >= 129, $"{places[0]} is behind the bars");
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First >= height - 1, $"{pair}"));
    }

    [Fact]
    public void RisingWordsDontCrossThoseThatStandThere()
    {
        using var game = new HeadlessGame(Field);
        var standing = Say(rise: 0);
        // The first words get time to settle before the others start.
        game.Step(60);
        var rising = Say(rise: 1.5f);
        for (int i = 0; i < 50; i++)
        {
            game.Step(1);
            // World units, where Y grows upwards. Both texts are equal, so their centres must be a
            // full text height apart or they overlap. This holds from the first frame on, not just
            // at the end of the rise.
            float apart = rising.SceneObject.Position.Y - standing.SceneObject.Position.Y;
            Assert.True(apart >= standing.SceneObject.Get<WordsRenderer>()!.Size.Y, $"{apart} in frame {i}");
        }

        static FloatingText Say(float rise) =>
            FloatingText.Create("Everybody up!", TextTypeID.Text, FloatingTextManager.ChainTextPrefabs[3], default, rise, 0, 0, growToScale: 1)!;
    }

    /// <summary>The first only stands there; the second gives something at a tap.</summary>
    [Theory]
    [InlineData("Bramble_8", false)]
    [InlineData("Vuzozuzazed_7", true)]
    public void AWonderShowsAShelfOnlyForWhatItGives(string wonder, bool gives)
    {
        using var folder = new TemporaryFolder();
        using var run = Begin(folder.Path);
        UIManager.Instance.OpenUIPanel(UIPanel_MiracleItem.Path)!.TurnTo(wonder);
        run.Step(30);
        // The shelf is looked up by its name; a missing one converts to false.
        Assert.Equal(gives, (bool)Interface.Find("_gifts")!);
    }

    /// <summary>What grows for dew, or by work, needs no three.</summary>
    [Theory]
    [InlineData("Zen_Temple_2", "UI/Book/UnknownGrown")]
    [InlineData("Monument_2", "UI/Book/UnknownGrown")]
    [InlineData("Bramble_8", "UI/Book/Unknown")]
    public void TheBookSaysWhatComesOfThree(string kind, string words)
    {
        using var run = new GameRun();
        run.Enter();
        // Opened with a kind, the book goes to that entry. Nothing was discovered beforehand, so
        // it shows the wording for an unknown thing.
        UIManager.Instance.OpenUIPanel(new DiscoveryMenuNewDefinition(MatchObjectDefinition.GetDefinition(kind)));
        run.Step(40);
        Assert.True((bool)Interface.FindText(Terms.Find(words)));
    }

    /// <summary>Honeydew is licked like a plant is picked, but gives nothing.</summary>
    [Fact]
    public void GlintsArePickedFromAPlant()
    {
        using var folder = new TemporaryFolder();
        using var run = Begin(folder.Path);
        var (glint, plant) = (MatchObjectDefinition.GetDefinition("Life_Essence_Root")!, MatchObjectDefinition.GetDefinition("LifeTree_2")!);
        // Everything is marked as discovered before the book opens, so that the entry shows its
        // description and the name of its source.
        foreach (var kind in MatchObjectDefinition.Definitions.Values) kind!.m_discoveryState = DiscoveryItemStateID.Discovered;
        UIManager.Instance.OpenUIPanel(new DiscoveryMenuNewDefinition(glint));
        run.Step(40);
        // The source line names one plant. If honeydew were listed as well, the joined text would
        // be a different one.
        Assert.True((bool)Interface.FindText(Terms.Join("{0}\n{1}", glint.DescriptionShort_Base, Terms.Say("UI/Book/Source", plant.Name))));
    }

    /// <summary>He has pluck enough for the fog behind which daily life begins, before the lesson on the book has its turn. He needn't come home for his gifts either.</summary>
    [Fact]
    public void WhoIsFasterThanTheLessonGetsBookAndGiftsAtOnce()
    {
        using var run = new GameRun();
        // Set before the run is entered, so that both lessons are already waiting when the game
        // starts.
        foreach (var lesson in (TutorStep[])[TutorStep.Tip_Discovery, TutorStep.Tip_FreeReward]) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
        run.Enter();
        // Fog E is left out: it is the one that the pluck has to clear below.
        foreach (var fog in (FogGroupID[])[FogGroupID.A, FogGroupID.B0, FogGroupID.B, FogGroupID.C, FogGroupID.D]) Board.Instance.GetFogArea(fog)!.Unfog();
        run.Step(300);
        HudFeature[] buttons = [UI_Discovery_new_Btn.Current!, CommonUISystem.Instance.mainPanel.FreeRewardsBtn];
        // The buttons are hidden at first, or their appearance at the end would mean nothing.
        Assert.All(buttons, static it => Assert.False(it.SceneObject.Active));

        DrawnObject.TotalDragonPower = 20;
        Game.CheckToUnfogInHomeAreaAfterAddDragonPower(default, 20);
        // The area converts to false once the fog is gone.
        run.Until(static () => !Board.Instance.GetFogArea(FogGroupID.E));
        run.Step(1); // the flight has hidden the buttons
        // Being active isn't enough: a button could still be transparent or out of use.
        Assert.All(buttons, static it => Assert.True(it.SceneObject.Active && it.IsOfUse && it.Alpha == 1));
    }

    /// <summary>
    /// Uses the folder's save if there is one, so a second call continues the first run. The caller
    /// disposes the run.
    /// </summary>
    static GameRun Begin(string folder)
    {
        var run = new GameRun(folder);
        run.Enter();
        UI_TutorManager.MarkDone(Enum.GetValues<TutorStep>()); // a lesson would lay itself over the book
        // The keys are copied first, so the loop doesn't break if finding a thing changes the
        // dictionary.
        foreach (string kind in MatchObjectDefinition.Definitions.Keys.ToList()) Find(kind);
        return run;
    }

    /// <summary>
    /// The book wants a drawn thing, not a name. An icon serves for that and is destroyed at once,
    /// so the board stays as it was.
    /// </summary>
    static void Find(string kind)
    {
        var thing = DrawnObject.CreateIcon_ForInWorld(kind)!;
        Menu_ItemsDiscovered.TryItemDiscovered(thing);
        DrawnObject.DestroyDrawnObject_UI_Icon(thing);
    }

    /// <summary>Opens the book where there is news, and taps all that can be seen there, twice.</summary>
    static void LookUp(GameRun run, int pages)
    {
        // A page is one opening of the book. The loop ends early when no news is left, so pages is
        // a maximum.
        for (int i = 0; i < pages && Menu_ItemsDiscovered.NewDiscoveryList.Count > 0; i++)
        {
            UIManager.Instance.OpenUIPanel(new DiscoveryMenuNewDefinition(null));
            run.Step(40);
            // The second tap on the same item must not pay again; the sums in the calling test
            // would reveal it.
            foreach (var item in UIManager.GetLastShowingUI()!.SceneObject.GetAll<UI_Discovery_new_Item>())
                for (int tap = 0; tap < 2; tap++) item.Tapped!();
            UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI());
            run.Step(20);
        }
    }

    static MatchObjectDefinition Describe(string name, DiscoveryItemType home, IslandDiscoveryItemType island)
    {
        var kind = MatchObjectDefinition.Definitions[name]!;
        (kind.m_locKey_Chain, kind.ChainPosition, kind.itemType, kind.IslandDiscoveryItemType) = ($"Chain of {name}", 1, home, island);
        // Chain name and position must be set before this, because AddToChain gets nothing but the
        // kind to sort it by.
        kind.ChainObj = DiscoveryChain.AddToChain(kind);
        return kind;
    }

    static void Place(string kind)
    {
        // Changes the data of the running level in place, so it has to be called before anything
        // is found. "home" and "level" both have no event and differ just in the home flag.
        var data = Game.CurrentLevel!.Data;
        data.IsAHomeArea = kind == "home";
        data.EventType = kind switch { "event" => EventTypeID.CommonScoreCollection, "island" => EventTypeID.DemonIsland, _ => EventTypeID.NONE };
    }

    static string Names(List<MatchObjectDefinition> kinds) => string.Join(' ', kinds.Select(static kind => kind.PrefabName));
}
