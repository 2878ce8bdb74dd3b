namespace Corvalis.Brambleton;

/// <remarks>The stars that the player has won.</remarks>
public static partial class LevelDataManager
{
    public static int TotalLevelStarsEarned { get; internal set; }

    public static int TotalHomeStarsEarned { get; private set; }

    public static int TotalIslandStarsEarned { get; private set; }

    public static int TotalStarsEarned => TotalLevelStarsEarned + TotalHomeStarsEarned + TotalIslandStarsEarned;

    public static int TotalStarsPossible => TotalLevelStarsPossible + TotalHomeStarsPossible + TotalIslandStarsPossible;

    public static int TotalHomeStarsPossible => StarsPossibleAt(Consts.LEVEL_HOME);

    public static int TotalIslandStarsPossible => StarsPossibleAt(Consts.LEVEL_ISLAND);

    /// <summary>Each goal of a numbered level gives a star, and one more where the level has a challenge.</summary>
    public static int TotalLevelStarsPossible =>
        LevelData.Values.Where(IsActive).Sum(level => level.ActiveStarGoals.Count * (HasChallenge(level) ? 2 : 1));

    /// <summary>Counts again, the place that is played included.</summary>
    public static void ReTallyNumStarsEarned()
    {
        Tally(static place => Game.CurrentLevelID == place.LevelID ? place.GoalsCompleteInAllChains : StarsSavedAt(place));
        Feature.Tell(static it => it.OnStarsCounted());
    }

    /// <summary>Counts what was saved: the save has just been replaced.</summary>
    public static void ReLoadFromSaveTallyNumStarsEarned()
    {
        Tally(StarsSavedAt);
        if (CommonUISystem.Exists) InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: true);
    }

    /// <param name="starsAt">Those of the home camp and of the island.</param>
    static void Tally(Func<LevelData, int> starsAt)
    {
        int starsBefore = TotalHomeStarsEarned;
        TotalLevelStarsEarned = TotalHomeStarsEarned = TotalIslandStarsEarned = 0;
        foreach (var level in LevelData.Values)
        {
            if (level.LevelID == Consts.LEVEL_HOME) TotalHomeStarsEarned = starsAt(level);
            else if (level.IsDemonIsland) TotalIslandStarsEarned = starsAt(level);
            else if (IsActive(level)) TotalLevelStarsEarned += level.CombinedStarTotal;
        }
        if (TotalHomeStarsEarned > starsBefore) QVServices.TellFriends(DrawnObject.GetCampDragonPower(), TotalHomeStarsEarned);
        Currencies.UpdateShopPips();
    }

    static int StarsSavedAt(LevelData place) => place.HomeStats?.m_starsEarned ?? 0;

    static int StarsPossibleAt(string levelId) => LevelData.GetValueOrDefault(levelId)?.GoalChainTotalCount ?? 0;

    static bool HasChallenge(LevelData level)
    {
        var ids = LevelIndexInfoDict[level.LevelIndex];
        return (level.LevelID == ids.LevelB ? ids.ChallengeB : ids.Challenge) != "";
    }

    /// <summary>Of a level and its B form, only the one that this player gets counts.</summary>
    static bool IsActive(LevelData level) =>
        LevelIndexInfoDict.TryGetValue(level.LevelIndex, out var ids) && (level.LevelID == ids.ActiveLevel || level.LevelID == ids.ActiveChallenge);
}
