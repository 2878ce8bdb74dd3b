namespace Corvalis.Brambleton;

/// <summary>A small ship in a panel, which takes on board what the player gets there.</summary>
public sealed class InnerUIGoodsShip : Component
{
    /// <summary>Its cargo is that of this ship.</summary>
    [NotBuilt]
    public void InitShipData(GoodsShipData data) { }

    /// <summary>Shows what it brings to a place.</summary>
    [NotBuilt]
    public void UpdateGoodsItem(string levelId, bool playCollectSound) { }
}
