namespace Corvalis.Brambleton;

/// <summary>A square of a grid.</summary>
public readonly record struct QVIndex(int x, int y)
{
    public static readonly QVIndex zero = new(0, 0);

    public static QVIndex operator +(QVIndex a, QVIndex b) => new(a.x + b.x, a.y + b.y);

    public static QVIndex operator -(QVIndex a, QVIndex b) => new(a.x - b.x, a.y - b.y);

    /// <summary>The squares of a rectangle, row by row; those of its upper end are left out.</summary>
    public static IEnumerable<QVIndex> Enumerate(QVIndex from, QVIndex to)
    {
        for (int y = from.y; y < to.y; y++)
            for (int x = from.x; x < to.x; x++) yield return new(x, y);
    }

    public Vector2 ToVector2() => new(x, y);

    public override string ToString() => $"({x}, {y})";
}
