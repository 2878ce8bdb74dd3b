namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>The player has tapped another object while this one was selected: they merge, or change places.</summary>
    /// <returns>Whether anything has come of it.</returns>
    public bool TrySwapObjectWith_OrMatchOverlap(DrawnObject? obj)
    {
        if (!obj) return false;
        if (obj == this)
        {
            EngineLog.Error($"{this} was to change places with itself.");
            return false;
        }
        if (!CanChangePlaces || !obj.CanChangePlaces) return false;

        var other = obj.m_metaCell!;
        bool merges = obj.Definition == Definition && other.CanBeOverlapOccupiedBy(this) && CheckForEnoughMatchPartnersWithRespectToCell(other);
        if (!merges) return SwapMetaCellsWith(obj);
        UpdateDragOrClickTargetCell(other, createGreenArrowFeedback: true);
        return true;
    }

    /// <summary>Changes places, as far as each fits where the other stood. The other one looks farther around, or goes into a parcel.</summary>
    public bool SwapMetaCellsWith(DrawnObject obj)
    {
        MetaCell own = m_metaCell!, other = obj.m_metaCell!;
        VacateMetaCell();
        obj.VacateMetaCell();
        if (FindRoom(other, allowOverlapOfCenter: true, radius: 0) is not { } free)
        {
            OccupyMetaCell(own);
            obj.OccupyMetaCell(other);
            return false;
        }
        Take(free, createGreenArrowFeedback: true);
        obj.ForcePushHomelessObjectToNewLocationOrOrb(own);
        return true;
    }

    bool CanChangePlaces => m_metaCell is not null && RequiresCellPlacement && IsInADraggableState();
}
