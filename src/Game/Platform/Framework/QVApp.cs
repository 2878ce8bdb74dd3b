using Corvalis.Module.Services.Database;
using Corvalis.Module.Services.User;

namespace Corvalis.Module.Core.App;

/// <summary>Starts the services that all others need, and says so.</summary>
public static class QVApp
{
    public const string InitComplete = "qvapp-init-complete";

    const string CoreApp = "ctx/coreapp";

    static QVAppConfig? config;

    public static bool Initialized { get; private set; }

    /// <summary>What these tell is put there by nobody so far.</summary>
    public static string? AppID => Read<string>("qvappid", "KEY__QV_APP_ID");

    public static string? AppVersion => Read<string>("bundleversion", "KEY__BUNDLE_VERSION");

    public static int AppBuildNumber => Read("bundlebuildnumber", "KEY__BUNDLE_BUILD_NUMBER", fallback: -1);

    /// <summary>Whoever waits for it has been told when this returns. Calling again only tells again.</summary>
    public static void Init(QVAppConfig appConfig)
    {
        if (!Initialized)
        {
            if (appConfig.QVAppID == "") throw new QVException(QVCoreErrors.SDK_NOT_CONFIGURED_PROPERLY_TO_RUN, typeof(QVApp), typeof(QVApp).FullName!);
            config = appConfig;
            ServiceLocator.Instance.LoadServices(
                (typeof(IPersistencyService), new PersistencyService()),
                (typeof(IUserService), new UserService()),
                (typeof(IIDService), new IDService()));
        }
        Initialized = true;
        EventDispatcher.DispatchEvent(InitComplete);
    }

    static T? Read<T>(string key, string name, T? fallback = default) => config is not null
        ? Context.GetInstance().GetData(CoreApp, key, fallback)
        : throw new QVException(QVCoreErrors.SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE, typeof(QVApp), $"CoreAppConsts.Context.{name}");
}
