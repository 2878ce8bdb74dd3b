/*
 * Ties the island to the course of the game through the hooks of Feature. GetSteps reads the
 * tables at the start; later hooks react to a new day, a loaded or copied save, lifting fog,
 * lessons and a change of place. Most hand the work to DemonIslandManager, LocalDB or the tutor
 * and keep nothing here. The way to the island begins with fog Z3: when it lifts, the "island"
 * lesson is taught, and that lesson's first step prepares data and energy.
 */
namespace Corvalis.Brambleton;

/// <summary>The island: its tables are read at the start, its craftsmen wait for whoever comes.</summary>
sealed class IslandFeature() : Feature(order: 300)
{
    /// <summary>
    /// The word holds from the moment the total power reaches openPowerNeeded, equality included.
    /// </summary>
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms => [("island", static () => DrawnObject.TotalDragonPower >= DemonIslandManager.openPowerNeeded)];

    protected override IEnumerable<string> LessonMoments => ["island"];

    /// <summary>What begins anew each day, if it has begun at all.</summary>
    static readonly string[] OfToday =
    [
        Consts.DIM_WeekendShowToday, Consts.DIM_WorkdayShowToday, Consts.DIM_DailyShowToday, Consts.DIM_QuickShowToday,
        Consts.DIM_WorkerShowToday, Consts.DIM_OnceValueToday,
    ];

    protected override IEnumerable<string> Memories => ["DIM_", "D_AD_", LocalDB.HurriedByFilm];

    internal override IEnumerable<StartUpStep> GetSteps() =>
    [
        new("DemonIsland", LoadScriptID.DemonIsland, ReadIsland, endsFrame: true), // what else the island has is read within one frame
        new("DemonIsland-Obstacle", LoadScriptID.DemonIsland_Obstacle, ObstacleDefinition.LoadObstaclesConfig),
        new("DemonIsland-Chest", LoadScriptID.DemonIsland_Chest, ChestDefinition.LoadChestConfig),
        new("DemonIsland_Workers", LoadScriptID.DemonIsland_Workers, Worker.InitWorkers),
        new("DemonIsland_Mine", LoadScriptID.DemonIsland_Mine, PiecesMineDefinition.LoadPiecesMinesConfig),
        new("DemonIsland_Castle", LoadScriptID.DemonIsland_Castle, PiecesMakingDefinition.LoadPiecesMakingConfig),
        new("DemonIsland_LuckyDraw", LoadScriptID.DemonIsland_LuckyDraw, LuckyDrawDefinition.LoadLuckyDrawConfig),
    ];

    /// <summary>
    /// The castle family is asked first, then the mine category; a kind that is neither gets null.
    /// </summary>
    protected override string? GetWay(MatchObjectDefinition kind) =>
        kind.Template == CastleObject.Family ? "UI/Castle/Recipe" : kind.HasCategory(CategoryID.mine) ? MineObject.Growth : null;

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => DemonIslandManager.OverwriteDataAfterSyncCloudData();

    protected internal override void OnTemplates() => Templates.Define(Consts.SceneHome_DemonIslandTip, IslandTipScene.Make);

    /// <summary>
    /// Writes the two values that OnCopyTaken reads back. Whatever is added to one has to be added
    /// to the other.
    /// </summary>
    protected internal override void OnCopying(SaveData_PlayerMetaData player) =>
        (player.exWorkerTime, player.exWorkerBuyTimes) = (LocalDB.ExWorkerTime, LocalDB.ExWorkerBuyTimes);

    protected internal override void OnCopyTaken(SaveData_PlayerMetaData player)
    {
        // The time goes first, because setting it also adds one to the buy count. The next line
        // then puts the copied count in its place: with 2 in the copy, the other order would end
        // at 3.
        LocalDB.UpdateDemonIslandExWorkerTime(player.exWorkerTime);
        LocalDB.UpdateDemonIslandExWorkerBuyTimes(player.exWorkerBuyTimes);
    }

