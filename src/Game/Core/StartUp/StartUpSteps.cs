/*
 * Lists the work between the loading screen and a playable game as one ordered array, each entry
 * tying a piece of work to the LoadScriptID whose weight it earns on the loading bar. Object,
 * creature and enemy definitions stand before the steps that load the player's data, and those
 * name in Restores the saved files they take over. The private methods group calls that make up a
 * single step; the array only holds them, and whoever walks it runs them.
 */
using static Corvalis.Brambleton.LoadScriptID;

namespace Corvalis.Brambleton;

/// <summary>All steps from the loading screen to a game that knows everything, in their order.</summary>
static class StartUpSteps
{
    /// <summary>
    /// The spelling of the last argument picks the constructor: endsFrame goes with an Action,
    /// which counts as done after one call, EndsFrame with a Func that reports its own share. Steps
    /// under NONE, such as Saved Games, weigh 0 and leave the bar where it is. Feature.AllSteps is
    /// read once, while the array is built, so before any step in it has run.
    /// </summary>
    public static readonly StartUpStep[] All =
    [
        new("Globals", LoadScriptID.Globals, LoadGlobals, endsFrame: true),
        new("Land Tileset", PrimeTilesets, static () => TilesetManager.GetTileset("Land"), endsFrame: true),
        new("Currencies", LoadScriptID.Currencies, Brambleton.Currencies.Init, endsFrame: true),
        new("Loot Tables", LootTables, LoadLoot, endsFrame: true),
        new("Match Recipes", MatchRecipes, MatchRecipe.LoadRecipes, endsFrame: true),
        new("Object Definitions", MatchObjectDefinitions, LoadObjects, EndsFrame: true),
        new("Projectiles", ProjectileDefinitions, ProjectileDefinition.LoadProjectileDefinitions),
        new("Dragon Definitions", MonsterDefinitions, MonsterDefinition.LoadMonsterDefs),
        new("Breeds", LoadBreeds, static () => GameData.breeds = ElvesBreedLoader.Load("Breeds", "Breeds_Event", "Breeds_DemonIsland")),
        new("Enemy Definitions", EnemyDefinitions, LoadEnemies),
        new("Enemy Scenarios", EnemyScenarioDefinitions, EnemyScenarioDefinition.LoadEnemyScenarioDefs, endsFrame: true),
        new("Saved Games", NONE, Game.LoadGameState),
        new("Level Data", LoadScriptID.LevelData, LevelDataManager.LoadLevelData, endsFrame: true),
        new("Goals", Goals, LoadGoals),
        new("Shouts", LoadScriptID.Shouts, Brambleton.Shouts.LoadShouts),
        new("Egg Nest Chest Map", LoadScriptID.EggNestChestMap, Brambleton.EggNestChestMap.Load),
        new("Match Recipe Cleanup", MatchRecipeCleanup, MatchRecipe.CleanUp),
        new("Sleeping Time Data", LoadScriptID.SleepingTimeData, Brambleton.SleepingTimeData.LoadData),
        new("Cinematics", LoadScriptID.CinematicsData),
        .. Feature.AllSteps,
        new("Billing", LoadScriptID.Billing, Brambleton.Billing.Initialize, endsFrame: true),
        new("Player Game Data", LoadPlayerData, static () => ModelPlayerData.LoadData()) { Restores = [QVSaveLoad.PLAYER] },
        new("Settings", LoadSettings, static () => QVSaveLoad.LoadSettings()?.InitSettingsFromSaveData()) { Restores = [QVSaveLoad.SETTINGS] },
        new("Owned Monsters", LoadAllOwnedMonsters, static () => ModelOwnedMonsters.LoadData()) { Restores = [QVSaveLoad.MONSTERS] },
        new("Lessons", NONE, static () => ModelTutorials.LoadData()) { Restores = [QVSaveLoad.TUTORIAL] },
        new("ObjectDefState", LoadObjectDefState, static () => ModelObjectDefState.LoadData()) { Restores = [QVSaveLoad.OBJECT_STATES] },
        new("Metrics", LoadInnerMetrics, static () => InnerMetrics.Init(QVSaveLoad.LoadMetrics())) { Restores = [QVSaveLoad.METRICS] },
        new("Audio Manager", LoadAudioManager, static () => QVSaveLoad.LoadSettings()?.InitVolumes()),
        new("User Actions", LoadPurchaseHistory),
        new("World Map", LoadWorldMap, RewardItem.InitHomeRewardList) { Restores = [QVSaveLoad.HOME_REWARDS] },
        new("Features", NONE, Feature.Load),
    ];

    /// <summary>The old names come first: they hold even if a number is missing.</summary>
    static void LoadGlobals()
    {
        UGameFileNames.Init();
        Brambleton.Globals.Init();
        ClientManager.Init();
    }

    static void LoadLoot()
    {
        LootTable.LoadLootTables();
        LootListDefinition.LoadPredefinedBundles();
    }

    /// <summary>
    /// A share below 1 brings another call in the next frame. At .5 the step has earned half of its
    /// weight of 6, so 3 in the sum that LoadScript divides by the total.
    /// </summary>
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

    /// <summary>
    /// Both calls are one step, so its weight of 3 is earned in one jump.
    /// </summary>
    static void LoadGoals()
    {
        GoalManager.Init();
        GoalManager.LoadGoals();
    }
}
