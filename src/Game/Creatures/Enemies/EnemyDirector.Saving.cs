/*
 * Copies the director's progress into a save record and back. The spawn timer serves as the sign
 * that a director has begun: without it a blank record is written, and a record that lacks it is
 * ignored on loading. InitFromSaveData has to run before SetUp, which finds the restored timer and
 * then leaves the restored figures alone. The scenario isn't stored, as SetUp looks it up again
 * from the level.
 */
namespace Corvalis.Brambleton;

public sealed partial class EnemyDirector
{
    /// <summary>One that hasn't begun has no clocks yet, and begins anew.</summary>
    public static SaveData_EnemyDirector GetSaveDataObject() => Exists && Instance.m_spawnTimer is not null ? Write(Instance) : new();

    /// <summary>
    /// In a level without crowds the three onslaught clocks are null, and they stay null in the
    /// record.
    /// </summary>
    static SaveData_EnemyDirector Write(EnemyDirector it) => new()
    {
        m_spawnState = it.m_spawnState,
        m_onslaughtState = it.m_onslaughtState,
        m_normalSpawnIntervalSeconds = it.m_normalSpawnIntervalSeconds,
        m_numToSpawnThisInterval = it.m_numToSpawnThisInterval,
        m_totalSpawned_Normal = it.m_totalSpawned_Normal,
        m_numSpawned_thisOnslaught = it.m_numSpawned_thisOnslaught,
        m_numSpawnedThisInterval = it.m_numSpawnedThisInterval,
        m_onslaughtWave = it.m_onslaughtWave,
        m_numToSpawnThisOnslaught = it.m_numToSpawnThisOnslaught,
        m_onslaughtTimeRange = it.m_onslaughtTimeRange?.GetSaveDataObject(),
        m_spawnTimer = it.m_spawnTimer?.GetSaveDataObject(),
        m_onslaughtTimer = it.m_onslaughtTimer?.GetSaveDataObject(),
        m_onslaughtRapidSpawnTimer = it.m_onslaughtRapidSpawnTimer?.GetSaveDataObject(),
        m_initialSpawnPointItemLevelTotal = it.m_initialSpawnPointItemLevelTotal,
    };

    public static void InitFromSaveData(SaveData_EnemyDirector data)
    {
        // Returning here leaves the spawn timer unset, so SetUp works out everything afresh.
        if (!Exists || data.m_spawnTimer is null) return;
        var it = Instance;
        (it.m_spawnState, it.m_onslaughtState) = (data.m_spawnState, data.m_onslaughtState);
        (it.m_normalSpawnIntervalSeconds, it.m_numToSpawnThisInterval) = (data.m_normalSpawnIntervalSeconds, data.m_numToSpawnThisInterval);
        (it.m_totalSpawned_Normal, it.m_numSpawnedThisInterval) = (data.m_totalSpawned_Normal, data.m_numSpawnedThisInterval);
        (it.m_numSpawned_thisOnslaught, it.m_numToSpawnThisOnslaught) = (data.m_numSpawned_thisOnslaught, data.m_numToSpawnThisOnslaught);
        (it.m_onslaughtWave, it.m_initialSpawnPointItemLevelTotal) = (data.m_onslaughtWave, data.m_initialSpawnPointItemLevelTotal);
        it.m_spawnTimer = new(data.m_spawnTimer);
        if (data.m_onslaughtTimeRange is { } range) it.m_onslaughtTimeRange = new(range);
        if (data.m_onslaughtTimer is { } pause) it.m_onslaughtTimer = new(pause);
        if (data.m_onslaughtRapidSpawnTimer is { } gap) it.m_onslaughtRapidSpawnTimer = new(gap);
    }
}
