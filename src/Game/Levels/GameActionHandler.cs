namespace Corvalis.Brambleton;

/// <summary>Tells whoever counts it that something has happened on the board.</summary>
public static class GameActionHandler
{
    public static event Action<GameActionTypeID, DrawnObject?>? OnAction;

    /// <summary>The board goes on, whatever a listener makes of it.</summary>
    /// <param name="target">What it has happened to. A harvest may bring nothing.</param>
    public static void RegisterAction(GameActionTypeID id, DrawnObject? target)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnAction))
            try
            {
                listener(id, target);
            }
            catch (Exception mistake)
            {
                EngineLog.Error($"{listener.Method.DeclaringType?.Name} can't count {id}: {mistake}");
            }
    }
}
