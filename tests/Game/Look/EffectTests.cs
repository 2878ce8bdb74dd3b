/*
 * Steps a headless game frame by frame and looks at what its visual effects have done by then:
 * particles that end or stay, tints, jumps, parallax and limits on crowds. The string given to
 * HeadlessGame draws the board, and "a" puts one object on the first cell, which serves as the
 * carrier in several tests. Looped particles are reached through static calls on ParticleManager
 * and told apart by their keys.
 */
using SkiaSharp;

namespace Corvalis.Brambleton.Tests;

public class EffectTests
{
    /// <summary>
    /// Used on two carriers under different keys, so that a removal by key can be told from a
    /// removal by template.
    /// </summary>
    const string Loop = "ParticleRoot_TileDeadeningInProgress";

    [Theory]
    [InlineData("once", "ParticleRoot_TileRestored", 0)]
    [InlineData("again and again", "ParticleRoot_WinObject", 1)]
    [InlineData("after a pause", "JeweledEggCampIdleFX", 1)]
    public void WhatPlaysOnceTakesItselfAway(string when, string template, int left)
    {
        using var game = new HeadlessGame("a");
        var thing = Occupant;
        thing.AttachParticles(template);
        game.Step();
        Assert.Equal((when, 1), (when, Systems(thing)));
        // Long enough for an effect that plays once to end. The one that pauses between its runs
        // must still be there, so a break must not be taken for the end.
        game.Step(400);
        Assert.Equal((when, left), (when, Systems(thing)));
    }

    [Fact]
    public void AThingChangesItsColourAndGrowsFaintOnlyAsLongAsItShall()
    {
        using var game = new HeadlessGame("a");
        var picture = Occupant.Renderer;
        var color = Occupant.SceneObject.Add<Component_ColorTo>(static it => (it.ColorTo, it.factor) = ("8000ff", .5f));
        var fade = Occupant.SceneObject.Add<Component_FadeTo>(static it => it.factor = .5f);
        game.Step(30);
        // With a factor of .5 the strength is down to about .4 after 30 frames and full again
        // after 60.
        Assert.Equal((new SKColor(0x80, 0, 0xFF), .4f), (picture.Tint, MathF.Round(picture.Strength, 1)));
        game.Step(30);
        Assert.Equal(1, picture.Strength, .05f);

        // Ten more frames lead into the next swing, so switching off has a changed colour and
        // strength to undo.
        game.Step(10);
        color.IsOn = fade.IsOn = false;
        game.Step(10);
        Assert.Equal((SKColors.White, 1), (picture.Tint, picture.Strength));
    }

    [Fact]
    public void AGleamGoesUpOnItsHeadAndComesDownOnItsFeet()
    {
        using var game = new HeadlessGame("a");
        var gleam = new SceneObject("Gleam") { LocalPosition = new(0, 3, 0) };
        gleam.Add<HighLightJump>(static it => (it.jumpHight, it.jumpSpeed) = (1, 2));
        game.Step(27);
        // It starts at 3 and jumps by 1: near 4 it is upside down, with a Scale.Y of -1, and later
        // near 2 it is upright again.
        Assert.Equal((4, -1), (MathF.Round(gleam.LocalPosition.Y), gleam.Scale.Y));
        game.Step(60);
        Assert.Equal((2, 1), (MathF.Round(gleam.LocalPosition.Y), gleam.Scale.Y));
    }

    [Fact]
    public void WhatIsFarAwayComesAlongForAPartOfTheWay()
    {
        using var game = new HeadlessGame("a");
        var layer = new SceneObject("Far") { LocalPosition = new(5, 5, 0) };
        layer.Add<ParallaxLayer>(static it => (it.m_cameraOriginPoint, it.m_movementFactor) = (CameraManager.Instance.Position2D, .5f));
        game.Step();
        CameraManager.Instance.Position2D += new Vector2(.2f, 0);
        var camera = CameraManager.Instance.Position2D;
        game.Step();
        // The camera may move by itself during the step, so its way is measured. The .2 is added
        // because the position was read after the shift. If the camera stays put, the layer ends
        // at 5 + .2 / 2 = 5.1.
        Assert.Equal(5 + (CameraManager.Instance.Position2D.X - camera.X + .2f) / 2, layer.LocalPosition.X, .001f);
    }

