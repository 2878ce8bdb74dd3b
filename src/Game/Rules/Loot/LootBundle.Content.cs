/*
 * Answers what a bundle holds without taking anything out. The order of names is also the order of
 * indexes, so index 0 is what TryDrop_CheckFreeCells takes first.
 */
namespace Corvalis.Brambleton;

/// <remarks>What is in it: first what is still to be made, then what is finished.</remarks>
public sealed partial class LootBundle
{
    const int Tier2NestLevel = 6;

    /// <summary>
    /// Names without a definition drop out silently, so sums and searches may cover fewer things
    /// than Count.
    /// </summary>
    IEnumerable<MatchObjectDefinition> Kinds => GetAllListPrefabNames().Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>();

    public List<string> GetLootListPrefabNames() => [.. PrefabLoot];

    /// <summary>
    /// A record without a name still gives an empty one, which keeps the indexes in step with
    /// Count.
    /// </summary>
    public List<string> GetAllListPrefabNames() => [.. PrefabLoot, .. InstanceLoot.Select(static record => record.m_prefabName ?? "")];

    /// <summary>
    /// Needs a bundle that isn't empty: with 3 things, index 3 is reported and becomes 0, but with
    /// none even 0 throws.
    /// </summary>
    public string GetPrefabAtIndex(int index)
    {
        if (index < 0 || index >= Count)
        {
            EngineLog.Error(
                $"Index out of range in LootBundle.GetPrefabAtIndex() with index: {index} when max index allowed is {Count - 1}");
            index = 0;
        }
        return GetAllListPrefabNames()[index];
    }

    /// <summary>
    /// LootOrb picks its picture by this sum: levels 3 and 4 make 7.
    /// </summary>
    public int GetItemLevelSumOfLoot() => Kinds.Sum(static kind => kind.ItemLevel);

    /// <summary>Coins count as what they are worth.</summary>
    public int GetSellValueOfLoot() =>
        Kinds.Sum(static kind => kind.HasCategory(CategoryID.Coins) ? (int)kind.Strength : kind.GetSellValue(Game.InAnEventArea));

    /// <summary>The better kind of nest, if there is one in it.</summary>
    public MatchObjectDefinition? CheckContentsFor_Tier2Nest_AndGetDef() =>
        Kinds.FirstOrDefault(static kind => kind.ItemLevel == Tier2NestLevel && kind.HasCategory(CategoryID.Nests));

    public bool CheckContentsFor_Tier2Nest() => CheckContentsFor_Tier2Nest_AndGetDef() is not null;

    public MatchObjectDefinition? CheckContentsFor_Category_AndGetDef(CategoryID category) =>
        Kinds.FirstOrDefault(kind => kind.HasCategory(category));

    public bool CheckContentsFor_Category(CategoryID category) => CheckContentsFor_Category_AndGetDef(category) is not null;
}
