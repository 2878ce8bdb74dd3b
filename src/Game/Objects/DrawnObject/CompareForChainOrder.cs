namespace Corvalis.Brambleton;

/// <summary>Orders things by their places in their chains.</summary>
public sealed class CompareForChainOrder(bool orderAsc) : IComparer<DrawnObject>
{
    public int Compare(DrawnObject? x, DrawnObject? y)
    {
        if (x == null || y == null) return 0;
        int order = x.Definition.ChainPosition.CompareTo(y.Definition.ChainPosition);
        return orderAsc ? order : -order;
    }
}
