namespace Corvalis.Brambleton.Engine;

/// <summary>An upright box of the world.</summary>
public readonly record struct Bounds(Vector2 Center, Vector2 Size)
{
    public Vector2 Min => Center - Size / 2;

    public Vector2 Max => Center + Size / 2;

    public static Bounds Between(Vector2 min, Vector2 max) => new((min + max) / 2, max - min);

    public bool Contains(Vector2 point) => Intersects(new(point, Vector2.Zero));

    public bool Intersects(Bounds other)
    {
        var distance = Vector2.Abs(Center - other.Center) * 2;
        return distance.X <= Size.X + other.Size.X && distance.Y <= Size.Y + other.Size.Y;
    }

    /// <summary>The smallest box that has it in it when it was moved, turned and scaled.</summary>
    public Bounds Through(in Matrix3x2 way) => new(
        Vector2.Transform(Center, way),
        new(MathF.Abs(way.M11) * Size.X + MathF.Abs(way.M21) * Size.Y, MathF.Abs(way.M12) * Size.X + MathF.Abs(way.M22) * Size.Y));

    /// <summary>The smallest box that has both in it.</summary>
    public Bounds Around(Bounds other) => Between(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));
}
