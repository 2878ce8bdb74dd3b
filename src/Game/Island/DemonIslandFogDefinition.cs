namespace Corvalis.Brambleton;

/// <summary>What a fog of the island asks for.</summary>
public sealed partial class DemonIslandFogDefinition
{
    [NotBuilt]
    public static void LoadDemonIslandFogConfig() { }
}
