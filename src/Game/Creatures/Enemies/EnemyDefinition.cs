/*
 * Holds the figures for one kind of enemy and fills them from the rows of a sheet. LoadEnemyDefs
 * reads each row that names a prefab through Columns, sets what holds for all enemies, and adds
 * the result to the shared dictionary of definitions. Enemy gets at these figures through its
 * EnemyDef.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A kind of enemy. What its row doesn't weigh, it doesn't do.</summary>
public sealed class EnemyDefinition : BeingDefinition
{
    /// <summary>
    /// Hides the base member instead of overriding it: which one is read depends on the type named
    /// in the code, not on the object.
    /// </summary>
    public new static readonly string[] k_DataResourceFileNames = ["Enemy_Definitions"];

    public RangeF IdleTimeRange = new(2, 4);

    /// <summary>How often it has something in mind, from 0 to 1.</summary>
    public float Chance_EvilAction;

    /// <summary>So near to a cell that it can put it to sleep.</summary>
    public float AttackObjectRange;

    /// <summary>
    /// Each kind of harm has a weight and its own limits beside it; a weight that stays 0 makes the
    /// matching property below false.
    /// </summary>
    public float Weight_Break;
    public int Break_UpToLevel;
    public RangeF SecondsToAttackForRange = new(0, 0);

    public float Weight_KillTile;

    /// <summary>How deeply the land sleeps afterwards, at most.</summary>
    public int KillTile_UpToLevel;
    public float KillTile_Seconds;

    public float Weight_Steal;
    public int Steal_UpToLevel;
    public float Steal_SecondsPerLevel;

    /// <summary>What is seen over it while it puts land to sleep.</summary>
    public string ChannelSpellPrefabEffectName = "";

    /// <summary>
    /// Whatever is made from this definition gets an Enemy component, which is how a prefab name
    /// turns into a creature with behaviour.
    /// </summary>
    public EnemyDefinition() => Class = static made => made.Add<Enemy>();

    /// <summary>
    /// The fallbacks differ: a cell without a range leaves the idle time at its 2 to 4, but sets
    /// the seconds to attack to 0 to 0. The columns for limits are nested under the weight that
    /// they belong to.
    /// </summary>
    public new static readonly SheetColumns<EnemyDefinition> Columns = new()
    {
        { MatchObjectDefinition.Columns, static d => d },
        { "Idle Time Range Seconds", (d, cell) => d.IdleTimeRange = cell.RangeF ?? d.IdleTimeRange, Filled },
        { "Evil Action Chance", d => ref d.Chance_EvilAction },
        { "Attack Object Range", d => ref d.AttackObjectRange },
        { "Move Speed (Normal)", d => ref d.WalkSpeed, Filled },
        { "Move Speed (Fast)", d => ref d.FastSpeed, Filled },
        { "Channel Spell Particle Prefab", d => ref d.ChannelSpellPrefabEffectName },
        {
            "Break Obj: Weight", d => ref d.Weight_Break, Filled, new()
            {
                { "Break Obj: Up to Level", d => ref d.Break_UpToLevel },
                { "Break Obj: Seconds to Attack For", (d, cell) => d.SecondsToAttackForRange = cell.RangeF ?? new(0, 0) },
            }
        },
        {
            "Kill Tile: Weight", d => ref d.Weight_KillTile, Filled, new()
            {
                { "Kill Tile: Death Level", d => ref d.KillTile_UpToLevel },
                { "Kill Tile: Seconds", d => ref d.KillTile_Seconds },
            }
        },
        {
            "Steal: Weight", d => ref d.Weight_Steal, Filled, new()
            {
                { "Steal: Up To Level", d => ref d.Steal_UpToLevel },
                { "Steal: Secs per Item Level", d => ref d.Steal_SecondsPerLevel },
            }
        },
    };

    /// <summary>
    /// With a break weight of 2 and a steal weight of 0, Breaks is true and Steals is false.
    /// </summary>
    public bool Breaks => Weight_Break > 0;

    public bool KillsTiles => Weight_KillTile > 0;

    public bool Steals => Weight_Steal > 0;

    public static void LoadEnemyDefs()
    {
        foreach (var row in new ExcelTextDatabase(k_DataResourceFileNames).Rows)
        {
            // A row without a prefab gives nothing that could be created, so it adds no
            // definition.
            if (!row["Prefab"].HasValue) continue;
            var definition = Columns.Read(row);
            // Set after the row is read, so these three win over anything that the shared columns
            // may have put there.
            definition.Type = MatchObjectDefinitionTypeID.Enemy;
            definition.RequiresCellPlacement = false;
            definition.ImmuneToDeathComponent = true;
            AddDefinitionToDictionary(definition);
        }
    }
}
