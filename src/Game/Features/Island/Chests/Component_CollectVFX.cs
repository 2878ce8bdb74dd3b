namespace Corvalis.Brambleton;

/// <summary>Lets a thing breathe that wants to be collected. In the air it holds its breath.</summary>
public sealed class Component_CollectVFX : Component
{
    const float Shine = .12f;

    protected override void OnStarted()
    {
        var thing = SceneObject.Get<DrawnObject>()!;
        if (thing.IsIcon) return;
        var (least, span) = thing.HasCategory(CategoryID.building) ? (.75f, .25f) : (.8f, .3f);
        thing.Renderer.Play(nameof(Component_CollectVFX), frame =>
        {
            float share = thing.m_metaCell is null ? 0 : Component_Blink.PingPong(frame), size = least + span * share - 1;
            return new(Wide: size, High: size, Shine: Shine * share);
        });
    }
}
