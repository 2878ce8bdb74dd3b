namespace Corvalis.Brambleton;

/// <summary>A ship that brings rewards, as it is seen on the board.</summary>
public sealed partial class WorldGoodsShip : Component;
