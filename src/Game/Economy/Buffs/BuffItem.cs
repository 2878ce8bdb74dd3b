namespace Corvalis.Brambleton;

/// <summary>One thing that a reward makes better.</summary>
public sealed record BuffItem(BuffImproveID buffId, int buffValue, bool IsIncrease);
