namespace Corvalis.Brambleton;

/// <summary>Shows what is awake, but cut off, in another light.</summary>
public sealed partial class Component_FilledDeathColor : Component
{
    public bool Destroyed { get; private set; }

    [NotBuilt]
    public void SetFillLevel(int level) { }

    public void RemoveFillDeathColor() => Destroyed = true;
}
