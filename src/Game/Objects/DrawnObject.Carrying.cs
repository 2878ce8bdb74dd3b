namespace Corvalis.Brambleton;

/// <summary>Its ride below a creature, and what a dragged creature may act on.</summary>
public partial class DrawnObject
{
    /// <summary>The size that creatures carry things in.</summary>
    public const float k_CarryObjectSize = .4f;

    [NotBuilt]
    public void YouAreBeingCarried(DrawnObject carrier) { }

    [NotBuilt]
    public void BeDroppedFromCarry(MetaCell target) { }

    [NotBuilt]
    public void YouAreGoingToBeDroppedIntoLootOrbFromCarry() { }

    [NotBuilt]
    public static List<DrawnObject> GetCanBringHomeList() => [];

    [NotBuilt]
    public DrawnObject? GetClosest(List<DrawnObject> objects) => null;

    [NotBuilt]
    public DrawnObject? GetDropTargetUnder(Vector2 point) => null;

    /// <summary>Only creatures act on what they are dropped on.</summary>
    public virtual void DroppedOnPotentialActionObject(DrawnObject? potentialTarget, bool showFeedbackTextIfAvailable) { }
}
