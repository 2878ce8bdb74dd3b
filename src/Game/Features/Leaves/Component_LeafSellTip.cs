namespace Corvalis.Brambleton;

/// <summary>Offers to sell a building of the maple-leaf event.</summary>
public sealed partial class Component_LeafSellTip : Component, IDragPart
{
    [NotBuilt]
    public void Hide() { }

    void IDragPart.OnMoved() => Hide();

    protected override void OnCreated() => MasterObjectMover.ViewTaken += Hide;

    protected override void OnDestroyed() => MasterObjectMover.ViewTaken -= Hide;
}
