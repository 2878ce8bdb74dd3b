namespace Corvalis.Brambleton;

/// <summary>Its ride on a creature, and what a dragged creature may act on.</summary>
public partial class DrawnObject
{
    /// <summary>The size that creatures carry things in.</summary>
    public const float k_CarryObjectSize = .4f;

    /// <summary>It gets small, and goes along over the carrier's head.</summary>
    public void YouAreBeingCarried(DrawnObject carrier)
    {
        SetMatchState(MatchStateID.BeingCarried);
        SceneObject.Scale = m_restingScale;
        SetLocalScaleToXOnLargestSide(k_CarryObjectSize);
        Renderer.Layer = carrier.Renderer.Layer;
        m_root.Parent = carrier.m_localPositionAnimTarget;
        m_root.LocalPosition = new(0, carrier.TopOverRoot, 0);
        UpdateZ(forceUpdate: true);
        ObjectAnim.PlayNewObjectAppear(this);
        Shadow.IsOn = false;
    }

    /// <summary>It lands on a block, or over it, and is itself again.</summary>
    public void BeDroppedFromCarry(MetaCell target)
    {
        LeaveCarrier();
        if (RequiresCellPlacement) OccupyMetaCell(target);
        ObjectAnim.PlayDropFromCarry(this, target.Center);
        Sounds.Play(static it => it.SFX_Bundle_DropFromCarryHitGround, target.Center);
        Feature.Tell(it => it.OnLanded(this));
        TryAddTapArrow();
        TryPlayUniqueAppearSound();
    }

    public void YouAreGoingToBeDroppedIntoLootOrbFromCarry() => LeaveCarrier();

    /// <summary>All that the player could take home from here: creatures, and then the rest, the best first.</summary>
    public static List<DrawnObject> GetCanBringHomeList() =>
    [
        .. GetAllDrawnObjects().Where(static obj => obj.CanBringHome())
            .OrderByDescending(static obj => obj.IsAMonster).ThenByDescending(static obj => obj.Definition.CreationScore),
    ];

    public DrawnObject? GetClosest(List<DrawnObject> objects)
    {
        DrawnObject? closest = null;
        float least = float.MaxValue;
        foreach (var candidate in objects)
        {
            float distance = Vector2.DistanceSquared(candidate.Position2D, Position2D);
            if (distance < least) (closest, least) = (candidate, distance);
        }
        return closest;
    }

    /// <summary>The foremost thing at a point; else whoever stands on the cell there.</summary>
    public DrawnObject? GetDropTargetUnder(Vector2 point)
    {
        DrawnObject? foremost = null;
        foreach (var touched in Globals.GetObjectsUnderWorldPoint(point))
            if (touched != this && !touched.IsAMonster && (!foremost || touched.Z < foremost.Z)) foremost = touched;
        if (foremost) return foremost;
        return Board.Instance.GetCell(point) is { Fogged: false } below ? below.Occupant : null;
    }

    /// <summary>Only creatures act on what they are dropped on.</summary>
    public virtual void DroppedOnPotentialActionObject(DrawnObject? potentialTarget, bool showFeedbackTextIfAvailable) { }

    /// <summary>Stays in the air where it is.</summary>
    void LeaveCarrier()
    {
        var place = m_root.Position;
        m_root.Parent = null;
        m_root.Position = place;
        Renderer.Layer = defaultSortLayerId;
        Shadow.IsOn = true;
        SetMatchState(MatchStateID.Idle);
    }
}
