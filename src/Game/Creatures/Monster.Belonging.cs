namespace Corvalis.Brambleton;

/// <summary>Where it lives, where it is, and how it is kept over the end of the program.</summary>
public partial class Monster
{
    /// <summary>Empty for those that were born in a level and have no home.</summary>
    public string m_homeLevelID = "";

    public string m_currentLevelID = "";

    public bool HasAHome => m_homeLevelID != "";

    public bool IsHome => HasAHome && m_homeLevelID == Game.CurrentLevelID;

    public bool AwayFromHome => HasAHome && m_homeLevelID != Game.CurrentLevelID;

    public bool Summoned => AwayFromHome;

    /// <summary>Those that live in the home camp are saved apart, wherever they are.</summary>
    public override bool ShouldSaveToLevelFile() => OwnedMonsterManager.ShouldSaveMonsterToNormalLevelFile(this);

    /// <summary>The names of the three strongest of this place; empty where there is none.</summary>
    public static void SetBestDragons(out string first, out string second, out string third)
    {
        string[] best = [.. Monsters.OrderByDescending(static it => it.Definition.DragonPower).Select(static it => it.Definition.PrefabName).Take(3), "", "", ""];
        (first, second, third) = (best[0], best[1], best[2]);
    }

    /// <summary>The kinds of all creatures at home, as friends are told.</summary>
    public static string GetGardenElvesString() => Game.InAHomeArea ? string.Join(',', Monsters.Select(static it => it.GetPrefabName())) : "";

    public static int TryGetCampTotalStars() =>
        LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_HOME, out var home) ? home.HomeStats?.m_starsEarned ?? 0 : 0;

    public SaveData_Monster GetMonsterSaveDataObject() => new()
    {
        m_homeLevelID = m_homeLevelID,
        m_currentLevelID = m_currentLevelID,
        m_exists_carryObject = m_carryObject,
        m_carryObject = m_carryObject ? m_carryObject.GetSaveDataObject() : null,
        m_workCapacityLeft = m_workCapacityLeft,
        m_name = FirstName,
        m_limitlessEnergyLeftSecs = m_LimitlessEnergyLeftSecs,
    };

    public void InitMonsterFromSaveData(SaveData_Monster data)
    {
        bool isMovingIn = Game.InAHomeArea && !string.IsNullOrEmpty(Game.LastDiffHomeLevel);
        m_currentLevelID = isMovingIn ? Consts.LEVEL_HOME : data.m_currentLevelID ?? "";
        m_homeLevelID = isMovingIn || !string.IsNullOrEmpty(data.m_homeLevelID) ? Consts.LEVEL_HOME : "";
        FirstName = data.m_name ?? "";
        m_workCapacityLeft = m_workCapacityInitial = data.m_workCapacityLeft;
        m_LimitlessEnergyLeftSecs = data.m_limitlessEnergyLeftSecs;
        ActiveMonsters.Add(this);
        var carried = data.m_carryObject is { } record ? LoadFromSave_Entity(record) : null;
        if (carried) CarryAndDrop(carried);
        else InitMonsterFromSaveData_TryRestoreSleepingOrRelaxingState();
    }

    public void SaveTo(SaveData_DrawnObject record) => record.m_monsterData = GetMonsterSaveDataObject();

    public void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_monsterData is { } creature) InitMonsterFromSaveData(creature);
    }

    /// <summary>Who is at home belongs there; who is elsewhere keeps his home.</summary>
    public void InitLevelIDs()
    {
        m_currentLevelID = Game.CurrentLevelID;
        if (Game.InAHomeArea) m_homeLevelID = m_currentLevelID = Consts.LEVEL_HOME;
        OwnedMonsterManager.UpdateMonsterData(this);
    }

    /// <summary>All creatures of a place are there: goals that ask for their power know it now.</summary>
    public static void LevelLoadComplete()
    {
        GoalManager.DragonPowerChanged();
        GoalManager.UpdateAllLeafFogGoalState();
    }
}
