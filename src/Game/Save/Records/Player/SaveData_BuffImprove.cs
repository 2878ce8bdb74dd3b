/*
 * Keeps one buff: what it is, how strong, how it is timed, from when to when, and where it came
 * from, through a table that binds the keys to their fields.
 */
using static Corvalis.Brambleton.SyncData_BuffImprove;

namespace Corvalis.Brambleton;

public static class SyncData_BuffImprove
{
    public enum Keys
    {
        BuffId, BuffValue, BuffType, StartTime, EndTime, NumberOfTimes, SourceName,
    }
}

/// <summary>Something that helps the creatures for a while.</summary>
public sealed class SaveData_BuffImprove : SaveRecord<SaveData_BuffImprove>
{
    /// <summary>
    /// Saved by its name, as buffType is, so renaming a member of either enum would cut off the
    /// saves that hold the old name.
    /// </summary>
    public BuffImproveID buffId;
    public float buffValue;
    public BuffTimeTypeID buffType;
    public SaveData_TimeStamp? startTime;
    public SaveData_TimeStamp? endTime;
    public int numberOfTimes;
    /// <summary>
    /// Came with format 21; a compact record from before that has no source and keeps this default.
    /// </summary>
    public string? sourceName = "battlePass";

    protected override RecordTable<SaveData_BuffImprove> Table => _table;

    static readonly RecordTable<SaveData_BuffImprove> _table = new RecordTable<SaveData_BuffImprove>(format: 21)
        .Field(Keys.BuffId, r => ref r.buffId, FieldForms.Name<BuffImproveID>())
        .Field(Keys.BuffValue, r => ref r.buffValue)
        .Field(Keys.BuffType, r => ref r.buffType, FieldForms.Name<BuffTimeTypeID>())
        .Field(Keys.StartTime, r => ref r.startTime)
        .Field(Keys.EndTime, r => ref r.endTime)
        .Field(Keys.NumberOfTimes, r => ref r.numberOfTimes)
        .Field(Keys.SourceName, r => ref r.sourceName, since: 21);
}
