namespace Corvalis.Brambleton;

/// <summary>What a mine of the island gives.</summary>
public sealed partial class PiecesMineDefinition
{
    [NotBuilt]
    public static void LoadPiecesMinesConfig() { }
}
