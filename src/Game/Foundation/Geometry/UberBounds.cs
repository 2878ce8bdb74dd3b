/*
 * Stores four edges and works out centre and size from them on each read, so moving one edge
 * changes both. Nothing sorts the edges: with Left above Right, or Bottom above Top, the box
 * contains nothing.
 */
namespace Corvalis.Brambleton;

/// <summary>A box that can be moved. Its edges belong to it.</summary>
public sealed class UberBounds(float left, float right, float bottom, float top)
{
    public UberBounds() : this(0, 0, 0, 0) { }

    public float Left { get; set; } = left;

    public float Right { get; set; } = right;

    public float Top { get; set; } = top;

    public float Bottom { get; set; } = bottom;

    public float X => Left + HalfWidth;

    public float Y => Bottom + HalfHeight;

    public float Width => Right - Left;

    public float Height => Top - Bottom;

    public float HalfWidth => Width / 2;

    public float HalfHeight => Height / 2;

    public void CenterOn(float x, float y)
    {
        // The size comes from the edges, so it is read before they move: 0 to 4 centred on 10
        // becomes 8 to 12.
        var (halfWidth, halfHeight) = (HalfWidth, HalfHeight);
        (Left, Right, Bottom, Top) = (x - halfWidth, x + halfWidth, y - halfHeight, y + halfHeight);
    }

    public bool ContainsX(float x) => Left <= x && x <= Right;

    public bool ContainsY(float y) => Bottom <= y && y <= Top;

    /// <summary>
    /// Only the node's position counts, not its extent.
    /// </summary>
    public bool Contains(SceneObject node) => ContainsX(node.Position.X) && ContainsY(node.Position.Y);
}
