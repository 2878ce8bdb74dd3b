/*
 * Names the uses of gems, whose numbers LocalDB puts into the keys of its daily sums.
 */
namespace Corvalis.Brambleton;

/// <summary>What gems were spent on. Saved by number.</summary>
public enum GemSpendTo
{
    /// <summary>
    /// Numbers follow the order: EggShop is 1 and counts under "Gem.Spend1". New members belong at
    /// the end, or saved sums change their meaning.
    /// </summary>
    TimeShop, EggShop, BuildShop, SpecialShop, GemBox, GemBottle, UpgradeBuilding, SkipMapGoal, VictoryBox, LevelShop, LevelRevive,
    LevelDoubleReward, BringHomeReward, BuyEnergy, GemBP, WakeElf, BPEggNest, Reissue, GemLand, BabyCloth, Auto321, ElfBookEgg,
    SkipBattlePassLevel, EventAllGemSpend, MiniBattlePassReclaim, DiamondShop, BPReclaimGem, DailyQuestReclaimGem, FestivalGem,
    MapleBuildSpeedUp, ForestGem, ElfBox, IslandShop, IslandEnergyShop, IslandBuild,
}
