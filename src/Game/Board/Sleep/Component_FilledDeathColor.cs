namespace Corvalis.Brambleton;

/// <summary>Shows what is awake, but cut off, in another light.</summary>
public sealed partial class Component_FilledDeathColor : Component
{
    public bool Destroyed { get; private set; }
}
