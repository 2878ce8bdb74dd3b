namespace Corvalis.Brambleton;

/// <summary>A ship that brings rewards, as it is seen on the board.</summary>
public sealed partial class WorldGoodsShip : Component
{
    public bool hasInit;

    /// <summary>Takes its cargo on board.</summary>
    [NotBuilt]
    public void InitData(GoodsShipData? data) => hasInit = true;
}
