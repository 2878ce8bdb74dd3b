namespace Corvalis.Brambleton;

/// <summary>Something in a chance bag.</summary>
public sealed class ChanceBagPair<T>(T item, float weight)
{
    public T Item => item;

    public float Weight => weight;
}
