/*
 * Checks random draws against exact results by putting the rolls into LoadedDice before each draw.
 * xUnit makes a new instance for each case, so the constructor restores the statics and collects
 * errors afresh, and most tests end by asserting that nothing was logged.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class ChanceTests : IDisposable
{
    readonly LoggedErrors _errors;

    public ChanceTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose() => _errors.Dispose();

    /// <summary>
    /// The results fit min + roll * (max - min + 1), cut towards zero: -14 + .029 gives -13, where
    /// rounding down would give -14.
    /// </summary>
    [Theory]
    [InlineData(3, 3, .99, 3)]
    [InlineData(0, 9, 0, 0)]
    [InlineData(0, 9, .999999, 9)]
    [InlineData(-14, 14, .001, -13)]
    [InlineData(-1, 1, .2, 0)]
    public void BothEndsOfARangeCanBeDrawn(int min, int max, double roll, int drawn)
    {
        LoadedDice.Put(roll);
        Assert.Equal(drawn, new RangeI(min, max).Random());
        Assert.Empty(_errors);
    }

    [Fact]
    public void WhatWasDrawnLastDoesNotComeAgain()
    {
        // Of three elements, .5 lands on index 1, which was drawn last, so only .9 gives index 2.
        LoadedDice.Put(.5, .5, .9);
        Assert.Equal("c", Globals.RandomElementNoRepeat(["a", "b", "c"], lastIndex: 1));
        Assert.Equal("a", Globals.RandomElementNoRepeat(["a"], lastIndex: 0));

        // Were all three entries taken off the number of candidates, .3 would give 0.
        LoadedDice.Put(.3);
        Assert.Equal(1, Globals.RandomIntNoRepeat(0, 5, [2, 9, 2]));
        Assert.Empty(_errors);
    }

    [Theory]
    [InlineData(0, "a")]
    [InlineData(.25, "a")]
    [InlineData(.26, "c")]
    [InlineData(1, "c")]
    public void TheHeavierTheLikelier(double roll, string picked)
    {
        // The weights add up to 4: .25 lands on 1, still within a's share, and .26 on 1.04, within
        // c's.
        LoadedDice.Put(roll);
        var list = new WeightedList<string>();
        list.Add("a", 1);
        list.Add("b", 0);
        list.Add("c", 3);
        Assert.Equal(picked, list.GetRandomElementWeighted());
        Assert.Equal(picked, new ChanceBag<string>(("a", 1), ("b", 0), ("c", 3)).Random());
        Assert.Equal(picked, Globals.RandomElementWeighted(new Dictionary<string, float> { ["a"] = 1, ["b"] = 0, ["c"] = 3 }));
    }

    [Fact]
    public void AWeightedListCanGiveEachThingOnce()
    {
        LoadedDice.Put(.5);
        var list = new WeightedList<string>();
        list.Add("a", 1);
        list.Add("b", 1);
        list.Add("never", 0);
        // Select is lazy, so the draws happen while this assertion enumerates, and the counts
        // below hold only after it.
        Assert.Equal(["a", "b", null], Enumerable.Range(0, 3).Select(_ => list.GetRandomUnSelectElementWeighted()));
        Assert.Equal([1, 1, 0], list.SelectTimeList);
    }

    [Fact]
    public void NoiseRunsSmoothlyThroughItsFixedPoints()
    {
        Assert.Equal(-.28179, Globals.IntegerNoise(0), 5);
        Assert.Equal(Globals.IntegerNoise(7), Globals.CoherentNoise(7));
        Assert.Equal((Globals.IntegerNoise(-3) + Globals.IntegerNoise(-2)) / 2, Globals.CoherentNoise(-2.5f), 5);
    }
}
