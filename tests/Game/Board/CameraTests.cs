/*
 * Runs the game without a window and checks where the view goes when a finger, the pointer, the
 * wheel or the game itself asks it to move. Each test builds its own board from text and only then
 * reaches for the camera and the cells, because both come from singletons that belong to the
 * running game. Input is set first and takes effect in the frames that are stepped afterwards, so
 * the order of the two matters. What counts is the position, the zoom or the state of the view
 * after a number of frames.
 */
namespace Corvalis.Brambleton.Tests;

public class CameraTests
{
    const string Meadow = ".......\n...a...\n.......";

    /// <summary>
    /// Looked up at each use instead of kept in a field, since one test's game doesn't outlive it.
    /// </summary>
    static CameraManager View => CameraManager.Instance;

    /// <summary>
    /// In the meadow (1, 0) is bare ground and (3, 1) holds the a. The ground moves for 60 pixels
    /// but not for 10, and a drag that begins on the a leaves it alone, even when the a can't be
    /// taken.
    /// </summary>
    [Theory]
    [InlineData("a drag of the ground", 1, 0, 60, true)]
    [InlineData("a finger that trembles", 1, 0, 10, false)]
    [InlineData("a drag of an object", 3, 1, 60, false)]
    [InlineData("a drag of an object that is busy", 3, 1, 60, false, MatchStateID.ReservedByEnemy)]
    public void TheGroundFollowsTheFinger(string what, int x, int y, int pixels, bool moves, MatchStateID state = MatchStateID.Idle)
    {
        using var game = new HeadlessGame(Meadow);
        Board.Instance.GetCell(3, 1)!.Occupant!.SetMatchState(state);
        var start = View.Position2D;
        var finger = View.Camera.ToScreen(Board.Instance.GetCell(x, y)!.Center);
        Input.Press(finger);
        game.Step(2);
        // The way is made in two steps, 30 and then 60 pixels, or 5 and then 10.
        Input.Move(finger + new Vector2(pixels / 2, 0));
        game.Step();
        Input.Move(finger + new Vector2(pixels, 0));
        game.Step();
        // The land goes right with the finger, so the view itself goes left and its X gets
        // smaller.
        Assert.True(moves == View.Position2D.X < start.X, what);
    }

    /// <summary>The island slid away when something was only taken or dropped near its shore.</summary>
    [Theory]
    [InlineData("held there", 31, 0, 90, true)]
    [InlineData("dropped there", 31, 0, 15, false)]
    [InlineData("taken there", 31, 955, 90, false)]
    [InlineData("where land ends", 5, 0, 90, false)]
    public void TheViewFollowsWhatIsCarriedToItsEdge(string what, int width, int start, int frames, bool follows)
    {
        // Half of 31 is rounded down to 15, so the a stands at 15 with 15 squares on either side.
        // With a width of 5 there are only two.
        string shore = new('.', width / 2);
        using var game = new HeadlessGame($"{shore}a{shore}");
        var thing = Board.Instance.GetCell(width / 2, 0)!.Occupant!;
        // The start is given in pixels and divided by the zoom to get world units. With 0 the
        // thing is in the middle of the picture, with 955 far to the right of it.
        View.Position2D = thing.Position2D - new Vector2(start / View.Camera.Zoom, 0);
        game.Step();
        var finger = View.Camera.ToScreen(thing.Position2D);
        Input.Press(finger);
        game.Step(2);
        // A short pull to the left makes it a drag before the finger jumps to the right edge.
        Input.Move(finger - new Vector2(20, 0));
        game.Step(2);
        Input.Move(finger with { X = Screen.Width - 20 });
        game.Step(2);
        // Without something in the hand, the rows that expect a resting view would pass for the
        // wrong reason.
        Assert.True(MasterObjectMover.IsDraggingObject(), what);
        var place = View.Position2D;
        game.Step(frames);
        // Only what happened since the thing reached the edge counts. Less than .2 is no
        // following, so 15 frames at the edge must not be enough, while 90 are.
        Assert.True(follows == View.Position2D.X > place.X + .2f, $"{what}: {View.Position2D - place}");
    }

    [Fact]
    public void WhatIsShownTogetherLiesBetweenTheButtons()
    {
        using var game = new HeadlessGame(string.Join('\n', Enumerable.Repeat(new string('.', 8), 8)));
        // Two opposite corners. If both are in sight, so is the whole board between them.
        List<Vector2> places = [Board.Instance.GetCell(0, 0)!.Center, Board.Instance.GetCell(7, 7)!.Center];
        View.SwoopToAll(places);
        game.Step(180);
        Assert.All(places, static place => Assert.True(View.IsInSight(place)));
    }

