namespace Corvalis.Brambleton.Engine;

/// <summary>One cut-out picture, and the joint by which it hangs on another.</summary>
/// <param name="Parent">The number of the part that it moves with, or none.</param>
/// <param name="Joint">The point that it turns around, in units from its parent's.</param>
public sealed record SkeletonPart(string Name, int Parent, Vector2 Joint, Sprite Sprite)
{
    public const int None = -1;
}
