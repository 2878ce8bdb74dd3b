/*
 * Keeps objects won away from home until they are placed there, together with the kind of place
 * they came from.
 */
using static Corvalis.Brambleton.SyncData_BringHome;

namespace Corvalis.Brambleton;

public static class SyncData_BringHome
{
    public enum Keys
    {
        DrawnObjects, FromType,
    }
}

/// <summary>What the player has won elsewhere, and finds at home.</summary>
public sealed class SaveData_BringHome : SaveRecord<SaveData_BringHome>
{
    public List<SaveData_DrawnObject>? m_drawnObjectsData = [];
    public BringHomeFromType m_fromType;

    protected override RecordTable<SaveData_BringHome> Table => _table;

    /// <summary>
    /// SaveData_DrawnObject.KeyOf supplies the key of a list entry. The origin is stored as an enum
    /// member and marked TextOnly.
    /// </summary>
    static readonly RecordTable<SaveData_BringHome> _table = new RecordTable<SaveData_BringHome>(format: 1)
        .List(Keys.DrawnObjects, r => ref r.m_drawnObjectsData, SaveData_DrawnObject.KeyOf)
        .Field(Keys.FromType, r => ref r.m_fromType, FieldForms.Member<BringHomeFromType>(), since: TextOnly);
}
