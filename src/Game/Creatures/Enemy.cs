namespace Corvalis.Brambleton;

/// <summary>A creature that plays against him.</summary>
public partial class Enemy : Being
{
    [NotBuilt]
    public static void Enemy_SceneChangeCleanup() { }

    [NotBuilt]
    public static Enemy? GetEnemyWithLeastLife() => null;
}
