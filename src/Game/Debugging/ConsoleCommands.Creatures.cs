/*
 * Console commands for enemies and for the moods of monsters. Those for enemies first ask
 * HasEnemies, directly or through Tell, and do nothing in a level without an enemy scenario. The
 * others set debug switches that hold until they are set again.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    public static void SpawnNextEnemy() => Tell(EnemyDirector.Cheat_SpawnNextEnemy);

    public static void NextOnslaught() => Tell(EnemyDirector.ForceNextOnslaught);

    public static void ForceAnEnemy() => Tell(static () => EnemyDirector.ForceAnEnemy());

    public static void EnemiesOff()
    {
        if (!HasEnemies()) return;
        DEBUG.EnemiesOff = true;
        EngineLog.Notice("Enemies are OFF.");
        foreach (var enemy in DrawnObject.GetAllDrawnObjects().OfType<Enemy>()) enemy.TrySetToSetToDying(DeathReasonID.CheatUsed);
    }

    /// <summary>
    /// Only lifts the switch; enemies that EnemiesOff has set to dying are not called back.
    /// </summary>
    public static void EnemiesOn()
    {
        if (!HasEnemies()) return;
        DEBUG.EnemiesOff = false;
        EngineLog.Notice("Enemies are back ON again.");
    }

    public static void RelaxAll(bool on) => DEBUG.ForceAllMonstersToRelax = on;

    public static void SleepAll(bool on) => DEBUG.ForceAllMonstersToSleep = on;

    /// <summary>Out of their houses, too.</summary>
    public static void WakeAll()
    {
        // Both switches go down before the houses are emptied, so that neither holds the monsters
        // that come out.
        DEBUG.ForceAllMonstersToRelax = DEBUG.ForceAllMonstersToSleep = false;
        foreach (var house in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.MonsterHouse))
        {
            var home = house.SceneObject.Get<Component_MonsterHome>();
            if (!home) continue;
            home.SpedUp_WakeAllDragons();
            home.EjectAllMonstersWithoutRest();
        }
    }

    public static void ToggleAutonomy() => Monster.Cheat_AllAutonomyOn = !Monster.Cheat_AllAutonomyOn;

    static void Tell(Action order)
    {
        if (HasEnemies()) order();
    }

    /// <summary>
    /// Outside a level the answer is a silent no; in a level without a scenario a notice says why.
    /// </summary>
    static bool HasEnemies()
    {
        if (Game.CurrentLevel is not { } level) return false;
        if (!level.Data.HasEnemyScenario) EngineLog.Notice("This level has no Enemy Scenario Director!");
        return level.Data.HasEnemyScenario;
    }
}
