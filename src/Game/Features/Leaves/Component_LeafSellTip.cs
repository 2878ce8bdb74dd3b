namespace Corvalis.Brambleton;

/// <summary>Offers to sell a building of the maple-leaf event.</summary>
public sealed partial class Component_LeafSellTip : Component
{
    [NotBuilt]
    public void Hide() { }
}
