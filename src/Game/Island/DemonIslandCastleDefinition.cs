namespace Corvalis.Brambleton;

/// <summary>What a castle of the island can do.</summary>
public sealed partial class DemonIslandCastleDefinition
{
    [NotBuilt]
    public static void LoadDemonIslandCastleConfig() { }
}
