/*
 * Keeps the ways of the last three dragged frames, averages them into a velocity on release, and
 * moves the object by it each frame until it is too slow or may not go on. Updates run only during
 * the glide, and a new drag ends it.
 */
namespace Corvalis.Brambleton;

/// <summary>Lets an object that was thrown glide on.</summary>
public sealed class Component_DragMomentum : Component
{
    const int k_dragDisplacementHistorySize = 3;
    const float k_residualVelocityMagnitudeTolerance = .0025f;
    const float Friction = .9f;

    readonly Timer m_residualDragTime = new(2);
    readonly Queue<Vector2> m_dragDisplacementHistory = new();
    DrawnObject m_drawnObject = null!;
    Vector2 m_residualVelocity;

    /// <summary>Whether it glides. If not, it costs nothing.</summary>
    public bool MomentumActive
    {
        get => IsOn;
        private set => IsOn = value;
    }

    /// <param name="dragDelta">The way of this frame.</param>
    public void OnDrag(Vector2 dragDelta)
    {
        MomentumActive = false;
        m_dragDisplacementHistory.Enqueue(dragDelta);
        if (m_dragDisplacementHistory.Count > k_dragDisplacementHistorySize) m_dragDisplacementHistory.Dequeue();
    }

    public void DragReleased()
    {
        m_residualVelocity = default;
        // Ways of .3, .6 and .9 give .6 a frame. Without history the loop doesn't run, so the
        // velocity stays zero.
        foreach (var way in m_dragDisplacementHistory) m_residualVelocity += way / m_dragDisplacementHistory.Count;
        m_residualDragTime.Reset();
        MomentumActive = !Monster.PauseMonsterUpdateByGuide;
    }

    protected override void OnCreated()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        MomentumActive = false;
    }

    protected override void OnUpdate()
    {
        // The loss compounds from frame to frame: at a PercentLeft of .5, only .45 of the velocity
        // is kept.
        m_residualVelocity *= m_residualDragTime.PercentLeft * Friction;
        m_residualDragTime.Update(Clock.FrameTime);
        var next = m_drawnObject.Position2D + m_residualVelocity;
        // Tested before the move, so an object that is refused stays where it was.
        bool mayGoOn = m_drawnObject.Idle && (m_drawnObject.Definition.CanDropFarOutOfBounds || Board.Instance.InWideBounds_WorldSpace(next));
        if (mayGoOn) m_drawnObject.SetRootPosition(next);
        else m_dragDisplacementHistory.Clear();
        if (!mayGoOn || m_residualVelocity.Length() <= k_residualVelocityMagnitudeTolerance) MomentumActive = false;
    }
}
