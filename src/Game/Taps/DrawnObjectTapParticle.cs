namespace Corvalis.Brambleton;

/// <summary>Glitters as long as an object can be tapped.</summary>
public sealed class DrawnObjectTapParticle : Component
{
    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;
}
