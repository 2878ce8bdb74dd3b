/*
 * Checks what the wind carries over a board: how it is caught, what it brings and how often. The
 * tests on small drawn boards replace the level's wind by Blow, which sends a single wave of "b"
 * at fixed speed, and then touch the things that Flying finds. Other tests open authored levels
 * and watch the wind that these bring along. Time passes only through the steps of the game, so a
 * thing has to be given frames to appear, to come into the picture and to land.
 */
namespace Corvalis.Brambleton.Tests;

public class WindTests
{
    /// <summary>
    /// Three cases: untouched it passes by, touched it lands on an empty board, and touched over a
    /// full board it finds no place and leaves nothing behind.
    /// </summary>
    [Theory]
    [InlineData(false, "...\n...", 0)]
    [InlineData(true, "...\n...", 1)]
    [InlineData(true, "xxx\nxxx", 0)]
    public void WhatTheWindBringsIsTheirsWhoTouchIt(bool isTouched, string board, int caught)
    {
        using var game = new HeadlessGame(board);
        Blow(count: 1);
        game.Step(70);
        var thing = Assert.Single(Flying());
        // It belongs to nobody while it flies, so it must not get into the saved level.
        Assert.False(thing.ShouldSaveToLevelFile());

        if (isTouched)
        {
            // It comes from the left, beyond the picture. Once it has reached the middle of the
            // view, its place on the screen can be touched.
            game.Until(() => thing.X >= CameraManager.Instance.Position2D.X);
            var place = CameraManager.Instance.Camera.ToScreen(thing.SceneObject.Get<Collider>()!.Bounds.Center);
            // Press and release come without a frame between them, so even the shortest tap has to
            // count.
            Input.Press(place);
            Input.Release(place);
        }
        // Long enough for an untouched thing to cross the whole board and vanish. The next wave is
        // too far away to disturb the count.
        game.Step(3000);
        Assert.Equal(caught, game.Board.Count(square => square == 'b'));
        Assert.Empty(Flying());
    }

    /// <summary>
    /// It doesn't wait over the water until something else is touched, and can be dragged on as soon as it stands. It asks nothing where it was caught:
    /// near an edge the view would come along.
    /// </summary>
    [Fact]
    public void ATouchBringsItDownAtOnce()
    {
        using var game = new HeadlessGame("...\n...");
        Blow(count: 1);
        game.Step(70);
        var thing = Assert.Single(Flying());
        game.Until(() => thing.X >= CameraManager.Instance.Position2D.X);
        // The question is switched on for this thing on purpose. Otherwise the missing popup below
        // would prove nothing.
        thing.Definition.ConfirmOnTap = true;
        Input.Press(CameraManager.Instance.Camera.ToScreen(thing.SceneObject.Get<Collider>()!.Bounds.Center));
        game.Step(4);
        Input.Release(Input.Pointer);
        game.Step(2);
        Assert.Null(Component_WorldPopup.CurrentScenePopWorldUI);
        game.Step(58);
        // 4 + 2 + 58 frames after the press it no longer counts as flying and stands on the board.
        Assert.Equal((0, 1), (Flying().Count(), game.Board.Count('b')));

        var place = thing.m_metaCell!.Anchor;
        var goal = Board.Instance.EmptyLivingCells[0];
        // It is dragged from the cell where it landed to a free one. The same object has to arrive
        // there, which shows that it has become an ordinary thing.
        game.Drag((place.XIndex, place.YIndex), (goal.XIndex, goal.YIndex));
        Assert.Equal(thing, goal.Occupant);
    }

