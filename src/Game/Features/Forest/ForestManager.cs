namespace Corvalis.Brambleton;

/// <summary>The walk through the forest, which opens for a while.</summary>
public static class ForestManager
{
    /// <summary>Whether there is a forest to go to.</summary>
    [NotBuilt]
    public static bool CheckForestOpen() => false;

    [NotBuilt]
    public static void InitSystem() { }

    /// <summary>The forest of these days; null while there is none.</summary>
    [NotBuilt]
    public static ForestEventInfo? CurForestEvent => null;

    /// <summary>What the player has found in forests that closed before he came back, and how many of each.</summary>
    [NotBuilt]
    public static Dictionary<string, int> LastRewardDic { get; private set; } = [];

    /// <summary>Asks when it is open.</summary>
    [NotBuilt]
    public static void RequestForestConfigs() { }
}
