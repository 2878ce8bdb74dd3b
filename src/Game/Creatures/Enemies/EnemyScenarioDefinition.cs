using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>When which enemies come into a level. Times that are shares are shares of the time in which it is played well.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class EnemyScenarioDefinition
{
    const string k_DataResourceFileName = "Enemy_Scenarios";

    public static readonly SheetColumns<EnemyScenarioDefinition> Columns = new()
    {
        { "Scenario ID", d => ref d.ID, Required },
        { "Total Enemies", d => ref d.TotalEnemiesAllowed, Required },
        { "Max Concurrent Enemies", d => ref d.MaxConcurrentEnemies, Required },
        { "Enemy Level Range", d => ref d.EnemyLevelsRange, Required },
        { "Spawn At Once Range", d => ref d.SpawnAtOnceRange, Required },
        { "Spawn Timer Range", (d, cell) => d.SpawnTimerRange = cell.RangeF ?? d.SpawnTimerRange, Required },
        {
            "Onslaught: Every Time Range", (d, cell) => d.Onslaught_BetweenWaveTimeRange = cell.RangeF, Filled, new()
            {
                { "Onslaught: Lasts For Seconds", (d, cell) => d.Onslaught_WaveDurationTimeRange = cell.RangeF ?? new(0, 0) },
                { "Onslaught: Num Enemies Range", d => ref d.Onslaught_NumEnemiesRange },
                { "Onslaught: Enemy Count Additional Multiplier Per Wave", d => ref d.Onslaught_WaveEnemyAdditiveMutliplier },
            }
        },
    };

    public static UberDictionary<string, EnemyScenarioDefinition> Scenarios = new("Enemy Scenarios", nameof(EnemyScenarioDefinition));

    public string ID = "";
    public int TotalEnemiesAllowed;
    public float MaxConcurrentEnemies;
    public RangeI EnemyLevelsRange = new(1, 1);
    public RangeI SpawnAtOnceRange = new(1, 1);

    /// <summary>The part of the time in which they come, as shares of it.</summary>
    public RangeF SpawnTimerRange = new(0, 1);

    /// <summary>Shares of the time between crowds; null where none come.</summary>
    public RangeF? Onslaught_BetweenWaveTimeRange;
    public RangeF Onslaught_WaveDurationTimeRange = new(0, 0);
    public RangeI Onslaught_NumEnemiesRange = new(0, 0);

    /// <summary>By this share of the first, each crowd is larger than the last.</summary>
    public float Onslaught_WaveEnemyAdditiveMutliplier;

    public bool HasOnslaughts => Onslaught_BetweenWaveTimeRange is not null;

    public static void LoadEnemyScenarioDefs()
    {
        foreach (var scenario in Columns.ReadAll(k_DataResourceFileName).Where(static it => it.ID != ""))
            Scenarios[scenario.ID] = scenario;
    }
}
