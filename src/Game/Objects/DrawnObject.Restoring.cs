namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public bool LoadedFromSave;

    /// <summary>Comes from a record of the board, not out of something that was opened.</summary>
    public bool initFromSave;

    /// <summary>The player has taken back its sale.</summary>
    public bool isCancelObj;

    /// <summary>Makes it again from its record. A kind that is no longer there gets a stand-in that keeps the record's content.</summary>
    /// <param name="droppedFromInstanceLoot">It lay in something that was opened.</param>
    /// <param name="cancelObj">The player takes back its sale.</param>
    public static DrawnObject? LoadFromSave_Entity(
        SaveData_DrawnObject loadData, bool droppedFromInstanceLoot = false, bool cancelObj = false, Vector3 startPos = default)
    {
        string name = loadData.m_prefabName ?? "";
        var loaded = CanCreateObjectPrefab(name)
            ? Create(name)
            : CreateTemporaryObject(name, loadData.m_widthInTiles, loadData.m_heightInTiles, MatchObjectDefinition.Definitions.GetValueOrDefault(name));
        if (!loaded) return null;

        (loaded.DroppedFromInstanceLoot, loaded.DroppedFromInstanceLootStartPos) = (droppedFromInstanceLoot, startPos);
        loaded.isCancelObj = cancelObj;
        loaded.InitFromSaveData(loadData);
        return loaded;
    }

    /// <summary>Takes over a record, right after its making. What the record lacks stays as its kind begins.</summary>
    public void InitFromSaveData(SaveData_DrawnObject data)
    {
        LoadedFromSave = true;
        (m_guid, m_guidString) = (data.m_guid, $"{data.m_guid}");
        PrefabName = data.m_prefabName ?? "";
        isOriginalObjectInitialized = data.m_isOriginalObjectInitialized;
        (WidthCell, HeightCell) = (OriginalDefinition?.WidthInTiles ?? data.m_widthInTiles, OriginalDefinition?.HeightInTiles ?? data.m_heightInTiles);
        _requiresCellPlacement = OriginalDefinition?.RequiresCellPlacement ?? data.m_requiresCellPlacement;
        AddToGuidMap();
        if (data.m_exists_position) m_root.Position = data.m_position;

        LoadCharges(data);
        LoadEquipment(data);
        HP = data.m_hp;
        if (data.m_exists_dynamicStrength) m_dynamicStrength = data.m_dynamicStrength;
        WasDeadWhenSaved = data.m_wasDeadWhenSaved;
        MakeImmuneToDeathOnCreation &= !WasDeadWhenSaved;
        initFromSave = !DroppedFromInstanceLoot;
        MainInitialization();
    }

    void LoadCharges(SaveData_DrawnObject data)
    {
        if (data.m_exists_tapsLeft) (m_tapsLeft, m_startingTaps) = (data.m_tapsLeft, data.m_startingTaps);
        m_onTapCostPaid = data.m_onTapCostPaid;
        if (data.m_exists_harvestCharges) (m_harvestChargesLeft, m_startingHarvestCharges) = (data.m_harvestChargesLeft, data.m_startingHarvestCharges);
        if (data.m_exists_spawnChargesLeft) (spawnComponentExists, m_spawnChargesLeft) = (true, data.m_spawnChargesLeft);
        if (data.m_tapRechargeTimer is { } recharge) m_tapRechargeTimer = new(recharge);
        if (data.m_deathTimerData is { } life) m_deathTimer = new(life);
    }

    void LoadEquipment(SaveData_DrawnObject data)
    {
        if (data.m_customLootData is { } loot) m_customLootBundle ??= new(loot);
        if (Constructible && data.m_constructibleData is { } site) Constructible.InitFromSaveData(site);
        if (data.m_objectLabelComponent?.m_labelText is { } label) SetLabel(label);
        if (m_homeComponent && data.m_monsterHomeComponent is { } home) m_homeComponent.InitFromSaveData(home);
        if (this is Monster creature && data.m_monsterData is { } monster) creature.InitMonsterFromSaveData(monster);
        if (data.shipData is { HasOwnedLevelData: true } ship) (ShipData = new()).InitFromSaveData(ship);
    }

    /// <summary>The record that a fresh object of this kind would have.</summary>
    public static SaveData_DrawnObject? Create_SaveData(MatchObjectDefinition defToCreateFrom)
    {
        var created = Create(defToCreateFrom.PrefabName);
        if (!created) return null;

        created.m_root.Active = false;
        created.SetMatchState(MatchStateID.ForSaveData);
        created.MainInitialization();
        SaveLoad.ProcessRewardObjectForSave(created);
        var data = created.GetSaveDataObject();
        created.DestroyDrawnObject_Immediate();
        return data;
    }
}
