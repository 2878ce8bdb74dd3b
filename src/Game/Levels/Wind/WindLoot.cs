using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What the wind carries over a level, one wave after the other. The game may be left and come back: it goes on where it was.</summary>
public sealed partial class WindLoot
{
    const float LongestNap = 120, ShortestNap = 6; // seconds
    const float SecondsToSettleInAtHome = 10;

    /// <summary>At home there is no wind before, in seconds.</summary>
    public static float gardenStartWindDelay = SecondsToSettleInAtHome;

    public LootTableRef? m_loot;
    public RangeF? m_speed_Range;

    /// <summary>Seconds.</summary>
    public RangeF? m_secondDelayBetweenSpawns_Range;
    public RangeI? m_countPerWave_Range;
    public RangeF? m_secondDelayBetweenWaves_Range;

    LootTableRef? _usualLoot;
    Timer m_spawnTimer = new();
    Timer m_waveTimer = new();
    int m_spawnsLeftThisWave;
    bool m_inWaveDelay;
    bool isShowWindBefore;

    /// <summary>Was announced, and flies first.</summary>
    MatchObjectDefinition? _promised;

    public static readonly SheetColumns<WindLoot> Columns = new()
    {
        {
            "Wind Loot", d => ref d.m_loot, Filled, new()
            {
                { "Wind Loot Speed Range", d => ref d.m_speed_Range, Required },
                { "Wind Loot Spawn Delay Range Seconds", d => ref d.m_secondDelayBetweenSpawns_Range, Required },
                { "Wind Loot Count per Wave Range", (d, cell) => d.m_countPerWave_Range = cell.RangeI, Filled },
                { "Wind Loot Wave Delay Range Seconds", d => ref d.m_secondDelayBetweenWaves_Range, Filled },
            }
        },
    };

    /// <summary>Days of an event bring something of their own.</summary>
    public void UpdateNewLoot(string lootOrPrefabName) => (_usualLoot, m_loot) = (_usualLoot ?? m_loot, new(lootOrPrefabName));

    /// <summary>Another day has begun. If the event goes on, it says so again.</summary>
    internal void ForgetNewLoot() => m_loot = _usualLoot ?? m_loot;

    /// <returns>The first step of what the level is won with, if the wind often brings it and nobody has seen that yet.</returns>
    public MatchObjectDefinition? FindPromised(LevelData level)
    {
        const float Often = .2f;
        if (level.EverCompleted || MatchObjectDefinition.GetDefinition(level.LevelCompletion_PrefabName) is not { } wanted) return null;
        return m_loot?.LootTable?.GetAllLootPairs().Where(static it => it.DropChanceModifiedByABTest > Often)
            .Select(static it => MatchObjectDefinition.GetDefinition(it.LootItemPrefabName))
            .FirstOrDefault(kind => kind is { HasChain: true } && kind.m_locKey_Chain == wanted.m_locKey_Chain);
    }

    /// <summary>The level begins: the first wave is on its way.</summary>
    public void InitForNewLevel()
    {
        if (Game.InAHomeArea) TakeRemoteRanges();
        (_secondsWithoutMerge, _promised) = (0, Game.CurrentLevel is { } level ? FindPromised(level.Data) : null);
        m_spawnTimer = new(m_secondDelayBetweenSpawns_Range ?? new(1, 1));
        m_waveTimer = new(m_secondDelayBetweenWaves_Range ?? new(1, 1));
        ResetSpawnCountForNewWave();
    }

    /// <summary>Called in each frame while the level is played.</summary>
    public void Update()
    {
        if (Game.IsSimulationPaused() || !MayBlow()) return;
        CountCalm();
        float time = Strength * Clock.FrameTime;
        if (!m_inWaveDelay)
        {
            if (m_spawnTimer.IsUpdateDone(time)) SpawnAWindLootItem();
        }
        else if (m_waveTimer.IsUpdateDone(time))
        {
            m_inWaveDelay = false;
            ResetSpawnCountForNewWave();
        }
    }

    /// <summary>Nobody is left at home to play with: the next wave hurries.</summary>
    public void AllCampMonstersAsleep()
    {
        float nap = Globals.Random(ShortestNap, LongestNap);
        if (m_inWaveDelay && nap < m_waveTimer.TimeLeft) m_waveTimer.TimeTravelTo(nap);
    }

    /// <summary>The wind itself, where the player looks.</summary>
    public static void TestOnly_CreateSpawnWindParticles() =>
        EffectRenderer.Play("Particle/Prefabs/FX_cj_feng_line", GuiManager.GetScreenCenterInWorldSpace().AsVector2());

    /// <summary>At home, everybody has enough to do before the fog behind the garden is gone.</summary>
    static bool MayBlow()
    {
        const int FirstStepsAreDone = 5;
        if (GuidePlayManager.GuideStep < FirstStepsAreDone) return false;
        if (!Game.InAHomeArea) return true;
        if (GoalManager.FogGoals?.FirstOrDefault(static goal => goal.FogGroup == FogGroupID.C) is { m_completed: false }) return false;
        gardenStartWindDelay -= Clock.FrameTime;
        return gardenStartWindDelay <= 0;
    }

    void ResetSpawnCountForNewWave() => (isShowWindBefore, m_spawnsLeftThisWave) = (false, m_countPerWave_Range?.Random() ?? 1);

    void SpawnAWindLootItem()
    {
        if (!isShowWindBefore) TestOnly_CreateSpawnWindParticles();
        isShowWindBefore = true;
        if (m_spawnsLeftThisWave == 1) CreateADFlyItem();
        DecrementSpawnCount();
        string? wanted = _promised?.PrefabName ?? (IsNeeded || LacksDaylight ? DrawNeeded() : null);
        _promised = null;
        Release(wanted is not null ? DrawnObject.Create(wanted) : m_loot?.LootTable?.Drop());
    }

    void DecrementSpawnCount()
    {
        m_spawnsLeftThisWave--;
        m_inWaveDelay = m_spawnsLeftThisWave <= 0;
        if (!m_inWaveDelay)
        {
            m_spawnTimer.Reset();
            return;
        }
        m_waveTimer.Reset();
        if (Game.InAHomeArea && Monster.AllMonstersAlseep) m_waveTimer.Set(Globals.Random(ShortestNap, LongestNap));
    }

    /// <summary>A balloon with an advert may bring up the rear, if there is none on its way.</summary>
    void CreateADFlyItem()
    {
        if (!Game.InAHomeArea || VideoBalloonRewardSystem.ADWindLoot || !VideoBalloonRewardSystem.MayFly()) return;
        VideoBalloonRewardSystem.ADWindLoot = Release(MapElementsManager.LoadFlyingADPrefab());
    }

    DrawnObject? Release(DrawnObject? item)
    {
        if (item) item.SceneObject.Add<Component_WindCarried>().Init(m_speed_Range?.Random() ?? 1);
        return item;
    }
}
