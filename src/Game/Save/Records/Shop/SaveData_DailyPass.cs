/*
 * Keeps a daily pass: gems per day, counts of days, and three times meant to be UTC. Read and
 * Import both let the base class fill the fields through the table, then correct the result. Read
 * replaces a damaged record with a full new pass, and Import converts device times when the tree
 * lacks the marker.
 */
using static Corvalis.Brambleton.SyncData_DailyPass;

namespace Corvalis.Brambleton;

public static class SyncData_DailyPass
{
    public enum Keys
    {
        /// <summary>
        /// With the marker at -1, GemsPerDay still starts at 0 and LastUpdatedTime is 6.
        /// </summary>
        TimesAreUtc = -1, GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect, CreationTime, LastCollectedTime,
        LastUpdatedTime,
    }
}

/// <summary>Gems for each day of a month.</summary>
public sealed class SaveData_DailyPass : SaveRecord<SaveData_DailyPass>
{
    public int GemsPerDay;
    public int TotalDaysStartedWith;
    public int DaysCollected;
    public int DaysLeftToCollect;
    public DateTime CreationTime;
    public DateTime LastCollectedTime;
    public DateTime LastUpdatedTime;

    protected override RecordTable<SaveData_DailyPass> Table => _table;

    /// <summary>
    /// Older complements since: 2, as a record of format 1 has no LastUpdatedTime and takes its
    /// LastCollectedTime instead.
    /// </summary>
    static readonly RecordTable<SaveData_DailyPass> _table = new RecordTable<SaveData_DailyPass>(format: 2)
        .Marker(Keys.TimesAreUtc, 2)
        .Field(Keys.GemsPerDay, r => ref r.GemsPerDay)
        .Field(Keys.TotalDaysStartedWith, r => ref r.TotalDaysStartedWith)
        .Field(Keys.DaysCollected, r => ref r.DaysCollected)
        .Field(Keys.DaysLeftToCollect, r => ref r.DaysLeftToCollect)
        .Field(Keys.CreationTime, r => ref r.CreationTime, FieldForms.Ticks)
        .Field(Keys.LastCollectedTime, r => ref r.LastCollectedTime, FieldForms.Ticks)
        .Field(Keys.LastUpdatedTime, r => ref r.LastUpdatedTime, FieldForms.Ticks, since: 2)
        .Older(upTo: 1, static r => r.LastUpdatedTime = r.LastCollectedTime);

    /// <summary>Nobody loses the month that he has paid for because its record is damaged.</summary>
    public override void Read(QVBinaryReader reader)
    {
        try
        {
            base.Read(reader);
        }
        catch (Exception e) when (e is IOException or FormatException or ArgumentException)
        {
            // Sets all seven fields, as a read that broke off may have filled some; 0 days
            // collected and 30 left agree with the total of 30.
            EngineLog.Error($"Failed to load Daily Pass data. Filling with defaults. {e.Message}");
            (GemsPerDay, TotalDaysStartedWith, DaysCollected, DaysLeftToCollect) = (25, 30, 0, 30);
            CreationTime = LastCollectedTime = LastUpdatedTime = Clock.UtcDate;
        }
    }

    /// <summary>Before there was a marker, the times were those of the device.</summary>
    public override void Import(QVSyncObject tree)
    {
        base.Import(tree);
        // Times that are UTC already must not be shifted again.
        if (tree.ContainsKey((int)Keys.TimesAreUtc)) return;
        CreationTime = ToUtc(CreationTime);
        LastCollectedTime = ToUtc(LastCollectedTime);
        LastUpdatedTime = ToUtc(LastUpdatedTime);
    }

    /// <summary>
    /// ToUniversalTime leaves a time of kind Utc alone, so the kind is set first; two hours ahead
    /// of UTC, 14:00 becomes 12:00.
    /// </summary>
    static DateTime ToUtc(DateTime local) => DateTime.SpecifyKind(local, DateTimeKind.Local).ToUniversalTime();
}
