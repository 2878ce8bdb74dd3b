namespace Corvalis.Brambleton;

/// <summary>Saves the game and brings it back. Every aspect of the game is one record, and lies in a file of its own.</summary>
public static partial class QVSaveLoad
{
    public const string PLAYER = "_playerData";
    public const string MONSTERS = "_ownedMonsters";
    public const string TUTORIAL = "Tutorial";
    public const string OBJECT_STATES = "_ObjectDefState";
    public const string METRICS = "_InnerMetrics";
    public const string SETTINGS = "_Settings";
    public const string Activity_BattlePass = "BattlePassActivity";
    public const string Activity_DailyChestTask = "DailyChestTask";
    public const string WORLD_MAP = "_WorldMap";
    public const string HOME_STATS = "_homeStats";
    public const string ISLAND_STATS = "_islandStats";
    public const string BRING_HOME = "_BringHome";
    public const string HOME_REWARDS = "_HomeRewardList";
    public const string PROFILE = "UserModalPlayer";
    public const string DRAGON_BOOK = "DragonBook";
    public const string EventScoreRewards = "EventLvScoreRwd";
    public const string FestivalScoreRewards = "FestivalLvScoreRwd";

    /// <summary>Old saved games beside the database; none while nothing can be saved.</summary>
    public static QVLocalSaveManager? localManager { get; set; }

    /// <summary>Set while the saves of another device come in: what the game knows just now is out of date.</summary>
    public static bool cloudDataWrittingToLocal;

    /// <summary>The game was rebuilt from a new save, so whoever keeps something from before has to read it again.</summary>
    public static bool isResetFromSave;

    /// <summary>Levels lie under the names that they had first.</summary>
    public static string GetLevelFileName(string levelID) => UGameFileNames.Instance.GetOldName(levelID);

    public static string GetLevelStatsFileName(string levelID) => GetLevelFileName(levelID) + "_stats";
}
