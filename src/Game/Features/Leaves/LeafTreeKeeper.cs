namespace Corvalis.Brambleton;

/// <summary>Looks after the maple tree in the home camp.</summary>
public static partial class LeafTreeKeeper
{
    /// <summary>Whether the tree has something to give again.</summary>
    [NotBuilt]
    public static bool CheckTimeTreeReward() => false;
}
