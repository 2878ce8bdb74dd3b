namespace Corvalis.Brambleton;

public sealed partial class MetaCell
{
    /// <summary>Gathers and claims all objects of one kind that touch this block, directly or through each other.</summary>
    public void FindAvailableMatchesFor_Recursive(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore)
    {
        foreach (var neighbor in Neighbors()) neighbor.RecursiveFindMatches(definition, matchPartners, requesterToIgnore);
    }

    [NotBuilt]
    public void FindAvailableMatchesFor_Recursive_NoReservation(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requester, HashSet<Cell> cellsChecked) { }

    /// <summary>The cells along its edge: for a block of one cell left, right, front and back.</summary>
    IEnumerable<Cell> Neighbors()
    {
        foreach (var cell in Cells[0])
            if (cell.m_left != null) yield return cell.m_left;
        foreach (var cell in Cells[^1])
            if (cell.m_right != null) yield return cell.m_right;
        foreach (var column in Cells)
            if (column[0].m_down != null) yield return column[0].m_down!;
        foreach (var column in Cells)
            if (column[^1].m_up != null) yield return column[^1].m_up!;
    }
}
