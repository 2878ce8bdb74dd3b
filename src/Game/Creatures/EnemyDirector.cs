/*
 * Answers calls to the director without any effect: commands and loading do nothing, and asking
 * for save data gives a fresh, blank record.
 */
namespace Corvalis.Brambleton;

/// <summary>Sends enemies into a level.</summary>
public static partial class EnemyDirector
{
    [NotBuilt]
    public static void Cheat_SpawnNextEnemy() { }

    [NotBuilt]
    public static void ForceNextOnslaught() { }

    [NotBuilt]
    public static void ForceAnEnemy() { }

    [NotBuilt]
    public static SaveData_EnemyDirector GetSaveDataObject() => new();

    [NotBuilt]
    public static void InitFromSaveData(SaveData_EnemyDirector data) { }
}
