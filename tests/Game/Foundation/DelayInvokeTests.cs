/*
 * Checks when delayed actions run, by letting them append marks to one string, whose order and
 * length then tell what ran and how often. FrameLoop.Step moves the game on by a frame, while the
 * clock can also be moved alone.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class DelayInvokeTests : IDisposable
{
    readonly LoggedErrors _errors;
    string _done = "";

    public DelayInvokeTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose() => _errors.Dispose();

    [Fact]
    public void WithoutADelayItHappensAtOnce()
    {
        DelayInvoke.DelayDo(() => _done += "done", 0, updateAction: () => _done += ".");
        Assert.Equal("done", _done);
    }

    /// <summary>
    /// The counts fit 60 frames a second: .1 s takes 6 frames, 12 at half speed, and 6 again when a
    /// scale of 0 is ignored.
    /// </summary>
    [Theory]
    [InlineData(1, false, 6)]
    [InlineData(.5f, false, 12)]
    [InlineData(0, true, 6)]
    public void ItWaitsInTheTimeOfTheGameOrInRealTime(float timeScale, bool ignoreTimeScale, int frames)
    {
        Clock.Scale = timeScale;
        DelayInvoke.DelayDo(() => _done += "!", .1f, ignoreTimeScale, () => _done += ".");
        // One step fewer than there are dots, because DelayDo makes the first update within the
        // call.
        for (int i = 1; i < frames; i++) FrameLoop.Step();
        Assert.Equal(new string('.', frames), _done);
        FrameLoop.Step();
        Assert.Equal(new string('.', frames) + "!", _done);
    }

    [Fact]
    public void RealTimeGoesOnWhileNobodyLooks()
    {
        DelayInvoke.DelayDo(() => _done += "real", 60, ignoreTimeScale: true);
        DelayInvoke.DelayDo(() => _done += "game", 60);
        // Only the clock moves here, so the game's own time gains no more than the one frame that
        // follows.
        Clock.Step(60);
        FrameLoop.Step();
        Assert.Equal("real", _done);
    }

    [Fact]
    public void WhatFailsDoesNotStopTheOthersAndWhatIsStoppedNeverHappens()
    {
        DelayInvoke.DelayDo(() => throw new InvalidOperationException("broken"), .01f);
        DelayInvoke.DelayDo(() => _done += "a", .01f);
        DelayInvoke.StopDelayCoroutine(DelayInvoke.DelayDo(() => _done += "b", .01f));
        for (int i = 0; i < 3; i++) FrameLoop.Step();
        Assert.Equal("a", _done);
        Assert.StartsWith("delay action error, msg as follow:::\nbroken", Assert.Single(_errors));

        // This also refuses later calls: even a delay of 0, which otherwise runs at once, gives
        // null and does nothing.
        DelayInvoke.StopAllCoroutineWhenGameError();
        Assert.Null(DelayInvoke.DelayDo(() => _done += "c", 0));
        Assert.Equal("a", _done);
    }
}
