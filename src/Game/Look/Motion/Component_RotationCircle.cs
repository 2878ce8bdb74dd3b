namespace Corvalis.Brambleton;

/// <summary>Carries its object in a spiral to a place. Whoever has sent it there ends the flight.</summary>
public sealed class Component_RotationCircle : Component
{
    const float rotationSpeed = 180; // degrees per second
    const float moveTime = .02f; // the share of its way that it comes nearer, 60 times a second
    const float Near = .25f;

    Vector2? _target;

    public bool IsArrive => _target is { } target && Vector2.Distance(SceneObject.Position.AsVector2(), target) < Near;

    public void SetTarget(Vector2 target) => _target = target;

    protected override void OnUpdate()
    {
        if (_target is not { } target) return;
        var turned = Vector2.Transform(SceneObject.Position.AsVector2() - target, Matrix3x2.CreateRotation(float.DegreesToRadians(rotationSpeed * Clock.FrameTime)));
        var place = target + turned * MathF.Pow(1 - moveTime, Clock.FrameTime * 60);
        SceneObject.Position = new(place, place.Y);
    }
}
