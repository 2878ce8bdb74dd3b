namespace Corvalis.Brambleton;

/// <summary>A castle or a mine glints, again and again, for as long as somebody is at it. It ends as it began.</summary>
public sealed class Component_Blink : Component
{
    const float SecondsOfHalf = .75f, Shine = .16f;

    Picture _picture = null!;

    public static void Begin(IslandJob job) => job.SceneObject.Add<Component_Blink>(it => it._picture = job.Place.Renderer);

    /// <summary>From 0 to 1 and back.</summary>
    public static float PingPong(int frame) => 1 - MathF.Abs(frame / (SecondsOfHalf * Clock.Rate) % 2 - 1);

    protected override void OnCreated() => _picture.Play(nameof(Component_Blink), static frame => new(Shine: Shine * PingPong(frame)));

    protected override void OnDestroyed()
    {
        if (_picture) Tween.Stop(_picture.SceneObject, nameof(Component_Blink));
    }
}
