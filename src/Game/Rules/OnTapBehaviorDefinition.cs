/*
 * Describes what a tap on a kind of object costs, brings out and sets off. Columns ties the
 * sheet's headings to the fields, and IsIn tells from five of the cells whether a row has a tap
 * behavior at all; a gem cost or a bonus alone is not enough. What drops is kept as references by
 * name, which the properties turn into loot tables when they are read. ActivateTapBehavior starts
 * from here when the object is tapped.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What a tap on a kind of object does.</summary>
public sealed partial class OnTapBehaviorDefinition
{
    /// <summary>In gems; above 0 the object is locked until it is paid.</summary>
    public int OnTapGemCost;

    /// <summary>How many things come out at one tap.</summary>
    public RangeI CreationCount_Range = new(0, 0);

    /// <summary>They come in parcels.</summary>
    public bool UseLootOrb;

    public RangeI BonusLootCount_Range = new(0, 0);
    public RangeI BonusLoot_2_CountRange = new(0, 0);
    /// <summary>
    /// Stays at 1 unless the sheet gives a chance of its own.
    /// </summary>
    public float BonusLoot_2_Chance = 1;

    /// <summary>Comes on top, always.</summary>
    public LootListDefinition? BonusLootList;

    /// <summary>Something special that happens, too.</summary>
    public Action<Component_OnTapBehavior>? Event_CustomTapFunction;

    public bool DieOnTap;
    public bool ShrinkOnTap;
    public string OnTapParticles = "";
    public AudioClipRef? AudioClip;

    /// <summary>Seconds after which it taps itself.</summary>
    public float AutoTap_Seconds = -1;

    /// <summary>
    /// At 0, the default, taps don't come back.
    /// </summary>
    public float RechargeTapEveryNSeconds;

    /// <summary>
    /// Holds only a name until CreateOnTap is first read, then keeps the table it found. The loot
    /// tables have to be loaded by then, or the name is taken for that of an object.
    /// </summary>
    LootTableRef? m_createOnTap;
    /// <summary>
    /// Set by RewriteCreateOnTap. A name that is neither a table nor a kind of object sets it to
    /// null, which brings back what the sheet says.
    /// </summary>
    LootTableRef? m_createOnTapOverride;
    LootTableRef? m_bonusLoot;
    LootTableRef? m_bonusLoot2;

    /// <summary>
    /// Entries with a ref write straight into the field; those that take the cell convert or look
    /// up its value first. Sub-columns are listed under the column they belong to.
    /// </summary>
    public static readonly SheetColumns<OnTapBehaviorDefinition> Columns = new()
    {
        { "On Tap: Gem Cost", d => ref d.OnTapGemCost },
        {
            "On Tap: Create", d => ref d.m_createOnTap, Required, new()
            {
                { "On Tap: Creation Count", d => ref d.CreationCount_Range, Required },
                { "On Tap: Use Loot Orb", d => ref d.UseLootOrb, Required },
            }
        },
        { "OT: Bonus List", (d, cell) => d.BonusLootList = LootListDefinition.Find(cell.String), Filled },
        { "OT: Bonus Loot", d => ref d.m_bonusLoot, Filled, new() { { "OT: Bonus Loot Count", d => ref d.BonusLootCount_Range, Required } } },
        {
            "OT: BL2", d => ref d.m_bonusLoot2, Filled, new()
            {
                { "OT: BL2 Count", d => ref d.BonusLoot_2_CountRange, Required },
                { "OT: BL2 Chance", d => ref d.BonusLoot_2_Chance, Filled },
            }
        },
        { "On Tap: Die", d => ref d.DieOnTap, Required },
        { "On Tap: Custom Script", (d, cell) => d.Event_CustomTapFunction = Component_OnTapBehavior.FindCall(cell.String), Filled },
        { "On Tap: Shrink", d => ref d.ShrinkOnTap },
        { "On Tap: Particles", d => ref d.OnTapParticles, Required },
        { "On Tap: Audio", (d, cell) => d.AudioClip = new(cell.String), Filled },
        { "Auto Tap After Num Seconds", d => ref d.AutoTap_Seconds, Filled },
        { "On Tap: Recharge Every N Seconds", ReadRecharge, Filled },
    };

    public bool HasOnTapGemCost => OnTapGemCost > 0;

    /// <summary>
    /// 0 counts as well and only a negative number turns it off, unlike the gem cost and the
    /// recharge time, which need more than 0.
    /// </summary>
    public bool Has_AutoTap => AutoTap_Seconds >= 0;

    public bool RechargesTaps => RechargeTapEveryNSeconds > 0;

    /// <summary>
    /// The override wins; without one, or when its name is empty, the sheet's own table is used.
    /// </summary>
    public LootTable? CreateOnTap => m_createOnTapOverride?.LootTable ?? m_createOnTap?.LootTable;

    public LootTable? BonusLoot => m_bonusLoot?.LootTable;

    public LootTable? BonusLoot_2 => m_bonusLoot2?.LootTable;

    /// <summary>Whether a tap on the kind of a row does anything.</summary>
    public static bool IsIn(ExcelRow row) =>
        row["On Tap: Create"].HasValue || row["On Tap: Die"].HasValue || row["On Tap: Particles"].HasValue
        || row["On Tap: Custom Script"].HasValue || row["On Tap: Audio"].HasValue;

    /// <summary>From now on it brings out something else, if there is such a thing.</summary>
    public void RewriteCreateOnTap(string lootOrPrefabName) =>
        m_createOnTapOverride = LootTable.IsNameOfTable(lootOrPrefabName) || MatchObjectDefinition.ContainsKey(lootOrPrefabName) ? new(lootOrPrefabName) : null;

    /// <summary>
    /// A time of 0 or less is reported but still stored; RechargesTaps then stays false, so the
    /// kind counts as one without recharge.
    /// </summary>
    static void ReadRecharge(OnTapBehaviorDefinition behavior, ExcelCell cell)
    {
        behavior.RechargeTapEveryNSeconds = cell.Float;
        if (!behavior.RechargesTaps) EngineLog.Error($"Found an invalid On Tap Recharge Time: {cell.Float}");
    }
}
