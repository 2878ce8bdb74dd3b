namespace Corvalis.Brambleton;

/// <summary>A creature that plays against him.</summary>
public partial class Enemy : Being
{
    /// <summary>All of this place, in the order in which they came.</summary>
    public static List<Enemy> Enemies = [];

    [NotBuilt]
    public static void Enemy_SceneChangeCleanup() { }

    [NotBuilt]
    public static Enemy? GetEnemyWithLeastLife() => null;
}
