namespace Corvalis.Brambleton;

/// <summary>The stars over a castle: each is a step that it has grown.</summary>
public sealed partial class Component_CastleStar : Component
{
    /// <summary>The next star swells, for something is held that the castle wants.</summary>
    [NotBuilt]
    public void TouchScale() { }

    [NotBuilt]
    public void TouchStop() { }
}
