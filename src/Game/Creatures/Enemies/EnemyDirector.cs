using static Corvalis.Brambleton.EnemyDirectorSpawnStateID;

namespace Corvalis.Brambleton;

/// <summary>Sends enemies into a level: a few at a time over most of its time, and crowds in between. The more of their caves are closed, the fewer come.</summary>
public sealed partial class EnemyDirector : Singleton<EnemyDirector>
{
    const int FramesOfRest = 6;
    const string k_NexusBaseName = "Nexus_Devodav";

    /// <summary>Between those that come together.</summary>
    readonly Timer m_rapidSpawnTimer = new(.3f);

    EnemyDirectorSpawnStateID m_spawnState;
    int m_initialSpawnPointItemLevelTotal;
    float m_normalSpawnIntervalSeconds;
    int m_numToSpawnThisInterval;
    int m_totalSpawned_Normal;
    int m_numSpawnedThisInterval;
    Timer? m_spawnTimer;
    int m_firstFrameCount;

    /// <summary>None until the level has been there for a few frames.</summary>
    public EnemyScenarioDefinition? Scenario { get; private set; }

    public bool SetupComplete => Scenario is not null;

    static List<DrawnObject> Caves => DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.DevodavSpawner) ?? [];

    static int CaveLevels => Caves.Sum(static cave => cave.Definition.ItemLevel);

    /// <summary>Places one at once, whatever the caves say.</summary>
    /// <param name="place">Null for a cave.</param>
    public static void ForceAnEnemy(Vector2? place = null)
    {
        if (Exists && Instance.Scenario is { } scenario) SpawnAnEnemy(scenario, place);
    }

    /// <summary>The next ones needn't wait any longer.</summary>
    public static void Cheat_SpawnNextEnemy()
    {
        if (!Exists || Instance.Scenario is not { } scenario) return;
        var director = Instance;
        director.m_spawnTimer?.Set(0);
        if (director.m_spawnState == LeadInToSpawnZone) director.m_spawnState = InSpawnZone;
        if (director.m_spawnState != FinishedNormalSpawns) return;
        EngineLog.Notice($"Finished all {scenario.TotalEnemiesAllowed} enemy spawns. Forcing an enemy.");
        SpawnAnEnemy(scenario);
    }

    /// <returns>Whether one comes: the fewer caves are left, the less likely.</returns>
    public bool TrySpawnAnEnemy()
    {
        int levels = CaveLevels;
        if (levels == 0 || m_initialSpawnPointItemLevelTotal == 0 || !Globals.Chance((float)levels / m_initialSpawnPointItemLevelTotal)) return false;
        SpawnAnEnemy(Scenario!);
        return true;
    }

    protected override void OnUpdate()
    {
        if (Game.CurrentLevel is not { LoadComplete: true } level) return;
        if (Scenario is null)
        {
            if (++m_firstFrameCount >= FramesOfRest) SetUp(level);
            return;
        }
        if (Game.IsSimulationPaused() || DEBUG.EnemiesOff || level.State == LevelStateID.Complete) return;
        if (!AreEnoughSeenOff(level)) Update_NormalSpawns(Scenario);
        if (Scenario.HasOnslaughts) Update_Onslaughts(Scenario);
    }

    /// <summary>Whoever has seen off as many as the level asks for is left in peace, but for the crowds.</summary>
    static bool AreEnoughSeenOff(Level level) =>
        level.Data.ActiveStarGoals.Exists(static goal => goal is { GoalType: GameActionTypeID.KillDevodavs, m_completed: true });

    void SetUp(Level level)
    {
        Scenario = EnemyScenarioDefinition.Scenarios.GetValueOrDefault(level.Data.EnemyScenarioID);
        if (Scenario is not { } scenario)
        {
            SceneObject.Destroy();
            return;
        }
        if (m_spawnTimer is not null) return; // it goes on where it was saved

        m_initialSpawnPointItemLevelTotal = CaveLevels;
        if (m_initialSpawnPointItemLevelTotal == 0) EngineLog.Notice($"Enemies belong to {level.ID}, but there is no cave that they could come from.");
        float time = level.Data.TimeTarget_Good;
        m_normalSpawnIntervalSeconds = time * scenario.SpawnTimerRange.Span / (scenario.TotalEnemiesAllowed / scenario.SpawnAtOnceRange.Midpoint);
        m_spawnTimer = new(m_normalSpawnIntervalSeconds);
        if (scenario.HasOnslaughts) SetUpOnslaughts(scenario, time);
    }

    void Update_NormalSpawns(EnemyScenarioDefinition scenario)
    {
        m_spawnTimer!.Update(Clock.FrameTime);
        if (m_spawnState == FinishedNormalSpawns || m_spawnTimer.Going) return;
        if (m_spawnState == LeadInToSpawnZone)
        {
            SetUpNextInterval(scenario);
            m_spawnState = InSpawnZone;
            return;
        }
        if (!m_rapidSpawnTimer.IsUpdateDone(Clock.FrameTime)) return;
        if (Enemy.GetNumLivingEnemies() > scenario.MaxConcurrentEnemies) SetUpNextInterval(scenario);
        if (TrySpawnAnEnemy()) m_totalSpawned_Normal++;
        m_numSpawnedThisInterval++;
        m_rapidSpawnTimer.Reset();
        if (m_totalSpawned_Normal >= scenario.TotalEnemiesAllowed) m_spawnState = FinishedNormalSpawns;
        else if (m_numSpawnedThisInterval >= m_numToSpawnThisInterval) SetUpNextInterval(scenario);
    }

    void SetUpNextInterval(EnemyScenarioDefinition scenario)
    {
        m_spawnTimer!.Reset();
        m_numSpawnedThisInterval = 0;
        m_numToSpawnThisInterval = Math.Min(scenario.SpawnAtOnceRange.Random(), scenario.TotalEnemiesAllowed - m_totalSpawned_Normal);
    }

    /// <summary>Out of a cave, or from the sea.</summary>
    static void SpawnAnEnemy(EnemyScenarioDefinition scenario, Vector2? wanted = null)
    {
        var cave = Globals.RandomElement(Caves);
        var place = wanted ?? (cave && cave.m_metaCell is { } block ? block.Center : PlaceAtTheShore());
        var nexus = DrawnObject.Create($"{k_NexusBaseName}{scenario.EnemyLevelsRange.Random()}_Root");
        if (nexus) nexus.SetRootPosition(place);
    }

    static Vector2 PlaceAtTheShore()
    {
        var board = Board.Instance;
        var shore = Globals.RandomElement(board.OutterRingDeadCells.Count > 0 ? board.OutterRingDeadCells : board.OutterRingCells);
        return shore?.Center ?? CameraManager.Instance.Position2D;
    }
}
