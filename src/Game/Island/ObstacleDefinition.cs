namespace Corvalis.Brambleton;

/// <summary>What it takes to clear something away on the island.</summary>
public sealed partial class ObstacleDefinition
{
    [NotBuilt]
    public static void LoadObstaclesConfig() { }
}
