namespace Corvalis.Brambleton;

/// <summary>Goes up and down around where it began. On its way up it stands on its head, so that a gleam always trails behind.</summary>
public sealed class HighLightJump : Component
{
    Vector3 defaultPosition;
    Vector2 defaultScale;
    bool _isRising = true;

    /// <summary>How far it goes to either side, in units.</summary>
    public float jumpHight { get; set; } = .22f;

    /// <summary>Units a second.</summary>
    public float jumpSpeed { get; set; } = .2f;

    protected override void OnStarted() => (defaultPosition, defaultScale) = (SceneObject.LocalPosition, SceneObject.Scale);

    protected override void OnUpdate()
    {
        float height = SceneObject.LocalPosition.Y - defaultPosition.Y + (_isRising ? jumpSpeed : -jumpSpeed) * Clock.FrameTime;
        if (MathF.Abs(height) > jumpHight) (_isRising, height) = (height < 0, Math.Clamp(height, -jumpHight, jumpHight));
        SceneObject.LocalPosition = defaultPosition with { Y = defaultPosition.Y + height };
        SceneObject.Scale = defaultScale with { Y = _isRising ? -defaultScale.Y : defaultScale.Y };
    }
}
