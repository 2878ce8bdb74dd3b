/*
 * Turns board objects and kinds into the plain records that ElvesBook holds. BuildBook gathers
 * eggs and creatures and hands them to the book, which calls back into BuildBreed and BuildItem
 * for its tabs and items. All items come out of Describe, and the prefabs of a breed are looked up
 * in its discovery chain by GetMember.
 */
namespace Corvalis.Brambleton.ElvesBook;

/// <summary>Fills the book from what lives on the board.</summary>
public static class ElvesBookBuilder
{
    /// <param name="saveData">What the player knew before.</param>
    public static ElvesBook BuildBook(SaveData_ElvesBook? saveData) => new(GameData.breeds, GetAllObjs(), saveData);

    /// <summary>
    /// Distinct keeps an object found in both lists from being added twice, which the book would
    /// log as a duplicate.
    /// </summary>
    public static DrawnObject[] GetAllObjs() => [.. GetEggs().Concat(Monster.Monsters).Distinct()];

    public static List<DrawnObject> GetEggs() => DrawnObject.CategoryObjects.TryGetValue(CategoryID.Eggs, out var eggs)
        ? eggs.FindAll(static egg => egg.Definition.HasChain && !egg.Dead && egg.Verify())
        : [];

    /// <returns>None where there is no such chain.</returns>
    public static string? GetEggPrefab(string breedId) => GetMember(breedId, 0);

    public static string? GetElfPrefabLevel1(string breedId) => GetMember(breedId, 1);

    public static ElvesBookTab BuildBreed(ElvesBreed breed) => new(breed, GetEggPrefab(breed.id));

    /// <summary>
    /// Monster is tested first, so a creature that also had the egg category would be listed as a
    /// creature.
    /// </summary>
    public static ElvesBookItem? BuildItem(DrawnObject obj) =>
        obj is Monster monster ? BuildItemDragon(monster) : obj.HasCategory(CategoryID.Eggs) ? BuildItemEgg(obj) : null;

    /// <summary>Who has no name yet gets one.</summary>
    public static ElvesBookItem BuildItemDragon(Monster monster)
    {
        // Comes before ShownName is read, since the item keeps a copy of the name.
        monster.NameIfNew();
        return Describe(monster.Definition, ElvesBookItem.Type.Dragon, monster.ShownName, monster.m_guid, monster.m_workCapacityLeft);
    }

    public static ElvesBookItem BuildItemEgg(DrawnObject obj) => Describe(obj.Definition, ElvesBookItem.Type.Egg, obj.Definition.Name, obj.m_guid);

    public static ElvesBookItem BuildItemEgg_ByDefinition_WithoutGUID(MatchObjectDefinition def) => Describe(def, ElvesBookItem.Type.Egg, def.Name);

    public static ElvesBookItem BuildItemElves_ByDefinition_WithoutGUID(MatchObjectDefinition def) => Describe(def, ElvesBookItem.Type.Dragon, def.Name);

    /// <summary>
    /// Name and energy are copied as they are now; a later rename has to be written to the item as
    /// well. The field merge isn't filled here: the controller sets it before it shows a page.
    /// </summary>
    static ElvesBookItem Describe(MatchObjectDefinition kind, ElvesBookItem.Type type, string name, ulong guid = 0, int energy = 0) => new()
    {
        guid = guid,
        type = type,
        breedId = kind.m_locKey_Chain,
        name = name,
        prefab = kind.PrefabName,
        level = kind.ItemLevel,
        dragonPower = kind.DragonPower,
        dragonEnergy = energy,
        order = kind.ChainPosition,
    };

    static string? GetMember(string breedId, int index)
    {
        // Chains are keyed by their English name, so the breed's id is translated first. No chain
        // gives null; a chain with nothing at the index logs an error and gives an empty text.
        string english = LanguageManager.GetEnglish(breedId);
        if (!DiscoveryChain.DiscoveryChains.TryGetValue(english, out var chain)) return null;
        if (chain.Chain[index] is { } member) return member.PrefabName;
        EngineLog.Error($"匹配链内数量为{index} ; 匹配链的英文名称:{english}");
        return "";
    }
}
