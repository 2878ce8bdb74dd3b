/*
 * Holds tuning numbers as static state, and fills them from a sheet of variables and values. Init
 * reads the sheet into a dictionary, then walks Tuning, where each entry pairs a row's name with a
 * setter that writes to a field here, to a storage amount or to a static of another class. Some
 * setters convert on the way: minutes become seconds, so 5 for island energy is kept as 300. Until
 * Init has run, the chance and bonus fields are zero or false, so it has to come before whatever
 * reads them.
 */
namespace Corvalis.Brambleton;

/// <remarks>The numbers by which the game is tuned. They lie in one sheet, and go to the classes that use them.</remarks>
public static partial class Globals
{
    /// <summary>
    /// Names the sheet to open and also appears in the error for a missing row, so both follow when
    /// it changes.
    /// </summary>
    public const string k_DataResourceFileName = "Globals";

    /// <summary>
    /// Limit for each of the three boosters. Tuning has no entry for them, so Init leaves this
    /// number standing, unlike the 100 for island energy, which a row may replace.
    /// </summary>
    const int MostBoosters = 99;

    /// <summary>
    /// Written by Init in spite of its prefix, so it can't be a const. The cell's number is taken
    /// as it is, with no check of its range here; the same goes for the other chances below.
    /// </summary>
    public static float k_chanceToGetFreeItemOnLevelRecomplete;
    /// <summary>
    /// Home and away levels have a switch each, read from rows of the same names as the fields.
    /// Neither stands in for the other: if one row is missing, Init throws.
    /// </summary>
    public static bool DropBonusPoints_InHomeLevels;
    public static bool DropBonusPoints_InAwayLevels;
    public static int DropBonusPoints_MinStars;
    public static float k_rareEggChance;
    public static float k_pickAndChoose_EliteNestChance;
    public static float k_pickAndChoose_ExaltedNestChance;
    public static float k_pickAndChoose_BasicEggIsFreeChance;
    /// <summary>
    /// Has a row of its own and doesn't fall back to the general chance above: a sheet that gives
    /// only that one makes Init throw.
    /// </summary>
    public static float k_pickAndChoose_BasicEggIsFreeChance_VictoryChest;
    public static float k_pickAndChoose_ChanceOfBasicEggIfNotFree;

    /// <summary>How much of each currency fits before the player has built any storage.</summary>
    public static Dictionary<CurrencyID, int> CurrencyBaseStorageAmounts { get; private set; } = new()
    {
        [CurrencyID.Booster_Shovel] = MostBoosters,
        [CurrencyID.Booster_Bomb] = MostBoosters,
        [CurrencyID.Booster_Swapper] = MostBoosters,
        [CurrencyID.IslandPower] = 1,
        [CurrencyID.IslandEnergy] = 100,
    };

