namespace Corvalis.Brambleton;

/// <summary>A pack that is sold for money: the store's number for it, and what is in it.</summary>
public sealed record BillingData(int billingId = 0, List<GoodsData>? goodsList = null);
