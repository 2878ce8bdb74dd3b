namespace Corvalis.Brambleton;

/// <summary>Where a ship is to be seen. Saved by number.</summary>
public enum GoodsShipType
{
    None,
    InnerUI,
    World,
    FullScreen,
}
