namespace Corvalis.Brambleton;

public sealed partial class MetaCell
{
    /// <summary>Gathers and claims all objects of one kind that touch this block, directly or through each other.</summary>
    public void FindAvailableMatchesFor_Recursive(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore)
    {
        foreach (var neighbor in Neighbors())
            neighbor.RecursiveFindMatches(DrawnObject.soulMasterMatchFirstDef ?? definition, matchPartners, requesterToIgnore);
    }

    /// <summary>Gathers them without claiming.</summary>
    public void FindAvailableMatchesFor_Recursive_NoReservation(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requester, HashSet<Cell> cellsChecked)
    {
        foreach (var neighbor in Neighbors()) neighbor.RecursiveFindMatches_NoReservation(definition, matchPartners, requester, cellsChecked);
    }

    /// <summary>The cells along its edge, column by column: for a block of one cell left, right, down and up.</summary>
    public IEnumerable<Cell> Neighbors()
    {
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
            {
                var cell = Cells[x][y];
                if (x == 0 && cell.m_left is { } left) yield return left;
                if (x == m_widthInCells - 1 && cell.m_right is { } right) yield return right;
                if (y == 0 && cell.m_down is { } down) yield return down;
                if (y == m_heightInCells - 1 && cell.m_up is { } up) yield return up;
            }
    }
}
