namespace Corvalis.Brambleton;

/// <summary>Its nodes: the root is its place, the next one is what animations move, and the last carries picture and components.</summary>
public partial class DrawnObject
{
    /// <summary>Its place on the board.</summary>
    public readonly SceneObject m_root;

    /// <summary>Between root and picture: animations move it, and whatever hangs on it goes along.</summary>
    public readonly SceneObject m_localPositionAnimTarget;

    /// <summary>How large it is at rest; smaller when taps and harvests are used up.</summary>
    public Vector2 m_restingScale = Vector2.One;

    public Vector2 m_originalScale = Vector2.One;

    public SceneObject Root => m_root;

    public SceneObject LocalPositionAnimTarget => m_localPositionAnimTarget;

    public Picture Renderer { get; }

    public ShadowRenderer Shadow { get; }

    /// <summary>Where its root is.</summary>
    public Vector2 Position2D => m_root ? m_root.ToWorld.Translation : default;

    public float X => Position2D.X;

    public float Y => Position2D.Y;

    public float Z => m_root ? m_root.Position.Z : 0;

    /// <summary>Where it is seen, with the way that an animation has moved it.</summary>
    public Vector2 DrawnObjectPosition2D => new(DrawnX, DrawnY);

    public Vector3 DrawnObjectPosition => new(DrawnX, DrawnY, Z);

    public float DrawnX => X + m_localPositionAnimTarget.LocalPosition.X;

    public float DrawnY => Y + m_localPositionAnimTarget.LocalPosition.Y;

    public Vector3 PositionTopCenter => new(DrawnX, DrawnY + HalfHeight, Z);

    public Vector2 DrawnCenter => Renderer.Bounds.Center;

    public Vector2 DrawnPivotOffsetFromCenter => SceneObject.ToWorld.Translation - DrawnCenter;

    public float Width => Renderer.Bounds.Size.X;

    public float Height => Renderer.Bounds.Size.Y;

    public float HalfWidth => Width / 2;

    public float HalfHeight => Height / 2;

    public bool AtOriginalLocalTransform =>
        m_localPositionAnimTarget.LocalPosition == default && SceneObject.Rotation == 0 && SceneObject.Scale == m_restingScale;
}