    /// <summary>Where each variable of the sheet goes.</summary>
    public static readonly (string Variable, Action<ExcelCell> Set)[] Tuning =
    [
        ("Base Coin Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.Emblems] = cell.Int32),
        ("Base Stone Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.Stone] = cell.Int32),
        ("Base Premium Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.Premium] = cell.Int32),
        ("Base Energy Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.Energy] = cell.Int32),
        ("Base Life Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.Life] = cell.Int32),
        ("Base IslandPower Storage", static cell => CurrencyBaseStorageAmounts[CurrencyID.IslandEnergy] = cell.Int32),

        ("Chance of Free Item on Level Recomplete", static cell => k_chanceToGetFreeItemOnLevelRecomplete = cell.Float),
        ("Max Concurrent Monsters Harvesting", static cell => Monster.s_baseNumConcurrentHarvesters = cell.Int32),
        ("Speed Bonus Points Multiplier Range", static cell => Level.s_speedBonusPointsMutliplierRange = cell.RangeF),
        ("Multiplier of Level Good Time to get Default Best Time", static cell => LevelData.k_goodTimeMultForDefaultBestTime = cell.Float),
        ("Dead Tile Revival Points Multiplier On Level Win", static cell => Level.s_winDeadTileRestorePointsMult = cell.Float),
        ("Dead Tile Revival Points Multiplier On Pull Object Off", static cell => Cell.k_pointMultiplierForHealingDeadTileByPullingObjectFromIt = cell.Float),
        ("Tiles Left At Which To Add Level Dying VFX", static cell => Board.k_tilesLeftAtWhichToAddLevelDyingVFX = cell.Int32),
        ("Premium Cost per Energy", static cell => Currencies.k_energyCostInPremium = cell.Int32),
        ("Energy Every N Minutes", static cell => Currencies.k_energyEveryNSeconds = ChaliceTestManager.GetChaliceRefreshDurationInSeconds(cell.Int32 * 60)),
        ("Island Energy Every N Minutes", static cell => Currencies.k_islandEnergyEveryNSeconds = cell.Int32 * 60),
        ("DropBonusPoints_InHomeLevels", static cell => DropBonusPoints_InHomeLevels = cell.Bool),
        ("DropBonusPoints_InAwayLevels", static cell => DropBonusPoints_InAwayLevels = cell.Bool),
        ("DropBonusPoints_MinStars", static cell => DropBonusPoints_MinStars = cell.Int32),
        ("Rare Egg Chance in Level Rewards", static cell => k_rareEggChance = cell.Float),
        ("Pick and Choose Rewards: Elite Nest Chance", static cell => k_pickAndChoose_EliteNestChance = cell.Float),
        ("Pick and Choose Rewards: Exalted Nest Chance", static cell => k_pickAndChoose_ExaltedNestChance = cell.Float),
        ("Pick and Choose Rewards: Basic Egg Free Chance", static cell => k_pickAndChoose_BasicEggIsFreeChance = cell.Float),
        ("Pick and Choose Rewards: Basic Egg Free Chance - Victory Chests", static cell => k_pickAndChoose_BasicEggIsFreeChance_VictoryChest = cell.Float),
        ("Pick and Choose Rewards: Chance of Basic Egg if Not Free", static cell => k_pickAndChoose_ChanceOfBasicEggIfNotFree = cell.Float),
        ("Level_Progress_Reward_2", static cell => LevelData.k_levelProgressReward2 = cell.String),
        ("Level_Progress_Reward_3", static cell => LevelData.k_levelProgressReward3 = cell.String),
        ("Level_WinsToReward1", static cell => LevelData.k_baseWinsToReward1 = cell.Int32),
        ("Level_WinsToReward2", static cell => LevelData.k_baseWinsToReward2 = cell.Int32),
        ("Level_WinsToReward3", static cell => LevelData.k_baseWinsToReward3 = cell.Int32),
        ("Level_WinsToReward_Inc", static cell => LevelData.k_winRequirementIncrement = cell.Int32),
        ("BringHome_CountRangePerNormalFreeItem", static cell => LevelData.k_countRangePerNormalFreeItem = cell.RangeI),
        ("BringHome_ChanceOfFreeNestChest", static cell => LevelData.k_chanceOfFreeEggChest = cell.Float),
        ("BringHome_ChanceOfFreeVaultInsteadOfChest", static cell => LevelData.k_chanceOfFreeEggVaultInsteadOfChest = cell.Float),
        ("Premium Cost per Life", static cell => Currencies.k_lifeCostPerEachInPremium = cell.Int32),
        ("Premium Cost to refill Life", static cell => Currencies.k_lifeCostToRefill = cell.Int32),
        ("Life Every N Minutes", static cell => Currencies.k_lifeEveryNSeconds = cell.Int32 * 60),
        ("Booster_Initial_Value_Shovel", static cell => Currencies.k_Booster_Initial_Value_Shovel = cell.Int32),
        ("Booster_Initial_Value_Bomb", static cell => Currencies.k_Booster_Initial_Value_Bomb = cell.Int32),
        ("Booster_Initial_Value_Swapper", static cell => Currencies.k_Booster_Initial_Value_Swapper = cell.Int32),
        ("Premium Cost per Shovel", static cell => Currencies.k_PremiumCostShovel = cell.Int32),
        ("Premium Cost per Bomb", static cell => Currencies.k_PremiumCostBomb = cell.Int32),
        ("Premium Cost per Swapper", static cell => Currencies.k_PremiumCostSwapper = cell.Int32),
        ("Premium Cost per Many Shovel", static cell => Currencies.k_PremiumCostBundleShovel = cell.Int32),
        ("Premium Cost per Many Bomb", static cell => Currencies.k_PremiumCostBundleBomb = cell.Int32),
        ("Premium Cost per Many Swapper", static cell => Currencies.k_PremiumCostBundleSwapper = cell.Int32),
        ("Shovel Bundle Size", static cell => Currencies.k_ShovelBundleSize = cell.Int32),
        ("Bomb Bundle Size", static cell => Currencies.k_BombBundleSize = cell.Int32),
        ("Swapper Bundle Size", static cell => Currencies.k_SwapperBundleSize = cell.Int32),
    ];

    /// <summary>Reads the sheet, as far as it goes without a gap.</summary>
    public static void Init()
    {
        // The first column named gives the keys, the second the cells. The keys have to match the
        // names in Tuning, so a row renamed in the sheet must be renamed there as well.
        var cells = new ExcelTextDatabase(k_DataResourceFileName).GetTwoColumnDictionary("Variable", "Value");
        // Goes by Tuning and not by the sheet, so a row that no entry names is passed over in
        // silence. The first missing row throws, and what was set before stays set: without Base
        // Life Storage, the four storage amounts ahead of it are already written. Only Base
        // IslandPower Storage may be absent; despite its name it sets IslandEnergy, which then
        // keeps its 100, while IslandPower stays at 1 either way.
        foreach (var (variable, set) in Tuning)
            if (cells.TryGetValue(variable, out var cell)) set(cell);
            else if (variable != "Base IslandPower Storage") throw new KeyNotFoundException($"The sheet {k_DataResourceFileName} has no {variable}.");
    }
}
