/*
 * Describes what a kind of object brings forth around itself: how often, how far, how many and for
 * how many cycles. Columns ties the sheet's headings to the fields, all of them under the loot
 * column. Loot and sound are kept as references and looked up through the properties.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What grows around a kind of object by itself, and how often.</summary>
public sealed class SpawnBehaviorDefinition
{
    public RangeF? SpawnPulseSecondsRange;
    public int SpawnRadius;
    public bool SuppressSpawnSwoop;
    /// <summary>
    /// One thing at each pulse, unless the sheet gives another range.
    /// </summary>
    public RangeI SpawnCountPerPulse = new(1, 1);

    /// <summary>Below 0 there is no end.</summary>
    public int SpawnCycleCharges = -1;

    public bool ShowProgressBar;

    LootTableRef? m_spawnNearby;
    AudioClipRef? m_spawnSound;

    public static readonly SheetColumns<SpawnBehaviorDefinition> Columns = new()
    {
        {
            "Loot Spawn Nearby", d => ref d.m_spawnNearby, Filled, new()
            {
                { "Loot Spawn Pulse Time Range", d => ref d.SpawnPulseSecondsRange, Required },
                { "Loot Spawn Radius", d => ref d.SpawnRadius, Required },
                { "Loot Spawn Suppress Swoop", d => ref d.SuppressSpawnSwoop, Required },
                { "Loot Spawn SFX", (d, cell) => d.m_spawnSound = new(cell.String), Filled },
                { "Loot Spawn Count Range", d => ref d.SpawnCountPerPulse, Filled },
                { "Loot Spawn Cycle Charges", d => ref d.SpawnCycleCharges, Filled },
                { "Loot Spawn Show Progress Bar", d => ref d.ShowProgressBar },
            }
        },
    };

    /// <summary>
    /// Null when the sheet names no loot; otherwise looked up at the first read, so the loot tables
    /// have to be loaded before.
    /// </summary>
    public LootTable? SpawnNearby_LootTable => m_spawnNearby?.LootTable;

    public SoundClip? SFX_SpawnItem => m_spawnSound?.AudioClip;

    /// <summary>
    /// The default of -1 has no end, while 0 is already a limit.
    /// </summary>
    public bool HasInfiniteSpawns => SpawnCycleCharges < 0;
}
