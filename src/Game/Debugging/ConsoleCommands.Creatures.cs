namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    [NotBuilt]
    public static void SpawnNextEnemy() { }

    [NotBuilt]
    public static void NextOnslaught() { }

    [NotBuilt]
    public static void ForceAnEnemy() { }

    public static void EnemiesOff()
    {
        if (!HasEnemies()) return;
        DEBUG.EnemiesOff = true;
        EngineLog.Notice("Enemies are OFF.");
        foreach (var enemy in DrawnObject.GetAllDrawnObjects().OfType<Enemy>()) enemy.TrySetToSetToDying(DeathReasonID.CheatUsed);
    }

    public static void EnemiesOn()
    {
        if (!HasEnemies()) return;
        DEBUG.EnemiesOff = false;
        EngineLog.Notice("Enemies are back ON again.");
    }

    public static void RelaxAll(bool on) => DEBUG.ForceAllMonstersToRelax = on;

    public static void SleepAll(bool on) => DEBUG.ForceAllMonstersToSleep = on;

    [NotBuilt]
    public static void WakeAll() { }

    [NotBuilt]
    public static void ToggleAutonomy() { }

    static bool HasEnemies()
    {
        if (Game.CurrentLevel is not { } level) return false;
        if (!level.Data.HasEnemyScenario) EngineLog.Notice("This level has no Enemy Scenario Director!");
        return level.Data.HasEnemyScenario;
    }
}
