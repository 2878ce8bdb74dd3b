namespace Corvalis.Brambleton;

/// <remarks>The copies of the saved games that lie in the player's account.</remarks>
public static partial class QVSaveLoad
{
    const string PlayerMetaData = "PlayerMetaData";

    /// <summary>The names of all copies, in the order in which they are sent.</summary>
    public static IReadOnlyList<string> GetAllSyncDataKeys(bool syncPlayerMetaData) =>
    [
        MONSTERS, PLAYER, TUTORIAL, OBJECT_STATES, METRICS, SETTINGS, WORLD_MAP, HOME_STATS, ISLAND_STATS, BRING_HOME, DRAGON_BOOK,
        "StageActivity", Activity_BattlePass, "CompetitionSeason", HOME_REWARDS, "ChangeClothes", "BabyTaskTask", "BabyTaskChapter", "UserModalPlayer",
        Consts.LEVEL_HOME, GetLevelStatsFileName(Consts.LEVEL_HOME), Consts.LEVEL_ISLAND, GetLevelStatsFileName(Consts.LEVEL_ISLAND),
        "level_stats_list", "PlayerPrefsData", "DemaonIslandWorker",
        .. syncPlayerMetaData ? (string[])[PlayerMetaData] : [],
    ];
}
