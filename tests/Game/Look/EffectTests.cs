namespace Corvalis.Brambleton.Tests;

public class EffectTests
{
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
        game.Step(400);
        Assert.Equal((when, left), (when, Systems(thing)));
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
        Assert.Equal(thing.X, effect.SceneObject.Position.X, .001f);

        Assert.True(thing.TrySetToSetToDying(DeathReasonID.Sold));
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
        Assert.Same(first, ParticleManager.AddLoopedParticlesTo(Loop, Occupant));
        Assert.Equal(1, game.TakeErrors());

        ParticleManager.RemoveLoopedParticlesFrom(Loop, showErrorsIfParticlesNotThere: true);
        Assert.Equal((false, true, false), ((bool)first, (bool)other, (bool)onCell));
        ParticleManager.RemoveLoopedParticlesFrom("ParticleRoot_LevelIsDying", "dying", showErrorsIfParticlesNotThere: true);
        Assert.False(other);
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
        game.Step();
        Assert.Equal((kind, left), (kind, crowd.Count(static it => it)));
    }

    static DrawnObject Occupant => Board.Instance.GetCell(0, 0)!.Occupant!;

    static int Systems(DrawnObject of) => of.m_root.GetAll<EffectRenderer>(inactive: true).Count();
}
