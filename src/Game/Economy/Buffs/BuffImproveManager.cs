namespace Corvalis.Brambleton;

/// <summary>Knows which buffs work just now.</summary>
public static partial class BuffImproveManager
{
    /// <summary>Buffs whose time is over end.</summary>
    [NotBuilt]
    public static void UpdateSceneBuffTimeOut() { }

    /// <summary>How much better something is: 0.5 is half as good again.</summary>
    [NotBuilt]
    public static float GetCurrentValue(BuffImproveID buff) => 0;
}
