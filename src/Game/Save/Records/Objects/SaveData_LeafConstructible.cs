/*
 * Keeps whether a leaf season building still needs activating, when its construction started and
 * how many videos were watched for it, through one table for loading and saving.
 */
using static Corvalis.Brambleton.SyncData_LeafConstructible;

namespace Corvalis.Brambleton;

public static class SyncData_LeafConstructible
{
    public enum Keys
    {
        /// <summary>
        /// Keys run from 0 to 2 and are what the text form stores, so add new ones after
        /// WatchVideoTimes.
        /// </summary>
        NeedActivate, StartConstructServerTime, WatchVideoTimes,
    }
}

/// <summary>A building of the leaf season while it is built.</summary>
public sealed class SaveData_LeafConstructible : SaveRecord<SaveData_LeafConstructible>
{
    public bool needActivate;
    public int startConstructServerTime;
    public int watchVideoTimes;

    protected override RecordTable<SaveData_LeafConstructible> Table => _table;

    static readonly RecordTable<SaveData_LeafConstructible> _table = new RecordTable<SaveData_LeafConstructible>(format: 56)
        .Field(Keys.NeedActivate, r => ref r.needActivate)
        .Field(Keys.StartConstructServerTime, r => ref r.startConstructServerTime)
        .Field(Keys.WatchVideoTimes, r => ref r.watchVideoTimes);
}
