namespace Corvalis.Brambleton;

/// <summary>Does what a tap on its object does.</summary>
public sealed partial class Component_OnTapBehavior : Component
{
    /// <summary>The special call of an exact name; null when there is none.</summary>
    public static Action<Component_OnTapBehavior>? FindCall(string name) =>
        typeof(Component_OnTapBehavior).GetMethod(name, [])?.CreateDelegate<Action<Component_OnTapBehavior>>();
}
