/*
 * Tests what a finger does: which object lies under a point on the screen, when a press is a tap,
 * a drag or a long hold, and how two fingers zoom. Most tests set a collider's size or silhouette
 * by hand, turn a place in the world into a point on the screen, and ask Globals what is there.
 * The others send presses through the headless game or straight to Input, and step frames in
 * between, because the input is worked off frame by frame. Boards are drawn as text with Y 0 in
 * the last row.
 */
namespace Corvalis.Brambleton.Tests;

public class TouchTests
{
    /// <summary>
    /// The first of two quick taps is told at once, without waiting for a second. After a double
    /// tap the count begins anew, so a third quick tap is a plain one. A press of 60 frames is no
    /// tap at all.
    /// </summary>
    [Theory]
    [InlineData("a slow tap, and another", "tap 60 tap 60 tap", "tapped tapped tapped")]
    [InlineData("two quick ones", "tap 10 tap", "tapped tapped-twice")]
    [InlineData("three quick ones", "tap 10 tap 10 tap", "tapped tapped-twice tapped")]
    [InlineData("a long press", "press 60 lift", "")]
    public void QuickPressesAreTaps(string what, string presses, string told)
    {
        using var game = new HeadlessGame(".");
        var teller = new SceneObject("x").Add<Teller>(it => it.SetDefinition(MatchObjectDefinition.Definitions["x"]!));
        // The teller takes the cell at (0, 0), which is where Play presses.
        teller.PutOn(new(0, 0, 1, 1));
        foreach (string step in presses.Split(' ')) Play(game, step);
        Assert.Equal((what, told), (what, string.Join(' ', teller.Told)));
    }

