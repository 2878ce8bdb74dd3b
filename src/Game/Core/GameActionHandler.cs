using System.Reflection;

namespace Corvalis.Brambleton;

/// <summary>Says what has happened, once, to whoever listens. The game goes on, whatever a listener makes of it.</summary>
public static class GameActionHandler
{
    /// <summary>Something was done to a thing on the board. A merge is told once, a harvest may bring nothing.</summary>
    public static event Action<GameActionTypeID, DrawnObject?>? OnAction;

    /// <summary>Each thing that a merge has made, that was used up, or that has woken the land it left.</summary>
    public static event Action<GameActionTypeID, DrawnObject>? OnGain;

    /// <summary>What counts by its number: land that wakes, points, pluck, wins, and dew that is spent.</summary>
    public static event Action<GameActionTypeID, int>? OnCount;

    /// <summary>Lets the features listen, in the order of their names.</summary>
    public static void Init()
    {
        const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        var features = typeof(GameActionHandler).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ListensAttribute)));
        foreach (var feature in features.OrderBy(static type => type.Name))
            feature.GetMethod(feature.GetCustomAttribute<ListensAttribute>()!.Method, Own)!.CreateDelegate<Action>()();
    }

    public static void RegisterAction(GameActionTypeID id, DrawnObject? target) => Tell(OnAction, id, target);

    public static void RegisterGain(GameActionTypeID id, DrawnObject thing) => Tell(OnGain, id, thing);

    public static void RegisterCount(GameActionTypeID id, int count = 1) => Tell(OnCount, id, count);

    static void Tell<T>(Action<GameActionTypeID, T>? listeners, GameActionTypeID id, T what)
    {
        if (!Game.Place.IsPlayed) return;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(id, what);
            }
            catch (Exception mistake)
            {
                EngineLog.Error($"{listener.Method.DeclaringType} can't count {id}: {mistake}");
            }
    }
}

/// <summary>Names the static method by which a feature begins to listen. It is called once in each run, before there is a board.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ListensAttribute(string method) : Attribute
{
    public string Method => method;
}
