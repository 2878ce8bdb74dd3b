/*
 * Keeps three views of the same items in step: lists by breed, an index by guid, and tabs in
 * display order. The constructor takes over the saved breeds, then puts the board's objects
 * through AddObj, the same way that later arrivals take. RemoveObj takes an item out again but
 * leaves its breed discovered. Merges and levels are counted from the items on request. Nothing is
 * saved here: whoever changes the seen or discovered breeds has to store what GetSaveObj returns.
 */
using static Corvalis.Brambleton.ElvesBook.ElvesBookItem;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>All breeds, and the eggs and creatures that the player has of each. It is made anew each time the book opens.</summary>
public sealed class ElvesBook
{
    const int Levels = 11;

    readonly Dictionary<string, List<ElvesBookItem>> items;
    readonly Dictionary<ulong, ElvesBookItem> itemsByGuid = [];
    readonly HashSet<string> seenBreeds;
    readonly HashSet<string> discoveredBreeds;
    ElvesBookTab[] breeds;

    public ElvesBook(IReadOnlyList<ElvesBreed> breeds, IEnumerable<DrawnObject> items, SaveData_ElvesBook? saveData)
    {
        seenBreeds = [.. saveData?.seenBreeds ?? []];
        discoveredBreeds = [.. saveData?.discoveredBreeds ?? []];
        // Each breed gets its list up front, since IsValidObj takes a missing key to mean that an
        // object doesn't belong here. Two breeds with the same id would throw.
        this.items = breeds.ToDictionary(static breed => breed.id, static _ => new List<ElvesBookItem>());
        this.breeds = [.. breeds.Select(ElvesBookBuilder.BuildBreed)];
        // This has to come before AddObj, which reads isDiscovered to tell whether a breed is new.
        foreach (var tab in this.breeds) (tab.isDiscovered, tab.isSeen) = (discoveredBreeds.Contains(tab.breedId), seenBreeds.Contains(tab.breedId));
        foreach (var obj in items) AddObj(obj, doSort: false);
        // Sorting waits until here because AddObj may have marked more breeds as discovered.
        SortBreeds();
        foreach (var list in this.items.Values) SortItems(list);
    }

    public int breedCount => breeds.Length;

    /// <summary>The breed that an object belongs to.</summary>
    public static string GetBreedId(DrawnObject obj) => obj.Definition.m_locKey_Chain;

    public ElvesBookTab[] GetBreeds() => breeds;

    public ElvesBookTab? GetBreed(string breedId) => Array.Find(breeds, tab => tab.breedId == breedId);

    public ElvesBookItem? GetItem(ulong guid) => itemsByGuid.GetValueOrDefault(guid);

    /// <summary>
    /// A known breed gives the book's own list, which changes as objects come and go; an unknown
    /// one gives a new, empty list.
    /// </summary>
    public List<ElvesBookItem> GetItems(string breedId) => items.GetValueOrDefault(breedId) ?? [];

    public List<ElvesBookItem> GetAllItems() => [.. items.Values.SelectMany(static list => list)];

    public bool IsValidObj(DrawnObject obj) => (obj.IsAMonster || obj.HasCategory(CategoryID.Eggs)) && !obj.Dead && items.ContainsKey(GetBreedId(obj));

    /// <summary>Whoever is in the book has been discovered, for good.</summary>
    /// <returns>None if it doesn't belong there, or is there already.</returns>
    public ElvesBookItem? AddObj(DrawnObject obj, bool doSort)
    {
        if (!IsValidObj(obj)) return null;
        if (itemsByGuid.ContainsKey(obj.m_guid))
        {
            DEBUG.LogWarning($"Duplicate item in dragon book: {obj.m_guid}={obj.Definition.Name}");
            return null;
        }
        var item = ElvesBookBuilder.BuildItem(obj)!;
        itemsByGuid[obj.m_guid] = item;
        items[item.breedId].Add(item);
        if (doSort) SortItems(items[item.breedId]);
        if (GetBreed(item.breedId) is { isDiscovered: false } tab)
        {
            // The tab is what the page reads and the set is what gets saved, so both have to
            // change together.
            tab.isDiscovered = true;
            discoveredBreeds.Add(item.breedId);
            if (doSort) SortBreeds();
        }
        return item;
    }

    /// <summary>
    /// Has to run before the object is Dead: IsValidObj refuses the dead, and the item would stay
    /// in both collections.
    /// </summary>
    public bool RemoveObj(DrawnObject obj) =>
        IsValidObj(obj) && itemsByGuid.Remove(obj.m_guid, out var item) && items[item.breedId].Remove(item);

    /// <param name="breedId">Has to be a breed.</param>
    public void SetSeen(string breedId)
    {
        GetBreed(breedId)!.isSeen = true;
        seenBreeds.Add(breedId);
    }

    /// <summary>Those that the player knows come first, then those that are new to the game.</summary>
    public void SortBreeds() => breeds =
    [
        .. breeds.OrderByDescending(static tab => tab.isDiscovered)
            .ThenByDescending(static tab => !tab.isDiscovered && tab.breed.isUpdate).ThenBy(static tab => tab.order),
    ];

    /// <summary>
    /// List.Sort isn't stable, so items with the same order may change places.
    /// </summary>
    public static void SortItems(List<ElvesBookItem> items) => items.Sort(static (a, b) => a.order.CompareTo(b.order));

    /// <summary>
    /// Saved ids without a breed in the game data are kept in the sets, and so are written back.
    /// </summary>
    public SaveData_ElvesBook GetSaveObj() => new() { seenBreeds = [.. seenBreeds], discoveredBreeds = [.. discoveredBreeds] };

    /// <summary>How many of a kind could merge.</summary>
    public MergeInfo GetMergeInfo(string prefabName)
    {
        if (MatchObjectDefinition.GetDefinition(prefabName) is not { MatchRecipe: not null }) return MergeInfo.None;
        // Two give None, four give Merge3, six give Merge5. This counts what is in the book, not
        // who is free to merge right now.
        return itemsByGuid.Values.Count(item => item.prefab == prefabName) switch
        {
            >= 5 => MergeInfo.Merge5,
            >= 3 => MergeInfo.Merge3,
            _ => MergeInfo.None,
        };
    }

    /// <summary>Eggs count one level lower than creatures.</summary>
    public int[] GetCountPerLevel(string breedId)
    {
        int[] counts = new int[Levels];
        foreach (var item in GetItems(breedId))
        {
            int index = item.type == ElvesBookItem.Type.Egg ? item.level - 1 : item.level;
            // An egg of level 1 counts in slot 0, a creature of level 1 in slot 1. An egg of level
            // 0 would land at -1, so Max lifts it to 0. The last slot is 10, so level 11 and up is
            // logged and left out.
            if (item.level >= Levels) EngineLog.Error("Dragon level is higner then expected. Increase array size.");
            else counts[Math.Max(0, index)]++;
        }
        return counts;
    }
}
