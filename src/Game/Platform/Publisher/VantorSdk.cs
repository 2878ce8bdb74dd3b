namespace Corvalis.Brambleton;

/// <summary>The one way to the publisher's services. Questions are answered at once, and what an order leads to is told by the listener.
/// Until there are services, nothing happens and answers are empty.</summary>
public static partial class VantorSdk
{
    static IPublisherSdk? _class;

    /// <summary>The services that the game will use, set before it begins.</summary>
    public static IPublisherSdk? Services { get; set; }

    public static void Init()
    {
        if (_class is not null || Services is null) return;
        try
        {
            VantorSdkListener.Instance.IsOn = true;
            _class = Services;
            Tell("onCreate");
        }
        catch (Exception e)
        {
            _class = null;
            EngineLog.Error($"VantorSdk Init Error:::\n{e.StackTrace}\n{e.Message}");
        }
    }

    static void Tell(string method, params object?[] arguments) => _class?.Call(method, arguments);

    static T Ask<T>(T unbound, string method, params object?[] arguments) => _class?.Call(method, arguments) is { } answer ? (T)answer : unbound;
}
