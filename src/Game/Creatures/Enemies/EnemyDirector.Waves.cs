/*
 * Alternates between a pause and a crowd. SetUpOnslaughts creates the timers and then calls
 * SetUpWave, which needs them; Update_Onslaughts waits out the pause, spawns one by one, and calls
 * SetUpWave again once the crowd is through.
 */
namespace Corvalis.Brambleton;

/// <remarks>Now and then a crowd comes, and each is larger than the last.</remarks>
public sealed partial class EnemyDirector
{
    /// <summary>By so many seconds those of a crowd come earlier or later.</summary>
    const float k_intervalVariationDuringOnslaughtWave = 1.5f;

    OnslaughtStateID m_onslaughtState;
    int m_onslaughtWave;
    int m_numSpawned_thisOnslaught;
    int m_numToSpawnThisOnslaught;
    RangeF? m_onslaughtTimeRange;
    Timer? m_onslaughtTimer;
    Timer? m_onslaughtRapidSpawnTimer;

    public static void ForceNextOnslaught()
    {
        // Ends the pause at the next update; without crowds there is no timer and nothing happens.
        if (Exists) Instance.m_onslaughtTimer?.Set(0);
    }

    void SetUpOnslaughts(EnemyScenarioDefinition scenario, float time)
    {
        var between = scenario.Onslaught_BetweenWaveTimeRange!;
        // Shares become seconds: a time of 200 with .2 to .3 gives pauses of 40 to 60.
        m_onslaughtTimeRange = new(time * between.Min, time * between.Max);
        m_onslaughtTimer = new(m_onslaughtTimeRange);
        m_onslaughtRapidSpawnTimer = new(1);
        SetUpWave(scenario);
    }

    void Update_Onslaughts(EnemyScenarioDefinition scenario)
    {
        if (m_onslaughtTimer is null || m_onslaughtRapidSpawnTimer is null) return;
        m_onslaughtTimer.Update(Clock.FrameTime);
        if (m_onslaughtState == OnslaughtStateID.BetweenWaves && m_onslaughtTimer.Done) m_onslaughtState = OnslaughtStateID.Wave;
        if (m_onslaughtState != OnslaughtStateID.Wave || !m_onslaughtRapidSpawnTimer.IsUpdateDone(Clock.FrameTime)) return;
        TrySpawnAnEnemy();
        // Counts the attempt even if closed caves kept the enemy away, so the crowd gets smaller
        // but still comes to an end.
        m_numSpawned_thisOnslaught++;
        m_onslaughtRapidSpawnTimer.Reset();
        if (m_numSpawned_thisOnslaught >= m_numToSpawnThisOnslaught) SetUpWave(scenario);
    }

    void SetUpWave(EnemyScenarioDefinition scenario)
    {
        int first = scenario.Onslaught_NumEnemiesRange.Random();
        // The first crowd gets no addition, as the wave number is still 0. With a multiplier of
        // .5, a wave number of 2 and a draw of 4, it is 4 + 4 = 8; fractions are cut off.
        m_numToSpawnThisOnslaught = first + (int)(scenario.Onslaught_WaveEnemyAdditiveMutliplier * m_onslaughtWave * first);
        m_onslaughtWave++;
        m_numSpawned_thisOnslaught = 0;
        m_onslaughtState = OnslaughtStateID.BetweenWaves;
        m_onslaughtTimer!.Reset();

        // A duration of 10 for 5 enemies gives a gap of 2, and so a range of .5 to 3.5. Math.Max
        // keeps an empty crowd from dividing by zero, and below it keeps short gaps from going
        // under 0.
        float gap = scenario.Onslaught_WaveDurationTimeRange.Random() / Math.Max(1, m_numToSpawnThisOnslaught);
        m_onslaughtRapidSpawnTimer!.Set(new RangeF(
            Math.Max(0, gap - k_intervalVariationDuringOnslaughtWave), gap + k_intervalVariationDuringOnslaughtWave));
    }
}
