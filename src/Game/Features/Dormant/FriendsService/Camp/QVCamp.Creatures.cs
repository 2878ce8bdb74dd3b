/*
 * Chooses at most twenty of a friend's creatures for QVCamp to show. A small collection is simply
 * cut off, while a crowd is sorted by CreateCatalog into three rarities with two level groups
 * each, shuffled, and drawn from by fixed percentages.
 */
namespace Corvalis.Brambleton;

/// <remarks>Who of a friend's creatures shows up: never a whole crowd, but some of each sort.</remarks>
public sealed partial class QVCamp
{
    const int MostCreatures = 20, Crowd = 41, HighLevel = 5;

    /// <summary>Creatures of like rareness.</summary>
    public sealed record DragonGroup(List<SaveData_DrawnObject> lowLevels, List<SaveData_DrawnObject> highLevels)
    {
        public DragonGroup() : this([], []) { }
    }

    public sealed record DragonCatalog(DragonGroup highRarity, DragonGroup lowRarity, DragonGroup others);

    /// <summary>Those that are at home, in a new order.</summary>
    public static DragonCatalog CreateCatalog(IEnumerable<SaveData_DrawnObject> dragons)
    {
        var catalog = new DragonCatalog(new(), new(), new());
        // Creatures without monster data, away from home or of an unknown kind are left out. One
        // without a rarity goes to the others.
        foreach (var dragon in dragons)
            if (dragon is { m_monsterData.IsAtHome: true, Definition: { } kind })
                AddToGroup(kind.Rarity?.Rareness switch { RarityID.Event => catalog.highRarity, RarityID.Common => catalog.lowRarity, _ => catalog.others }, dragon, kind);
        foreach (var group in (DragonGroup[])[catalog.highRarity, catalog.lowRarity, catalog.others])
        {
            // Some takes from the front of a list, so it is the shuffle that makes the choice
            // random.
            Globals.s_randomNumberGenerator.Shuffle(group.lowLevels);
            Globals.s_randomNumberGenerator.Shuffle(group.highLevels);
        }
        return catalog;
    }

    /// <summary>
    /// Level 4 is still low, level 5 is high.
    /// </summary>
    public static void AddToGroup(DragonGroup group, SaveData_DrawnObject save, MatchObjectDefinition def) =>
        (def.ItemLevel < HighLevel ? group.lowLevels : group.highLevels).Add(save);

    /// <summary>A begun one counts.</summary>
    public static int GetDragonCount(int percentage, int limit) => (int)Math.Ceiling(percentage * limit / 100.0);

    /// <summary>Where too few are at home, others fill up.</summary>
    public static List<SaveData_DrawnObject> ChooseDragons(IReadOnlyCollection<SaveData_DrawnObject> owned)
    {
        // Up to 40 creatures, the first 20 are taken in the order given, without a catalog. From
        // 41 on, the shares below apply.
        if (owned.Count < Crowd) return [.. owned.Take(MostCreatures)];
        var (rare, common, others) = CreateCatalog(owned);
        // The percentages add up to 100. Of 20 places they give 6, 6, 1, 1, 4 and 2, which is just
        // 20; rounding up other shares could exceed it.
        List<SaveData_DrawnObject> chosen =
        [
            .. Some(rare.highLevels, 30), .. Some(rare.lowLevels, 30), .. Some(common.highLevels, 5), .. Some(common.lowLevels, 5),
            .. Some(others.highLevels, 20), .. Some(others.lowLevels, 10),
        ];
        return [.. chosen, .. owned.Take(MostCreatures - chosen.Count)];

        static IEnumerable<SaveData_DrawnObject> Some(List<SaveData_DrawnObject> group, int percentage) => group.Take(GetDragonCount(percentage, MostCreatures));
    }
}
