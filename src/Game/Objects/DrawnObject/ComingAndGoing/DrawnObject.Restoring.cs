using System.Collections.Frozen;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>At home, the things of a past event turn into ordinary ones.</summary>
    static readonly FrozenDictionary<string, string> halloweenEventItemsToNormalItems = NormalItems().ToFrozenDictionary();

    public bool LoadedFromSave;

    /// <summary>Comes from a record of the board, not out of something that was opened.</summary>
    public bool initFromSave;

    /// <summary>The player has taken back its sale.</summary>
    public bool isCancelObj;

    /// <summary>Makes an object from its record. What can't be made any more gets a stand-in, or goes into a parcel.</summary>
    /// <param name="droppedFromInstanceLoot">It lay in something that was opened.</param>
    /// <param name="cancelObj">The player takes back its sale.</param>
    public static DrawnObject? LoadFromSave_Entity(
        SaveData_DrawnObject? loadData, bool droppedFromInstanceLoot = false, bool cancelObj = false, Vector3 startPos = default)
    {
        if (loadData?.m_prefabName is not { } savedName)
        {
            EngineLog.Error("Save file contains prefab that no longer exists: ");
            return null;
        }
        // Only at home is the name translated, so Event_Pumpkin_2 becomes Magic_Coin_3_Root there
        // and keeps its name elsewhere. Names without an entry pass unchanged.
        string name = Game.InAHomeArea ? halloweenEventItemsToNormalItems.GetValueOrDefault(savedName, savedName) : savedName;
        var created = MatchObjectDefinition.ContainsKey(name)
            ? Create(name)
            : CreateTemporaryObject(name, loadData.m_widthInTiles, loadData.m_heightInTiles);
        if (!created) return WrapRecord(loadData);

        // Life particles are not restored in a friend's camp. The immediate way out raises no
        // OnObjectDestroy event.
        if (Game.GameState == GameStateID.InFriendCamp && created.HasCategory(CategoryID.LifeParticles))
        {
            created.DestroyDrawnObject_Immediate();
            return null;
        }
        (created.DroppedFromInstanceLoot, created.DroppedFromInstanceLootStartPos) = (droppedFromInstanceLoot, startPos);
        created.isCancelObj = cancelObj;
        try
        {
            created.InitFromSaveData(loadData);
        }
        catch
        {
            created.DestroyDrawnObject_Immediate(DeathReasonID.Error); // its record is kept, and half an object beside it would double it
            throw;
        }
        return created;
    }

    /// <summary>Applies a record to an object that has just been made, and initialises it.</summary>
    public void InitFromSaveData(SaveData_DrawnObject data)
    {
        if (m_initialized) GuidMap.Remove(m_guid); // one that is used again has got a number already
        (LoadedFromSave, m_record, m_guid) = (true, data, data.m_guid);
        isOriginalObjectInitialized = data.m_isOriginalObjectInitialized;
        PrefabName = data.m_prefabName ?? "";
        // The current definition decides size and placement; the recorded values count only when
        // the kind is unknown.
        var kind = data.Definition;
        (WidthCell, HeightCell) = (kind?.WidthInTiles ?? data.m_widthInTiles, kind?.HeightInTiles ?? data.m_heightInTiles);
        _requiresCellPlacement = kind?.RequiresCellPlacement ?? data.m_requiresCellPlacement;
        AddToGuidMap();
        // The corrected position is written back into the record too, which m_record shares.
        if (data.m_exists_position) SetRootPosition(data.m_position = Globals.WideLevelBoundsCheck(Definition, data.m_position));

        RestoreTaps(data);
        RestoreHarvest(data);
        RestoreLifetime(data);
        // Has to come before RestoreParts, because RestoreLabel marks the loot bundle that is
        // created here.
        RestoreContents(data);
        HP = data.m_hp;
        if (data.m_exists_dynamicStrength && (IsTemporary || Definition.UsesDynamicStrength)) m_dynamicStrength = data.m_dynamicStrength;
        RestoreParts(data);
        if (data.m_isBeingCarried) SetMatchState(MatchStateID.BeingCarried);
        WasDeadWhenSaved = data.m_wasDeadWhenSaved;
        // Can only take immunity away, never grant it: what was dead when saved may die again.
        MakeImmuneToDeathOnCreation &= !WasDeadWhenSaved;
        // Relies on LoadFromSave_Entity having set DroppedFromInstanceLoot before this call.
        initFromSave = !DroppedFromInstanceLoot;
        MainInitialization();
    }

    /// <summary>
    /// The record goes in unapplied, so nothing of it is lost. Null if no parcel could be made.
    /// </summary>
    static DrawnObject? WrapRecord(SaveData_DrawnObject record)
    {
        var parcel = LootOrb.Create([record]);
        if (parcel) parcel.SetRootPosition(record.m_position);
        return parcel;
    }

    /// <summary>
    /// The house seed and stages and the great pumpkin lose only their Event_ prefix. The other
    /// nine names all become the same coin.
    /// </summary>
    static IEnumerable<KeyValuePair<string, string>> NormalItems()
    {
        const string Coins = "Magic_Coin_3_Root";
        yield return new("Event_HauntedHouse_Seed", "HauntedHouse_Seed");
        for (int i = 1; i <= 10; i++) yield return new($"Event_HauntedHouse_{i}", $"HauntedHouse_{i}");
        yield return new("Event_GreatPumpkin", "GreatPumpkin");
        yield return new("Event_PileOfPumpkins", Coins);
        for (int i = 1; i <= 3; i++) yield return new($"Event_Pumpkin_{i}", Coins);
        for (int i = 1; i <= 2; i++) yield return new($"Event_Halloween_Chest_{i}", Coins);
        for (int i = 1; i <= 3; i++) yield return new($"Event_Halloween_Vault_{i}", Coins);
    }

    void RestoreTaps(SaveData_DrawnObject data)
    {
        (m_tapsLeft, m_startingTaps) = (data.m_tapsLeft, data.m_startingTaps);
        // Taps are rolled afresh only when the kind is known and the record has none. For an
        // unknown kind the recorded numbers stand.
        if (OriginalDefinition is { } kind && !data.m_exists_tapsLeft) m_tapsLeft = m_startingTaps = kind.NumTaps.Random();
        TryAddTapParticle();
        m_onTapCostPaid = data.m_onTapCostPaid;

        if (data.m_tapRechargeTimer is { } saved) m_tapRechargeTimer = new(saved);
        // A kind that recharges gets its interval from the definition even when the timer was
        // saved; without a saved timer a new one starts. For other kinds a saved timer stays as it
        // is.
        if (OriginalDefinition?.TapBehavior is not { RechargesTaps: true, RechargeTapEveryNSeconds: var seconds }) return;
        m_tapRechargeTimer ??= new(seconds);
        m_tapRechargeTimer.SetOriginalTime(seconds);
    }

    void RestoreHarvest(SaveData_DrawnObject data)
    {
        if (data.m_exists_harvestCharges) (m_harvestChargesLeft, m_startingHarvestCharges) = (data.m_harvestChargesLeft, data.m_startingHarvestCharges);
        else if (Definition.HarvestIsExhaustible) m_harvestChargesLeft = m_startingHarvestCharges = Definition.HarvestCharges;
    }

    void RestoreLifetime(SaveData_DrawnObject data)
    {
        // A saved timer wins, so loading does not renew a lifetime. Otherwise a new one is drawn,
        // if the kind has a lifetime.
        if (data is { m_exists_deathTimer: true, m_deathTimerData: { } saved }) m_deathTimer = new(saved);
        else if (OriginalDefinition?.LifetimeRange is { } lifetime) m_deathTimer = new(lifetime);
    }

    void RestoreContents(SaveData_DrawnObject data)
    {
        if (data is { m_exists_customLootBundle: true, m_customLootData: { } loot })
        {
            // Loot that the object already has is kept, and the recorded loot is not applied.
            if (!HasCustomLoot) m_customLootBundle = new(loot);
            else EngineLog.Error($"Loading a custom loot bundle from save file, but this object already has a loot bundle. Is that okay? --> {this}");
            Leftovers.ShowIn(this);
        }
        if (data.m_exists_spawnChargesLeft) (spawnComponentExists, m_spawnChargesLeft) = (true, data.m_spawnChargesLeft);
    }

    void RestoreParts(SaveData_DrawnObject data)
    {
        if (data.m_objectLabelComponent?.m_labelText is { Length: > 0 } label) RestoreLabel(label);
        if (data.shipData is { HasOwnedLevelData: true } ship) (ShipData = new()).InitFromSaveData(ship);
        // The array keeps this loop steady should a part add or remove components while it is
        // restored.
        foreach (var part in SceneObject.Components.OfType<ISavedPart>().ToArray()) part.RestoreFrom(data);
    }

    /// <summary>Rewards of a level are known by what stands on them.</summary>
    void RestoreLabel(string label)
    {
        const string RewardLabel = "Script/Level_OrbRewardsLable";
        if (label == ChainLabel) return; // praise is for the moment
        SetLabel(label);
        // The record may hold the key or its translated text, so both are compared. Another label
        // clears the mark.
        if (m_customLootBundle is { } loot) loot.IsLevelReward = label == RewardLabel || label == ScriptLocalization.Get(RewardLabel);
    }
}
