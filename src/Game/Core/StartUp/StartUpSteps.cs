using static Corvalis.Brambleton.LoadScriptID;

namespace Corvalis.Brambleton;

/// <summary>All steps from the loading screen to a game that knows everything, in their order.</summary>
static class StartUpSteps
{
    public static readonly StartUpStep[] All =
    [
        new("Globals", LoadScriptID.Globals, Brambleton.Globals.Init, endsFrame: true),
        new("Tome Tips", TomeTips),
        new("Land Tileset", PrimeTilesets, static () => TilesetManager.GetTileset("Land"), endsFrame: true),
        new("Currencies", LoadScriptID.Currencies, Brambleton.Currencies.Init),
        new("Loot Tables", LootTables, LoadLoot, endsFrame: true),
        new("Match Recipes", MatchRecipes, MatchRecipe.LoadRecipes, endsFrame: true),
        new("Object Definitions", MatchObjectDefinitions, LoadObjects, EndsFrame: true),
        new("Projectiles", ProjectileDefinitions),
        new("Dragon Definitions", MonsterDefinitions, LoadCreatures, endsFrame: true),
        new("Enemy Definitions", EnemyDefinitions),
        new("Enemy Scenarios", EnemyScenarioDefinitions),
        new("Saved Games", NONE, Game.LoadGameState, EndsFrame: true),
        new("Level Data", LoadScriptID.LevelData, LevelDataManager.LoadLevelData, endsFrame: true),
        new("Build Menu Data", BuildMenu_ItemDefinitions),
        new("Shop Menu Data", ShopMenu_ItemDefinitions),
        new("Goals", Goals, LoadGoals),
        new("Shouts", Shouts),
        new("Egg Nest Chest Map", LoadScriptID.EggNestChestMap, Brambleton.EggNestChestMap.Load),
        new("Retention Chests", RetentionChests),
        new("Match Recipe Cleanup", MatchRecipeCleanup, MatchRecipe.CleanUp),
        new("Timed Shop Menu Data", TimedShopMenu_ItemDefinitions),
        new("Sleeping Time Data", SleepingTimeData),
        new("Cinematics", CinematicsData),
        new("Egg Bank Item Drop Data", EggBankItemDropData),
        new("Billing", Billing),
        new("Player Game Data", LoadPlayerData, static () => ModelPlayerData.LoadData()),
        new("Settings", LoadSettings, static () => QVSaveLoad.LoadSettings()?.InitSettingsFromSaveData()),
        new("Owned Monsters", LoadAllOwnedMonsters, static () => ModelOwnedMonsters.LoadData()),
        new("Tutorial", LoadTutorial, static () => ModelTutorials.LoadData()),
        new("ObjectDefState", LoadObjectDefState, static () => ModelObjectDefState.LoadData()),
        new("Metrics", LoadInnerMetrics, static () => InnerMetrics.Init(QVSaveLoad.LoadMetrics())),
        new("Audio Manager", LoadAudioManager),
        new("Egg Bank", LoadEggBank),
        new("User Actions", LoadPurchaseHistory),
        new("World Map", LoadWorldMap),
        new("Events", Events),
        new("Breeds", LoadBreeds),
        new("Event Objects", EventObjectConfig),
        new("Forest", ForestConfig),
        new("DemonIsland", DemonIsland),
        new("DemonIsland-Obstacle", DemonIsland_Obstacle),
        new("DemonIsland-Chest", DemonIsland_Chest),
        new("DemonIsland_Workers", DemonIsland_Workers),
        new("DemonIsland_Mine", DemonIsland_Mine),
        new("DemonIsland_Castle", DemonIsland_Castle),
        new("DemonIsland_LuckyDraw", DemonIsland_LuckyDraw),
    ];

    static void LoadLoot()
    {
        LootTable.LoadLootTables();
        LootListDefinition.LoadPredefinedBundles();
    }

    static void LoadGoals()
    {
        GoalManager.Init();
        GoalManager.LoadGoals();
    }

    static float LoadObjects()
    {
        MatchObjectDefinition.LoadMatchObjectDefs(out float share);
        return share;
    }

    static void LoadCreatures()
    {
        MonsterDefinition.LoadMonsterDefs();
        ObjectTemplates.Define(ObjectPicture.LoadAll());
    }
}
