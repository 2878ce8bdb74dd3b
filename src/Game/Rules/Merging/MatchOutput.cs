namespace Corvalis.Brambleton;

/// <summary>One thing that a merge may give: an object, or whatever a loot table gives.</summary>
public sealed class MatchOutput(string outputPrefabName, RangeI dropAmountRange)
{
    readonly LootTableRef m_lootTableOutput = new(outputPrefabName);

    /// <summary>How many of it drop when it comes by chance.</summary>
    public RangeI m_dropAmountRange => dropAmountRange;

    public string m_outputPrefabName => outputPrefabName;

    public string GetOutput() =>
        Templates.Exists(outputPrefabName) ? outputPrefabName : m_lootTableOutput.LootTable?.DropPrefab() ?? outputPrefabName;
}
