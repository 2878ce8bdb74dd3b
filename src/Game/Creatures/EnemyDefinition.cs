namespace Corvalis.Brambleton;

/// <summary>A kind of enemy.</summary>
public sealed partial class EnemyDefinition
{
    [NotBuilt]
    public static void LoadEnemyDefs() { }
}
