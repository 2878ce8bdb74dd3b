namespace Corvalis.Brambleton;

/// <remarks>What can be got out of it: by harvesting, breaking, waiting, or by winning the level.</remarks>
public partial class MatchObjectDefinition
{
    /// <summary>What creatures harvest from it.</summary>
    public LootTableRef? m_harvestLoot;

    /// <summary>What it leaves behind when it is used up, or its time is over.</summary>
    public LootTableRef? m_deathLoot;

    /// <summary>Creatures that may harvest it at once.</summary>
    public int MaxConcurrentHarvesters = 1;

    public float HarvestSeconds;

    /// <summary>Harvests until it is used up; 0 is for ever.</summary>
    public int HarvestCharges;

    /// <summary>The rest between two harvests.</summary>
    public float HarvestTimeoutSeconds;

    public bool HarvestRequiresDeadLand;

    /// <summary>At home, creatures wait to be sent.</summary>
    public bool PreventHomeAutonomyHarvest;

    public bool ShrinkWithHarvest;

    /// <summary>What grows around it by itself.</summary>
    public SpawnBehaviorDefinition? SpawnDefinition;

    /// <summary>Seconds that it lives; none for what stays.</summary>
    public RangeF? LifetimeRange;

    /// <summary>It goes without a farewell.</summary>
    public bool InstaDeathOnDie;

    public RangeI BreakIntoCountRange = new(2, 2);
    public RangeI OnDefeated_Loot2CountRange = new(0, 0);

    /// <summary>What stands in its place when the level is opened again after a win.</summary>
    public string WinProxyPrefab = "";

    LootTableRef? m_breaksInto;
    LootTableRef? m_transformOnLevelWin;
    LootTableRef? m_chainBonusLoot;
    LootTableRef? m_onDefeatedLoot1;
    LootTableRef? m_onDefeatedLoot2;

    public LootTable? HarvestLoot => m_harvestLoot?.LootTable;

    public LootTable? BreaksInto => m_breaksInto?.LootTable;

    public LootTable? DeathLootTable => m_deathLoot?.LootTable;

    public LootTable? TransformOnLevelWinLootTable => m_transformOnLevelWin?.LootTable;

    public LootTable? ChainBonusLootTable => m_chainBonusLoot?.LootTable;

    public LootTable? OnDefeated_Loot1 => m_onDefeatedLoot1?.LootTable;

    public LootTable? OnDefeated_Loot2 => m_onDefeatedLoot2?.LootTable;

    public bool HarvestIsExhaustible => HarvestCharges > 0;

    public bool SpawnsObjects => SpawnDefinition is not null;

    public bool DiesAfterTimeout => LifetimeRange is not null;

    /// <summary>It turns into something else when the level is won.</summary>
    public bool IsDecayObject => TransformOnLevelWinLootTable is not null;
}
