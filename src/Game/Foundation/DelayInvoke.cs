namespace Corvalis.Brambleton;

/// <summary>Does things later.</summary>
public sealed partial class DelayInvoke : Component
{
    /// <summary>After a delay of 0 the action has run before this returns.</summary>
    [NotBuilt]
    public static Routine? DelayDo(Action? completeAction, float delayTime, bool ignoreTimeScale = false, Action? updateAction = null) => null;
}
