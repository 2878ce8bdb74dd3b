namespace Corvalis.Brambleton;

public sealed partial class Cell
{
    /// <summary>Of those objects that fly, those right above it that would merge with each other.</summary>
    readonly List<DrawnObject> m_offGridMatchObjects = [];

    /// <summary>Goes from cell to cell as long as there are objects of one kind that can be claimed, and gathers them.</summary>
    public void RecursiveFindMatches(MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requestor)
    {
        if (!Occupant || Occupant.Definition != definition || !Occupant.TryClaimForMatch(requestor)) return;
        matchPartners.Add(Occupant);
        Occupant.m_metaCell?.FindAvailableMatchesFor_Recursive(definition, matchPartners, requestor);
    }

    [NotBuilt]
    public void RecursiveFindMatches_NoReservation(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requester, HashSet<Cell> cellsChecked) { }

    [NotBuilt]
    public void FindAvailableMatchesFor_OffGrid(DrawnObject masterObject, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore) { }

    public void ClearOffGridMatchObjects() => m_offGridMatchObjects.Clear();

    public void AddOffGridMatchObject(DrawnObject obj) => m_offGridMatchObjects.Add(obj);
}
