/*
 * Holds five lists of definition names and the table through which the base record reaches them.
 * GetSaveDataObject fills the lists, and InitObjectDefStateFromSaveData applies them to the
 * definitions.
 */
using static Corvalis.Brambleton.SyncData_ObjectDefState;

namespace Corvalis.Brambleton;

public static class SyncData_ObjectDefState
{
    public enum Keys
    {
        DiscoveredItems, JustDiscoveredItems, EverTappedForTapArrows, IslandDiscoveredItems, IslandJustDiscoveredItems,
    }
}

/// <summary>Which kinds of object the player has discovered.</summary>
public sealed partial class SaveData_ObjectDefState : SaveRecord<SaveData_ObjectDefState>
{
    /// <summary>
    /// The lists start empty because GetSaveDataObject adds to them without a null check; on
    /// loading, null counts as empty.
    /// </summary>
    public List<string>? m_discoveredItems = [];
    public List<string>? m_justDiscoveredItems = [];
    public List<string>? m_everTappedForTapArrows = [];
    public List<string>? m_islandDiscoveredItems = [];
    public List<string>? m_islandJustDiscoveredItems = [];

    protected override RecordTable<SaveData_ObjectDefState> Table => _table;

    /// <summary>
    /// Ties a key to a field by reference, so a new list needs a key, a field and an entry here.
    /// The tap list is marked as of format 2, the island lists as TextOnly.
    /// </summary>
    static readonly RecordTable<SaveData_ObjectDefState> _table = new RecordTable<SaveData_ObjectDefState>(format: 2)
        .Field(Keys.DiscoveredItems, r => ref r.m_discoveredItems, FieldForms.Texts)
        .Field(Keys.JustDiscoveredItems, r => ref r.m_justDiscoveredItems, FieldForms.Texts)
        .Field(Keys.EverTappedForTapArrows, r => ref r.m_everTappedForTapArrows, FieldForms.Texts, since: 2)
        .Field(Keys.IslandDiscoveredItems, r => ref r.m_islandDiscoveredItems, FieldForms.Texts, since: TextOnly)
        .Field(Keys.IslandJustDiscoveredItems, r => ref r.m_islandJustDiscoveredItems, FieldForms.Texts, since: TextOnly);
}
