/*
 * Brings the game's services up and gives typed access to them. Init keeps the caller's callback,
 * listens for QVApp.InitComplete, fills the context and starts QVApp; the event then loads the
 * services, sets isReady and calls back. The getters ask ServiceLocator each time, so they are of
 * use only once the services are loaded.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Core.App;
using Corvalis.Module.Services.AssetBundles;
using Corvalis.Module.Services.Database;
using Corvalis.Module.Services.User;

namespace Corvalis.Brambleton;

/// <summary>Starts the game's services, and finds them.</summary>
public static partial class QVServices
{
    const string AppId = "brambleton";

    static Action? _ready;

    /// <summary>Whether all of them run.</summary>
    public static bool isReady { get; private set; }

    /// <summary>
    /// The exclamation mark only quiets the compiler; nothing is checked here. Getters with a
    /// nullable type leave it to the caller to handle a missing service.
    /// </summary>
    public static IPersistencyService GetDB() => Get<IPersistencyService>()!;

    public static IUserService GetUserService() => Get<IUserService>()!;

    public static ITimerService GetTimerService() => Get<ITimerService>()!;

    public static IGameStatsService GetGameStatsService() => Get<IGameStatsService>()!;

    public static IGameBackendService? GetGameBackendService() => Get<IGameBackendService>();

    public static ISocialModuleFriendService? GetFriendService() => Get<ISocialModuleFriendService>();

    public static IPingService? GetPingService() => Get<IPingService>();

    /// <summary>Friends see how the player's camp grows.</summary>
    public static void TellFriends(int dragonPower, int starCount)
    {
        if (!isReady || GetFriendService() is not { } friends || !friends.HasCampProfileBeenSet() || friends.GetMyUserModel() is not { } me) return;
        // Stars never go down for friends, while power may. If they see power 50 and 8 stars, a
        // call with 50 and 6 sends nothing, and one with 60 and 6 sends 60 and 8.
        if (me.DragonPower != dragonPower || me.StarCount < starCount)
            friends.SetUserStats(dragonPower, Math.Max(me.StarCount, starCount), me.Score, me.DragonsDiscovered, me.BestLevelId);
    }

    /// <summary>All services run, and the caller has been told, when this returns.</summary>
    public static void Init(Action? ready = null)
    {
        _ready = ready;
        // Must come before QVApp.Init, which raises the event before it returns.
        EventDispatcher.AddEventListener(QVApp.InitComplete, InitQVAppCallback);
        // Must also come first, since GameBackendService reads its modules from the context as it
        // starts.
        ContextInitializer.Initialize();
        QVApp.Init(new(AppId, OnDeleteDataFromDeviceCallback));
    }

    /// <summary>Deletes all that is known of the player, here and in the cloud.</summary>
    public static void OnDeleteDataFromDeviceCallback()
    {
        QVSaveLoad.localManager?.DeleteAllBinaryFiles();
        QVSyncManager.Instance?.ClearAllData();
        GetDB().DeleteAll();
        GetDB().PersistData();
        VantorSdk.ForgetPlayer();
    }

    static void InitQVAppCallback(string eventType, IReadOnlyDictionary<string, object?>? payload)
    {
        ServiceLocator.Instance.LoadServices(
        [
            (typeof(IGameBackendService), new GameBackendService()),
            (typeof(IGameStatsService), new GameStatsService()),
            (typeof(ITimerService), new TimerService()),
            (typeof(IPingService), new PingService()), (typeof(ISocialModuleFriendService), new QVNakamaFriendService()), .. Feature.AllServices,
        ]);
        if (PublisherSettings.BundleServer != "") BundledContent.Begin();
        // Set before the callback, so that TellFriends, which does nothing until then, already
        // works inside it.
        isReady = true;
        _ready?.Invoke();
    }

    static T? Get<T>() where T : class => ServiceLocator.Instance.GetService<T>();
}
