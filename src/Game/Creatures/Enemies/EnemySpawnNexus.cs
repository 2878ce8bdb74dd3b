/*
 * Waits a few seconds on the board, then creates one enemy in its own place and dies. The
 * Created_EnemyNexus calls tell it which prefab to bring, and OnUpdate does the rest: it counts
 * down, marks itself as done, places the enemy, starts it and moves it aside if the cell is taken.
 * The name and the mark are saved with the owner, so a restored nexus knows whether its enemy has
 * already come.
 */
namespace Corvalis.Brambleton;

/// <summary>A place where the air yawns. A moment later, somebody stands there, however long the game is paused meanwhile.</summary>
public sealed class EnemySpawnNexus : Component, ISavedPart
{
    const float ChanceOfLaugh = .25f;

    readonly DrawnObject m_owner;
    readonly Timer m_spawnDelay = new(2, 4);
    string m_enemyPrefabName = "";
    bool m_spawned;

    /// <summary>
    /// The DrawnObject must already be on the scene object when this component is added, since the
    /// owner is looked up only here.
    /// </summary>
    public EnemySpawnNexus() => m_owner = SceneObject.Get<DrawnObject>()!;

    /// <param name="enemyPrefabName">Who will come.</param>
    public void InitDevodavType_NoPositionChange(string enemyPrefabName) => m_enemyPrefabName = enemyPrefabName;

    /// <summary>
    /// The delay isn't saved, so a nexus restored before its enemy came waits for the full time
    /// again.
    /// </summary>
    public void SaveTo(SaveData_DrawnObject record) =>
        record.m_enemyNexus = new() { m_enemyPrefabName = m_enemyPrefabName, m_spawned = m_spawned };

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_enemyNexus is { } nexus) (m_enemyPrefabName, m_spawned) = (nexus.m_enemyPrefabName ?? "", nexus.m_spawned);
    }

    protected override void OnUpdate()
    {
        if (m_spawned || m_enemyPrefabName == "" || m_owner.IsIcon || Game.CurrentLevel is null || Game.IsSimulationPaused()) return;
        if (!m_spawnDelay.IsUpdateDone(Clock.FrameTime)) return;
        // Marked before anything is created, so it tries only once, even if the prefab turns out
        // not to be an Enemy; the nexus dies in that case too.
        m_spawned = true;
        m_owner.TrySetToSetToDying(DeathReasonID.PurposeFulfilled);
        if (DrawnObject.Create(m_enemyPrefabName) is not Enemy enemy) return;
        // The position comes first, because StepOutOfTheDoor looks up the cell from where the
        // enemy stands.
        enemy.SetRootPosition(m_owner.Position2D);
        // Without this the enemy would begin in Idle, the first value of its state, and skip the
        // moment of looking about.
        enemy.SpawnInit();
        ObjectAnim.PlayNewEnemyAppear(enemy);
        StepOutOfTheDoor(enemy);
        // Sound comes last, so leaving here without an audio manager skips nothing else.
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        audio.PlayAt_ItemLevelBased(audio.SFX_Bundle_EnemyAppear, BundlePlayTypeID.BasedOnItemLevel, SceneObject, enemy.Definition.ItemLevel);
        if (Globals.Chance(ChanceOfLaugh)) audio.PlayAt(audio.SFX_Bundle_EnemyLaugh, BundlePlayTypeID.Random, SceneObject);
    }

    /// <summary>On the doorstep it would hide where it came from, and two would seem to share one heart.</summary>
    static void StepOutOfTheDoor(Enemy enemy)
    {
        // It moves only if its cell is occupied and a quiet one is found nearby; otherwise it
        // stays where it is.
        if (Board.Instance.GetCell(enemy.Position2D) is { Occupied: true } && Board.Instance.GetQuietCellNear(enemy.Position2D, enemy) is { } quiet) enemy.SwoopOffGridTo(quiet.Center);
    }
}

public static partial class CustomCalls
{
    public static void Created_EnemyNexus_Devodav1(DrawnObject nexus) => InitEnemyNexus(nexus, "Devodav_1_Root");

    public static void Created_EnemyNexus_Devodav2(DrawnObject nexus) => InitEnemyNexus(nexus, "Devodav_2_Root");

    public static void Created_EnemyNexus_Devodav3(DrawnObject nexus) => InitEnemyNexus(nexus, "Devodav_3_Root");

    public static void Created_EnemyNexus_Devodav4(DrawnObject nexus) => InitEnemyNexus(nexus, "Devodav_4_Root");

    /// <summary>
    /// A nexus without the component is logged and left as it is, so no enemy comes out of it.
    /// </summary>
    static void InitEnemyNexus(DrawnObject nexus, string enemyPrefabName)
    {
        var spawner = nexus.SceneObject.Get<EnemySpawnNexus>();
        if (spawner) spawner.InitDevodavType_NoPositionChange(enemyPrefabName);
        else EngineLog.Error($"Enemy Spawn Nexus is null on an object that should have one: {nexus} -- a nexus for {enemyPrefabName}");
    }
}
