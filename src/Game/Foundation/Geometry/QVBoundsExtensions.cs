/*
 * Draws a point in a box, x before y, so a seeded generator repeats it.
 */
namespace Corvalis.Brambleton;

public static class QVBoundsExtensions
{
    /// <summary>Anywhere in the box.</summary>
    public static Vector2 RandomPoint(this Bounds box)
    {
        float x = Globals.Random(box.Min.X, box.Max.X);
        return new(x, Globals.Random(box.Min.Y, box.Max.Y));
    }
}