    /// <summary>What is far away follows the pointer while the view rests, counted from where it came to rest, and comes back when it moves.</summary>
    [Fact]
    public void TheCloudsFollowWhoeverLeans()
    {
        using var game = new HeadlessGame(Meadow);
        Input.Move(Screen.Middle);
        if (!Accelerometer.Exists) new SceneObject("Tilt").Add<Accelerometer>();
        var clouds = new SceneObject("Clouds").Add<AccelerometerParallaxLayer>(static it => it.m_acclerometerSensitivity = 2).SceneObject;
        game.Step(60);
        Assert.Equal(0, clouds.LocalPosition.X);
        // Halfway from the middle to the right edge. With a sensitivity of 2 the clouds have to
        // end up 1 to the side.
        Input.Move(Screen.Middle * new Vector2(1.5f, 1));
        game.Step(20);
        Assert.Equal(1, clouds.LocalPosition.X, .01f);

        // The view is moved in each frame, so it doesn't come to rest, and the clouds go back to 0
        // although the pointer still leans.
        for (int i = 0; i < 20; i++)
        {
            View.Position2D += new Vector2(.1f, 0);
            game.Step();
        }
        Assert.Equal(0, clouds.LocalPosition.X, .01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverWaitsForTheViewIsToldWhenItGoesElsewhere(bool followsObject)
    {
        using var game = new HeadlessGame(Meadow);
        int calls = 0;
        View.SwoopTo(new(3, 3), () => calls++);
        // Two frames are enough to set off but not to arrive, so the second order interrupts the
        // first.
        game.Step(2);
        if (followsObject) View.SetFollowTarget(Board.Instance.GetCell(3, 1)!.Occupant, useGlide: true);
        else View.SwoopTo(new(2, 2));
        game.Step(200);
        // The second order brings no callback of its own. One call therefore means that the first
        // one was told, and not told again later.
        Assert.Equal(1, calls);
    }

    /// <summary>Else the light flies out of the picture, and he never learns what it did.</summary>
    [Theory]
    [InlineData(0, 2, false, false)]
    [InlineData(1, 2, false, true)]
    [InlineData(1, 1, false, false)]
    [InlineData(1, 2, true, false)]
    public void TheViewGlancesAtLandThatWakesOutOfSight(float screensAway, int level, bool isMoreInSight, bool goes)
    {
        using var game = new HeadlessGame(Meadow);
        var cell = Board.Instance.GetCell(3, 1)!;
        var orb = cell.Occupant!;
        cell.MakeDead(1);
        orb.Definition.ItemLevel = level;
        // Moves the view down by its own zoom, which is enough to lose sight of the cell. With 0
        // the cell stays in the middle.
        View.Position2D = cell.Center + new Vector2(0, screensAway * -View.Zoom);
        game.Step();
        // Another orb is put where the view is and made the only one in its category. What happens
        // to it can be seen without going anywhere.
        if (isMoreInSight)
        {
            var other = DrawnObject.CreateInFreeCell("a")!;
            other.SetRootPosition(View.Position2D);
            DrawnObject.CategoryObjects[CategoryID.LifeOrbs] = [other];
        }
        var view = View.Position2D;
        Component_LifeParticle.Follow(orb);
        Assert.Equal(goes, View.CurrentState == CameraStateID.Leading);

        // Long enough for a glance to go there and end. The view is then put back, so that the
        // second call meets the same situation as the first.
        game.Step(500);
        View.Position2D = view;
        game.Step();
        Component_LifeParticle.Follow(orb);
        Assert.Equal(CameraStateID.Idle, View.CurrentState); // he knows it by now
    }

    /// <summary>
    /// The position is first checked 123 frames after the order. By then a glance due after .6
    /// seconds has left, one due after 3 seconds has not, and one that a tap came before is not
    /// going to.
    /// </summary>
    [Theory]
    [InlineData(.6f, false, false)]
    [InlineData(.6f, true, true)]
    [InlineData(3, false, true)]
    public void AGlanceComesBackAndNeverBeginsIfThePlayerGoesOn(float afterSeconds, bool goesOn, bool isStillHere)
    {
        using var game = new HeadlessGame("a..............................");
        var view = View.Position2D = Board.Instance.GetCell(20, 0)!.Center;
        game.Step();
        View.GlanceAt(Board.Instance.GetCell(12, 0)!.Center, afterSeconds);
        game.Step(2);
        // The tap falls into the time before the glance begins, which is what calls it off.
        if (goesOn) Input.Press(Screen.Middle);
        game.Step();
        if (goesOn) Input.Release(Screen.Middle);
        game.Step(120);
        Assert.Equal(isStillHere, Vector2.Distance(view, View.Position2D) < .1f);
        // Now each row must be back at the start, including the one whose glance set off late.
        game.Step(400);
        Assert.True(Vector2.Distance(view, View.Position2D) < .1f);
    }

    /// <summary>The second comes before the first has begun, while it is on its way, waits there, or is on its way back. Whoever has moved the view meanwhile keeps it.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(60, false)]
    [InlineData(180, false)]
    [InlineData(270, false)]
    [InlineData(180, true)]
    public void TwoGlancesInARowComeBackToWhatThePlayerLookedAt(int framesBetween, bool movesView)
    {
        using var game = new HeadlessGame("a..............................");
        var view = View.Position2D = Board.Instance.GetCell(20, 0)!.Center;
        game.Step();
        View.GlanceAt(Board.Instance.GetCell(12, 0)!.Center);
        game.Step(framesBetween);
        // The player's own move changes what counts as home: from here on the view has to come
        // back to 16 and not to 20.
        if (movesView)
        {
            Input.Press(Screen.Middle);
            game.Step();
            Input.Release(Screen.Middle);
            view = View.Position2D = Board.Instance.GetCell(16, 0)!.Center;
            game.Step();
        }
        // Goes to 8 while the first went to 12. If the second glance took the place it started
        // from as home, the view would end up somewhere on the way to 12.
        View.GlanceAt(Board.Instance.GetCell(8, 0)!.Center);
        game.Step(800);
        Assert.True(Vector2.Distance(view, View.Position2D) < .1f, $"{view} {View.Position2D}");
    }

    /// <summary>He has touched nothing yet, but his pointer is on the way. Once the land slides after all, he gets nothing else into his hand.</summary>
    [Fact]
    public void NothingSlidesAwayFromWhoeverReachesForIt()
    {
        using var game = new HeadlessGame(string.Concat(Enumerable.Repeat("a.", 20)));
        var view = View.Position2D = Board.Instance.GetCell(20, 0)!.Center;
        game.Step();
        View.Lead(Board.Instance.GetCell(8, 0)!.Center);
        // The pointer moves a little every half second, for four seconds in all, and each move
        // puts the slide off again.
        for (int i = 0; i < 8; i++)
        {
            Input.Move(Screen.Middle + new Vector2(10 * i, 0));
            game.Step(Clock.Rate / 2);
            Assert.Equal(view, View.Position2D);
        }
        // One more half second without a move, and the slide begins.
        game.Step(Clock.Rate / 2);
        Assert.NotEqual(view, View.Position2D);
        // The view is elsewhere now, so the thing to reach for is looked up anew: the one nearest
        // to the middle of the picture.
        var near = Board.Instance.AllCells.Where(static cell => cell.Occupied).MinBy(static cell => Vector2.Distance(cell.Center, View.Position2D))!;
        Input.Press(View.Camera.ToScreen(near.Occupant!.DrawnCenter));
        game.Step(2);
        Input.Move(Screen.Middle - new Vector2(0, 200));
        game.Step(5);
        Assert.False(MasterObjectMover.IsDraggingObject());
    }

    /// <summary>The player goes on tapping, and would miss.</summary>
    [Theory]
    [InlineData(0, false, false)]
    [InlineData(1, false, true)]
    [InlineData(1, true, false)]
    public void TheLandOnlySlidesToWhatHasComeOutOfSight(float screensAway, bool hasMerged, bool slides)
    {
        using var game = new HeadlessGame(Meadow);
        GameActionHandler.Init();
        game.Step(150); // he has looked around
        var arrival = Board.Instance.GetCell(3, 1)!.Occupant!;
        View.Position2D = arrival.DrawnCenter + new Vector2(0, screensAway * -View.Zoom);
        game.Step();
        // He has made the arrival himself by merging, so the view doesn't go after it, although it
        // is just as far away as in the last row.
        if (hasMerged) GameActionHandler.RegisterAction(GameActionTypeID.Match, arrival);
        View.Greet(arrival);
        // No frame is stepped in between, as the state changes within the call.
        Assert.Equal(slides, View.CurrentState == CameraStateID.Leading);
    }

    /// <summary>
    /// Rows count from the bottom, so (1, 2) lies in the top line. It is the a that touches the
    /// other two by its sides. In the second garden the two a's only meet at a corner, and no place
    /// is found.
    /// </summary>
    [Theory]
    [InlineData("aa.b...\n.a...b.\n.......", "(1, 2)")]
    [InlineData("a..b...\n.a...b.\n.......", "")]
    public void AFullGardenOpensWhereThreeLieSideBySide(string garden, string begin)
    {
        using var game = new HeadlessGame(garden, isHome: true);
        var cell = PlaceToBegin.FindNear(default) is { } place ? Board.Instance.GetCell(place) : null;
        Assert.Equal(begin, cell is null ? "" : $"{(cell.XIndex, cell.YIndex)}");
    }

    [Fact]
    public void AHomeTooSmallForTheViewStandsInItsMiddle()
    {
        using var game = new HeadlessGame(Meadow, isHome: true);
        // The bounds are only 1 by 1, less than the view shows. A single frame has to bring it
        // from (9, 9) to their centre.
        View.bounds = new Bounds(new(2, 3), new(1, 1));
        View.Position2D = new(9, 9);
        game.Step();
        Assert.Equal(new Vector2(2, 3), View.Position2D);
    }

    /// <summary>The game may show a place farther out than a hand would go, as it does with a ship off the coast. He taps there, and doesn't miss.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(40)]
    public void ATapLeavesTheViewWhereItIs(int width)
    {
        using var game = new HeadlessGame(new string('.', width));
        View.Position2D = View.bounds.Min;
        // The view may settle first. Only what the tap does to it is measured, and that must be
        // nothing at all, both while the finger is down and after.
        game.Step(30);
        var view = View.Position2D;
        Input.Press(Screen.Middle);
        game.Step(5);
        Assert.Equal(view, View.Position2D);
        Input.Release(Screen.Middle);
        game.Step(30);
        Assert.Equal(view, View.Position2D);
    }

    /// <summary>Where a hand has pushed the view, it stays.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(40)]
    public void TheLandStaysWhereItWasDragged(int width)
    {
        using var game = new HeadlessGame(new string('.', width));
        // Four drags of 800 by 400 pixels in the same direction push the view as far as a hand
        // can.
        for (int drag = 0; drag < 4; drag++)
        {
            Input.Press(Screen.Middle);
            for (int i = 1; i <= 20; i++)
            {
                Input.Move(Screen.Middle + new Vector2(40, 20) * i);
                game.Step();
            }
            // The finger rests before it lets go, so there is no swing left that would carry the
            // view on.
            game.Step(10);
            Input.Release(Screen.Middle + new Vector2(800, 400));
            game.Step();
        }
        var view = View.Position2D;
        game.Step(200);
        Assert.Equal(CameraStateID.Idle, View.CurrentState);
        Assert.True(Vector2.Distance(view, View.Position2D) < .05f);
    }

    [Fact]
    public void TheViewGlidesOnWhenTheFingerLetsGo()
    {
        using var game = new HeadlessGame(Meadow);
        var finger = View.Camera.ToScreen(Board.Instance.GetCell(1, 0)!.Center);
        Input.Press(finger);
        // Six frames of 12 pixels make 72, and the finger lets go there without a rest, so the
        // view keeps its swing.
        for (int i = 1; i <= 6; i++)
        {
            Input.Move(finger - new Vector2(12 * i, 0));
            game.Step();
        }
        Input.Release(finger - new Vector2(72, 0));
        game.Step();
        var released = View.Position2D;
        game.Step(30);
        Assert.True(View.Position2D.X > released.X + .5f);
        game.Step(150);
        Assert.Equal(CameraStateID.Idle, View.CurrentState);
    }

    [Fact]
    public void TheWheelZoomsWithinLimits()
    {
        using var game = new HeadlessGame(Meadow);
        float before = View.Zoom;
        Input.Turn(1);
        game.Step();
        Assert.Equal(before * .88f, View.Zoom, .001f);
        // A turn the other way, far more than the range allows, so the zoom must stop exactly at
        // its maximum.
        Input.Turn(-100);
        game.Step();
        Assert.Equal(View.zoomMax, View.Zoom);
    }

    [Fact]
    public void AViewThatOnlyGoesSidewaysKeepsToTheMiddle()
    {
        using var game = new HeadlessGame(Meadow);
        float middle = View.bounds.Center.Y;
        int calls = 0;
        View.LockedToHorizontal = true;
        View.SwoopTo(Board.MapGridToWorld(6, 0), () => calls++);
        game.Step(200);
        // X comes from the place asked for, Y from the middle of the bounds. The callback comes
        // although the view can't reach the place itself.
        Assert.Equal((Board.MapGridToWorld(6, 0) with { Y = middle }, 1), (View.Position2D, calls));
    }

    /// <summary>Whoever waits for the view must not wait for ever, even if it can't get there.</summary>
    [Theory]
    [InlineData(4, 1)]
    [InlineData(40, 1)]
    public void AGlideTellsWhenItIsOver(int x, int y)
    {
        using var game = new HeadlessGame(Meadow);
        int calls = 0;
        // The meadow is seven squares wide, so 40 lies far outside and the glide has to end short
        // of it.
        View.SwoopTo(Board.MapGridToWorld(x, y), () => calls++);
        game.Step(200);
        Assert.Equal((1, CameraStateID.Idle), (calls, View.CurrentState));
    }
}
