namespace Corvalis.Brambleton;

/// <remarks>The one question that is open over a building of the maple-leaf event. It sets and clears this itself.</remarks>
public sealed partial class MasterObjectMover
{
    public static Component_LeafBuildingTip? curShowingLeafBuildingTip;

    public static Component_LeafSellTip? curShowingLeafSellTip;
}
