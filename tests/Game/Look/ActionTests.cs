/*
 * Plays actions written as JSON on a scene object and samples its place and width, and checks that
 * the names of game actions stay unique. Time passes only through FrameLoop.Step, so the results
 * don't depend on how fast the test runs.
 */
using System.Text.Json;

namespace Corvalis.Brambleton.Tests;

/// <summary>Motions that are written down.</summary>
public sealed class ActionTests
{
    public ActionTests() => FreshStatics.Restore();

    /// <param name="places">X, Y and the width after each half second.</param>
    [Theory]
    [InlineData("""{"Do":"All","TweenList":[{"Do":"Move","X":2},{"Do":"Move","Y":4,"Duration":0.5}]}""", "1,0,1 2,0,1 2,4,1 2,4,1")]
    [InlineData("""{"Do":"All","TweenList":[{"Do":"Wait","DelayTime":1},{"Do":"Scale","X":1,"Y":0,"ParallelTime":0.5,"Duration":0.5}]}""", "0,0,1 0,0,2 0,0,2 0,0,2")]
    [InlineData("""{"Do":"All","LoopTime":3,"TweenList":[{"Do":"Move","X":2,"Duration":0.5}]}""", "2,0,1 4,0,1 6,0,1 6,0,1")]
    [InlineData("""{"Do":"All","LoopTime":2,"LoopType":"pingPong","TweenList":[{"Do":"Move","X":2}]}""", "1,0,1 2,0,1 1,0,1 0,0,1")]
    [InlineData("""{"Do":"Move","X":2,"From":true,"Relative":false}""", "1,0,1 0,0,1 0,0,1 0,0,1")]
    public void StepsFollowEachOtherOrStandSideBySide(string action, string places)
    {
        var thing = new SceneObject("Thing");
        // A step without a Duration takes one second, so a move by 2 stands at 1 after the first
        // half. ParallelTime 0.5 starts the scaling half a second before the wait ends, so the
        // width is 2 after one second.
        JsonSerializer.Deserialize<ActionStep>(action, DataAsset.Form)!.Run(thing);
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            // Half of Clock.Rate is the number of frames in half a second.
            for (int frame = 0; frame < Clock.Rate / 2; frame++) FrameLoop.Step();
            seen.Add($"{thing.LocalPosition.X:0.##},{thing.LocalPosition.Y:0.##},{thing.Scale.X:0.##}");
        }
        Assert.Equal(places, string.Join(' ', seen));
    }

    [Fact]
    public void ANameIsGivenOnce()
    {
        Assert.NotNull(GameActionManager.AddGameAction("Hop", "Up and down", null));
        Assert.Null(GameActionManager.AddGameAction("Hop", "Twice", null));
        // The description has to be new as well as the name, because actions are also deleted by
        // it.
        Assert.Null(GameActionManager.AddGameAction("Jump", "Up and down", null));
        Assert.True(GameActionManager.DeleteGameActionByDescription("Up and down"));
        Assert.Null(GameActionManager.GetActionByName("Hop"));
    }
}
