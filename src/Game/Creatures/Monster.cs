namespace Corvalis.Brambleton;

/// <summary>A creature of the player's. It hatches from a merge of eggs, looks for work that it likes, and its power lifts fog.</summary>
public partial class Monster : Being, ISavedPart
{
    const float k_chanceOfDragonGreeting = .3f;
    const string k_dragonNameBaseLocKey = "DragonName/Name_";
    const int k_maxDragonNameIndex = 279;

    /// <summary>So many are out at once before some go indoors to rest.</summary>
    const int k_maxActiveMonsters = 16;

    /// <summary>All creatures of this place, in the order in which they came.</summary>
    public static List<Monster> Monsters = [];

    /// <summary>Those that aren't in a house.</summary>
    public static List<Monster> ActiveMonsters = [];

    public Monster()
    {
        m_idleTimer = new(2.5f, 5.5f);
        _dropOnFullBoard = DropOnFullBoard;
    }

    /// <summary>Its given name.</summary>
    public string FirstName { get; set; } = "";

    public static int NumMonsters => Monsters.Count;

    /// <summary>Whether all of them are in their houses; without a creature, nobody is.</summary>
    public static bool AllMonstersAlseep => ActiveMonsters.Count == 0 && TotalDragonPower > 0;

    public MonsterDefinition? MonsterDef => Definition as MonsterDefinition;

    public bool IsActive => ActiveMonsters.Contains(this);

    public static bool IsBoardTooFullOfActiveMonsters() => WouldBoardBeTooFullOfActiveMonstersWithNMore(0);

    public static bool WouldBoardBeTooFullOfActiveMonstersWithNMore(int n) => ActiveMonsters.Count + n >= k_maxActiveMonsters;

    public static int CountNumInState(MonsterStateID state)
    {
        int count = 0;
        foreach (var creature in Monsters)
            if (creature.MonsterState == state) count++;
        return count;
    }

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly or MatchStateID.ForSaveData || Game.CurrentLevel is null) return;

        Monsters.Add(this);
        InsertInBestBuildersList();
        InitLevelIDs();
        FindTemporaryHomeObject();
        if (!LoadedFromSave) JustBorn();
        TriggerObjSpawnEvent();
    }

    /// <summary>Whether it is out on the board, or out of sight in a house.</summary>
    public void SetActiveState(bool active)
    {
        m_root.Active = active;
        if (!active) ActiveMonsters.Remove(this);
        else if (!IsActive) ActiveMonsters.Add(this);
    }

    /// <summary>It leaves off what it does, and tells its name.</summary>
    public override void Select()
    {
        if (IsLeftBehind) return;
        base.Select();
        SetToIdleIfInterruptible(allowForceDropOfItem: true);
        _awaited = null;
        SetLabel(ShownName);
    }

    public override void Tapped()
    {
        if (Idle && !Tween.IsRunning(SceneObject, "Petted")) MonsterAnim.PlayPetted(this);
        base.Tapped();
    }

    /// <summary>However long it was held, it rests where it was put before it has an idea of its own.</summary>
    public override void Deselect()
    {
        base.Deselect();
        ClearLabel();
        m_idleTimer.Reset();
    }

    public override bool TryClaimForMatch(DrawnObject requesterToIgnore) => TakesPart && base.TryClaimForMatch(requesterToIgnore);

    public override bool IsMergeableFromDragonBookUI() =>
        Definition.Matchable && MatchPartners.Count == 0 && (HomeCurrentlyInside || base.IsMergeableFromDragonBookUI());

    public override void DestroyDrawnObject(DeathReasonID deathReason)
    {
        if (!m_destroyedProperly) LeaveEverything();
        Monsters.Remove(this);
        ActiveMonsters.Remove(this);
        BestBuilders.Remove(this);
        if (deathReason is not (DeathReasonID.UnSummoned or DeathReasonID.Error)) OwnedMonsterManager.TryRemoveMonster(this);
        base.DestroyDrawnObject(deathReason);
    }

    /// <summary>The creatures of the last place are gone, and their power with them.</summary>
    public static void Monster_SceneChangeCleanup()
    {
        Monsters.Clear();
        ActiveMonsters.Clear();
        BestBuilders.Clear();
        TotalDragonPower = 0;
    }

    /// <summary>Nobody waits for it any more, neither at work nor indoors.</summary>
    void LeaveEverything()
    {
        HideFloatingTips();
        RemoveSleepZZParticle();
        LeaveWork();
        if (HomeCurrentlyInside) HomeCurrentlyInside.Forget(this);
    }

    /// <summary>It gets a name, may say hello, and is saved soon.</summary>
    void JustBorn()
    {
        const float DelayOfGreeting = 2, DelayOfSave = .3f;
        ActiveMonsters.Add(this);
        ShowItself();
        if (Game.InAHomeArea || Globals.Chance(k_chanceOfDragonGreeting)) DelayInvoke.DelayDo(Greet, DelayOfGreeting);
        if (AudioManager.Exists) MusicManager.Instance.TryStartOrContinueTrack();
        NameIfNew();
        m_workCapacityLeft = m_workCapacityInitial = MonsterDef?.WorkCapacity ?? 0;
        TryAddExtraActionsOnBeingHatched();
        EffectRenderer.Play("ParticleRoot_BabyTaskSpawn", Position2D);
        if (Game.InAHomeArea) FlyToBook();
        Game.SaveLevelOrCamp(DelayOfSave);
    }

    /// <summary>A spark of it goes into the book of all bramblings.</summary>
    void FlyToBook()
    {
        const float Size = 84;
        if (!CommonUISystem.Exists || UIManager.HasUI || !GuidePlayManager.IsNoPlay) return;
        var book = CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject;
        if (!book.ActiveInTree) return;
        var spark = Engine.Kit.Pin(UIManager.GetUIParent(UILayer.Background), .5f, .5f, Engine.Kit.Icon("2728", Size)).SceneObject;
        spark.LocalPosition = GuiManager.GetScreenPositionOfWorld(DrawnObjectPosition);
        spark.Add<WorldGameObjectFlyToUI>(it => it.SetFlyToUI(book));
    }

    /// <summary>Two are only called the same when all names are taken.</summary>
    internal void NameIfNew()
    {
        if (FirstName != "") return;
        string[] names = [.. Enumerable.Range(0, k_maxDragonNameIndex + 1).Select(static i => ScriptLocalization.Get($"{k_dragonNameBaseLocKey}{i}"))];
        string[] free = [.. names.Except(Monsters.Select(static it => it.FirstName))];
        FirstName = Globals.RandomElement(free.Length > 0 ? free : names) ?? "";
    }

    /// <summary>Whatever stands before it, the player sees who has come.</summary>
    void ShowItself()
    {
        const float Seconds = 4;
        IsRaised = true;
        DelayInvoke.DelayDo(() => { if (this) IsRaised = false; }, Seconds);
    }

    void Greet()
    {
        if (this && !m_selected) Shouts.Shout(ShoutCategoryID.Hi, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
    }

    /// <summary>Until it has slept in one, it keeps near any house.</summary>
    void FindTemporaryHomeObject()
    {
        if (Game.InAHomeArea && !m_beingHomeObject) m_beingHomeObject = Globals.RandomElement(CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse));
    }
}
