namespace Corvalis.Brambleton;

/// <summary>What creatures and enemies throw at each other.</summary>
public sealed partial class ProjectileDefinition
{
    [NotBuilt]
    public static void LoadProjectileDefinitions() { }

    [NotBuilt]
    public static ProjectileDefinition? GetDefinition(string projectileID) => null;
}
