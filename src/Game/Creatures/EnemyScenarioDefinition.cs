namespace Corvalis.Brambleton;

/// <summary>When which enemies come into a level.</summary>
public sealed partial class EnemyScenarioDefinition
{
    [NotBuilt]
    public static void LoadEnemyScenarioDefs() { }
}
