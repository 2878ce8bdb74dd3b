namespace Corvalis.Brambleton;

/// <remarks>Whoever makes a parcel puts it on its place. Null comes back when there is no such thing in this game.</remarks>
public sealed partial class LootOrb
{
    /// <summary>Draws its content from a table.</summary>
    public static DrawnObject? Create(LootTable lootTable, int numItems) => Create(orb => orb.Loot.AddLoot(lootTable, numItems));

    /// <summary>Takes everything out of a bundle.</summary>
    public static DrawnObject? Create(LootBundle lootBundle)
    {
        var parcel = Create(orb => orb.AddAllTreasures(lootBundle));
        if (parcel) lootBundle.Clear();
        return parcel;
    }

    /// <summary>A parcel with things that were saved.</summary>
    public static DrawnObject? Create(List<SaveData_DrawnObject> records) => Create(orb => orb.AddTreasures(records));

    /// <summary>A parcel with one thing in it.</summary>
    public static DrawnObject? Create(string soloDropPrefab) => Create(orb => orb.AddTreasure(soloDropPrefab));

    /// <summary>Wraps up a thing with all that it has; whoever calls takes the thing itself away.</summary>
    /// <returns>Null when it can't be wrapped; then it has to stay.</returns>
    public static DrawnObject? CreateFromInstance(DrawnObject existingObjectToCopy)
    {
        var parcel = Create(orb => orb.AddTreasure(existingObjectToCopy.GetSaveDataObject()));
        if (!parcel) return null;
        parcel.SetRootPosition(existingObjectToCopy.m_root.Position);
        EffectRenderer.Play("ParticleRoot_OpenChest1", parcel.Position2D);
        Sounds.Play(static it => it.SFX_OpenLootOrb, parcel.Position2D);
        return parcel;
    }

    public void AddTreasure(string treasureInsidePrefab) => Add(() => Loot.AddLoot(treasureInsidePrefab));

    public void AddTreasure(SaveData_DrawnObject drawnObjsSaveData) => Add(() => Loot.AddLoot(drawnObjsSaveData));

    public void AddTreasures(List<SaveData_DrawnObject> records) => Add(() => Loot.AddLoot(records));

    public void AddAllTreasures(LootBundle lootBundle) => Add(() => Loot.AddLoot(lootBundle));

    public List<string> GetAllTreasures() => Loot.GetAllListPrefabNames();

    public bool RemoveTreasure(string prefabName, out int deleteCount) => Loot.RemoveLoot(prefabName, out deleteCount);

    static DrawnObject? Create(Action<LootOrb> fill)
    {
        string name = PrefabDB.kPrefabNames_LootOrbs[0];
        var parcel = MatchObjectDefinition.ContainsKey(name) ? DrawnObject.Create(name) : null;
        if (!parcel) return null;
        fill(parcel.SceneObject.Get<LootOrb>()!);
        return parcel;
    }

    void Add(Action add)
    {
        add();
        RefreshDynamicSellValue();
    }
}