    protected internal override void OnSurroundings(SceneObject around)
    {
        // The island beside the home camp is only put there while this step is pending.
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2)) InLevel_UIEventHandler.Instance.LoadIslandSprite();
    }

    protected internal override void OnHudReady() => CommonUISystem.Instance.mainPanel.Bar_IslandPower.Tapped = UIPanel_MainPanel.ExplainHorns;

    protected internal override void OnDay(bool isNew)
    {
        // Runs on each call, even if the day isn't new; the resets below need a new one.
        Component_Plume_VideoReward_Island.EndDay();
        if (!isNew) return;
        foreach (string key in OfToday)
            if (Prefs.HasKey(key)) Prefs.SetInt(key, 0);
        // Horn chances start over: GetDropChance(0) takes the first row whose limit is above 0 or
        // negative. With limits of 2, 5 and -1, horns one and two use the first row and the third
        // uses the second.
        Prefs.SetInt(Consts.DIM_HornDropTimesToday, 0);
        // Without the key, CanSpeedUpIslandAD finds no hurried things, so the daily three are free
        // again and the same things may be chosen.
        Prefs.DeleteKey(LocalDB.HurriedByFilm);
    }

    protected internal override void OnDayOver(List<object> figures) => DemonIslandManager.TellDay(figures);

    /// <summary>Nobody of the place before is there any more.</summary>
    protected internal override void OnLeaving() => DrawnObject.ForgetIslanders();

    protected internal override void OnCreated(DrawnObject thing)
    {
        // A thing that already carries the component keeps it and gets no second one.
        if (thing.Definition.CollectVFX && !thing.SceneObject.Get<Component_CollectVFX>()) thing.SceneObject.Add<Component_CollectVFX>();
    }

    protected internal override void OnFogTapped(Component_FogArea fog)
    {
        if (fog.isIslandFog) fog.TryPayIslandPower();
    }

    protected internal override void OnFogLifting(FogGroupID fog)
    {
        // Moves on to the next fog value. DI45 is left out, so lifting it doesn't push CurrentFog
        // beyond that value.
        if (fog is >= FogGroupID.DI1 and < FogGroupID.DI45) DemonIslandManager.CurrentFog = fog + 1;
        if (fog != FogGroupID.Z3) return;
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland1);
        Game.Instance.StartRoutine(TellOfWreck());
    }

    /// <summary>A ship has run aground off the home camp, and its wheel came ashore where fog has lifted.</summary>
    static IEnumerator<Wait?> TellOfWreck()
    {
        // Lifting has only begun when the routine starts, so it waits until the board no longer
        // has the fog area.
        yield return Wait.Until(static () => !Board.Instance.GetFogArea(FogGroupID.Z3));
        UI_TutorManager.Teach("island");
    }

    /// <summary>Who goes there for the first time begins rested.</summary>
    protected internal override void OnLesson(TutorStep lesson)
    {
        const int EnergyForIsland = 100;
        if (lesson is TutorStep.Tip_DemonIsland_Mine or TutorStep.Tip_DemonIsland_EnergyShop) CommonUISystem.Instance.mainPanel.EnergyShopBtn.SceneObject.Active = Game.InDemonIsland;
        if (lesson != TutorStep.Tip_DemonIsland1) return;
        DemonIslandManager.LoadData();
        // Only a cap of 4 or less is raised: 4 becomes 100, while 120 stays 120. This has to come
        // before Fill, which would otherwise fill up to the old cap.
        if (Currencies.GetCurrencyCaps(CurrencyID.IslandEnergy) <= 4)
            Currencies.UpdateCurrencyCap(CurrencyID.IslandEnergy, EnergyForIsland, decreaseCurrencyIfCapSinksBelowIt: false);
        Currencies.Fill(CurrencyID.IslandEnergy);
        Turns.ForgetHome();
    }

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsDemonIsland || place.LevelID == Consts.LEVEL_HOME) DemonShipManager.RemoveAllItemFromShip();
    }

    protected internal override void OnHome(bool isNewcomer) => DemonIslandManager.OnEnterCampHome(forceSpawn: false);

    static void ReadIsland()
    {
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
        DemonIslandFogDefinition.LoadDemonIslandFogConfig();
        DemonIslandHornDefinition.LoadDemonIslandHornConfig();
        DemonIslandCastleDefinition.LoadDemonIslandCastleConfig();
    }
}
