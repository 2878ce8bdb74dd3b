namespace Corvalis.Brambleton;

/// <summary>What may fall out of something, and how likely. Its entries are tried one after the other, each with its own chance.</summary>
public sealed partial class LootTable
{
    /// <summary>What a proxy for an egg gives while the player has too little dragon power.</summary>
    public const string k_LOOT_FOR_HOME_EGG_PROXY_BELOW_MIN_DP = "Loot_HomeEggProxyBelowMinDP";

    /// <summary>Begins the names of tables that each level has its own of.</summary>
    const string k_LEVEL_LOOT_PREFIX = "#LevelLoot_";

    string m_name;
    LootItemChancePair? m_defaultDrop;
    List<LootItemChancePair>? m_lootTable;

    /// <summary>The rest of such a name; null for all other tables.</summary>
    readonly string? m_levelLootSuffix;

    string m_valuesCachedForLevelID = "";

    LootTable(string name)
    {
        m_name = name;
        if (IsLevelLoot(name)) m_levelLootSuffix = name[k_LEVEL_LOOT_PREFIX.Length..];
    }

    /// <summary>Whether it only ever gives one thing.</summary>
    public bool IsSingetonLoot => m_lootTable is null;

    public static bool IsNameOfTable(string lootOrPrefabName) =>
        LootTables.ContainsKey(lootOrPrefabName) || IsLevelLoot(lootOrPrefabName);

    /// <summary>The name of an object stands for a table that always gives this object.</summary>
    public static LootTable GetLoot_CreateIfNecessary(string lootOrPrefabName)
    {
        if (LootTables.TryGetValue(lootOrPrefabName, out var known)) return known;

        var table = new LootTable(lootOrPrefabName);
        if (!IsLevelLoot(lootOrPrefabName)) table.m_defaultDrop = LootItemChancePair.CreateGuaranteedDrop(lootOrPrefabName);
        LootTables.Add(lootOrPrefabName, table);
        return table;
    }

    /// <summary>Draws once.</summary>
    /// <returns>Null when the table is empty, or when the level has none.</returns>
    public string? DropPrefab()
    {
        RefreshForLevel();
        return (m_lootTable?.Find(static entry => entry.TryDrop()) ?? m_defaultDrop)?.GetPrefabName();
    }

    /// <summary>What comes when nothing else does.</summary>
    public string? GetDefaultLootPrefab() => m_defaultDrop?.GetDefaultPrefab();

    /// <summary>All that it can give, what comes most often first.</summary>
    public List<string> GetAllLoots()
    {
        var names = (m_lootTable ?? []).Select(static entry => entry.GetPrefabName()).Prepend(GetDefaultLootPrefab());
        return [.. names.OfType<string>()];
    }

    /// <summary>The entries, and then what comes when none of them does.</summary>
    public List<LootItemChancePair> GetAllLootPairs() => m_defaultDrop is null ? [.. m_lootTable ?? []] : [.. m_lootTable ?? [], m_defaultDrop];

    public override string ToString()
    {
        RefreshForLevel();
        return $"[{(m_levelLootSuffix is null ? "" : "LEVEL ")}Loot: {m_name}] Default: {m_defaultDrop} {string.Join(' ', m_lootTable ?? [])}";
    }

    static bool IsLevelLoot(string name) => name.StartsWith(k_LEVEL_LOOT_PREFIX, StringComparison.Ordinal);

    /// <summary>A table that each level has its own of takes over that of the level in play.</summary>
    void RefreshForLevel()
    {
        if (m_levelLootSuffix is null || Game.CurrentLevel is not { } level || level.ID == m_valuesCachedForLevelID) return;

        m_valuesCachedForLevelID = level.ID;
        string name = level.Data.LevelLootPrefix + m_levelLootSuffix;
        if (!LootTables.TryGetValue(name, out var table)) EngineLog.Error($"Could not find level loot table with ID: {name}");
        (m_name, m_defaultDrop, m_lootTable) = (name, table?.m_defaultDrop, table?.m_lootTable);
    }
}
