namespace Corvalis.Brambleton;

/// <summary>Lets a thing glow and fade as long as it is on.</summary>
public sealed class Component_LightFlash : Component
{
    const string Glow = "LightFlash";

    /// <summary>Seconds from dark to light.</summary>
    const float factor = .6f;

    /// <summary>How much brighter it gets.</summary>
    public float lightValue { get; set; } = .35f;

    protected override void OnEnabled() =>
        SceneObject.Get<DrawnObject>()!.Renderer.Play(Glow, frame => new(Shine: lightValue * (.5f - .5f * MathF.Cos(frame / (factor * Clock.Rate) * MathF.PI))));

    protected override void OnDisabled() => Tween.Stop(SceneObject, Glow);
}
