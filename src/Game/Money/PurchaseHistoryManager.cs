/*
 * Keeps a running count for each name, in the order in which the names first came in.
 */
namespace Corvalis.Brambleton;

/// <summary>Counts how often the player has bought what.</summary>
public static class PurchaseHistoryManager
{
    static OrderedDictionary<string, int> _counts = [];

    public static IReadOnlyDictionary<string, int> PurchasedItems => _counts;

    public static int Count => _counts.Count;

    public static IEnumerable<string> GetPurchasedItemsNames() => _counts.Keys;

    public static int GetPurchaseCount(string name) => _counts.GetValueOrDefault(name);

    /// <summary>
    /// Overwrites a known name in its place; a new one goes to the end, even with a count of 0.
    /// </summary>
    public static void SetPurchaseCount(string name, int count) => _counts[name] = count;

    public static void IncPurchaseCount(string name) => SetPurchaseCount(name, GetPurchaseCount(name) + 1);
}
