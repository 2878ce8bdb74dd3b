namespace Corvalis.Brambleton;

/// <remarks>Energy that costs nothing for a while.</remarks>
public static partial class LocalDB
{
    /// <summary>On the island.</summary>
    [NotBuilt]
    public static bool IsInfiniteEnergy => false;
}
