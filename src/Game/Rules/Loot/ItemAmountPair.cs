namespace Corvalis.Brambleton;

/// <summary>So many of one kind.</summary>
public readonly record struct ItemAmountPair(string ItemID, int Count);
