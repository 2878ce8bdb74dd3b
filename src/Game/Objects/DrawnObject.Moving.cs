namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Its depth stays as it is.</summary>
    public void SetRootPosition(Vector2 position) => m_root.LocalPosition = new(position, m_root.LocalPosition.Z);

    [NotBuilt]
    public void SetRootPosition(Vector3 position) { }

    /// <summary>Moves its root so that it is seen at a point, wherever an animation has put its picture.</summary>
    [NotBuilt]
    public void SetDrawnPosition(Vector2 position) { }

    public void MoveRootPosition(Vector2 way) => SetRootPosition(Position2D + way);

    /// <param name="speed">In units a second.</param>
    [NotBuilt]
    public void MoveRootPositionAtSpeedInDirection(Vector2 direction, float speed) { }

    /// <summary>May go past the goal: whoever calls looks whether it is there.</summary>
    [NotBuilt]
    public void MoveRootTowardAtSpeed(Vector2 destination, float speed) { }

    /// <summary>Covers a share of the way, but isn't faster than allowed.</summary>
    [NotBuilt]
    public void MoveRootToward_WithRubberBand(Vector2 destination, float ratioPerFrame, float maxSpeed) { }

    /// <summary>Keeps what needs no cell on the board.</summary>
    [NotBuilt]
    public void MoveOffGridObjInBoundsIfNeeded() { }

    [NotBuilt]
    public void RestoreLocalPositionScaleRotation() { }

    [NotBuilt]
    public void RestoreLocalRotation() { }

    [NotBuilt]
    public void RestoreLocalScale() { }

    public void ScaleRestingScale(float factor) => m_restingScale *= factor;

    [NotBuilt]
    public void SetLocalScaleToXOnLargestSide(float size) { }

    public bool Intersects(DrawnObject other) => Renderer.Bounds.Intersects(other.Renderer.Bounds);

    /// <summary>Brings it to another renderer layer: over the board while it flies, for example.</summary>
    public void SetSortLayer(int setLayerID) => Renderer.Layer = setLayerID;

    public void SetDefaultSortLayer() => SetSortLayer(m_originalSortingLayerID);
}
