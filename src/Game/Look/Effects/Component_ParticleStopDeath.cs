namespace Corvalis.Brambleton;

/// <summary>Lets an effect fade out when the board object that it hangs on dies.</summary>
public sealed class Component_ParticleStopDeath : Component
{
    DrawnObject? owner;

    protected override void OnStarted()
    {
        if (SceneObject.Parent) owner = SceneObject.Parent.GetAll<DrawnObject>().FirstOrDefault();
    }

    protected override void OnUpdate()
    {
        if (owner && !owner.IsDying) return;
        SceneObject.Get<EffectRenderer>()!.Stop();
        IsOn = false;
    }
}
