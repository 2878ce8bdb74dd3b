namespace Corvalis.Brambleton;

/// <summary>What waits on each step of the walk.</summary>
public static partial class ForestConfig
{
    [NotBuilt]
    public static void LoadForestConfig() { }
}
