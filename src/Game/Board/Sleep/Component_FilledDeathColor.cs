namespace Corvalis.Brambleton;

/// <summary>Shows an object that is awake, but shut in by sleeping land, in its light.</summary>
public sealed class Component_FilledDeathColor : Component
{
    public void SetFillLevel(int level) => Moonlight.Shine(SceneObject, level);

    public void RemoveFillDeathColor() => Moonlight.Shine(SceneObject, 0);
}
