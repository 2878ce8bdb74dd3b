namespace Corvalis.Brambleton;

/// <summary>What a horn of the island costs.</summary>
public sealed partial class DemonIslandHornDefinition
{
    [NotBuilt]
    public static void LoadDemonIslandHornConfig() { }
}
