namespace Corvalis.Brambleton;

/// <remarks>What the book of the bramblings can merge.</remarks>
public partial class DrawnObject
{
    /// <summary>Creatures, and the eggs that they hatch from.</summary>
    public static bool IsTypeMergeableFromDragonBook(MatchObjectDefinition definition) =>
        definition.IsAMonsterDef || (definition.IsEgg && GameData.HasBreed(definition.m_locKey_Chain));

    /// <summary>How many merges of creatures and eggs wait on the board.</summary>
    public static int CountMergesForDragonBookPIP()
    {
        int needed = Game.Place.OnlyFives ? 5 : 3;
        int merges = 0;
        foreach (var (kind, objects) in DrawnObjectLists)
            if (objects.Count >= needed && IsTypeMergeableFromDragonBook(kind))
                merges += objects.Count(static obj => obj.IsMergeableFromDragonBookUI()) / needed;
        return merges;
    }
}
