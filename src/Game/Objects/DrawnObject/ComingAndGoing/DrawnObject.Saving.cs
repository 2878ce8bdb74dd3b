/*
 * Turns living objects into records and decides which of them belong in a save.
 * GetSaveDataForAllDrawnObjects collects the objects that ShouldSaveToLevelFile admits, and adds
 * the legacies of those that are dying. GetSaveDataObject fills a record in three layers: the
 * object's own fields, then parts carried over from m_record, then the parts that live on the
 * object now. Create_SaveData takes the same path with a short-lived model, for kinds that have no
 * object yet.
 */
using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>What it was restored from. Parts that nobody here can read go into the next save as they are.</summary>
    SaveData_DrawnObject? m_record;

    public SaveData_DrawnObject GetSaveDataObject()
    {
        var kind = OriginalDefinition;
        var data = new SaveData_DrawnObject
        {
            m_guid = m_guid,
            m_isOriginalObjectInitialized = isOriginalObjectInitialized,
            m_prefabName = kind?.PrefabName ?? PrefabName,
            m_widthInTiles = kind?.WidthInTiles ?? WidthCell,
            m_heightInTiles = kind?.HeightInTiles ?? HeightCell,
            m_requiresCellPlacement = RequiresCellPlacement,
            m_exists_position = HasSavablePosition(),
            m_position = HasSavablePosition() ? GetPositionToSave() : default,
            m_exists_tapsLeft = kind is null || kind.NumTaps.Max != 0,
            m_tapsLeft = m_tapsLeft,
            m_startingTaps = m_startingTaps,
            m_onTapCostPaid = m_onTapCostPaid,
            m_exists_tapRechargeTimer = m_tapRechargeTimer is not null,
            m_tapRechargeTimer = m_tapRechargeTimer?.GetSaveDataObject(),
            m_exists_harvestCharges = kind is null || kind.HarvestIsExhaustible,
            m_harvestChargesLeft = m_harvestChargesLeft,
            m_startingHarvestCharges = m_startingHarvestCharges,
            m_exists_deathTimer = m_deathTimer is not null && (kind is null || kind.DiesAfterTimeout),
            m_deathTimerData = m_deathTimer?.GetSaveDataObject(),
            m_exists_customLootBundle = HasCustomLoot,
            m_customLootData = HasCustomLoot ? CustomLootBundle.GetSaveDataObject() : null,
            m_exists_spawnChargesLeft = spawnComponentExists || Definition.SpawnDefinition is { HasInfiniteSpawns: false },
            m_spawnChargesLeft = m_spawnChargesLeft,
            m_exists_dynamicStrength = kind is null || kind.UsesDynamicStrength,
            m_dynamicStrength = m_dynamicStrength,
            m_objectLabelComponent = ObjectLabel ? ObjectLabel.GetSaveDataObject() : null,
            m_hp = HP,
            m_isBeingCarried = _matchState == BeingCarried,
            m_wasDeadWhenSaved = Dead,
        };
        // The old parts go in first, so that SaveParts can overwrite them with what the object
        // holds now. The other way round, each save would bring back the state from loading.
        if (m_record is not null) PassOnParts(m_record, data);
        SaveParts(data);
        return data;
    }

    /// <summary>The record that a fresh object of this kind would have.</summary>
    public static SaveData_DrawnObject? Create_SaveData(MatchObjectDefinition defToCreateFrom)
    {
        var model = Create(defToCreateFrom.PrefabName);
        if (!model) return null;
        model.m_root.Active = false;
        // The state is set before MainInitialization, so the model is already marked as one for a
        // record while it is initialised.
        model.SetMatchState(ForSaveData);
        model.MainInitialization();
        SaveLoad.ProcessRewardObjectForSave(model);
        var data = model.GetSaveDataObject();
        // The record has been read by now. The immediate way raises no OnObjectDestroy event for
        // an object that was never in play.
        model.DestroyDrawnObject_Immediate();
        return data;
    }

    /// <summary>A creature that was sent away still belongs to the player. What flies into the purse is in the wallet already.</summary>
    public virtual bool ShouldSave()
    {
        if (IsFlyingToUI) return false;
        if (!Verify() || IsIcon || !Definition.Saves || _matchState is BeingCarried or MatchStateID.Icon or DrawOnly) return false;
        // Other dying objects are left out here; what they leave behind is added in
        // GetSaveDataForAllDrawnObjects.
        return !IsDying || (IsAMonster && m_deathReason == DeathReasonID.UnSummoned);
    }

    /// <summary>What lies under fog comes with the map when the fog lifts.</summary>
    public virtual bool ShouldSaveToLevelFile() =>
        !InFog && !(ShowDead && Board.Instance.GetCell(Position2D) is { Fogged: true })
        && (m_initialized || !HasCategory(CategoryID.LifeParticles)) && !Component_WindCarried.Has(this) && ShouldSave();

    public static List<DrawnObject> GetSaveList() => GetAllDrawnObjects().FindAll(static obj => obj && obj.ShouldSaveToLevelFile());

    public static List<SaveData_DrawnObject> GetSaveDataForAllDrawnObjects()
    {
        var saved = GetSaveList();
        if (DEBUG.PrintSaveLoadMessages) DEBUG.Log($"SAVE: Getting Save List > {saved.Count} DrawnObjects");
        var dying = GetAllDrawnObjects().FindAll(static obj => obj && obj.IsDying && !string.IsNullOrEmpty(obj.m_legacy));
        // An object that timed out and drew loot is missing from the first list, but its loot is
        // saved at its place. So a save during the half second of shrinking doesn't lose it.
        // GetLegacyToSave gives null when the loot can't be made, and OfType drops that.
        return [.. saved.Select(static obj => obj.GetSaveDataObject()), .. dying.Select(static obj => obj.GetLegacyToSave()).OfType<SaveData_DrawnObject>()];
    }

    /// <summary>What is on its way is saved where it will arrive.</summary>
    Vector3 GetPositionToSave()
    {
        var position = Position2D;
        // The block's centre counts even while the object is drawn somewhere else. Loot in flight
        // gets its target; everything else keeps its present position.
        if (RequiresCellPlacement && m_metaCell is { } block) position = block.Center;
        else if (_isLoot && _matchState == SwoopingToOffGridLocation) position = m_offGridSwoopTarget;
        return Globals.WideLevelBoundsCheck(Definition, new(position, Z));
    }

    void SaveParts(SaveData_DrawnObject data)
    {
        // Without ShipData the carried-over cargo stays. With it, the old cargo is replaced, or
        // cleared if there is no level data of its own.
        if (ShipData is { } cargo) data.shipData = cargo.HasOwnedLevelData ? cargo.GetSaveDataObject() : null;
        foreach (var part in SceneObject.Components.OfType<ISavedPart>()) part.SaveTo(data);
        // These flags come last because a part may stem from the old record or from a component,
        // and either must count.
        data.m_exists_constructible = data.m_constructibleData is not null;
        data.m_exists_monsterHome = data.m_monsterHomeComponent is not null;
        data.m_exists_objectLabelComponent = data.m_objectLabelComponent is not null;
        data.m_exists_monsterData = data.m_monsterData is not null;
        data.m_exists_enemyNexus = data.m_enemyNexus is not null;
        data.m_exists_alarmBonus = data.m_alarmBonusId is not null;
        data.m_exists_notes = data.m_notes.Count > 0;
    }

    /// <summary>
    /// A field that neither this list, nor GetSaveDataObject, nor a part writes is gone after the
    /// next save, so a new field of the record needs a place in one of them.
    /// </summary>
    static void PassOnParts(SaveData_DrawnObject from, SaveData_DrawnObject to)
    {
        (to.m_constructibleData, to.m_monsterHomeComponent) = (from.m_constructibleData, from.m_monsterHomeComponent);
        (to.m_monsterData, to.m_enemyNexus, to.shipData) = (from.m_monsterData, from.m_enemyNexus, from.shipData);
        (to.m_alarmBonusId, to.m_alarmBonusStartingTime) = (from.m_alarmBonusId, from.m_alarmBonusStartingTime);
        (to.leafConstructible, to.m_object_type) = (from.leafConstructible, from.m_object_type);
        (to.m_obstacleData, to.m_buildData, to.m_workerData) = (from.m_obstacleData, from.m_buildData, from.m_workerData);
        (to.m_mineData, to.m_castleData, to.m_notes) = (from.m_mineData, from.m_castleData, from.m_notes);
    }
}
