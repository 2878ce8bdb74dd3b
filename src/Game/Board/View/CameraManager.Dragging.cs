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
    const float k_edgeScrollZone = .075f;

    /// <summary>At the very edge, in screen widths a second.</summary>
    const float k_edgeScrollMaxSpeed = .55f;

    readonly Timer m_residualDragTime = new(ResidualDragTime);
    readonly Queue<Vector2> m_dragDisplacementHistory = new(k_dragDisplacementHistorySize + 1);
    Vector2 m_initialDragTapLocation_Screen;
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
        m_initialDragTapLocation_Screen = InputManager.MouseFingerPosition;
        m_dragDisplacementHistory.Clear();
        return true;
    }

    static bool BelongsToAnObject()
    {
        var pressed = InputManager.ObjectUnderCursor;
        return InputManager.allowDrag && pressed && pressed.IsInADraggableState() && MasterObjectMover.MainActionResidesInsideSelectionArea();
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
        if (IsHeld || !MasterObjectMover.IsDraggingObject()) return;
        var depth = new Vector2(DepthInEdge(InputManager.MouseFingerXPercent), -DepthInEdge(InputManager.MouseFingerYPercent));
        Position2D += depth * k_edgeScrollMaxSpeed * ScreenSizeInWorldCoords.X * Clock.FrameTime;
    }

    /// <summary>From -1 at one edge of the screen to 1 at the other, and 0 between their zones.</summary>
    static float DepthInEdge(float place)
    {
        float beyond = place < k_edgeScrollZone ? place - k_edgeScrollZone : MathF.Max(place - (1 - k_edgeScrollZone), 0);
        return beyond / k_edgeScrollZone;
    }
}
