/*
 * Keeps a grid of fixed size in one flat array, row after row. Reads and writes check the bounds
 * first, then PlaceOf turns the square into a place in the array.
 */
namespace Corvalis.Brambleton;

/// <summary>Something for each square. Outside there is nothing, and nothing can be put there.</summary>
public sealed class QVGrid<T>(QVIndex dimensions)
{
    readonly T?[] _data = new T?[dimensions.x * dimensions.y];

    public QVGrid(int width, int height) : this(new QVIndex(width, height)) { }

    public QVIndex dimensions { get; } = dimensions;

    public bool InBounds(QVIndex index) => index.x >= 0 && index.x < dimensions.x && index.y >= 0 && index.y < dimensions.y;

    /// <summary>
    /// A square not yet set reads the same as one outside: the default of T.
    /// </summary>
    public T? Get(QVIndex index) => InBounds(index) ? _data[PlaceOf(index)] : default;

    public void Set(QVIndex index, T? value)
    {
        if (InBounds(index)) _data[PlaceOf(index)] = value;
    }

    /// <summary>Fills all squares, row by row.</summary>
    public void Init(Func<QVIndex, T?> make)
    {
        foreach (var index in QVIndex.Enumerate(QVIndex.zero, dimensions)) Set(index, make(index));
    }

    public void Enumerate(Action<QVIndex, T?> action)
    {
        foreach (var index in QVIndex.Enumerate(QVIndex.zero, dimensions)) action(index, Get(index));
    }

    /// <summary>
    /// At width 5, (2, 3) lies at 17. Without the bounds check, (5, 0) would land on 5, the place
    /// of (0, 1).
    /// </summary>
    int PlaceOf(QVIndex index) => index.y * dimensions.x + index.x;
}
