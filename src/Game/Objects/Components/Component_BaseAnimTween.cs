namespace Corvalis.Brambleton;

/// <summary>What an object does while nothing happens to it.</summary>
public partial class Component_BaseAnimTween : Component
{
    public bool IsStartAnim => false;

    [NotBuilt]
    public void StopAnim() { }

    /// <summary>It stands still until it is allowed to move again.</summary>
    [NotBuilt]
    public void DisableAnim() { }

    [NotBuilt]
    public void EnableAnim() { }
}
