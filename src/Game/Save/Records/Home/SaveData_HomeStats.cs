/*
 * Keeps the totals, best dragons and best home of a camp or island as one save record. The table
 * ties a key to a field by reference, so that one list serves both loading and saving. The text
 * form finds a value by its key's number, the compact binary form by its place in the table.
 */
using static Corvalis.Brambleton.SyncData_HomeStats;

namespace Corvalis.Brambleton;

public static class SyncData_HomeStats
{
    public enum Keys
    {
        /// <summary>
        /// The numbers are part of the save: DragonPower is 0, BestHomeId 10. A key put in between
        /// would shift those after it, and older text saves would fill the wrong fields.
        /// </summary>
        DragonPower, UnhealedLand, HealedLand, FogTilesLeft, RunningScore, BestDragon1, BestDragon2, BestDragon3, StarsEarned,
        HomeSleepDiscount, BestHomeId,
    }
}

/// <summary>What the home camp or the island has come to.</summary>
public sealed class SaveData_HomeStats : SaveRecord<SaveData_HomeStats>
{
    public int m_dragonPower;
    public int m_unhealedLand;
    public int m_healedLand;
    public int m_fogTilesLeft;
    public int m_runningScore;
    public string? m_bestDragon1 = "";
    public string? m_bestDragon2 = "";
    public string? m_bestDragon3 = "";
    public int m_starsEarned;
    /// <summary>
    /// Came with format 2, so a compact record of format 1 lacks it and leaves this 1 standing.
    /// </summary>
    public int m_homeSleepDiscount = 1;
    public string? m_bestHomeId = "MonsterHouse_1";

    protected override RecordTable<SaveData_HomeStats> Table => _table;

    static readonly RecordTable<SaveData_HomeStats> _table = new RecordTable<SaveData_HomeStats>(format: 2)
        .Field(Keys.DragonPower, r => ref r.m_dragonPower)
        .Field(Keys.UnhealedLand, r => ref r.m_unhealedLand)
        .Field(Keys.HealedLand, r => ref r.m_healedLand)
        .Field(Keys.FogTilesLeft, r => ref r.m_fogTilesLeft)
        .Field(Keys.RunningScore, r => ref r.m_runningScore)
        .Field(Keys.BestDragon1, r => ref r.m_bestDragon1)
        .Field(Keys.BestDragon2, r => ref r.m_bestDragon2)
        .Field(Keys.BestDragon3, r => ref r.m_bestDragon3)
        .Field(Keys.StarsEarned, r => ref r.m_starsEarned)
        .Field(Keys.HomeSleepDiscount, r => ref r.m_homeSleepDiscount, since: 2)
        .Field(Keys.BestHomeId, r => ref r.m_bestHomeId, since: 2);
}
