namespace Corvalis.Brambleton;

/// <summary>Where gems came from. Saved by number.</summary>
public enum GemSourceFrom
{
    Billing,
    Reward,
    Map,
}
