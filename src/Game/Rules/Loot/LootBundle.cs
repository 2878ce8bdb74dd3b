namespace Corvalis.Brambleton;

/// <summary>Things that lie in something else until they are let out: kinds still to be made, and finished objects as they were saved.</summary>
public sealed partial class LootBundle
{
    public readonly List<string> PrefabLoot = [];
    public readonly List<SaveData_DrawnObject> InstanceLoot = [];

    /// <summary>It was won in a level.</summary>
    public bool IsLevelReward;

    /// <summary>How many things were put in as a full set.</summary>
    public int originCount;

    public LootBundle() { }

    public LootBundle(SaveData_LootBundle data) => InitFromSaveData(data);

    public int Count => PrefabLoot.Count + InstanceLoot.Count;

    public bool HasPrefabLoot => PrefabLoot.Count > 0;

    public bool HasInstanceLoot => InstanceLoot.Count > 0;

    public bool HasLoot => Count > 0;

    /// <summary>Whether the full set is still in it.</summary>
    public bool Ready => originCount >= 1 && originCount == Count;

    /// <summary>Some kinds can only lie in it as finished objects.</summary>
    public void AddLoot(string lootItemPrefabName)
    {
        if (MatchObjectDefinition.GetDefinition(lootItemPrefabName) is { DisallowAsPrefabLoot: true } definition)
            AddLoot(DrawnObject.Create_SaveData(definition));
        else
            PrefabLoot.Add(lootItemPrefabName);
    }

    /// <summary>Of a parcel, the content is put in.</summary>
    public void AddLoot(SaveData_DrawnObject? drawnObjsSaveData)
    {
        if (drawnObjsSaveData is null) EngineLog.Error("LootBundle::AddLoot() got passed a solo SaveData_DrawnObject that is null.");
        else if (drawnObjsSaveData is { Definition: { } kind, m_customLootData: { } content } && kind.HasCategory(CategoryID.LootOrbs)) InitFromSaveData(content);
        else InstanceLoot.Add(drawnObjsSaveData);
    }

    public void AddLoot(string lootItemPrefabName, int count)
    {
        for (int i = 0; i < count; i++) AddLoot(lootItemPrefabName);
    }

    public void AddLoot(LootBundle bundle)
    {
        foreach (var name in bundle.PrefabLoot) AddLoot(name);
        AddLoot(bundle.InstanceLoot);
    }

    public void AddLoot(LootListDefinition lootList)
    {
        foreach (var (item, count) in lootList.Items) AddLoot(item, count);
    }

    public void AddLoot(List<SaveData_DrawnObject>? records)
    {
        foreach (var record in records ?? []) AddLoot(record);
    }

    /// <summary>Draws so many times from a table.</summary>
    public void AddLoot(LootTable lootTable, int numDropsToAdd)
    {
        for (int i = 0; i < numDropsToAdd; i++)
            if (lootTable.DrawKind() is { } kind) PrefabLoot.Add(kind.PrefabName);
    }

    /// <summary>Adds a part of a full set.</summary>
    public void AddPrefabLoot(string lootItemPrefabName)
    {
        PrefabLoot.Add(lootItemPrefabName);
        originCount++;
    }

    public void AddPrefabLoots(IEnumerable<string>? names)
    {
        foreach (var name in names ?? []) AddPrefabLoot(name);
    }

    /// <param name="deleteCount">How many of the kind there were.</param>
    public bool RemoveLoot(string lootItemPrefabName, out int deleteCount)
    {
        deleteCount = PrefabLoot.RemoveAll(name => name == lootItemPrefabName)
            + InstanceLoot.RemoveAll(record => record.m_prefabName == lootItemPrefabName);
        return deleteCount > 0;
    }

    public bool RemoveLootOnce(string removePrefabName)
    {
        if (PrefabLoot.Remove(removePrefabName)) return true;
        int index = InstanceLoot.FindIndex(record => record.m_prefabName == removePrefabName);
        if (index >= 0) InstanceLoot.RemoveAt(index);
        return index >= 0;
    }

    public void Clear()
    {
        PrefabLoot.Clear();
        InstanceLoot.Clear();
        originCount = 0;
    }

    public SaveData_LootBundle GetSaveDataObject() => new()
    {
        m_lootPrefabNames = [.. PrefabLoot],
        m_instanceLoot = [.. InstanceLoot],
        m_originCount = originCount,
    };

    public void InitFromSaveData(SaveData_LootBundle data)
    {
        AddLoot(data.m_instanceLoot);
        foreach (var name in data.m_lootPrefabNames ?? []) AddLoot(name);
        originCount += data.m_originCount;
    }
}
