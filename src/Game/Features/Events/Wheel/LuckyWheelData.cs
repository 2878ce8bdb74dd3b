namespace Corvalis.Brambleton;

/// <summary>What is on an event's wheel of fortune, slot by slot.</summary>
public sealed class LuckyWheelData
{
    /// <summary>The item that turns the wheel back to its beginning. All others are likelier.</summary>
    public int BigReward;

    public List<LuckyWheelDataItem> Items = [];
}

/// <summary>A field of the wheel.</summary>
/// <param name="RewardType">Each event may have its own.</param>
/// <param name="Probability">Its share of all of them.</param>
public sealed record LuckyWheelDataItem(string RewardType, int PrefabCount = 1, int Probability = 10);
