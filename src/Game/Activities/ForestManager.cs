namespace Corvalis.Brambleton;

/// <summary>The forest, which opens for a while.</summary>
public static partial class ForestManager
{
    /// <summary>Whether there is a forest to go to.</summary>
    [NotBuilt]
    public static bool CheckForestOpen() => false;
}
