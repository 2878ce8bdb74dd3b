namespace Corvalis.Brambleton;

/// <summary>Knows every creature that lives in the home camp, wherever it is just now.</summary>
public static class OwnedMonsterManager
{
    /// <summary>Seconds that a guest takes to go home.</summary>
    const float k_unSummonTime = 5;

    static SaveData_OwnedMonsters? _loadedMonstersData;

    /// <summary>Who lives in the camp that the player visits.</summary>
    public static SaveData_OwnedMonsters? Hosts { get; set; }

    /// <summary>In a friend's camp, the player's own creatures are left alone.</summary>
    static bool IsVisiting => Game.GameState is GameStateID.InFriendCamp or GameStateID.LoadingFriendCamp;

    /// <param name="data">Null for a new player.</param>
    public static void Init(SaveData_OwnedMonsters? data)
    {
        if (data is null) EngineLog.Notice("[OwnedMonsters] Initialized OwnedMonsters with null data. This should only happen for a new user.");
        _loadedMonstersData = data ?? new();
        _loadedMonstersData.firebaseId = LocalDB.firebaseID;
    }

    public static SaveData_OwnedMonsters GetSaveData()
    {
        if (_loadedMonstersData is not null) return _loadedMonstersData;
        EngineLog.Error("[OwnedMonsters] Tried to get save data from OwnedMonsters, but loaded monster data is null!");
        return _loadedMonstersData = new();
    }

    public static int GetOwnedMonstersCount() => _loadedMonstersData?.OwnedMonsters.Count ?? 0;

    public static List<SaveData_DrawnObject> GetMonstersWithCurrentLevel(string levelID)
    {
        var known = IsVisiting ? Hosts : IsReady($"get monster before initializing: {levelID}") ? _loadedMonstersData : null;
        return [.. known?.OwnedMonsters.Values.Where(it => it.m_monsterData?.m_currentLevelID == levelID) ?? []];
    }

    public static bool HaveMonstersInCurrentLevel(string levelID) => GetMonstersWithCurrentLevel(levelID).Count > 0;

    /// <summary>Whether a record of a board is that of a creature which is kept here.</summary>
    public static bool Knows(SaveData_DrawnObject record) =>
        !IsVisiting && record.m_monsterData is not null && (_loadedMonstersData?.OwnedMonsters.ContainsKey(record.m_guid) ?? false);

    /// <summary>Takes over how a creature is now, if it lives in the home camp.</summary>
    public static void UpdateMonsterData(Monster creature)
    {
        if (IsVisiting || !IsReady($"update monster before initializing: {creature}")) return;
        if (MonsterBelongsInOwnedList(creature)) _loadedMonstersData!.OwnedMonsters[creature.GUID] = creature.GetSaveDataObject();
        else TryRemoveMonster(creature);
    }

    /// <summary>Takes over how the creatures of this level are now.</summary>
    public static void UpdateAllOwnedMonsterDataFromCurrentLevel()
    {
        foreach (var creature in Monster.Monsters) UpdateMonsterData(creature);
    }

    public static void TryRemoveMonster(Monster creature)
    {
        if (!IsVisiting && IsReady($"remove monster before initializing: {creature.PrefabName}")) _loadedMonstersData!.OwnedMonsters.Remove(creature.GUID);
    }

    public static bool MonsterBelongsInOwnedList(Monster creature) => creature.HasAHome && creature.ShouldSave();

    /// <summary>Whether a creature belongs to the level rather than to the home camp.</summary>
    public static bool ShouldSaveMonsterToNormalLevelFile(Monster creature) =>
        !creature.HasAHome && creature.m_currentLevelID != "" && creature.ShouldSave();

    /// <summary>Any that is at home and of a kind, for a portal to call.</summary>
    public static SaveData_DrawnObject? GetMonsterOfTypeFromHomeArea(MonsterTypeID type, bool allowMonstersThatAreCarryingSomething) =>
        !IsReady($"get monster from home area before initializing: {type}") ? null : Globals.RandomElement(_loadedMonstersData!.OwnedMonsters.Values
            .Where(it => IsAtHome(it, type) && (allowMonstersThatAreCarryingSomething || it.m_monsterData!.m_carryObject is null))
            .ToList());

    /// <summary>Sends a guest home. Its entry stays, for it still belongs to the player.</summary>
    public static void UnSummon(Monster creature)
    {
        if (!IsReady("unsummon monster before initializing")) return;
        creature.m_currentLevelID = creature.m_homeLevelID;
        UpdateMonsterData(creature);
        QVSaveLoad.SaveMonsters(GetSaveData());
        EffectRenderer.Play("ParticleRoot_UnSummon", creature.Position2D);
        creature.PlaySound(static audio => audio.SFX_UnSummonDragon);
        FloatingText.CreateInfoText(ScriptLocalization.Get("Script/Info_ReturningToCamp"), InfoTextColorID.Green, creature);
        DrawnObject.CreateMatchParticlesFor(creature);
        if (!creature.TrySetToSetToDying(DeathReasonID.UnSummoned, timeToShrinkAndDie: k_unSummonTime))
            creature.DestroyDrawnObject(DeathReasonID.UnSummoned);
    }

    static bool IsAtHome(SaveData_DrawnObject record, MonsterTypeID type) =>
        record.m_monsterData is { IsAtHome: true }
        && record.Definition is MonsterDefinition kind
        && (type == MonsterTypeID.RANDOM || type == kind.MonsterType);

    /// <summary>Whatever comes before the saved creatures are there would be lost, or would take their place.</summary>
    static bool IsReady(string attempt)
    {
        if (_loadedMonstersData is null) EngineLog.Error($"[OwnedMonsters] Tried to {attempt}");
        return _loadedMonstersData is not null;
    }
}
