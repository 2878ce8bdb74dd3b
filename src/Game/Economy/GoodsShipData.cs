namespace Corvalis.Brambleton;

/// <summary>What a reward ship carries, and how long it stays.</summary>
public sealed partial class GoodsShipData;
