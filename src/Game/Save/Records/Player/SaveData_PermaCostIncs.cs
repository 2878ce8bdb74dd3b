/*
 * Keeps the lasting price increases as a dictionary from tag to amount, saved under a single key.
 */
using static Corvalis.Brambleton.SyncData_PermaCostIncs;

namespace Corvalis.Brambleton;

public static class SyncData_PermaCostIncs
{
    public enum Keys
    {
        PermaIncrements,
    }
}

/// <summary>By how much offers have become dearer for good, by tag.</summary>
public sealed class SaveData_PermaCostIncs : SaveRecord<SaveData_PermaCostIncs>
{
    /// <summary>
    /// Starts empty, so a tag may be looked up or added before anything was loaded.
    /// </summary>
    public Dictionary<string, int> PermaIncrements = [];

    protected override RecordTable<SaveData_PermaCostIncs> Table => _table;

    static readonly RecordTable<SaveData_PermaCostIncs> _table = new RecordTable<SaveData_PermaCostIncs>(format: 1)
        .Field(Keys.PermaIncrements, r => ref r.PermaIncrements, FieldForms.Counts);
}
