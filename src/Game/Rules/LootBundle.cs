namespace Corvalis.Brambleton;

/// <summary>Things that lie in something else until they are let out.</summary>
public sealed partial class LootBundle
{
    public LootBundle() { }

    public LootBundle(SaveData_LootBundle data) => InitFromSaveData(data);

    [NotBuilt]
    public bool HasLoot => false;

    [NotBuilt]
    public SaveData_LootBundle GetSaveDataObject() => new();

    [NotBuilt]
    public void InitFromSaveData(SaveData_LootBundle data) { }
}
