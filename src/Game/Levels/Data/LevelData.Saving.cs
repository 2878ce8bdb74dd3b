/*
 * Carries a level's statistics to and from the record that is saved, and wipes them together with
 * its goals; a new statistic has to be added to both GetSaveDataObject and InitWithSaveFileData,
 * or it is lost on the way.
 */
namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    /// <summary>The home camp's and the island's own figures, as they were when the player was last there.</summary>
    public SaveData_HomeStats? HomeStats;

    public SaveData_LevelStats GetSaveDataObject() => new()
    {
        m_timesWon = TimesWon,
        m_timesLost = TimesLost,
        m_maxStarsAchieved = MaxStarsAchieved,
        m_highScore = HighScore,
        m_bestTime = BestTime,
        m_timesWonSinceLastReward = TimesWonSinceLastReward,
        m_numProgressRewardsCollected = NumProgressRewardsCollected,
        m_timesExitedWithoutEnd = TimesExitedWithoutEnd,
        firebaseId = LocalDB.firebaseID,
    };

    /// <summary>As if nobody had ever been there.</summary>
    public void Forget()
    {
        InitWithSaveFileData(new());
        // On a level with chains, a goal on show is also in its chain, so Reset reaches it twice.
        foreach (var goal in ActiveStarGoals.Concat(FogGoals.Values).Concat(ChainGoals.Values.SelectMany(static chain => chain))) goal.Reset();
    }

    /// <summary>
    /// Overwrites the counters instead of adding to them. HomeStats isn't touched, and firebaseId
    /// is written but not read back here.
    /// </summary>
    public void InitWithSaveFileData(SaveData_LevelStats data)
    {
        TimesWon = data.m_timesWon;
        TimesLost = data.m_timesLost;
        MaxStarsAchieved = data.m_maxStarsAchieved;
        HighScore = data.m_highScore;
        BestTime = data.m_bestTime;
        TimesWonSinceLastReward = data.m_timesWonSinceLastReward;
        NumProgressRewardsCollected = data.m_numProgressRewardsCollected;
        TimesExitedWithoutEnd = data.m_timesExitedWithoutEnd;
    }
}
