namespace Corvalis.Brambleton;

/// <summary>Tuning of the energy that an experiment asked for. It is kept, but nothing goes by it.</summary>
public sealed class ChaliceTestData
{
    public int? chaliceCap { get; set; }
    public int? startingChaliceCount { get; set; }
    public int? chaliceRefreshDurationSeconds { get; set; }
    public Dictionary<string, int>? chaliceCostByLevelId { get; set; }
}
