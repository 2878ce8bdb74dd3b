namespace Corvalis.Brambleton;

/// <summary>Knows which buffs work just now.</summary>
public static partial class BuffImproveManager
{
    /// <summary>Buffs whose time is over end.</summary>
    [NotBuilt]
    public static void UpdateSceneBuffTimeOut() { }

    [NotBuilt]
    public static void AddBuff(BuffImproveInfo info, bool initData = false) { }

    /// <summary>How much better something is: 0.5 is half as good again.</summary>
    [NotBuilt]
    public static float GetCurrentValue(BuffImproveID buff) => 0;
}

/// <summary>A buff to be added.</summary>
/// <param name="SecondsFromNow">When it ends, if its time does.</param>
/// <param name="Number">How often it works, if that ends it.</param>
/// <param name="Source">What brings it.</param>
public sealed record BuffImproveInfo(
    BuffImproveID Id, float Value, BuffTimeTypeID TimeType, int SecondsFromNow, int Number, bool Increase, string Source);
