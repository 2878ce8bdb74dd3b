namespace Corvalis.Brambleton;

/// <summary>One thing that may fall out of a loot table: an object, or whatever another table gives.</summary>
public sealed class LootItemChancePair
{
    readonly string m_objectDefinitionID = "";
    readonly LootTableRef? _subLootTableRef;
    readonly float m_dropChance;

    LootItemChancePair(string lootTableEntry, float chance)
    {
        m_dropChance = chance;
        if (LootTable.IsNameOfTable(lootTableEntry)) _subLootTableRef = new(lootTableEntry);
        else m_objectDefinitionID = lootTableEntry;
    }

    /// <summary>Empty where another table is named.</summary>
    public string LootItemPrefabName => m_objectDefinitionID;

    public LootTable? m_subLootTable => _subLootTableRef?.LootTable;

    public float DropChanceModifiedByABTest =>
        MatchObjectDefinition.GetDefinition(m_objectDefinitionID)?.HasCategory(CategoryID.DropTest) == true
            ? m_dropChance * BrambletonAppConfig.LOCKED_CHEST_FREQUENCY_MULTIPLIER
            : m_dropChance;

    /// <summary>Another table counts as one only if it is known already.</summary>
    public static LootItemChancePair Create(string lootTableEntry, float chance) => new(lootTableEntry, chance);

    public static LootItemChancePair CreateGuaranteedDrop(string lootTableEntry) => Create(lootTableEntry, 1);

    public bool TryDrop() => Globals.Chance(DropChanceModifiedByABTest);

    /// <summary>The object, drawn anew if it comes from another table.</summary>
    public string? GetPrefabName() => m_objectDefinitionID != "" ? m_objectDefinitionID : SubTable()?.DropPrefab();

    /// <summary>The same without chance.</summary>
    public string? GetDefaultPrefab() => m_objectDefinitionID != "" ? m_objectDefinitionID : SubTable()?.GetDefaultLootPrefab();

    public override string ToString() => $"({(m_objectDefinitionID != "" ? m_objectDefinitionID : m_subLootTable)} @ {DropChanceModifiedByABTest})";

    LootTable? SubTable()
    {
        if (m_subLootTable is { } table) return table;
        EngineLog.Error($"LootItemChancePair had no prefab or sub loot table set. Both were null. In: {this}");
        return null;
    }
}