    /// <summary>A flower nods over the cell behind it, or beside what stands there.</summary>
    [Theory]
    [InlineData(-.2f, .2f, "a")]
    [InlineData(.3f, .6f, "x")]
    public void WhatIsSeenIsWhatIsGrabbed(float left, float right, string expected)
    {
        using var game = new HeadlessGame("x\na");
        // The last row is Y 0, so the flower is the a and the thing behind it is the x.
        var (flower, behind) = (Board.Instance.GetCell(0, 0)!.Occupant!, Board.Instance.GetCell(0, 1)!.Occupant!);
        var way = behind.Position2D - flower.Position2D;
        // The silhouette is measured from the flower's own position: its top edge, the height of a
        // row, and the left and right end of each row. The one row here reaches .1 above and below
        // the middle of x. From -.2 to .2 it covers that point, and from .3 to .6 it passes beside
        // it.
        var collider = flower.SceneObject.Get<Collider>()!;
        (collider.Size, collider.Silhouette) = (new(5), new(way.Y + .1f, .2f, [(way.X + left, way.X + right)]));

        var place = CameraManager.Instance.Camera.ToScreen(behind.Position2D);
        Assert.Equal(expected, Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y)!.Definition.PrefabName);
        // The flower's grip is not the point that was touched, though the touch found the flower
        // there.
        Assert.NotEqual(place, Globals.GetGripOf(flower));
    }

    /// <summary>Between the leaves of a sprout and its mound one sees the ground, and means the sprout.</summary>
    [Theory]
    [InlineData(0, "x")]
    [InlineData(.6f, null)]
    public void AThingIsHeldByItsMiddleHoweverThinItIs(float besideIt, string? expected)
    {
        using var game = new HeadlessGame(".\n.\nx");
        var sprout = Board.Instance.GetCell(0, 0)!.Occupant!;
        // The way from the sprout to the middle of the empty cell above it, where the finger will
        // go.
        var gap = Board.Instance.GetCell(0, 1)!.Center - sprout.Position2D;
        // Three rows of .2 go down from .3 above the gap. The middle one, (9, 9), has no width, so
        // the finger touches nothing drawn, with leaves above and mound below. At .6 to the side
        // it is beyond both of them, and nothing is held.
        var collider = sprout.SceneObject.Get<Collider>()!;
        (collider.Size, collider.Silhouette) = (new(5), new(gap.Y + .3f, .2f, [(gap.X - .4f, gap.X + .4f), (9, 9), (gap.X - .3f, gap.X + .3f)]));
        var place = CameraManager.Instance.Camera.ToScreen(sprout.Position2D + gap + new Vector2(besideIt, 0));
        var touched = Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y);
        Assert.Equal(expected, touched ? touched!.Definition.PrefabName : null);
    }

    [Theory]
    [InlineData(0, "a")]
    [InlineData(.3f, "f")]
    public void OfAThingAndWhoeverWandersOverItTheOneIsTakenWhoseMiddleIsNearer(float besideIt, string expected)
    {
        using var game = new HeadlessGame("f..\n.a.");
        var thing = Board.Instance.GetCell(1, 0)!.Occupant!;
        var creature = Monster.Monsters[0];
        creature.IsRaised = false; // it has been here for a while
        // The creature stands .2 to the right of the thing and one unit away in depth, so the two
        // overlap.
        creature.SetRootPosition(new Vector3(thing.Position2D + new Vector2(.2f, 0), thing.Z - 1));
        // With a size of 1 each, both reach .5 to the side and both contain the finger. At 0 the
        // thing is nearer, by 0 to .2; at .3 it is the creature, by .1 to .3.
        foreach (var it in new[] { thing, creature }) it.SceneObject.Get<Collider>()!.Size = new(1);
        var place = CameraManager.Instance.Camera.ToScreen(thing.Position2D + new Vector2(besideIt, 0));
        Assert.Equal(expected, Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y)!.Definition.PrefabName);
    }

    /// <summary>It is gone from there when the finger comes.</summary>
    [Theory]
    [InlineData(true, .9f, "f")]
    [InlineData(true, 1.2f, null)]
    [InlineData(false, .9f, null)]
    public void WhoeverWalksIsCaughtAStepBesideHim(bool walks, float besideHim, string? expected)
    {
        using var game = new HeadlessGame("f....\n.....\n.....");
        // The creature must not walk by itself, or it would leave the path that is laid out below.
        Monster.PauseMonsterUpdateFromGuide(true);
        var creature = Monster.Monsters[0];
        game.Step(60);
        creature.SceneObject.Get<Collider>()!.Size = new(1);
        var start = Board.Instance.GetCell(1, 1)!.Center;
        for (int i = 0; i < 10; i++)
        {
            // A walker gets .02 further with each frame, while one that stands is put on the same
            // spot ten times.
            creature.SetRootPosition(start + new Vector2(walks ? .02f * i : 0, 0));
            game.Step();
        }
        // The collider ends .5 from the middle. The finger comes down at .85, where only a walker
        // is caught, or at 1.15, which is too far even for him.
        var place = CameraManager.Instance.Camera.ToScreen(creature.Position2D + new Vector2(besideHim - .05f, 0));
        var touched = Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y);
        Assert.Equal(expected, touched ? touched!.Definition.PrefabName : null);
    }

    /// <summary>Right after a drop it still glides to its place.</summary>
    [Fact]
    public void WhoeverTakesAThingBeforeItHasLandedGetsItAsSoonAsItHas()
    {
        using var game = new HeadlessGame("a....");
        var thing = Board.Instance.GetCell(0, 0)!.Occupant!;
        // Put back into the state of a thing still on its way, so that the press comes too early
        // to take it.
        thing.SetMatchState(MatchStateID.DroppingFromShip);
        game.Press((0, 0));
        game.Move((3, 0));
        game.Step(5);
        // Now it has landed. The finger is already at its goal and doesn't move again, so the
        // early press must have been remembered.
        thing.SetMatchState(MatchStateID.Idle);
        game.Step(30);
        game.Lift((3, 0));
        game.Step(30);
        Assert.Equal("...a.", game.Board);
    }

    [Theory]
    [InlineData(true, "a..")]
    [InlineData(false, ".a.")]
    public void WhatLiesBehindABarCanBeHadWhileATapOnTheBarBringsNothing(bool isTouchable, string expected)
    {
        using var game = new HeadlessGame("a..");
        var behind = Board.Instance.GetCell(0, 0)!.Occupant!;
        // The bar hangs low enough to cover the thing. If it can be touched, it takes the press
        // and the drag moves nothing; if not, the press goes through to the a.
        Component_ProgressMeter.Create(behind.SceneObject, "", height: -.3f).CallOnTap(static () => { }).IsTouchable = isTouchable;
        game.Drag((0, 0), (1, 0));
        game.Step(30);
        Assert.Equal(expected, game.Board);
    }

    /// <summary>One sees through most of it.</summary>
    [Fact]
    public void AParcelIsOpenedAnywhereOnItsGlass()
    {
        using var game = new GameRun();
        game.Enter();
        var parcel = DrawnObject.CreateInFreeCell("Loot_Orb_1_Root")!;
        game.Step(120);
        // Read after the parcel has come to rest, since the points below are worked out from these
        // bounds.
        var glass = parcel.SceneObject.Get<Collider>()!.Bounds;
        // Low, middle and high on the glass, at two fifths of its width.
        foreach (float height in new[] { .2f, .5f, .8f })
        {
            var place = CameraManager.Instance.Camera.ToScreen(glass.Min + glass.Size * new Vector2(.4f, height));
            Assert.Same(parcel, Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y));
        }
    }

    [Fact]
    public void WhatIsHeldForLongGoesIntoAParcel()
    {
        using var game = new HeadlessGame("a.");
        game.Tap((0, 0));
        game.Press((0, 0));
        game.Step(200);
        game.Lift((0, 0));
        game.Step(30);
        var parcel = Board.Instance.GetCell(0, 0)!.Occupant!;
        // The parcel stands where the thing was. Assert.Single also fails if anything besides the
        // a is inside.
        Assert.Equal(("P.", "a"), (game.Board, Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames())));
    }

    [Fact]
    public void ALessonSaysWhereThingsMayGo()
    {
        string row = new('.', 24), below = string.Join('\n', Enumerable.Repeat(row, 13));
        // Makes 15 rows of 24 cells: 13 below, one empty row at Y 13, and the top row at Y 14 with
        // the a at X 22.
        using var game = new HeadlessGame($"{new string('.', 22)}a.\n{row}\n{below}");
        CameraManager.Instance.SceneObject.Position = new(Board.MapGridToWorld(22, 13), 0);
        // From here on the lesson decides which cells a drag may end on.
        UI_TutorManager.currentTutorStep = TutorStep.SD_MergeStep1;

        game.Drag((22, 14), (20, 14));
        // The lesson doesn't allow (20, 14), so the thing is back where it came from. The cell
        // below, (22, 13), is allowed.
        Assert.Equal((22, 14), PlaceOfTheOnlyThing());
        game.Drag((22, 14), (22, 13));
        Assert.Equal((22, 13), PlaceOfTheOnlyThing());
    }

    [Fact]
    public void TwoFingersZoomAndTheViewDoesNotJumpWhenTheFirstOneLeaves()
    {
        using var game = new HeadlessGame(".");
        Input.Touch(1, new(900, 500));
        Input.Touch(2, new(1000, 500));
        game.Step(2);
        // Two fingers that rest don't zoom; only a change of the distance between them counts.
        Assert.Equal(0, InputManager.ZoomUnits);

        Input.Slide(2, new(1300, 500));
        FrameLoop.Step();
        // The distance grows from 100 to 400, and 300 / 1500 * 2.5 = .5.
        Assert.Equal(300 / 1500f * 2.5f, InputManager.ZoomUnits, tolerance: .001f);

        Input.Lift(1, new(900, 500));
        game.Step(2);
        // The finger that stays is at 1300 and the one that left was at 900. Those 400 must not be
        // taken for a movement, or the view would jump.
        Assert.Equal(Vector2.Zero, InputManager.MouseFingerFrameDisplacement);
    }

    /// <summary>
    /// Plays one word of a script. A number is a count of frames to wait, and an unknown word fails
    /// in int.Parse.
    /// </summary>
    static void Play(HeadlessGame game, string step)
    {
        switch (step)
        {
            case "tap":
                game.Press((0, 0));
                game.Lift((0, 0));
                break;
            case "press":
                game.Press((0, 0));
                break;
            case "lift":
                game.Lift((0, 0));
                break;
            default:
                game.Step(int.Parse(step));
                break;
        }
    }

    static (int X, int Y) PlaceOfTheOnlyThing()
    {
        // Single throws unless exactly one cell is occupied, so a lost or doubled thing fails here
        // as well.
        var cell = Board.Instance.AllCells.Single(static cell => cell.Occupied);
        return (cell.XIndex, cell.YIndex);
    }

    /// <summary>
    /// Writes down the taps in the order they come. Neither override calls its base, so a tap has
    /// no other effect.
    /// </summary>
    sealed class Teller : DrawnObject
    {
        public readonly List<string> Told = [];

        public override void Tapped() => Told.Add("tapped");

        public override void DoubleTapped() => Told.Add("tapped-twice");
    }
}
