namespace Corvalis.Brambleton;

/// <summary>What the collection book asks.</summary>
public partial class DrawnObject : IComparable
{
    [NotBuilt]
    public virtual int CompareTo(object? other) => 0;

    [NotBuilt]
    public static bool IsTypeMergeableFromDragonBook(MatchObjectDefinition definition) => false;

    [NotBuilt]
    public static int CountMergesForDragonBookPIP() => 0;

    [NotBuilt]
    public virtual bool IsMergeableFromDragonBookUI() => false;
}
