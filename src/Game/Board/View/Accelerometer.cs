namespace Corvalis.Brambleton;

/// <summary>Tells how the player tilts his view. A desktop can't be tilted, so his pointer leans for him: at an edge of the screen, it is 1.
/// What counts is how far he has leaned since the camera came to rest.</summary>
public sealed class Accelerometer : Singleton<Accelerometer>
{
    const int K_MIN_FRAMES_WITHOUT_CAMERA_MOVEMENT_TO_DECLARE_STOPPED = 3, K_CAMERA_REST_DELTA_SMOOTH_COUNT = 10;

    readonly Timer m_cameraStoppedTimer = new(.5f);
    readonly Queue<Vector2> m_cameraRestDeltaHistory = new(K_CAMERA_REST_DELTA_SMOOTH_COUNT + 1);
    Vector2 m_cameraPosition_previous;
    int m_framesSinceCameraMovement;
    bool m_cameraRestPointUpdatedYetOnStop;

    public Accelerometer() => RestPoint = Current;

    public static Vector2 Current => (Input.Pointer - Screen.Middle) / Screen.Middle * new Vector2(1, -1);

    /// <summary>As it was when the place began.</summary>
    public Vector2 RestPoint { get; }

    public Vector2 RestDelta => Current - RestPoint;

    /// <summary>As it was when the camera came to rest.</summary>
    public Vector2 CameraRestPoint { get; private set; }

    public Vector2 CameraRestDelta => Current - CameraRestPoint;

    /// <summary>Without the trembling.</summary>
    public Vector2 CameraRestDeltaSmoothed { get; private set; }

    public bool CameraConsideredStill =>
        m_cameraStoppedTimer.Done && m_framesSinceCameraMovement >= K_MIN_FRAMES_WITHOUT_CAMERA_MOVEMENT_TO_DECLARE_STOPPED;

    protected override void OnUpdate()
    {
        if (!CameraManager.Exists) return;
        FollowCamera(CameraManager.Instance.Position2D);
        if (!m_cameraRestPointUpdatedYetOnStop && CameraConsideredStill)
        {
            (CameraRestPoint, m_cameraRestPointUpdatedYetOnStop) = (Current, true);
            m_cameraRestDeltaHistory.Clear();
        }
        m_cameraRestDeltaHistory.Enqueue(CameraRestDelta);
        if (m_cameraRestDeltaHistory.Count > K_CAMERA_REST_DELTA_SMOOTH_COUNT) m_cameraRestDeltaHistory.Dequeue();
        CameraRestDeltaSmoothed = default;
        foreach (var delta in m_cameraRestDeltaHistory) CameraRestDeltaSmoothed += delta / m_cameraRestDeltaHistory.Count;
    }

    void FollowCamera(Vector2 position)
    {
        bool hasMoved = position != m_cameraPosition_previous;
        m_cameraPosition_previous = position;
        if (hasMoved)
        {
            (m_framesSinceCameraMovement, m_cameraRestPointUpdatedYetOnStop) = (0, false);
            m_cameraStoppedTimer.Reset();
        }
        else
        {
            m_framesSinceCameraMovement++;
            m_cameraStoppedTimer.Update(Clock.FrameTime);
        }
    }
}
