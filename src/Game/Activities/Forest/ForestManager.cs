namespace Corvalis.Brambleton;

/// <summary>The walk through the forest.</summary>
public static partial class ForestManager
{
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
