namespace Corvalis.Brambleton;

/// <summary>Ways to more tea.</summary>
public static partial class EnergySystemManager
{
    [NotBuilt]
    public static void FastForwardToNextFBShare() { }
}
