/*
 * Keeps the counts and records of one level, and reads compact records from older formats as well.
 * The table is walked in order, and its steps on format numbers decide what is read, skipped or
 * filled in. SkipOldNames is the step that moves the reader past data no field holds any longer.
 */
using static Corvalis.Brambleton.SyncData_LevelStats;

namespace Corvalis.Brambleton;

public static class SyncData_LevelStats
{
    public enum Keys
    {
        TimesWon, TimesLost, MaxStarsAchieved, HighScore, BestTime, TimesWonSinceLastReward, NumProgressRewardsCollected,
        TimesExitedWithoutEnd, FirebaseId,
    }
}

/// <summary>How often and how well a level was played.</summary>
public sealed class SaveData_LevelStats : SaveRecord<SaveData_LevelStats>
{
    public int m_timesWon;
    public int m_timesLost;
    public int m_maxStarsAchieved;
    public int m_highScore;
    public float m_bestTime;
    public int m_timesWonSinceLastReward;
    public int m_numProgressRewardsCollected;
    /// <summary>
    /// Compact records up to format 3 did not count this and get 1 from the table; a new record
    /// starts at 0.
    /// </summary>
    public int m_timesExitedWithoutEnd;
    public string? firebaseId;

    protected override RecordTable<SaveData_LevelStats> Table => _table;

    /// <summary>
    /// A compact record of format 2 gives its first five values, then the skipped names, then the
    /// two reward counts, and the exits are set to 1. Format 4 skips nothing and reads the exits
    /// from the data.
    /// </summary>
    static readonly RecordTable<SaveData_LevelStats> _table = new RecordTable<SaveData_LevelStats>(format: 4)
        .Field(Keys.TimesWon, r => ref r.m_timesWon)
        .Field(Keys.TimesLost, r => ref r.m_timesLost)
        .Field(Keys.MaxStarsAchieved, r => ref r.m_maxStarsAchieved)
        .Field(Keys.HighScore, r => ref r.m_highScore)
        .Field(Keys.BestTime, r => ref r.m_bestTime)
        .Retired(upTo: 2, SkipOldNames)
        .Field(Keys.TimesWonSinceLastReward, r => ref r.m_timesWonSinceLastReward, since: 2)
        .Field(Keys.NumProgressRewardsCollected, r => ref r.m_numProgressRewardsCollected, since: 2)
        .Older(upTo: 3, r => r.m_timesExitedWithoutEnd = 1)
        .Field(Keys.TimesExitedWithoutEnd, r => ref r.m_timesExitedWithoutEnd, since: 4)
        .Field(Keys.FirebaseId, r => ref r.firebaseId, since: TextOnly);

    /// <summary>
    /// Reads a list of texts and a number and drops both; without this the next fields would be
    /// read from the wrong bytes.
    /// </summary>
    static void SkipOldNames(QVBinaryReader reader)
    {
        FieldForms.Texts.FromBinary(reader);
        reader.ReadInt32();
    }
}
