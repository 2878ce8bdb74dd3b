/*
 * Checks animations by their state after a set number of frames: tweens, sequences, the coming and
 * going of a notice, and floating texts. Each test first makes a Player, whose Step moves the game
 * on by frames, 60 to a second. The counts therefore follow from the durations, mostly with a few
 * frames to spare, and have to change along with them.
 */
namespace Corvalis.Brambleton.Tests;

public class MotionTests
{
    [Fact]
    public void APunchEndsWhereItBegan()
    {
        using var player = new Player();
        var thing = new SceneObject("Thing") { Scale = new(2) };
        OrrinTween.PunchScale(thing, "Punch", .5f, .4f);
        // Two frames are a small part of the .4 seconds, so the punch is still under way; the 30
        // below go past its 24 frames.
        player.Step(2);
        Assert.True(thing.Scale.X > 2.1f);
        Assert.True(OrrinTween.ObjectHasScaleAnimPlaying(thing));
        player.Step(30);
        Assert.Equal(new(2), thing.Scale);
        Assert.False(OrrinTween.ObjectHasScaleAnimPlaying(thing));
    }

    [Fact]
    public void PunchesThatMeetEndWhereTheFirstBegan()
    {
        using var player = new Player();
        var thing = new SceneObject("Thing");
        // A punch takes 24 frames and a new one comes every 3, so the later ones begin while the
        // scale is off its rest. If they took that scale as the one to return to, the thing would
        // end up with a wrong size.
        for (int i = 0; i < 3; i++)
        {
            OrrinTween.PunchScale(thing, "Punch", .5f, .4f);
            OrrinTween.ShakePosition(thing, "Shake", 9, 9);
            player.Step(3);
        }
        player.Step(40);
        Assert.Equal((Vector2.One, Vector3.Zero), (thing.Scale, thing.LocalPosition));
    }

    /// <summary>The notice has come, and waits for a second before it goes.</summary>
    [Theory]
    [InlineData("nobody does anything", 1, 0)]
    [InlineData("it is told to go, as it will", 1, 0)]
    [InlineData("it is told to go at once", 0, 0)]
    [InlineData("it is shown again", 1, 1)]
    public void ANoticeKeepsItsTime(string what, float soon, float later)
    {
        using var player = new Player();
        var widget = new Drawing(40, 40, static (_, _) => { });
        widget.SceneObject.Active = false;
        var notice = new Component_Plume_UITransition(widget, .1f, .1f) { m_delayTransOutBySeconds = 1, m_triggerTransOutAfterTransIn = true };
        notice.Show();
        // Coming in takes 6 frames, so by now the notice is fully there and its wait of 60 frames
        // has begun.
        player.Step(20);
        // The words of the case choose what happens here, so a changed text in the data above may
        // change the branch; "nobody does anything" fits none.
        if (what.StartsWith("it is shown")) notice.Show();
        else if (what.EndsWith("at once")) notice.HideImmediate();
        else if (what.EndsWith("as it will")) notice.Hide();

        player.Step(12);
        float first = widget.Alpha;
        player.Step(45);
        // This is frame 77. Left alone, the notice is gone after about 6 + 60 + 6 = 72 frames;
        // shown again at frame 20, it waits until frame 80 at least. Hide doesn't shorten the
        // wait, HideImmediate does.
        Assert.Equal((what, soon, later), (what, first, widget.Alpha));
    }

    [Fact]
    public void WhatSwingsComesBackAgainAndAgain()
    {
        using var player = new Player();
        var thing = new SceneObject("Thing");
        OrrinTween.MoveBy(thing, "Swing", .5f, 60, 0, LoopType.pingPong, EaseType.linear);
        List<float> places = [];
        for (int i = 0; i < 4; i++)
        {
            player.Step(30);
            places.Add(thing.LocalPosition.X);
        }
        // A frame moves the thing by 60 / 30 = 2, so rounding to tens forgives being a frame early
        // or late: 58 still counts as 60.
        Assert.Equal([60, 0, 60, 0], places.Select(place => MathF.Round(place / 10) * 10));
    }

    [Theory]
    [InlineData(EaseType.easeInQuad)]
    [InlineData(EaseType.easeOutBounce)]
    [InlineData(EaseType.easeInOutElastic)]
    [InlineData(EaseType.easeOutBack)]
    [InlineData(EaseType.spring)]
    [InlineData(EaseType.easeInOutCirc)]
    public void EveryCurveLeadsAllTheWay(EaseType type)
    {
        using var player = new Player();
        var thing = new SceneObject("Thing");
        OrrinTween.MoveTo(thing, "Move", isLocal: true, .5f, 100, 0, type);
        // Half a second is 30 frames, and one more lets the curve finish. Curves that overshoot on
        // the way have to land on 100 as well.
        player.Step(31);
        Assert.Equal(100, thing.LocalPosition.X, tolerance: .01f);
    }

    [Fact]
    public void ASequenceGoesStepByStep()
    {
        using var player = new Player();
        var thing = new SceneObject("Thing");
        List<int> done = [];
        new Sequence(thing)
            .Then(() => Tween.Move(thing, "Out", .1f, new(10, 0, 0)), () => Tween.Scale(thing, "Grow", .2f, new(2)))
            .ThenCall(() => done.Add(Clock.Frame))
            .ThenWait(.5f)
            .Then(() => Tween.Move(thing, "Back", .1f, default))
            .ThenCall(() => done.Add(Clock.Frame))
            .Start();
        player.Step(60);
        Assert.Equal((2, Vector3.Zero), (done.Count, thing.LocalPosition));
        // Between the two calls lie .5 seconds of waiting and .1 of moving, 36 frames; the rest is
        // room for passing from step to step.
        Assert.InRange(done[1] - done[0], 35, 40);
    }

    [Fact]
    public void AFloatingTextRisesAndIsGoneAfterTwoSeconds()
    {
        using var player = new Player();
        var text = FloatingText.Create("+40", TextTypeID.Text, "FloatingTextPro_Stone1", new(1, 1), 1, 0, 0, 1)!;
        float start = text.SceneObject.Position.Y;
        player.Step(100);
        Assert.InRange(text.SceneObject.Position.Y - start, .9f, 1);
        player.Step(30);
        // The variable still refers to the text, but it counts as false once that is destroyed.
        Assert.False(text);
    }

    /// <summary>The later one stands higher; when the first is gone, its place is free again.</summary>
    [Fact]
    public void FloatingTextsDoNotCoverEachOther()
    {
        using var player = new Player();
        // The two are made from left to right, so the first is already standing when the second
        // looks for a place.
        float first = HeightOfNext(), second = HeightOfNext();
        Assert.True(second - first >= Tokens.Lead / 100f, $"{first} and {second}");
        player.Step(130);
        Assert.Equal(first, HeightOfNext(), .001f);

        // Creates a new text with each call, so reading a height also takes up a place.
        static float HeightOfNext() =>
            FloatingText.Create("They're at it!", TextTypeID.Text, "FloatingTextPro_Stone1", new(1, 1), 1, 0, 0, 1)!.SceneObject.Position.Y;
    }
}
