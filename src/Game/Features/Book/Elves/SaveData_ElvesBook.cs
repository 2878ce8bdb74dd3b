/*
 * Keeps the seen and the discovered breeds as two lists of texts, which the record table ties to
 * one key each.
 */
using static Corvalis.Brambleton.SyncData_ElvesBook;

namespace Corvalis.Brambleton;

public static class SyncData_ElvesBook
{
    public enum Keys
    {
        SeenBreeds, DiscoveredBreeds,
    }
}

/// <summary>Which creatures stand in the player's book.</summary>
public sealed class SaveData_ElvesBook : SaveRecord<SaveData_ElvesBook>
{
    /// <summary>
    /// Both lists start empty but may be null, so readers have to allow for that.
    /// </summary>
    public List<string>? seenBreeds = [];
    public List<string>? discoveredBreeds = [];

    protected override RecordTable<SaveData_ElvesBook> Table => _table;

    static readonly RecordTable<SaveData_ElvesBook> _table = new RecordTable<SaveData_ElvesBook>(format: 1)
        .Field(Keys.SeenBreeds, r => ref r.seenBreeds, FieldForms.PlainTexts)
        .Field(Keys.DiscoveredBreeds, r => ref r.discoveredBreeds, FieldForms.PlainTexts);
}
