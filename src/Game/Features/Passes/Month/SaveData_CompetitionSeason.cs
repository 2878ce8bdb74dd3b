/*
 * Binds two optional times, the start and the end of the pass's month, to keys in a record table.
 */
using static Corvalis.Brambleton.SyncData_CompetitionSeason;

namespace Corvalis.Brambleton;

public static class SyncData_CompetitionSeason
{
    public enum Keys
    {
        StartTime, EndTime,
    }
}

/// <summary>The month for which the pass holds.</summary>
public sealed class SaveData_CompetitionSeason : SaveRecord<SaveData_CompetitionSeason>
{
    public SaveData_TimeStamp? startTime;
    public SaveData_TimeStamp? endTime;

    protected override RecordTable<SaveData_CompetitionSeason> Table => _table;

    /// <summary>
    /// Each key is paired with a ref to its field, so the table can set the field as well as read
    /// it.
    /// </summary>
    static readonly RecordTable<SaveData_CompetitionSeason> _table = new RecordTable<SaveData_CompetitionSeason>(format: 27)
        .Field(Keys.StartTime, r => ref r.startTime)
        .Field(Keys.EndTime, r => ref r.endTime);
}
