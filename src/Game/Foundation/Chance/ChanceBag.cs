/*
 * Draws items at random in proportion to their weights, keeping a running total so that a draw
 * needn't add them up first.
 */
namespace Corvalis.Brambleton;

/// <summary>A few choices with their weights. Who wants to try each only once removes what failed, and draws again.</summary>
public sealed class ChanceBag<T>
{
    readonly List<ChanceBagPair<T>> m_items = [];
    float m_totalWeight;

    public ChanceBag(params ReadOnlySpan<(T Item, float Weight)> items)
    {
        foreach (var (item, weight) in items) Add(item, weight);
    }

    public int Count => m_items.Count;

    public bool HasElements => Count > 0;

    public void Add(T item, float weight)
    {
        m_items.Add(new(item, weight));
        m_totalWeight += weight;
    }

    public void Remove(ChanceBagPair<T> pair)
    {
        // The total shrinks only if the pair was really in the bag.
        if (m_items.Remove(pair)) m_totalWeight -= pair.Weight;
    }

    public ChanceBagPair<T>? RandomPair()
    {
        float roll = Globals.Random(m_totalWeight), reached = 0;
        // With weights 1 and 3, a roll of 2.5 passes the first (1) and stops at the second (4). An
        // empty bag gives null.
        foreach (var pair in m_items)
        {
            reached += pair.Weight;
            if (roll <= reached) return pair;
        }
        return null;
    }

    public T? Random() => RandomPair() is { } pair ? pair.Item : default;
}
