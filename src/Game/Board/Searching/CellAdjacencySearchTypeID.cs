namespace Corvalis.Brambleton;

/// <summary>Whether places in line with the middle of a search go first.</summary>
public enum CellAdjacencySearchTypeID
{
    PreferAdjacent,
    AllowAll,
}
