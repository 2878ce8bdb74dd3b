namespace Corvalis.Brambleton;

/// <summary>Takes the picture of a thing from how it is to how it could be, and back again, for as long as it is on.</summary>
public abstract class Component_PingPong : Component
{
    float _age;

    /// <summary>Seconds for one way.</summary>
    public float factor { get; set; }

    protected Picture Picture { get; private set; } = null!;

    protected override void OnCreated() => Picture = SceneObject.Get<Picture>()!;

    protected override void OnUpdate()
    {
        _age = (_age + Clock.FrameTime / factor) % 2;
        Show(1 - MathF.Abs(1 - _age));
    }

    protected override void OnDisabled() => Show(0);

    /// <param name="share">0 is how it is.</param>
    protected abstract void Show(float share);
}
