namespace Corvalis.Brambleton;

/// <summary>Lets a sign of several parts shrink away where it would lie below the HUD: half of it would look like a part of that.</summary>
public sealed class MakesWay : Component
{
    /// <summary>What the sign takes around its object, in units.</summary>
    public Bounds Reach { get; set; }

    protected override void OnUpdate() =>
        SceneObject.Scale = new(UIPanel_MainPanel.Clearance(Reach with { Center = Reach.Center + SceneObject.Position.AsVector2() }));
}
