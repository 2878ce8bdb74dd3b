using static Corvalis.Brambleton.CameraStateID;

namespace Corvalis.Brambleton;

/// <summary>The player's hand on the view.</summary>
public sealed partial class CameraManager
{
    const float k_dragScreenThresholdInches = .15f;

    /// <summary>Seconds that the view glides on when the finger has let go.</summary>
    const float ResidualDragTime = 2;

    /// <summary>The glide ends when its steps are as small as this, in units.</summary>
    const float k_residualVelocityMagnitudeTolerance = .0025f;

    const int k_dragDisplacementHistorySize = 4;

    /// <summary>The part of the screen, at each of its edges, in which a dragged object scrolls the view.</summary>
    const float k_edgeScrollZone = .04f;

    /// <summary>At the very edge, in screen widths a second.</summary>
    const float k_edgeScrollMaxSpeed = .55f;

    /// <summary>Seconds at an edge until it scrolls at full speed: whoever only drops something there keeps his view.</summary>
    const float k_edgeScrollRampUp = 1;

    readonly Timer m_residualDragTime = new(ResidualDragTime);
    readonly Queue<Vector2> m_dragDisplacementHistory = new(k_dragDisplacementHistorySize + 1);

    /// <summary>Seconds for which something has been held at an edge; null until it has come from there, if that is where it was taken.</summary>
    float? m_timeAtEdge;

    Vector2 m_initialDragTapLocation_Screen;
    Vector2 _viewAtPress;
    Vector2 m_residualVelocityAtMouseUp;

    bool IsHeld => isLocked || UI_TutorManager.HoldsView;

    /// <returns>Whether the player has begun to press the view.</returns>
    bool CheckForDrag()
    {
        const int FirstFreeGuideStep = 5;
        if (GuidePlayManager.GuideStep < FirstFreeGuideStep || InputManager.Plume_HasPriority) return false;
        if (!InputManager.InputJustPressed(KeyInputID.MainAction) || BelongsToAnObject()) return false;

        ClearFollowTarget();
        CurrentState = PreDragBuffer;
        (m_initialDragTapLocation_Screen, _viewAtPress) = (InputManager.MouseFingerPosition, Position2D);
        m_dragDisplacementHistory.Clear();
        return true;
    }

    static bool BelongsToAnObject()
    {
        var pressed = InputManager.ObjectUnderCursor;
        return InputManager.allowDrag && pressed && pressed.LooksLiftable;
    }

    void Update_PreDragBuffer()
    {
        float moved = Vector2.Distance(m_initialDragTapLocation_Screen, InputManager.MouseFingerPosition);
        if (InputManager.InputJustReleased(KeyInputID.MainAction)) CurrentState = Idle;
        else if (!IsHeld && InputManager.ScreenToInches(moved) >= k_dragScreenThresholdInches) CurrentState = Drag;
    }

    /// <summary>The point of the world under the finger stays there.</summary>
    void Update_Drag()
    {
        var step = -InputManager.MouseFingerFrameDisplacementWorldSpace;
        Position2D += step;
        m_dragDisplacementHistory.Enqueue(step);
        if (m_dragDisplacementHistory.Count > k_dragDisplacementHistorySize) m_dragDisplacementHistory.Dequeue();
        if (!InputManager.InputJustReleased(KeyInputID.MainAction)) return;

        CurrentState = DragResidual;
        m_residualDragTime.Reset();
        m_residualVelocityAtMouseUp = MeanOfHistory();
    }

    /// <summary>The last step doesn't count: a finger that lifts twitches.</summary>
    Vector2 MeanOfHistory()
    {
        int count = m_dragDisplacementHistory.Count - 1;
        return count < 1 ? default : m_dragDisplacementHistory.Take(count).Aggregate(Vector2.Add) / count;
    }

    void Update_DragResidual()
    {
        if (CheckForDrag()) return;
        var step = MathF.Pow(MathF.Max(m_residualDragTime.PercentLeft, 0), 3) * m_residualVelocityAtMouseUp;
        Position2D += step;
        m_residualDragTime.Update(Clock.FrameTime);
        if (step.Length() <= k_residualVelocityMagnitudeTolerance) CurrentState = Idle;
    }

    void ScrollAtEdges()
    {
        if (!MasterObjectMover.IsDraggingObject()) m_timeAtEdge = null;
        if (IsHeld || !MasterObjectMover.IsDraggingObject()) return;
        var depth = new Vector2(DepthInEdge(InputManager.MouseFingerXPercent), -DepthInEdge(InputManager.MouseFingerYPercent));
        m_timeAtEdge = depth == default ? 0 : m_timeAtEdge + Clock.FrameTime;
        if (m_timeAtEdge is not { } time) return;
        float speed = k_edgeScrollMaxSpeed * MathF.Pow(MathF.Min(time / k_edgeScrollRampUp, 1), 2);
        Position2D += WhereLandGoesOn(depth) * speed * ScreenSizeInWorldCoords.X * Clock.FrameTime;
    }

    /// <summary>Beyond the last cell there is nothing to carry anything to.</summary>
    Vector2 WhereLandGoesOn(Vector2 way)
    {
        var (land, half) = (Board.Instance.m_bounds, ScreenSizeInWorldCoords / 2);
        Vector2 low = Position2D - half, high = Position2D + half;
        return new(GoesOn(way.X, land.Min.X < low.X, land.Max.X > high.X), GoesOn(way.Y, land.Min.Y < low.Y, land.Max.Y > high.Y));

        static float GoesOn(float way, bool isBefore, bool isBehind) => (way < 0 ? isBefore : isBehind) ? way : 0;
    }

    /// <summary>From -1 at one edge of the screen to 1 at the other, and 0 between their zones.</summary>
    static float DepthInEdge(float place)
    {
        float beyond = place < k_edgeScrollZone ? place - k_edgeScrollZone : MathF.Max(place - (1 - k_edgeScrollZone), 0);
        return beyond / k_edgeScrollZone;
    }
}
