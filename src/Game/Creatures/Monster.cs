namespace Corvalis.Brambleton;

/// <summary>A creature of the player's. It hatches from a merge of eggs, and its power lifts fog.</summary>
public partial class Monster : Being, ISavedPart
{
    /// <summary>So many creatures harvest at once, before the player has earned more places.</summary>
    public static int s_baseNumConcurrentHarvesters;

    /// <summary>So many more has the player earned.</summary>
    public static int s_earnedAdditionalConcurrentHarvesters;

    /// <summary>All creatures of this place, in the order in which they came.</summary>
    public static List<Monster> Monsters = [];

    /// <summary>Those that aren't in a house.</summary>
    public static List<Monster> ActiveMonsters = [];

    /// <summary>A lesson wants them to sit still.</summary>
    public static bool PauseMonsterUpdateByGuide;

    /// <summary>Actions until it has to sleep.</summary>
    public int m_workCapacityLeft;

    public int m_workCapacityInitial;
    public int m_LimitlessEnergyLeftSecs;

    public MonsterStateID MonsterState { get; private set; }

    /// <summary>Its given name.</summary>
    public string FirstName { get; set; } = "";

    public static int NumMonsters => Monsters.Count;

    /// <summary>Whether all of them are in their houses; without a creature, nobody is.</summary>
    public static bool AllMonstersAlseep => ActiveMonsters.Count == 0 && TotalDragonPower > 0;

    public MonsterDefinition? MonsterDef => Definition as MonsterDefinition;

    public bool IsActive => ActiveMonsters.Contains(this);

    public bool InAHome => MonsterState is MonsterStateID.Sleep or MonsterStateID.Relax;

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly or MatchStateID.ForSaveData || Game.CurrentLevel is null) return;

        Monsters.Add(this);
        ActiveMonsters.Add(this);
        if (!LoadedFromSave) JustBorn();
        InitLevelIDs();
        TriggerObjSpawnEvent();
    }

    public override void SetToIdle()
    {
        base.SetToIdle();
        MonsterState = MonsterStateID.Idle;
    }

    /// <summary>It tells its name.</summary>
    public override void Select()
    {
        base.Select();
        SetToIdle();
        SetLabel(FirstName);
    }

    public override void Deselect()
    {
        base.Deselect();
        ClearLabel();
    }

    /// <summary>Guests and sleepers take no part in a merge.</summary>
    public override bool TryClaimForMatch(DrawnObject requesterToIgnore) =>
        !AwayFromHome && !InAHome && base.TryClaimForMatch(requesterToIgnore);

    public override bool IsMergeableFromDragonBookUI() =>
        Definition.Matchable && MatchPartners.Count == 0 && (InAHome || base.IsMergeableFromDragonBookUI());

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        Monsters.Remove(this);
        ActiveMonsters.Remove(this);
        if (deathReason is not (DeathReasonID.UnSummoned or DeathReasonID.Error)) OwnedMonsterManager.TryRemoveMonster(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>The creatures of the last place are gone, and their power with them.</summary>
    public static void Monster_SceneChangeCleanup()
    {
        Monsters.Clear();
        ActiveMonsters.Clear();
        TotalDragonPower = 0;
    }

    /// <summary>It gets a name, and is saved soon.</summary>
    void JustBorn()
    {
        const int LastName = 279;
        const float DelayOfSave = .3f;
        if (FirstName == "") FirstName = ScriptLocalization.Get($"DragonName/Name_{Globals.RandomInt(0, LastName)}");
        m_workCapacityLeft = m_workCapacityInitial = MonsterDef?.WorkCapacity ?? 0;
        EffectRenderer.Play("ParticleRoot_BabyTaskSpawn", Position2D);
        Game.SaveLevelOrCamp(DelayOfSave);
    }
}
