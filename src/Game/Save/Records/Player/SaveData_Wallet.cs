/*
 * Holds four balances with a cap for each, and pairs them with their keys in one static table.
 * Nothing here compares a balance with its cap, so the record takes any pair of numbers.
 */
using static Corvalis.Brambleton.SyncData_Wallet;

namespace Corvalis.Brambleton;

public static class SyncData_Wallet
{
    public enum Keys
    {
        /// <summary>
        /// The table sets hasNamedKeys, so the spelling counts: an entry saved under an old name
        /// would not be found after a renaming.
        /// </summary>
        emblems, premium, stone, energy, cap_emblems, cap_stone, cap_premium, cap_energy,
    }
}

/// <summary>The wallet alone. Its entries stand under their names.</summary>
public sealed class SaveData_Wallet : SaveRecord<SaveData_Wallet>
{
    public int m_emblems;
    public int m_stone;
    public int m_premium;
    public int m_energy;
    public int m_cap_emblems;
    public int m_cap_stone;
    public int m_cap_premium;
    public int m_cap_energy;

    protected override RecordTable<SaveData_Wallet> Table => _table;

    /// <summary>
    /// Here since is TextOnly for each field, not the number of a format.
    /// </summary>
    static readonly RecordTable<SaveData_Wallet> _table = new RecordTable<SaveData_Wallet>(format: 1, hasNamedKeys: true)
        .Field(Keys.emblems, r => ref r.m_emblems, since: TextOnly)
        .Field(Keys.stone, r => ref r.m_stone, since: TextOnly)
        .Field(Keys.premium, r => ref r.m_premium, since: TextOnly)
        .Field(Keys.energy, r => ref r.m_energy, since: TextOnly)
        .Field(Keys.cap_emblems, r => ref r.m_cap_emblems, since: TextOnly)
        .Field(Keys.cap_stone, r => ref r.m_cap_stone, since: TextOnly)
        .Field(Keys.cap_premium, r => ref r.m_cap_premium, since: TextOnly)
        .Field(Keys.cap_energy, r => ref r.m_cap_energy, since: TextOnly);
}
