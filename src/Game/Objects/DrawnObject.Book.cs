namespace Corvalis.Brambleton;

/// <summary>What the collection book asks.</summary>
public partial class DrawnObject : IComparable
{
    /// <summary>By their place in the book.</summary>
    public virtual int CompareTo(object? other)
    {
        if (other is DrawnObject obj) return Definition.CollectionBookSortOrder.CompareTo(obj.Definition.CollectionBookSortOrder);
        if (other is not null)
            EngineLog.Error($"Trying to use IComparable to compare DrawnObjects, but passed in a non-DrawnObject to compare: {other}");
        return 1;
    }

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

    public virtual bool IsMergeableFromDragonBookUI() => Verify() && IsInASelectableState(checkTutorial: false);
}
