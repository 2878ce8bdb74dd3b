/*
 * Checks the start of the game's services and what they keep from one run to the next: the player,
 * the timers and the event listeners. QVServices.Init brings up the whole set, while
 * ServiceLocator loads or boots single services where a test needs its own order. A new run is
 * played by restoring the statics or by booting a second service over the same stored data. Time
 * passes through Clock and FrameLoop, so the results don't depend on the real clock.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Core.App;
using Corvalis.Module.Services.Database;
using Corvalis.Module.Services.User;

namespace Corvalis.Brambleton.Tests;

public sealed class ServicesTests : IDisposable
{
    readonly LoggedErrors _errors;

    public ServicesTests()
    {
        FreshStatics.Restore();
        _errors = [];
        Clock.Set(new(2026, 3, 4, 5, 6, 7, TimeSpan.Zero));
    }

    public void Dispose() => _errors.Dispose();

    [Fact]
    public void AllServicesRunWhenTheStartReturns()
    {
        bool wasReady = false;
        // The callback runs before Init returns, and isReady is already set by then; else wasReady
        // would still be false below.
        QVServices.Init(() => wasReady = QVServices.isReady);
        Assert.True(wasReady && QVServices.GetGameBackendService()!.IsAuthenticated);
        Assert.NotNull(QVServices.GetBundleService());
        Assert.Null(QVApp.AppVersion);
        Assert.Empty(_errors);
    }

    [Fact]
    public void ThePlayerIsTheSameInEveryRun()
    {
        var first = Begin();
        var second = Begin();
        Assert.Equal((true, false), (first.IsNew, second.IsNew));
        Assert.Equal((first.User, first.Device), (second.User, second.Device));
        Assert.Equal(32, first.User.Length);

        static (bool IsNew, string User, string? Device) Begin()
        {
            // What the last run wrote has to be taken out before the statics are restored, and
            // loaded again before Init. The first call finds no player and makes one, the second
            // finds that one.
            var before = Prefs.TakeChanges();
            FreshStatics.Restore();
            Prefs.Load(before.ToDictionary(it => it.Key, it => it.Value!));
            QVServices.Init();
            var user = QVServices.GetUserService();
            return (user.IsFirstInstall(), user.GetUserID(), ServiceLocator.Instance.GetService<IIDService>()!.GetQVDeviceID());
        }
    }

    [Fact]
    public void AServiceFindsOnlyThoseBeforeIt()
    {
        // Services are loaded in the order given, and UserService needs the persistency that comes
        // after it. The exception ends the loading, so the second one is not registered either.
        var error = Assert.Throws<QVException>(() => ServiceLocator.Instance.LoadServices(
            (typeof(IUserService), new UserService()), (typeof(IPersistencyService), new PersistencyService())));
        Assert.Equal("[10003] Service has dependency to \"Corvalis.Module.Services.Database.IPersistencyService\" but cannot dependent service "
            + "is null or not initialized. [source:Corvalis.Module.Services.User.UserService]", error.Message);
        Assert.False(ServiceLocator.Instance.HasService<IPersistencyService>());
    }

    [Fact]
    public void EveryListenerHearsEachSecondOnce()
    {
        QVServices.Init();
        var timers = QVServices.GetTimerService();
        var heard = new List<string>();
        // 2.5 seconds are told as 1.5, 0.5 and 0.0: the last step is cut off at zero and comes
        // with EXPIRED. Both listeners hear each step before the next one, and the frames left
        // over bring nothing more.
        timers.AddTimer(new("tea", default, 2.5), start: true);
        for (int i = 0; i < 2; i++) Assert.True(timers.AddListener("tea", (_, _, left, status) => heard.Add($"{left:0.0} {status}")));
        for (int i = 0; i < 300; i++) FrameLoop.Step();
        Assert.Equal(["1.5 STARTED", "1.5 STARTED", "0.5 STARTED", "0.5 STARTED", "0.0 EXPIRED", "0.0 EXPIRED"], heard);
        // A timer that has run out takes no more listeners.
        Assert.False(timers.AddListener("tea", (_, _, _, _) => { }));
    }

    [Fact]
    public void WhoSleepsWithHisMachineMissesNoSecond()
    {
        QVServices.Init();
        double left = 0;
        QVServices.GetTimerService().AddTimer(new("tea", default, 600), start: true);
        QVServices.GetTimerService().AddListener("tea", (_, _, seconds, _) => left = seconds);
        // The clock jumps without any frames, as in a sleeping machine. 600 less 500 leaves 100,
        // and the frames below take one more second, which makes 99. Counting frames alone would
        // give about 599.
        Clock.Step(500);
        for (int i = 0; i < 62; i++) FrameLoop.Step();
        Assert.Equal(99, left, tolerance: .1);
    }

    [Fact]
    public void ATimerGoesOnWhileTheGameIsClosed()
    {
        QVServices.Init();
        QVServices.GetTimerService().AddTimer(new("tea", default, 600.7), start: true);
        QVServices.GetTimerService().AddTimer(new("cake", default, 60), start: true);
        // A second service reads what the first one stored, as after a restart.
        var timers = new TimerService();
        ServiceLocator.Instance.BootService(typeof(TimerService), timers);
        Clock.Step(100);
        // The part of a second is lost: 600.7 less 100 gives 500, not 500.7. The remaining time
        // follows the clock here without a single frame.
        Assert.Equal((500, EnumTimerStatus.STARTED), (timers.GetTimer("tea")!.RemainingTime, timers.GetTimer("tea")!.Status));
        Assert.Equal(EnumTimerStatus.EXPIRED, timers.GetTimer("cake")!.Status);
        Clock.Step(-TimeSpan.FromDays(365).TotalSeconds); // it was ahead
        // With the clock a year back, the time left would be far longer than the timer itself. It
        // is held to the whole duration, 600.
        Assert.Equal(600, timers.GetTimer("tea")!.RemainingTime);
    }

    /// <summary>Else one damaged word would keep the player out for good.</summary>
    [Theory]
    [InlineData("[null,{},{\"ID\":\"\"},{\"ID\":\"tea\",\"Duration\":1e300}]", 1, 0)]
    [InlineData("[{\"ID\":", 0, 1)]
    public void DamagedTimersDontKeepTheGameFromStarting(string stored, int timers, int errors)
    {
        // Has to be stored before Init, as the timers are read while the services start. In the
        // first case only the entry with a usable ID survives, even with its huge duration, and
        // nothing is logged. Text that can't be parsed costs all timers and one error.
        Prefs.SetString(KHConsts.PERSISTENCY_KEY__TIMER_MANAGER_DATA, stored);
        QVServices.Init();
        Assert.True(QVServices.isReady);
        Assert.Equal(timers, QVServices.GetTimerService().GetTimerIDList().Count(it => QVServices.GetTimerService().GetTimer(it) is not null));
        Assert.Equal(errors, _errors.Count);
    }

    [Fact]
    public void TheLatestListenerHearsAnEventFirst()
    {
        var heard = new List<string>();
        EventDispatcher.AddEventListener("tea", (_, _) => heard.Add("a"));
        // The one-time listener is gone after the first event, so the second reaches only the
        // older one.
        EventDispatcher.AddEventListener("tea", (_, _) => heard.Add("b"), dispatchOnce: true);
        EventDispatcher.DispatchEvent("tea");
        EventDispatcher.DispatchEvent("tea");
        Assert.Equal(["b", "a", "a"], heard);
    }
}
