using static Corvalis.Brambleton.LoadScriptID;

namespace Corvalis.Brambleton;

/// <summary>All steps from the loading screen to a game that knows everything, in their order.</summary>
static class StartUpSteps
{
    public static readonly StartUpStep[] All =
    [
        new("Globals", LoadScriptID.Globals, LoadGlobals, endsFrame: true),
        new("Tome Tips", TomeTips, LoadTips, EndsFrame: true),
        new("Land Tileset", PrimeTilesets, static () => TilesetManager.GetTileset("Land"), endsFrame: true),
        new("Currencies", LoadScriptID.Currencies, Brambleton.Currencies.Init, endsFrame: true),
        new("Loot Tables", LootTables, LoadLoot, endsFrame: true),
        new("Match Recipes", MatchRecipes, MatchRecipe.LoadRecipes, endsFrame: true),
        new("Object Definitions", MatchObjectDefinitions, LoadObjects, EndsFrame: true),
        new("Projectiles", ProjectileDefinitions, ProjectileDefinition.LoadProjectileDefinitions),
        new("Dragon Definitions", MonsterDefinitions, MonsterDefinition.LoadMonsterDefs),
        new("Enemy Definitions", EnemyDefinitions, LoadEnemies),
        new("Enemy Scenarios", EnemyScenarioDefinitions, EnemyScenarioDefinition.LoadEnemyScenarioDefs, endsFrame: true),
        new("Saved Games", NONE, LoadSavedGames, EndsFrame: false),
        new("Level Data", LoadScriptID.LevelData, LevelDataManager.LoadLevelData, endsFrame: true),
        new("Build Menu Data", BuildMenu_ItemDefinitions, BuildMenu_ItemDefinition.Init_LoadDefinitions),
        new("Shop Menu Data", ShopMenu_ItemDefinitions, LoadShops),
        new("Goals", Goals, LoadGoals),
        new("Shouts", LoadScriptID.Shouts, Brambleton.Shouts.LoadShouts),
        new("Egg Nest Chest Map", LoadScriptID.EggNestChestMap, Brambleton.EggNestChestMap.Load),
        new("Retention Chests", RetentionChests, DailyChestDefinition.LoadDailyChestDefinitions, endsFrame: true),
        new("Match Recipe Cleanup", MatchRecipeCleanup, MatchRecipe.CleanUp),
        new("Timed Shop Menu Data", TimedShopMenu_ItemDefinitions, TimedShopMenu_ItemDefinition.Init_LoadDefinitions),
        new("Sleeping Time Data", LoadScriptID.SleepingTimeData, Brambleton.SleepingTimeData.LoadData),
        new("Cinematics", LoadScriptID.CinematicsData),
        new("Egg Bank Item Drop Data", EggBankItemDropData, QVEggBankItemDropManager.Init),
        new("Billing", LoadScriptID.Billing, Brambleton.Billing.Initialize, endsFrame: true),
        new("Player Game Data", LoadPlayerData, LoadPlayer) { Restores = [QVSaveLoad.PLAYER, QVSaveLoad.Activity_BattlePass] },
        new("Settings", LoadSettings, static () => QVSaveLoad.LoadSettings()?.InitSettingsFromSaveData()) { Restores = [QVSaveLoad.SETTINGS] },
        new("Owned Monsters", LoadAllOwnedMonsters, static () => ModelOwnedMonsters.LoadData()) { Restores = [QVSaveLoad.MONSTERS] },
        new("Tutorial", LoadTutorial, LoadLessons) { Restores = [QVSaveLoad.TUTORIAL] },
        new("ObjectDefState", LoadObjectDefState, static () => ModelObjectDefState.LoadData()) { Restores = [QVSaveLoad.OBJECT_STATES] },
        new("Metrics", LoadInnerMetrics, static () => InnerMetrics.Init(QVSaveLoad.LoadMetrics())) { Restores = [QVSaveLoad.METRICS] },
        new("Audio Manager", LoadAudioManager, static () => QVSaveLoad.LoadSettings()?.InitVolumes()),
        new("Egg Bank", LoadEggBank, QVEggBankManager.Load),
        new("User Actions", LoadPurchaseHistory),
        new("World Map", LoadWorldMap, RewardItem.InitHomeRewardList) { Restores = [QVSaveLoad.HOME_REWARDS] },
        new("Events", Events, LoadEvents),
        new("Breeds", LoadBreeds, static () => GameData.breeds = ElvesBreedLoader.Load("Breeds", "Breeds_Event", "Breeds_DemonIsland")),
        new("Event Objects", LoadScriptID.EventObjectConfig, Brambleton.EventObjectConfig.LoadEventObjConfig),
        new("Forest", LoadScriptID.ForestConfig, LoadForest, endsFrame: true),
        new("DemonIsland", DemonIsland, LoadIsland, endsFrame: true), // what else the island has is read within one frame
        new("DemonIsland-Obstacle", DemonIsland_Obstacle, ObstacleDefinition.LoadObstaclesConfig),
        new("DemonIsland-Chest", DemonIsland_Chest, ChestDefinition.LoadChestConfig),
        new("DemonIsland_Workers", DemonIsland_Workers, Worker.InitWorkers),
        new("DemonIsland_Mine", DemonIsland_Mine, PiecesMineDefinition.LoadPiecesMinesConfig),
        new("DemonIsland_Castle", DemonIsland_Castle, PiecesMakingDefinition.LoadPiecesMakingConfig),
        new("DemonIsland_LuckyDraw", DemonIsland_LuckyDraw, LuckyDrawDefinition.LoadLuckyDrawConfig),
    ];

