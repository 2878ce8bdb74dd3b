/*
 * Keeps shared static lists of the objects in play, by number, kind, category and role.
 * AddToCategoryLists enters an object during its setup and RemoveFromCategoryLists takes it out
 * again; both ask RolesOf, so its answers should be the same both times. Sleeping and waking also
 * change LivingDragonBreakables in between. Lookups read the lists by kind, and SceneChangeCleanup
 * empties everything.
 */
namespace Corvalis.Brambleton;

/// <summary>Who is on the board, so that nobody has to search it.</summary>
public partial class DrawnObject
{
    public static UberDictionary<MatchObjectDefinition, List<DrawnObject>> DrawnObjectLists = new("DrawnObjectLists");
    public static UberDictionary<CategoryID, List<DrawnObject>> CategoryObjects = new("CategoryObjects");

    public static List<DrawnObject> Harvestables = [];
    public static List<DrawnObject> OffGridObjects = [];
    public static List<DrawnObject> Buildables = [];
    public static List<DrawnObject> Stealables = [];
    public static List<DrawnObject> EnemyBreakables = [];

    /// <summary>What creatures may break, if it neither sleeps nor lies in fog.</summary>
    public static List<DrawnObject> LivingDragonBreakables = [];

    /// <summary>What it was listed as: some take another definition for a while.</summary>
    MatchObjectDefinition? ListedDefinition => IsCraftsmansGem ? OriginalDefinition : Definition;

    /// <summary>
    /// Needs the definition and the place to be set. Objects from a record aren't put into GuidMap
    /// here, though removal expects to find them there. A breakable that sleeps is left off its
    /// list until TryRemoveDeathComponents adds it.
    /// </summary>
    public void AddToCategoryLists()
    {
        if (!LoadedFromSave) AddToGuidMap();
        foreach (var (list, _) in RolesOf(Definition))
            if (list != LivingDragonBreakables || (!Dead && !InFog)) list.Add(this);
        LogHarvestable('+', Definition);
        foreach (var category in Definition.Categories) ListOf(CategoryObjects, category).Add(this);
        ListOf(DrawnObjectLists, Definition).Add(this);
    }

    /// <summary>
    /// Works from the definition it was listed under, as the present one could lead to the wrong
    /// lists. Without a definition it does nothing.
    /// </summary>
    public void RemoveFromCategoryLists()
    {
        if (ListedDefinition is not { } listed) return;

        if (!GuidMap.Remove(m_guid)) ReportMissingFrom("the GUID Map");
        // Remove is called first, so the object is taken off even where no report follows. Missing
        // it is normal for the nameless off-grid list, and for breakables that sleep.
        foreach (var (list, name) in RolesOf(listed))
            if (!list.Remove(this) && name != "" && !(list == LivingDragonBreakables && Dead)) ReportMissingFrom(name);
        LogHarvestable('-', listed);
        // A category that has no list is passed over silently; only an existing list without the
        // object is an error.
        foreach (var category in listed.Categories)
            if (CategoryObjects.TryGetValue(category, out var ofCategory) && !ofCategory.Remove(this) && !m_destroyedImmediately)
                EngineLog.Error($"{this} is trying to remove itself from list for CategoryID {category}, but it's not there.");
        if (DrawnObjectLists.TryGetValue(listed, out var ofKind)) ofKind.Remove(this);
        else ReportMissingFrom("a category list, or the category list wasn't found,");
    }

    public bool HasCategory(CategoryID category) => Definition is not null && Definition.HasCategory(category);

    /// <summary>
    /// A kind that was never listed has no list and counts as 0. Sleeping and fogged objects count
    /// too.
    /// </summary>
    public static int GetObjectCountOfType(MatchObjectDefinition definition) => DrawnObjectLists[definition]?.Count ?? 0;

    /// <returns>The registry's own list; null when there never was one of this kind.</returns>
    public static List<DrawnObject>? GetDefObject(string prefabName) =>
        MatchObjectDefinition.GetDefinition(prefabName) is { } definition ? DrawnObjectLists[definition] : null;

    /// <summary>
    /// Returns a fresh list, so callers can go through it while objects come and go; GetDefObject
    /// hands out the live one instead.
    /// </summary>
    public static List<DrawnObject> GetAllDrawnObjects() => [.. DrawnObjectLists.Values.SelectMany(static list => list)];

    /// <summary>
    /// Filters the kinds by their definitions instead of reading CategoryObjects, and also returns
    /// a fresh list.
    /// </summary>
    public static List<DrawnObject> GetDrawnObjectsByCategoryID(CategoryID categoryId) =>
        [.. DrawnObjectLists.Where(entry => entry.Key.HasCategory(categoryId)).SelectMany(static entry => entry.Value)];

    /// <summary>Forgets everybody, when the place changes.</summary>
    public static void SceneChangeCleanup()
    {
        // The role lists are emptied but stay the same instances, while the dictionaries drop
        // theirs, so a list got earlier from GetDefObject is no longer kept up to date. The guid
        // counter isn't reset, so numbering goes on across places.
        foreach (var list in new[] { Harvestables, OffGridObjects, Buildables, Stealables, EnemyBreakables, LivingDragonBreakables }) list.Clear();
        CategoryObjects.Clear();
        DrawnObjectLists.Clear();
        GuidMap.Clear();
        s_dropTargetHighlight = null;
        s_dropTargetMostRecentTarget = null;
    }

    /// <summary>The lists that others look for their targets on. Nobody is missed on one without a name.</summary>
    IEnumerable<(List<DrawnObject> List, string Name)> RolesOf(MatchObjectDefinition definition)
    {
        if (definition.HarvestLoot is not null) yield return (Harvestables, "a harvestable list");
        if (definition.Stealable) yield return (Stealables, "a stealables list");
        if (definition.EnemyBreakable) yield return (EnemyBreakables, "a breakables list");
        if (definition.DragonBreakable) yield return (LivingDragonBreakables, "a breakables list");
        if (Constructible) yield return (Buildables, "a buildables list");
        if (!RequiresCellPlacement) yield return (OffGridObjects, "");
    }

    /// <summary>
    /// Called after the lists have changed, so the total already includes the newcomer or lacks the
    /// one that left.
    /// </summary>
    void LogHarvestable(char sign, MatchObjectDefinition definition)
    {
        if (DEBUG.PrintHarvestableCount && definition.HarvestLoot is not null)
            DEBUG.Log($"{sign}Harvestable [{m_guid}] ({Name}). >> Total: {Harvestables.Count}");
    }

    /// <summary>
    /// Objects destroyed immediately may be missing from lists, so they are not reported.
    /// </summary>
    void ReportMissingFrom(string list)
    {
        if (m_destroyedImmediately) return;
        EngineLog.Error(
            $"Object wasn't found in {list} in RemoveFromCategoryLists().\n" +
            $"This is okay for objects with m_destroyedImmediately set, but it wasn't set for this object: {Name}");
    }

    /// <summary>
    /// Creates the list at first use. Removal uses TryGetValue instead, so it never leaves new
    /// empty lists behind.
    /// </summary>
    static List<DrawnObject> ListOf<K>(UberDictionary<K, List<DrawnObject>> lists, K key) where K : notnull
    {
        if (!lists.TryGetValue(key, out var list)) lists.Add(key, list = []);
        return list;
    }
}
