namespace Corvalis.Brambleton;

/// <summary>The balloon that the wind brings home: whoever touches it may watch something for a gift.</summary>
public static partial class VideoBalloonRewardSystem
{
    /// <summary>The balloon that is on its way; there is one at most.</summary>
    public static DrawnObject? ADWindLoot;

    /// <summary>Whether there is still something to be had today.</summary>
    [NotBuilt]
    public static bool MayFly() => false;
}
