namespace Corvalis.Brambleton;

/// <summary>Knows whether the island is open, and what it asks of the home camp.</summary>
[Listens(nameof(Listen))]
public static partial class DemonIslandManager
{
    /// <summary>Pluck at home.</summary>
    public const int openPowerNeeded = 1800;

    /// <summary>Who has found these can buy the island's first and second land.</summary>
    public const string PremiumLand1Goal = "DI_A_StormPort_5", PremiumLand2Goal = "DI_A_StormPort_Max";

    const string HornPrefabName = "DI_Item_Horn_1", LargestHorn = "DI_Item_Horn_3", CurrentFogKey = "LJ_CFK";

    static readonly Vector2 AtIsland = new(20.5f, 2.5f), AtHome = new(42.6f, 12), Aground = new(48.05f, 10.4f);

    /// <summary>Once open, it stays open.</summary>
    public static bool IsOpen => LocalDB.GetFlag(Consts.DIM_CompleteDragonPower);

    /// <summary>The fog that is cleared next. What lies before the first of the island's own isn't one of them.</summary>
    public static FogGroupID CurrentFog
    {
        get => (FogGroupID)Math.Max(Prefs.GetInt(CurrentFogKey), (int)FogGroupID.DI1);
        set => Prefs.SetInt(CurrentFogKey, (int)value);
    }

    /// <summary>The same with what it asks for; null once the last one has lifted.</summary>
    public static DemonIslandFogDefinition? NextMist => DemonIslandFogDefinition.TryGetDefinition(CurrentFog);

    /// <summary>Whether there is something to be fetched on the island.</summary>
    public static bool HaveIslandRewardTip => IslandBattlePassSystem.Instance.TaskFinishedButNotReceived || HasRestedCastle;

    /// <summary>Whether nobody needs to wait for its tea.</summary>
    public static bool FullIslandEnergy
    {
        get
        {
            Currencies.UpdateIslandEnergyFromAppointment();
            return Currencies.IsFull(CurrencyID.IslandEnergy);
        }
    }

    /// <summary>The ship can sail, and nobody has been over there yet.</summary>
    public static bool IsNew => IsOpen && !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2) && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Craftsman);

    /// <summary>Opens the island to whoever has pluck enough.</summary>
    public static void LoadData()
    {
        if (!IsOpen && UIPanel_MainPanel.HomePower >= openPowerNeeded) LocalDB.SetFlag(Consts.DIM_CompleteDragonPower, true);
    }

    /// <summary>The save of another device has taken the place of this one's.</summary>
    public static void OverwriteDataAfterSyncCloudData()
    {
        s_castles = null;
        Worker.InitWorkers();
    }

    /// <summary>The player is at home, where the ship may wait.</summary>
    /// <param name="forceSpawn">Even before the story of its wreck is over.</param>
    public static void OnEnterCampHome(bool forceSpawn)
    {
        LoadData();
        if (!IsOpen || (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2) && !forceSpawn)) return;
        Moor("DemonShip/HomeShip", UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland3) ? Aground : AtHome);
    }

    /// <summary>The player is on the island.</summary>
    public static void OnEnterCampIsland(bool forceSpawn)
    {
        LoadData();
        Moor("DemonShip/DemonShip", AtIsland);
        if (DateForm.Day.Past(Consts.DIM_TrackEventTime, Clock.LocalDate) is { } last && Globals.IsToday(last)) return;
        QVAnalyticsHelper.FirebaseTrackEvent("island_player");
        DateForm.Day.Store(Consts.DIM_TrackEventTime, Clock.LocalDate);
    }

    /// <summary>A wreck lies off the home camp, unless it is there already.</summary>
    public static void StartBrokenShip() => Moor("DemonShip/BrokenShip", Aground);

    /// <summary>Tells its story now, or shows the fog that hides it.</summary>
    /// <returns>Whether it can be seen.</returns>
    public static bool TryShowWreck()
    {
        if (!Game.InHomeCampArea || UI_TutorManager.IsTutoring) return false;
        var fog = Board.Instance.GetFogArea(FogGroupID.Z3);
        if (fog) CameraManager.Instance.SwoopTo(fog!.DragonPowerIcon);
        else if (Board.Instance.StartLand().Count > 0)
        {
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland2);
            return true;
        }
        return false;
    }

    /// <summary>Keeps how much land is awake, for as long as the player is away.</summary>
    public static void GetLivingCellCountBeforeExit() => Prefs.SetInt(Consts.DIM_LivingCellCount, Level.TryGetIslandHealLand());

    /// <summary>A building has made it possible to clear this fog.</summary>
    public static void UpdateFogArea_Building(FogGroupID fogGroup) => Prefs.SetString(Consts.DIM_FogAreaBuild, $"{fogGroup}");

    /// <summary>Horns have cleared this fog.</summary>
    public static void UpdateFogArea_Horn(FogGroupID fogGroup) => Prefs.SetString(Consts.DIM_FogAreaHorn, $"{fogGroup}");

    /// <summary>Lets island tea fly to where it is kept. It is only a picture: it was booked before.</summary>
    /// <param name="isDepth">Whether its bar lies over the open panel meanwhile.</param>
    public static void GetIslandEnergyEffect(SceneObject from, int count, bool isDepth)
    {
        const float SecondsUntilLowered = .5f;

        var hud = CommonUISystem.Instance.mainPanel;
        var place = Game.InDemonIsland ? hud.Bar_IslandEnergy.Icon : hud.EventPullDataBtn.SceneObject;
        if (isDepth) hud.SetIslandEnergyBtnDepth(showFront: true);
        UICollectEffect.StartPlay(UICollectEffectType.IslandEnergy, from, place, count, () =>
        {
            if (!Game.InDemonIsland) hud.EventPullDataBtn.ShakeIcon();
            if (isDepth) DelayInvoke.DelayDo(() => hud.SetIslandEnergyBtnDepth(showFront: false), SecondsUntilLowered);
            UIEffect.Play("Particle/Prefabs/FX_baozha_tili", place);
        });
    }

    /// <summary>A ship lies there once, however often it is asked for. Like land, it can be brought out from below the HUD.</summary>
    static void Moor(string ship, Vector2 place)
    {
        if (!MatchObjectDefinition.ContainsKey(ship) || DrawnObject.GetDefObject(ship) is { Count: > 0 }) return;
        var made = DrawnObject.Create(ship);
        if (!made) return;
        made.SetRootPosition(place);
        var camera = CameraManager.Instance;
        if (camera.isHomeArea) camera.bounds = camera.bounds.Around(new(place, default));
    }

    static void Listen() => GameActionHandler.OnAction += static (deed, thing) => { if (deed == GameActionTypeID.Match && thing) CreateHornAtGardenMatch(thing); };
}
