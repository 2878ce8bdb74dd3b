using static Corvalis.Brambleton.CameraStateID;

namespace Corvalis.Brambleton;

/// <summary>The view goes where the game has something to show.</summary>
public sealed partial class CameraManager
{
    /// <summary>The share of the way that a glide covers in a 60th of a second.</summary>
    const float k_SwoopDistanceRatioToCoverPer60thSecond = .075f;

    /// <summary>So near that it has arrived, in units.</summary>
    const float k_SwoopDistanceTolerance = .01f;

    const string Zooming = "Zoom";

    DrawnObject? m_target;
    Vector2 m_focusPoint;
    Vector2 m_centerOffset;
    float _swoopSpeed = k_SwoopDistanceRatioToCoverPer60thSecond;
    Action? _onCameraTransitionComplete;

    /// <summary>The pixels around the middle of the screen that no button covers.</summary>
    static Vector2 Uncovered => Screen.Size - 2 * new Vector2(CoveredByGoals, CoveredBelow);

    /// <summary>Whether the view comes nearer or goes out by itself.</summary>
    public bool IsZooming => Tween.IsRunning(SceneObject, Zooming);

    /// <summary>Jumps there with the next frame.</summary>
    public void CenterAt(Vector2 world, Action? onTransitionComplete = null) => GoTo(JumpToPosition, world, onTransitionComplete);

    /// <summary>Glides there, and nobody can hold it up.</summary>
    public void SwoopTo(
        Vector2 world, Action? onTransitionComplete = null, float swoopSpeed = k_SwoopDistanceRatioToCoverPer60thSecond)
    {
        GoTo(GlideToPosition, world, onTransitionComplete);
        _swoopSpeed = swoopSpeed;
    }

    /// <summary>Glides until the point lies in the middle of what panels leave free; they cover so many pixels at each edge.</summary>
    public void SwoopTo(Vector2 world, int left, int right, int bottom, int top)
    {
        SwoopTo(world);
        SetCameraCenterOffset(left, right, bottom, top);
    }

    /// <summary>Glides out until all of these places are seen between the buttons at the edges, or as many as the view can take in.</summary>
    public void SwoopToAll(List<Vector2> places)
    {
        const float Margin = .5f; // units around the outermost
        const float TimeToGo = .6f;
        if (places.Count == 0) return;
        Vector2 low = places.Aggregate(Vector2.Min), high = places.Aggregate(Vector2.Max);
        var half = ((high - low) / 2 + new Vector2(Margin)) / (Uncovered / Screen.UsualHeight);
        SwoopTo((low + high) / 2);
        ZoomTo(Math.Clamp(MathF.Max(half.X, half.Y), Zoom, MathF.Max(Zoom, zoomMax)), TimeToGo);
    }

    public void ZoomTo(float size, float seconds)
    {
        float start = Zoom;
        Tween.Stop(SceneObject, Zooming);
        Tween.Value(SceneObject, Zooming, seconds, share => Zoom = float.Lerp(start, size, Ease.InOut(share, Ease.InQuad)));
    }

    /// <summary>Shifts whatever is shown, until the next command, as if panels covered so many pixels at each edge.</summary>
    public void SetCameraCenterOffset(int left, int right, int bottom, int top) =>
        m_centerOffset = new Vector2(right - left, LockedToHorizontal ? 0 : top - bottom) / 2 / Camera.Zoom;

    public void SetFollowTarget(DrawnObject? target, bool useGlide)
    {
        if (isLocked || Game.IsFlyDragonToUnFog) return;
        if (target) Aim(useGlide ? GlideToFollowTarget : Follow, target);
        else EngineLog.Error("Requesting the camera to follow a null object in CameraManager.SetFollowTarget().");
    }

    /// <summary>Whether a place can be seen, and not behind what stands at the edges of the screen.</summary>
    public bool IsInSight(Vector2 world)
    {
        var place = Camera.ToScreen(world);
        return place.X > CoveredByGoals && place.X < Screen.Width - CoveredBeside && place.Y > CoveredAbove && place.Y < Screen.Height - CoveredBelow;
    }

    /// <summary>How much of a way fits between the buttons at the edges of the screen, with the view as near as it is.</summary>
    public float ShareOnScreen(Vector2 way)
    {
        var room = Uncovered / Camera.Zoom;
        return MathF.Min(1, MathF.Min(room.X / MathF.Abs(way.X), room.Y / MathF.Abs(way.Y)));
    }

    public bool IsOnScreen(Vector2 world)
    {
        var place = Camera.ToScreen(world);
        return place.X > 0 && place.X < Screen.Width && place.Y > 0 && place.Y < Screen.Height;
    }

    /// <summary>Whether a thing would be seen on that cell. It may stand between two buttons, but not below one.</summary>
    public bool IsUncovered(Vector2 cell) => IsOnScreen(cell) && UIPanel_MainPanel.Clearance(new(cell + new Vector2(0, .4f), new(.9f))) > 0;

    public void CenterOn(DrawnObject? target)
    {
        if (target) Aim(JumpToObject, target);
        else EngineLog.Error("Requesting the camera to center on a null object in CameraManager.CenterOn().");
    }

    public void ClearFollowTarget()
    {
        m_target = null;
        m_centerOffset = default;
        if (CurrentState is GlideToFollowTarget or Follow) CurrentState = Idle;
    }

    /// <summary>A lesson gives the view back to the player.</summary>
    public void ReleaseForTutor()
    {
        Interrupt();
        CurrentState = Idle;
    }

    void GoTo(CameraStateID state, Vector2 point, Action? onTransitionComplete)
    {
        Interrupt();
        (CurrentState, m_focusPoint, m_centerOffset) = (state, OnLockedLine(point), default);
        _onCameraTransitionComplete = onTransitionComplete;
    }

    void Aim(CameraStateID state, DrawnObject target)
    {
        Interrupt();
        (CurrentState, m_target, m_centerOffset) = (state, target, default);
    }

    /// <summary>Something else is to be seen before the view has arrived.</summary>
    void Interrupt()
    {
        if (_onCameraTransitionComplete is not null) EndTransition();
    }

    void Update_Target()
    {
        if (!m_target)
        {
            ClearFollowTarget();
            CurrentState = Idle;
            return;
        }
        var aim = m_target.DrawnCenter + m_centerOffset;
        if (CurrentState == JumpToObject) (Position2D, CurrentState) = (aim, Idle);
        else if (CheckForDrag()) return;
        else if (CurrentState == Follow) Position2D = aim;
        else if (GlideTo(aim, k_SwoopDistanceRatioToCoverPer60thSecond)) CurrentState = Follow;
    }

    void Update_FocusPoint()
    {
        var aim = Reachable(m_focusPoint + m_centerOffset);
        if (CurrentState == JumpToPosition) Position2D = aim;
        else if (!GlideTo(aim, _swoopSpeed)) return;
        EndTransition();
    }

    /// <returns>Whether it has arrived.</returns>
    bool GlideTo(Vector2 aim, float speed)
    {
        var next = Position2D + (aim - Position2D) * speed * Clock.Scale;
        bool arrives = Vector2.Distance(next, aim) <= k_SwoopDistanceTolerance;
        Position2D = arrives ? aim : next;
        return arrives;
    }

    /// <summary>Whoever waits for the view is told even if it couldn't get there: else he would wait for ever.</summary>
    void EndTransition()
    {
        var completed = _onCameraTransitionComplete;
        (CurrentState, m_centerOffset, _onCameraTransitionComplete) = (Idle, default, null);
        completed?.Invoke();
    }
}
