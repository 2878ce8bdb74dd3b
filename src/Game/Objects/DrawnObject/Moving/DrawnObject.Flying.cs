namespace Corvalis.Brambleton;

/// <summary>Its way to something outside the board's cells: an element of the interface, or a point of the world.</summary>
public partial class DrawnObject
{
    /// <summary>In units a second.</summary>
    const float FlyToWorldSpeed = 27;

    public const float k_FlyToUISpeed_ScreenCoveredPerSecond = 1.5f;

    public SceneObject? m_uiTarget;
    public SceneObject? m_worldTarget;
    public Action? m_hitUICallback;

    /// <param name="hud">An element of the interface.</param>
    /// <param name="hit">Called when it is there; then it dies. What it brings is booked before: it isn't saved any more.</param>
    public void TryFlyToUIAtScreenLocation(SceneObject? hud, Action? hit = null)
    {
        if (IsTakenUp) return;
        (m_uiTarget, m_hitUICallback) = (hud, hit);
        SetMatchState(MatchStateID.FlyingToUI);
    }

    /// <param name="hit">Called when it is there; then it dies.</param>
    public void TryFlyToUIAtWorldLocation(SceneObject? target, Action? hit = null)
    {
        if (IsTakenUp) return;
        (m_worldTarget, m_hitUICallback) = (target, hit);
        SetMatchState(MatchStateID.FlyingToWorld);
    }

    void Update_FlyingToUI()
    {
        var camera = CameraManager.Instance.Camera;
        var size = camera.ToWorld(new(Screen.Width, 0)) - camera.ToWorld(new(0, Screen.Height));
        float speed = k_FlyToUISpeed_ScreenCoveredPerSecond * (size.X + size.Y) / 2;
        if (m_uiTarget && !FlyTowards(camera.ToWorld(Interface.Camera.ToScreen(new(m_uiTarget.Position.X, m_uiTarget.Position.Y))), speed)) return;
        if (m_uiTarget) m_hitUICallback?.Invoke();
        ReachTarget();
    }

    void Update_FlyingToWorld()
    {
        if (m_worldTarget && !FlyTowards(new(m_worldTarget.Position.X, m_worldTarget.Position.Y), FlyToWorldSpeed)) return;
        m_hitUICallback?.Invoke();
        ReachTarget();
    }

    void ReachTarget() => TrySetToSetToDying(DeathReasonID.ReachedTarget, instakillOverride: true);
}
