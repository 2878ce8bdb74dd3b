namespace Corvalis.Brambleton;

/// <summary>Finds new things a place beside others of their kind.</summary>
public sealed partial class Board
{
    /// <summary>A free block beside the nearest object of the same chain, or else the nearest to a point.</summary>
    [NotBuilt]
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinition(MatchObjectDefinition def, Vector2 point, int cellRadius = -1) => null;

    /// <summary>A free block beside the nearest object of the same kind, or else the nearest to a point.</summary>
    [NotBuilt]
    public MetaCell? GetFarmTownEmptyMetaCellWithSameDef(MatchObjectDefinition def, Vector2 point, int cellRadius = -1) => null;

    /// <summary>The same, but what the player can see goes first.</summary>
    [NotBuilt]
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(MatchObjectDefinition def, Vector2 point, int cellRadius) => null;
}
