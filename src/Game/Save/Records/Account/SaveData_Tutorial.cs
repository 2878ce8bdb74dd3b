/*
 * Keeps the names of the hints already shown as a single list, which the table ties to the key
 * TipsShown.
 */
using static Corvalis.Brambleton.SyncData_Tutorial;

namespace Corvalis.Brambleton;

public static class SyncData_Tutorial
{
    public enum Keys
    {
        TipsShown,
    }
}

/// <summary>Which hints the player has seen.</summary>
public sealed class SaveData_Tutorial : SaveRecord<SaveData_Tutorial>
{
    /// <summary>
    /// Starts as null, not as an empty list, so code that reads it must allow for that.
    /// </summary>
    public List<string>? m_tipsShownBefore;

    protected override RecordTable<SaveData_Tutorial> Table => _table;

    static readonly RecordTable<SaveData_Tutorial> _table = new RecordTable<SaveData_Tutorial>(format: 1)
        .Field(Keys.TipsShown, r => ref r.m_tipsShownBefore, FieldForms.PlainTexts, omitNull: true);
}