    /// <summary>It flies high over its shadow, and over the fog: what stands there is seen, and can be had.</summary>
    [Theory]
    [InlineData(0, "x")]
    [InlineData(ThingMotion.CarriedHeight + .1f, "b")]
    public void AboveWhatItFliesOverOnlyItsOwnPictureIsTouched(float height, string expected)
    {
        using var game = new HeadlessGame("xxx\nxxx");
        Blow(count: 1);
        game.Step(70);
        var (flying, below) = (Assert.Single(Flying()), Board.Instance.GetCell(1, 0)!.Occupant!);
        // Its root is set exactly on the thing below and one deeper in Z, so only the height of
        // the picture can tell the two apart.
        flying.SetRootPosition(new Vector3(below.Position2D, below.Z + 1));
        var flyer = flying.SceneObject.Get<Collider>()!;
        // Equal sizes keep the outcome from depending on which of them happens to be larger.
        foreach (var it in new[] { flyer, below.SceneObject.Get<Collider>()! }) it.Size = new(1.2f);
        // At height 0 the point lies on the thing below and "x" is expected. A little above the
        // height of carrying it lies on the picture of the flyer, and "b" is expected.
        var place = CameraManager.Instance.Camera.ToScreen(below.Position2D + new Vector2(0, height));
        Assert.Equal(expected, Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y)!.Definition.PrefabName);
    }

    /// <summary>Lessons hide only what nobody has caught.</summary>
    [Fact]
    public void WhatIsCaughtWhenALessonBeginsIsStillThereAfterIt()
    {
        using var game = new HeadlessGame("...\n...");
        Blow(count: 1);
        game.Step(70);
        var thing = Assert.Single(Flying());
        game.Until(() => thing.X >= CameraManager.Instance.Position2D.X);
        Input.Press(CameraManager.Instance.Camera.ToScreen(thing.SceneObject.Get<Collider>()!.Bounds.Center));
        game.Step(4);
        // The lesson begins while the finger is still down, so the thing is caught but not yet let
        // go. It is released during the lesson, and the lesson ends 60 frames later.
        UI_TutorManager.currentTutorStep = TutorStep.SD_MergeStep1;
        game.Step();
        Input.Release(Input.Pointer);
        game.Step(60);
        UI_TutorManager.currentTutorStep = TutorStep.None;
        game.Step(60);
        // Being on the board isn't enough: picture and collider have to be on again, or it would
        // stand there unseen or untouchable.
        Assert.Equal((1, true, true), (game.Board.Count('b'), thing.Renderer.IsOn, thing.SceneObject.Get<Collider>()!.IsOn));
    }

    /// <summary>It flies high over its shadow, but whoever has it in his hand puts it where he sees it.</summary>
    [Fact]
    public void WhatIsCaughtMergesWithWhomItIsPutOn()
    {
        // Two "b" lie side by side, and the caught one makes three. They become a single "c", so
        // no "b" is left.
        using var game = new HeadlessGame(".....\n.bb..\n     ");
        Blow(count: 1);
        game.Step(70);
        var thing = Assert.Single(Flying());
        game.Until(() => thing.X >= CameraManager.Instance.Position2D.X);
        var start = MiddleOf(thing);
        Input.Press(start);
        game.Step(5);
        for (int i = 1; i <= 20; i++)
        {
            // The way is cut into 20 equal parts, with i = 10 halfway. The aim is the middle of
            // the picture and not of the shadow, because that is what he sees in his hand.
            Input.Move(Vector2.Lerp(start, MiddleOf(Board.Instance.GetCell(2, 1)!.Occupant!), i / 20f));
            game.Step();
        }
        game.Step(10);
        Input.Release(Input.Pointer);
        game.Step(120);
        Assert.Equal((0, 1), (game.Board.Count('b'), game.Board.Count('c')));

        static Vector2 MiddleOf(DrawnObject it) => CameraManager.Instance.Camera.ToScreen(it.Renderer.Bounds.Center);
    }

    [Fact]
    public void WhatTheWindWasSaidToBringFliesFirst()
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_1"));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        for (int i = 0; i < 5; i++) // half of the rest is grass
        {
            // The wind is started anew in each round, so its first thing is checked five times. A
            // choice by chance would hardly be right so often.
            Game.CurrentLevel!.Data.WindLootData!.InitForNewLevel();
            run.Until(static () => Flying().Any());
            Assert.Equal("Bramble_1", Assert.Single(Flying()).Definition.PrefabName);
            // Removed, so that the next round finds only its own first thing.
            Flying().First().DestroyDrawnObject();
        }
    }

    /// <summary>He has two mushrooms, and nothing to merge. Every other thing would be grass.</summary>
    [Theory]
    [InlineData(false, "Mushroom_1")]
    [InlineData(true, "Life_Orb_1_Root", "Mushroom_1")]
    public void WhoeverIsStuckGetsWhatHeIsShortOf(bool isLandAsleep, params string[] wanted)
    {
        // Both are seconds and are multiplied by the clock's rate below. In one minute no gap
        // between two arrivals may be longer than eight seconds.
        const int LongestWait = 8, Seconds = 60;
        using var run = new GameRun();
        Globals.s_randomNumberGenerator = new(1);
        Assert.True(Game.Open("Level_3_1"));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        // The cells are copied into a list first, since healing changes the collection that is
        // walked through.
        if (!isLandAsleep) foreach (var cell in Board.Instance.DeadCells.ToList()) cell.TryInstantHeal();
        run.Step(60);
        foreach (var thing in GreedyPlayer.Movable.ToList()) thing.DestroyDrawnObject();
        // Two are one short of a merge. With the land awake only a third mushroom helps, with
        // sleeping land life orbs are wanted too.
        for (int i = 0; i < 2; i++) DrawnObject.CreateInFreeCell("Mushroom_1");
        run.Step(20 * Clock.Rate);

        // What is already in the air after the 20 seconds was sent earlier and is left out. Add
        // returns true only for a newcomer, so nothing is counted twice while it flies.
        HashSet<DrawnObject> come = [.. Flying()];
        List<string> brought = [];
        for (int i = 0, wait = 0; i < Seconds * Clock.Rate; i++)
        {
            run.Step(1);
            DrawnObject[] arrived = [.. Flying().Where(come.Add)];
            brought.AddRange(arrived.Select(static it => it.Definition.PrefabName));
            wait = arrived.Length > 0 ? 0 : wait + 1;
            Assert.InRange(wait, 0, LongestWait * Clock.Rate);
        }
        // The names are compared sorted and without repetition, so the wanted ones have to be
        // given in that order.
        Assert.Equal(wanted, brought.Distinct().Order());
    }

    /// <summary>It comes from beyond the picture, where land may still sleep below it. Once asleep, nobody could catch it.</summary>
    [Fact]
    public void TheBalloonStaysAwakeOverSleepingLand()
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        var balloon = DrawnObject.Create("Fly_AD_Root")!;
        balloon.SetRootPosition(Board.Instance.DeadCells[0].Center);
        run.Step(2);
        Assert.False(balloon.Dead);
    }

    /// <summary>He can merge on and on, but none of that wakes any land, and a star waits for it.</summary>
    [Fact]
    public void WhoeverCanWakeNoLandGetsDaylightThoughHeMerges()
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_2_3"));
        GuidePlayManager.SetStep(GuidePlayManager.GUIDE_INTERRUPT);
        run.Step(60);
        // Everything that stands on a cell goes, so that nothing is left with which land could be
        // woken.
        foreach (var thing in DrawnObject.GetAllDrawnObjects().Where(static it => it.m_metaCell is not null).ToList()) thing.DestroyDrawnObject();
        for (int second = 0; second < 60 && !Flying().Any(static it => it.HasCategory(CategoryID.LifeOrbs)); second++)
        {
            // New clocks come only when nothing can be moved, so he has a merge to make at all
            // times.
            if (!GreedyPlayer.Movable.Any())
                for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Clock_1");
            // Nobody really merges. The count is raised once a second, so to the game he looks
            // busy and not stuck.
            LevelUtils.levelStats.mergeCount++;
            run.Step(Clock.Rate);
        }
        Assert.Contains(Flying(), static it => it.HasCategory(CategoryID.LifeOrbs));
    }

    /// <summary>He has enough to merge, and looks for it: the air would only be in his way.</summary>
    [Fact]
    public void WhoeverThinksForAWhileStillSeesTheBoard()
    {
        using var run = new GameRun();
        Assert.True(Game.Open("Level_1_3"));
        int most = 0;
        for (int i = 0; i < 90 * Clock.Rate; i++)
        {
            run.Step(1);
            most = Math.Max(most, Flying().Count());
        }
        // The lower bound matters as well: without any wind the upper one would hold by itself.
        Assert.InRange(most, 1, 8);
    }

    /// <summary>
    /// Two good pairs are taken as they are. A single number, a letter, a reversed pair or a
    /// negative one each cause one error and leave the standard of 120 and 2, and missing values
    /// leave it without an error.
    /// </summary>
    [Theory]
    [InlineData("""{"time":"60,90","seed_num":"1,1"}""", 0, 60, 1)]
    [InlineData("""{"time":"60","seed_num":"3,x"}""", 2, 120, 2)]
    [InlineData("""{"time":"90,60","seed_num":"-1,2"}""", 2, 120, 2)]
    [InlineData("{}", 0, 120, 2)]
    public void TheWindAtHomeIsTunedFromAfar(string remote, int errors, float pause, int count)
    {
        using var game = new HeadlessGame("...", isHome: true);
        VantorSdk.Services = new ScriptedSdk { Answers = { ["getRemoteConfigString"] = remote } };
        VantorSdk.Init();
        // The five and the thousand that Blow sets are never expected below, so at home the tuned
        // or standard values have to replace those of the level.
        var wind = Blow(count: 5);
        Assert.Equal((errors, pause, count), (game.TakeErrors(), wind.m_secondDelayBetweenWaves_Range!.Min, wind.m_countPerWave_Range!.Min));
    }

    /// <summary>
    /// Destroyed things are left out before the component is asked for. Whatever has been caught
    /// loses its place here.
    /// </summary>
    static IEnumerable<DrawnObject> Flying() => DrawnObject.GetAllDrawnObjects().Where(static it => it && Component_WindCarried.Has(it));

    /// <summary>
    /// The lower and upper ends of each range are equal, so nothing here is left to chance. The
    /// wind has to be in the level's data before it is started.
    /// </summary>
    static WindLoot Blow(int count)
    {
        var wind = new WindLoot
        {
            m_loot = new("b"), m_speed_Range = new(1, 1), m_secondDelayBetweenSpawns_Range = new(1, 1), m_countPerWave_Range = new(count, count),
            m_secondDelayBetweenWaves_Range = new(1000, 1000),
        };
        Game.CurrentLevel!.Data.WindLootData = wind;
        wind.InitForNewLevel();
        return wind;
    }
}
