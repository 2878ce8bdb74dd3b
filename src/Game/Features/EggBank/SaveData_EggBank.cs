/*
 * Stores the names of the eggs as a list of plain texts under one key; QVEggBankManager writes it
 * in ConfirmUpdate, and Load takes a missing list as an empty one.
 */
using static Corvalis.Brambleton.SyncData_EggBank;

namespace Corvalis.Brambleton;

public static class SyncData_EggBank
{
    public enum Keys
    {
        CollectedEggs,
    }
}

/// <summary>What lies in the egg bank, in its order.</summary>
public sealed class SaveData_EggBank : UnnumberedRecord<SaveData_EggBank>
{
    public List<string>? m_eggs = [];

    protected override RecordTable<SaveData_EggBank> Table => _table;

    static readonly RecordTable<SaveData_EggBank> _table = new RecordTable<SaveData_EggBank>(format: 1)
        .Field(Keys.CollectedEggs, r => ref r.m_eggs, FieldForms.PlainTexts);
}
