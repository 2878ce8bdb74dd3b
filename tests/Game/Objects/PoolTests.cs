/*
 * Checks that destroyed objects are kept and handed out again, first through DrawnObject with
 * sunbeams and then on a pool of its own. A reused object must look newly made: same resting
 * scale, new number, back on the lists.
 */
namespace Corvalis.Brambleton.Tests;

public class PoolTests
{
    const string Beam = "l";

    [Fact]
    public void SunbeamsAreUsedAgain()
    {
        using var game = new HeadlessGame(".");
        var first = DrawnObject.Create(Beam)!;
        game.Step();
        ulong number = first.GUID;
        var size = first.m_restingScale;
        // Leaves a changed scale behind, which the next use must not inherit.
        first.ScaleRestingScale(2);
        first.RestoreLocalScale();
        first.DestroyDrawnObject(DeathReasonID.ReachedTarget);
        // Destroyed twice, it may wait in the pool only once; otherwise two later calls would both
        // get it.
        first.DestroyDrawnObject();
        Assert.Equal((true, false, 0), (first.IsDying, first.m_root.Active, DrawnObject.GetDefObject(Beam)!.Count));

        var again = DrawnObject.Create(Beam)!;
        Assert.Same(first, again);
        Assert.Equal(size, first.m_restingScale);
        Assert.Equal((true, true, 1), (again.Idle, again.GUID > number, DrawnObject.GetDefObject(Beam)!.Count));
        Assert.NotSame(first, DrawnObject.Create(Beam));

        // Opening a level takes back the beams still in use.
        Level.Open(new("Test", BoardText.Read(".")));
        game.Step(3);
        Assert.Equal((true, null), (first.IsDying, DrawnObject.GetDefObject(Beam)));
        Assert.Same(first, DrawnObject.Create(Beam));
    }

    [Fact]
    public void APoolBuildsInBatchesAndPrefersWhatWaits()
    {
        using var game = new HeadlessGame(".");
        var pool = new CacheObjList<DrawnObject>(2, 4, new("Pool"));
        var taken = Enumerable.Range(0, 5).Select(_ => pool.PopGo(Beam)!).ToList();
        // Five different objects, but the pool counts only 4 as its own. The fifth is surplus, so
        // Recycle refuses it below.
        Assert.Equal((5, 4, 0), (taken.Distinct().Count(), pool.GetPrefabCount(Beam), pool.GetCacheCount(Beam)));
        Assert.Equal((true, false), (pool.Recycle(Beam, taken[2]), pool.Recycle(Beam, taken[4])));
        Assert.Same(taken[2], pool.PopGo(Beam));
        pool.RecycleAll();
        Assert.Equal(4, pool.GetCacheCount(Beam));
    }
}
