namespace Corvalis.Brambleton;

/// <summary>Tells whoever counts it that something has happened on the board.</summary>
public static class GameActionHandler
{
    public static event Action<GameActionTypeID, DrawnObject>? OnAction;

    /// <param name="target">What it has happened to.</param>
    public static void RegisterAction(GameActionTypeID id, DrawnObject target) => OnAction?.Invoke(id, target);
}
