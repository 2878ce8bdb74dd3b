namespace Corvalis.Brambleton;

/// <summary>Where a text appears, seen from its object.</summary>
public enum TextAppearLocationID
{
    OverlapObject,
    Left,
    Right,
    Above,
    Below,
}
