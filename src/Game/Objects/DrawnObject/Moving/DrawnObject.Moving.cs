namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Its depth stays as it is.</summary>
    public void SetRootPosition(Vector2 position) => SetRootPosition(new Vector3(position, Z));

    /// <param name="position">With the depth.</param>
    public void SetRootPosition(Vector3 position) => m_root.Position = Globals.InfinityAndNaNCheck(position);

    /// <summary>Moves its root so that it is seen at a point, wherever an animation has put its picture.</summary>
    public void SetDrawnPosition(Vector2 position) => SetRootPosition(position - DrawnObjectPosition2D + Position2D);

    public void MoveRootPosition(Vector2 way) => SetRootPosition(Position2D + way);

    /// <param name="speed">In units a second.</param>
    public void MoveRootPositionAtSpeedInDirection(Vector2 direction, float speed)
    {
        if (direction != default) MoveRootPosition(Vector2.Normalize(direction) * speed * Clock.FrameTime);
    }

    /// <summary>May go past the goal: whoever calls looks whether it is there.</summary>
    public void MoveRootTowardAtSpeed(Vector2 destination, float speed) => MoveRootPositionAtSpeedInDirection(destination - Position2D, speed);

    /// <summary>Covers a share of the way, but isn't faster than allowed.</summary>
    public void MoveRootToward_WithRubberBand(Vector2 destination, float ratioPerFrame, float maxSpeed)
    {
        var step = (destination - Position2D) * ratioPerFrame;
        float speed = step.Length() / Clock.FrameTime;
        MoveRootPosition(speed > maxSpeed ? step * (maxSpeed / speed) : step);
    }

    /// <summary>Keeps what needs no cell on the board.</summary>
    public void MoveOffGridObjInBoundsIfNeeded()
    {
        var bounds = Board.Instance.m_bounds;
        if (RequiresCellPlacement || bounds.Contains(Position2D)) return;
        SetRootPosition(new Vector2(Globals.Random(bounds.Min.X, bounds.Max.X), Globals.Random(bounds.Min.Y, bounds.Max.Y)));
    }

    public void RestoreLocalPositionScaleRotation()
    {
        m_localPositionAnimTarget.LocalPosition = default;
        RestoreLocalScale();
        RestoreLocalRotation();
    }

    public void RestoreLocalRotation() => SceneObject.Rotation = 0;

    public void RestoreLocalScale() => SceneObject.Scale = m_restingScale;

    public void ScaleRestingScale(float factor) => m_restingScale *= factor;

    /// <summary>Makes the longer side of its picture as long as this.</summary>
    public void SetLocalScaleToXOnLargestSide(float size)
    {
        float longer = MathF.Max(Width, Height);
        SceneObject.Scale = longer > 0 ? SceneObject.Scale * (size / longer) : Vector2.One;
    }

    public bool Intersects(DrawnObject other) => Renderer.Bounds.Intersects(other.Renderer.Bounds);

    /// <summary>Covers a share of the way to a point.</summary>
    /// <returns>Whether it is there.</returns>
    bool MoveTowards(Vector2 point, float share)
    {
        var way = point - Position2D;
        bool arrives = way.Length() * (1 - share) <= k_SwoopDistanceTolerance;
        SetRootPosition(arrives ? point : Position2D + way * share);
        return arrives;
    }

    /// <summary>Flies towards a point.</summary>
    /// <param name="speed">In units a second.</param>
    /// <returns>Whether it is there.</returns>
    bool FlyTowards(Vector2 point, float speed)
    {
        if (Vector2.Distance(point, DrawnObjectPosition2D) < speed * Clock.FrameTime) return true;
        MoveRootPositionAtSpeedInDirection(point - DrawnObjectPosition2D, speed);
        return false;
    }

    void UpdateSorting()
    {
        const float Near = .02f;
        if (autoSortAnchorCellTarget is null || m_targetMetaCell is null)
        {
            SetMatchState(MatchStateID.Idle);
            return;
        }
        var goal = m_targetMetaCell.Center;
        var next = Vector2.Lerp(Position2D, goal, 2 * Clock.FrameTime);
        bool isThere = Vector2.Distance(next, goal) < Near;
        SetRootPosition(isThere ? goal : next);
        if (isThere) SetMatchState(MatchStateID.Idle);
    }
}
