namespace Corvalis.Brambleton;

/// <summary>What a purchase brings.</summary>
public sealed record BillingData(int billingId, List<GoodsData>? goodsList);