    /// <summary>The old names come first: they hold even if a number is missing.</summary>
    static void LoadGlobals()
    {
        UGameFileNames.Init();
        Brambleton.Globals.Init();
        ClientManager.Init();
    }

    static float LoadTips()
    {
        TomeTip.LoadTips(out float share);
        return share;
    }

    static void LoadLoot()
    {
        LootTable.LoadLootTables();
        LootListDefinition.LoadPredefinedBundles();
    }

    static float LoadObjects()
    {
        MatchObjectDefinition.LoadMatchObjectDefs(out float share);
        return share;
    }

    /// <summary>They are the last kinds, so now everything has its template.</summary>
    static void LoadEnemies()
    {
        EnemyDefinition.LoadEnemyDefs();
        ObjectTemplates.Define(ObjectPicture.LoadAll());
    }

    static float LoadSavedGames()
    {
        CmdLogin.Send();
        return Game.LoadGameState();
    }

    static void LoadShops()
    {
        ShopMenu_ItemDefinition.Init_LoadDefinitions();
        IslandMenu_ItemDefinition.Init_LoadDefinitions();
    }

    static void LoadGoals()
    {
        GoalManager.Init();
        GoalManager.LoadGoals();
    }

    static void LoadPlayer()
    {
        var saved = ModelPlayerData.LoadData();
        Feature.Tell(it => it.OnLoaded(saved));
        DailyTaskSystem.Initialize();
        BabyTaskSystem.InitSystem();
    }

    static void LoadLessons()
    {
        UI_TutorManager.ReadAhead();
        ModelTutorials.LoadData();
    }

    static void LoadEvents()
    {
        if (!QVEventManager.ShouldTryLoadEvent()) return;
        QVEventManager.Init();
        QVEventManager.LoadEvent();
    }

    static void LoadForest()
    {
        Brambleton.ForestConfig.LoadForestConfig();
        ForestPrefabConfig.LoadForestPrefabConfig();
        ForestManager.InitSystem();
    }

    static void LoadIsland()
    {
        DemonIslandFogDefinition.LoadDemonIslandFogConfig();
        DemonIslandHornDefinition.LoadDemonIslandHornConfig();
        DemonIslandCastleDefinition.LoadDemonIslandCastleConfig();
    }
}
