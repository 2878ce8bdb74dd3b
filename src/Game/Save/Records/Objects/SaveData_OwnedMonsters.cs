/*
 * Saves the player's creatures as a plain list and loads them back into a dictionary by guid.
 * Saving writes the dictionary's values alone; loading goes through ByGuid, which builds the keys
 * anew from m_guid. A dictionary key must therefore equal the m_guid of its creature.
 */
using static Corvalis.Brambleton.SyncData_OwnedMonsters;

namespace Corvalis.Brambleton;

public static class SyncData_OwnedMonsters
{
    public enum Keys
    {
        Monsters, FirebaseId,
    }
}

/// <summary>Every creature that the player owns, by its guid.</summary>
public sealed class SaveData_OwnedMonsters : SaveRecord<SaveData_OwnedMonsters>
{
    public Dictionary<ulong, SaveData_DrawnObject> OwnedMonsters = [];
    public string? firebaseId;

    protected override RecordTable<SaveData_OwnedMonsters> Table => _table;

    static readonly FieldForm<List<SaveData_DrawnObject>?> _list = FieldForms.List(FieldForms.Record<SaveData_DrawnObject>(), SaveData_DrawnObject.KeyOf);

    /// <summary>
    /// Wraps _list and uses its name at once, so it must stand below _list and above _table: static
    /// fields are set up in written order.
    /// </summary>
    static readonly FieldForm<Dictionary<ulong, SaveData_DrawnObject>> _form = new(_list.Name)
    {
        ToText = (text, creatures) => _list.ToText(text, [.. creatures.Values]),
        FromTree = value => ByGuid(_list.FromTree(value)!),
        ToBinary = (writer, creatures) => _list.ToBinary(writer, [.. creatures.Values]),
        FromBinary = reader => ByGuid(_list.FromBinary(reader)!),
    };

    static readonly RecordTable<SaveData_OwnedMonsters> _table = new RecordTable<SaveData_OwnedMonsters>(format: 1)
        .Field(Keys.Monsters, r => ref r.OwnedMonsters, _form)
        .Field(Keys.FirebaseId, r => ref r.firebaseId, since: TextOnly);

    /// <summary>A creature whose guid is lost or taken gets a new one: it may not cost the player the creature.</summary>
    static Dictionary<ulong, SaveData_DrawnObject> ByGuid(List<SaveData_DrawnObject> creatures)
    {
        var byGuid = new Dictionary<ulong, SaveData_DrawnObject>();
        foreach (var creature in creatures)
        {
            // The first creature with a guid keeps it. If two have 7 and the counter is at 20, the
            // second gets 20 and the counter goes to 21; were 20 taken already, the loop would go
            // on to 21.
            while (creature.m_guid == DrawnObject.k_NO_GUID || !byGuid.TryAdd(creature.m_guid, creature))
                creature.m_guid = DrawnObject.s_guidCounter++;
        }
        return byGuid;
    }
}
