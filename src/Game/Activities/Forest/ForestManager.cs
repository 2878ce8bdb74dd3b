namespace Corvalis.Brambleton;

/// <summary>The walk through the forest.</summary>
public static partial class ForestManager
{
    [NotBuilt]
    public static void InitSystem() { }

    /// <summary>Asks when it is open.</summary>
    [NotBuilt]
    public static void RequestForestConfigs() { }
}
