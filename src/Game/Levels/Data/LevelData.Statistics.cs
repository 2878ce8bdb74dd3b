namespace Corvalis.Brambleton;

/// <summary>How often and how well the player has done the level. It is kept in a file of its own.</summary>
public sealed partial class LevelData
{
    public int TimesWon;
    public int TimesLost;
    public int MaxStarsAchieved;
    public int HighScore;

    /// <summary>Seconds; 0 is none yet.</summary>
    public float BestTime;

    public int TimesWonSinceLastReward;
    public int NumProgressRewardsCollected;

    /// <summary>Each time makes the next visit dearer.</summary>
    public int TimesExitedWithoutEnd;

    public bool EverCompleted => TimesWon > 0;

    public int TimesPlayed => TimesWon + TimesLost;

    /// <summary>Reads what was saved of it; a new player has nothing yet.</summary>
    public void LoadSaveFileData()
    {
        InitWithSaveFileData(QVSaveLoad.LoadLevelStats(LevelID) ?? new());
        HomeStats = Place.LoadStats();
    }
}
