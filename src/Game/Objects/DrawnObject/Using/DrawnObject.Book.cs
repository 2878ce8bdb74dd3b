/*
 * Orders objects by the CollectionBookSortOrder of their kinds, so two of one kind compare as
 * equal, and answers whether the book may merge one.
 */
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
        // Null gets here without a log and sorts before any object.
        return 1;
    }

    public virtual bool IsMergeableFromDragonBookUI() => Verify() && IsInASelectableState(checkTutorial: false);
}
