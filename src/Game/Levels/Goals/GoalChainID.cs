namespace Corvalis.Brambleton;

/// <summary>Home and events give their goals in chains; each chain shows its next goal.</summary>
public enum GoalChainID
{
    NONE = -1,
    A,
    B,
    C,
}
