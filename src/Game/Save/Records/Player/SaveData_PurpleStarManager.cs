/*
 * Keeps a count of purple stars and an optional time stamp; one static table, shared by the
 * records, pairs each key with a field of whichever record it is given.
 */
using static Corvalis.Brambleton.SyncData_PurpleStarManager;

namespace Corvalis.Brambleton;

public static class SyncData_PurpleStarManager
{
    public enum Keys
    {
        /// <summary>
        /// Numbers follow this order, not the table's: PurpleStarAppt is 0, PurpleStarsLeft is 1.
        /// </summary>
        PurpleStarAppt, PurpleStarsLeft,
    }
}

/// <summary>Purple stars, and when there are more.</summary>
public sealed class SaveData_PurpleStarManager : SaveRecord<SaveData_PurpleStarManager>
{
    public int m_purpleStarsLeft;
    public SaveData_TimeStamp? m_purpleStarAppt;

    protected override RecordTable<SaveData_PurpleStarManager> Table => _table;

    static readonly RecordTable<SaveData_PurpleStarManager> _table = new RecordTable<SaveData_PurpleStarManager>(format: 1)
        .Field(Keys.PurpleStarsLeft, r => ref r.m_purpleStarsLeft)
        .Field(Keys.PurpleStarAppt, r => ref r.m_purpleStarAppt);
}
