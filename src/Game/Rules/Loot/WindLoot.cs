using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What the wind carries over a level, one wave after the other.</summary>
public sealed partial class WindLoot
{
    public LootTableRef? m_loot;
    public RangeF? m_speed_Range;

    /// <summary>Seconds.</summary>
    public RangeF? m_secondDelayBetweenSpawns_Range;
    public RangeI? m_countPerWave_Range;
    public RangeF? m_secondDelayBetweenWaves_Range;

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

    /// <summary>The level begins: the first wave is on its way.</summary>
    [NotBuilt]
    public void InitForNewLevel() { }

    /// <summary>Called in each frame while the level is played.</summary>
    [NotBuilt]
    public void Update() { }
}
