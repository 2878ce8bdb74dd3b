/*
 * Turns a freshly made object into one that takes part in the game. OnCreated gathers the
 * components and the scale, then OnStarted calls MainInitialization, which gives the number, the
 * definition and the local data, and after that, in a level only, the place, the list entries and
 * the events. The order matters: the number goes into the name and the guid map, the definition
 * decides nearly all that follows, and the lists ask whether the object sleeps or lies in fog.
 */
namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    public bool m_initialized;

    /// <summary>It is no stand-in, and has been set up as what it is. Saved.</summary>
    public bool isOriginalObjectInitialized;

    protected override void OnCreated()
    {
        m_baseAnimComponent = SceneObject.Get<Component_BaseAnimTween>();
        Constructible = SceneObject.Get<Component_Constructible>();
        WorkableComponent = SceneObject.Get<WorkableOn>();
        _isLoot = SceneObject.Get<LootOrb>();
        // Both start equal. Later shrinking multiplies m_originalScale, so repeated shrinking
        // doesn't add up.
        m_restingScale = m_originalScale = SceneObject.Scale;
        defaultSortLayerId = Renderer.Layer;
    }

    protected override void OnStarted() => MainInitialization();

    /// <summary>Sets it up, once in its life, when its maker has given it a place.</summary>
    public virtual void MainInitialization()
    {
        // The flag is set before the work, so a setup that stops early, for a dead object or a
        // missing definition, isn't tried again.
        if (m_initialized) return;
        m_initialized = true;
        SetGuid();
        if (_matchState == MatchStateID.Death)
        {
            EngineLog.Error($"Object is running Start() but is dead: {Name}");
            return;
        }
        if (!TryFindDefinition()) return;

        m_root.Name = $"{(IsIcon ? "ICON: " : "")}{Definition.EnglishName} [{m_guid}]";
        // Icons and drawn-only objects stop here with number, definition and name: they get no
        // charges or timers and enter no list.
        if (_matchState is MatchStateID.Icon or MatchStateID.DrawOnly) return;
        InitLocalDataFromDefinition_Universal();
        if (Game.CurrentLevel is null) return;

        // The place comes before the lists, because Dead and InFog read the cell, and a sleeping
        // or fogged object must stay off LivingDragonBreakables.
        TakePlace();
        AddToCategoryLists();
        InitLocalDataFromDefinition_InLevelOnly();
        // Needs the starting charges, so it follows the local data; a half-used object from a
        // record gets its smaller size here.
        RefreshShrinkScaleFromTapOrHarvest();
        Init_TrySatisfyGoals();
        if (Definition.Draggable && !RequiresCellPlacement && !m_dragMomentum) m_dragMomentum = SceneObject.Add<Component_DragMomentum>();
        Definition.Event_CreatedFunction?.Invoke(this);
        if (_matchState is not (MatchStateID.Keyhole or MatchStateID.ForSaveData)) WelcomeToBoard();
        // The depth is forced now, since an object that is switched off can't count on the update
        // of each frame to set it.
        if (IsFog)
        {
            UpdateZ(forceUpdate: true);
            IsOn = false;
        }
        if (!IsAMonster) TriggerObjSpawnEvent();
        // A temporary object leaves the flag as it was, and once true it stays true.
        isOriginalObjectInitialized |= !IsTemporary;
        TakeCargo();
        Game.Place.OnCreated(this);
    }

    /// <summary>Its template may be older than its kind's name.</summary>
    bool TryFindDefinition()
    {
        // A definition given beforehand wins. Otherwise the name is tried as it is, then with
        // "_Root" added, then as its old name: "Tree", "Tree_Root", and what GetOldName gives for
        // "Tree". If all three fail, the object is destroyed and setup ends before it is listed
        // anywhere.
        if (Definition is not null) return true;
        var found = MatchObjectDefinition.GetDefinition(Name)
            ?? MatchObjectDefinition.GetDefinition($"{Name}_Root")
            ?? MatchObjectDefinition.GetDefinition(UGameFileNames.Instance.GetOldName(Name));
        if (found is null)
        {
            EngineLog.Error($"** NOT attaching definition to: {Name}");
            m_root.Destroy();
            return false;
        }
        SetDefinition(found);
        return true;
    }

    /// <summary>What comes back with its board takes the block that it is over, if that is free; else the board finds it another one.</summary>
    void TakePlace()
    {
        // Only objects off the grid may fall asleep here, by the cell below them. One from a
        // record does so only if it slept when saved, so one saved awake isn't put to sleep by
        // loading.
        if (!RequiresCellPlacement && !MakeImmuneToDeathOnCreation && (!LoadedFromSave || WasDeadWhenSaved)) TryAddDeathComponents();
        if (!initFromSave || isCancelObj || !RequiresCellPlacement || m_metaCell is not null || _matchState == MatchStateID.BeingCarried) return;
        if (Board.Instance.GetMetaCell_CenteredOn(Position2D, this) is { Occupied: false, Anchor.IsLockedKeyhole: false } block) PutOn(block);
    }

    void WelcomeToBoard()
    {
        if (_matchState != MatchStateID.DroppingFromShip) TryInitTapVisualizer();
        TryGiveCreationPoints();
        TryCreateChainBonusEssence();
        TryAddLock();
        TryAddTapArrow();
        TryAddWinObjectParticles();
        TryShowCreationDialog();
        TryTrackNewDragonPower();
        Feature.Tell(it => it.OnCreated(this));
    }

    /// <summary>A ship of rewards has to know what it carries.</summary>
    void TakeCargo()
    {
        // hasInit keeps the cargo from being set up and announced twice.
        if (!ShipRoot || ShipRoot.hasInit) return;
        ShipRoot.InitData(ShipData);
        GoodsShipManager.CurrentLevelWorldGoodsShipLoaded(ShipData);
    }
}
