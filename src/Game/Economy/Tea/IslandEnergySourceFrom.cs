namespace Corvalis.Brambleton;

/// <summary>Where the island's energy has come from. Saved by number.</summary>
public enum IslandEnergySourceFrom
{
    ADReward, Billing, LuckyDraw, Item,
}
