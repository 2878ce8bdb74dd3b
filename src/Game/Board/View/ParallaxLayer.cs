namespace Corvalis.Brambleton;

/// <summary>What is far away stays behind when the camera goes by: it comes along for a part of the way.</summary>
public sealed class ParallaxLayer : Component
{
    Vector3 m_startingLocalPosition;

    /// <summary>Where the camera sees it in its place.</summary>
    public Vector2 m_cameraOriginPoint { get; set; }

    /// <summary>The part of the camera's way that it goes, too; below 0, it is nearer than the board.</summary>
    public float m_movementFactor { get; set; }

    protected override void OnStarted() => m_startingLocalPosition = SceneObject.LocalPosition;

    protected override void OnLateUpdate()
    {
        if (!CameraManager.Exists) return;
        SceneObject.LocalPosition = m_startingLocalPosition + new Vector3((CameraManager.Instance.Position2D - m_cameraOriginPoint) * m_movementFactor, 0);
    }
}
