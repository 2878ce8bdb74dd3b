namespace Corvalis.Brambleton;

/// <summary>A loot table by its name, looked up when somebody needs it. The name of an object means that object, always.</summary>
public sealed class LootTableRef(string name)
{
    public string Name => name;

    public LootTable? LootTable => field ??= name == "" ? null : Brambleton.LootTable.GetLoot_CreateIfNecessary(name);
}
