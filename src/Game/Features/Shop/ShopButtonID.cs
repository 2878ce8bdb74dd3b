namespace Corvalis.Brambleton;

/// <summary>The tabs of the shop that sell things for the board.</summary>
public enum ShopButtonID
{
    NONE,
    ChestShop,
    EggShop,
}
