namespace Corvalis.Brambleton;

/// <remarks>How home and island stand, wherever the player is.</remarks>
public sealed partial class Level
{
    /// <summary>The points of the home camp.</summary>
    public static int TryGetCampHighScore() =>
        Game.InAHomeArea ? Game.CurrentLevel!.Points : StatsOf(Consts.LEVEL_HOME)?.m_runningScore ?? 0;

    /// <summary>How many cells of the home camp are awake.</summary>
    public static int TryGetCampHealLand() => Game.InAHomeArea ? Board.Instance.LivingCells.Count : StatsOf(Consts.LEVEL_HOME)?.m_healedLand ?? 0;

    public static int TryGetIslandHealLand() => Game.InDemonIsland ? Board.Instance.LivingCells.Count : StatsOf(Consts.LEVEL_ISLAND)?.m_healedLand ?? 0;

    /// <returns>As the player left it; null if he hasn't been there.</returns>
    static SaveData_HomeStats? StatsOf(string levelID)
    {
        if (LevelDataManager.LevelData.TryGetValue(levelID, out var place)) return place.HomeStats;
        EngineLog.Error($"Could not find level with ID: {levelID}");
        return null;
    }
}
