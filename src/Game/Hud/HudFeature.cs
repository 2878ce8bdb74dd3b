namespace Corvalis.Brambleton;

/// <summary>What a feature brings to the HUD. It isn't there until the feature shows it.</summary>
public class HudFeature : Widget
{
    public HudFeature() => SceneObject.Active = false;

    protected override Vector2 Measure(float room) => default;
}
