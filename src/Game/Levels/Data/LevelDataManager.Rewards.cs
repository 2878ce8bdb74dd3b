namespace Corvalis.Brambleton;

/// <remarks>Which rewards the player knows already, and what his home is like while he is away.</remarks>
public static partial class LevelDataManager
{
    const string FirstHome = "MonsterHouse_1";

    public static bool UnlockedRewardsYet() => HasReached(Consts.LEVEL_Grasslands_3, "Level_Grasslands_3");

    public static bool UnlockedBoxRewardsYet() => HasReached(Consts.LEVEL_Grasslands_2, "Level_Grasslands_2");

    public static bool UnlockedLevelRewardsYet() => HasReached(Consts.LEVEL_START_1, "LEVEL_START_1");

    /// <summary>So many rewards the player may choose from what he has won.</summary>
    public static int GetNumPickAndChooseRewardsAllowed() => 6;

    /// <summary>The levels that bring down a tower of a kind, in their order.</summary>
    public static LevelData? GetLevelThatDestroysDevodavTowerOfTypeAtIndex(string towerType, int index) =>
        LevelData.Values.Where(level => level.DevodavTowerID == towerType && !level.IsChallenge && IsActive(level)).ElementAtOrDefault(index);

    /// <summary>The best house of the home camp, as of the last visit.</summary>
    public static string GetIdOfBestHome() => HomeOnRecord?.m_bestHomeId ?? FirstHome;

    public static int GetBestHomeDiscount() => HomeOnRecord?.m_homeSleepDiscount ?? 0;

    public static int GetTotalDragonPowerInAllCamps() =>
        LevelData.Values.Where(static level => level.IsAHomeArea).Sum(static level => level.HomeStats?.m_dragonPower ?? 0);

    static SaveData_HomeStats? HomeOnRecord => LevelData.Values.FirstOrDefault(static level => level is { IsAHomeArea: true, HomeStats: not null })?.HomeStats;

    /// <summary>Whether a level was won, or is played just now. While the game starts, nobody is kept from anything.</summary>
    static bool HasReached(string levelID, string name)
    {
        if (Game.GameState == GameStateID.GameLoad) return true;
        if (!LevelData.TryGetValue(levelID, out var level))
        {
            EngineLog.Error($"Could not find Level ID {name} in the LevelData dictionary.");
            return true;
        }
        string active = LevelIndexInfoDict.TryGetValue(level.LevelIndex, out var ids) ? ids.ActiveLevel : levelID;
        return Game.CurrentLevelID == levelID || Game.CurrentLevelID == active || WasWon(active);
    }
}