    [Fact]
    public void AnEffectFollowsItsObjectAndEndsWithIt()
    {
        using var game = new HeadlessGame("a.");
        var thing = Occupant;
        thing.AttachParticles("ParticleRoot_WinObject");
        var effect = thing.m_root.GetAll<EffectRenderer>().Single();
        bool isGone = false;
        effect.SceneObject.Add<Component_ParticleAutoKill>().destroyCallBack = () => isGone = true;
        game.Step();
        thing.MoveRootPosition(new(3, 0));
        // No frame is stepped after the move, so the effect has to follow at once.
        Assert.Equal(thing.X, effect.SceneObject.Position.X, .001f);

        Assert.True(thing.TrySetToSetToDying(DeathReasonID.Sold));
        // Dying takes some frames, and the callback reports the end of the effect only after them.
        game.Step(90);
        Assert.True(isGone);
    }

    [Fact]
    public void LoopedEffectsAreFoundByTheirKeys()
    {
        using var game = new HeadlessGame("a");
        var first = ParticleManager.AddLoopedParticlesTo(Loop, Occupant);
        var other = ParticleManager.AddLoopedParticlesAt("ParticleRoot_LevelIsDying", default, "dying");
        var onCell = ParticleManager.AddLoopedParticlesTo(Loop, Board.Instance.GetCell(0, 0)!.SceneObject, "cell");
        // The same template on the same carrier gives back the effect that is there and notes an
        // error, and no second one is added.
        Assert.Same(first, ParticleManager.AddLoopedParticlesTo(Loop, Occupant));
        Assert.Equal(1, game.TakeErrors());

        // Without a key of its own an effect is found by its template's name. The one on the cell
        // has the same template but was added as "cell", so it stays.
        ParticleManager.RemoveLoopedParticlesFrom(Loop, showErrorsIfParticlesNotThere: true);
        Assert.Equal((false, true, false), ((bool)first, (bool)other, (bool)onCell));
        ParticleManager.RemoveLoopedParticlesFrom("ParticleRoot_LevelIsDying", "dying", showErrorsIfParticlesNotThere: true);
        Assert.False(other);
        // Nothing is left under this key, so the removal notes one error.
        ParticleManager.RemoveLoopedParticlesFrom(Loop, Occupant, showErrorsIfParticlesNotThere: true);
        Assert.Equal(1, game.TakeErrors());
    }

    [Theory]
    [InlineData(MassRemovalTypeID.MiscParticles, 0)]
    [InlineData(MassRemovalTypeID.ChestParticles, 16)]
    public void AfterFifteenOfAKindThereIsNoMoreRoom(MassRemovalTypeID kind, int left)
    {
        using var game = new HeadlessGame(".");
        var crowd = Enumerable.Range(0, 18).Select(_ => new SceneObject("Effect")).ToList();
        foreach (var it in crowd) it.Add<CriticalMassRemoval>(added => (added.m_removalType, added.m_objectToRemoveForOptimization) = (kind, it));
        // All eighteen are counted in the same frame. Of MiscParticles the whole crowd goes, of
        // ChestParticles sixteen stay.
        game.Step();
        Assert.Equal((kind, left), (kind, crowd.Count(static it => it)));
    }

    /// <summary>
    /// Looked up at each call, so a test that moves or sells the object keeps it in a variable
    /// first.
    /// </summary>
    static DrawnObject Occupant => Board.Instance.GetCell(0, 0)!.Occupant!;

    /// <summary>
    /// Inactive systems count too, so one that is merely switched off doesn't pass for gone.
    /// </summary>
    static int Systems(DrawnObject of) => of.m_root.GetAll<EffectRenderer>(inactive: true).Count();
}
