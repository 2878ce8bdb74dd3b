namespace Corvalis.Brambleton;

/// <summary>The search for objects of one kind that touch each other.</summary>
public sealed partial class Cell
{
    /// <summary>Of those objects that fly, those right above it that would merge with each other.</summary>
    readonly List<DrawnObject> m_offGridMatchObjects = [];

    /// <summary>Goes from object to object as long as there are some that can be claimed, and gathers them.</summary>
    public void RecursiveFindMatches(MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requestor)
    {
        requestor.LinkAt(this)?.FindAvailableMatchesFor_Recursive(definition, matchPartners, requestor);
        if (!Occupant || !CanJoin(Occupant, definition, requestor) || !Occupant.TryClaimForMatch(requestor)) return;

        if (DrawnObject.soulMasterMatchFirstDef is { } soulKind && Occupant.Definition != soulKind) Occupant.SetMatchState(MatchStateID.Idle);
        else
        {
            matchPartners.Add(Occupant);
            Occupant.m_metaCell?.FindAvailableMatchesFor_Recursive(definition, matchPartners, requestor);
        }
    }

    /// <summary>Gathers without claiming. Who stands on several cells comes several times.</summary>
    public void RecursiveFindMatches_NoReservation(
        MatchObjectDefinition definition, List<DrawnObject> matchPartners, DrawnObject requester, HashSet<Cell> cellsChecked)
    {
        if (!cellsChecked.Add(this) || !Occupant) return;
        if (Occupant.Definition != definition && !requester.IsValidInputCategoryMatch(Occupant)) return;
        matchPartners.Add(Occupant);
        Occupant.m_metaCell?.FindAvailableMatchesFor_Recursive_NoReservation(definition, matchPartners, requester, cellsChecked);
    }

    /// <summary>Claims what flies over this cell and over those around it, as far as each of them has somebody.</summary>
    public void FindAvailableMatchesFor_OffGrid(DrawnObject masterObject, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore)
    {
        CheckForOffGridMatchPartners(masterObject, matchPartners, requesterToIgnore);
        foreach (var neighbor in Neighbors) neighbor.RecursiveFindMatches_OffGrid(masterObject, matchPartners, requesterToIgnore);
    }

    public void ClearOffGridMatchObjects() => m_offGridMatchObjects.Clear();

    public void AddOffGridMatchObject(DrawnObject obj) => m_offGridMatchObjects.Add(obj);

    static bool CanJoin(DrawnObject occupant, MatchObjectDefinition definition, DrawnObject requestor) =>
        (occupant.Definition.Matchable || (occupant.IsSoul && DrawnObject.soulMasterMatchFirstDef is not null))
        && (occupant.Definition == definition || requestor.IsValidInputCategoryMatch(occupant));

    void RecursiveFindMatches_OffGrid(DrawnObject masterObject, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore)
    {
        if (!CheckForOffGridMatchPartners(masterObject, matchPartners, requesterToIgnore)) return;
        foreach (var neighbor in Neighbors) neighbor.RecursiveFindMatches_OffGrid(masterObject, matchPartners, requesterToIgnore);
    }

    /// <returns>Whether there is somebody new.</returns>
    bool CheckForOffGridMatchPartners(DrawnObject masterObject, List<DrawnObject> matchPartners, DrawnObject requesterToIgnore)
    {
        int before = matchPartners.Count;
        foreach (var flying in m_offGridMatchObjects)
            if (flying && flying.Definition == masterObject.Definition && flying != masterObject && IsUnder(flying) && flying.TryClaimForMatch(requesterToIgnore))
                matchPartners.Add(flying);
        return matchPartners.Count > before;
    }

    /// <summary>It may have flown on since it was seen here.</summary>
    bool IsUnder(DrawnObject flying) => Board.Instance.GetCell(flying.Position2D) == this;
}
