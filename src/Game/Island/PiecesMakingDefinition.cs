namespace Corvalis.Brambleton;

/// <summary>What a castle of the island makes.</summary>
public sealed partial class PiecesMakingDefinition
{
    [NotBuilt]
    public static void LoadPiecesMakingConfig() { }
}
