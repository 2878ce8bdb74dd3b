/*
 * Carries the purchase counts between PurchaseHistoryManager and the save, with a record table
 * that describes the one stored field.
 */
using static Corvalis.Brambleton.SyncData_PurchaseHistroy;

namespace Corvalis.Brambleton;

public static class SyncData_PurchaseHistroy
{
    public enum Keys
    {
        PurchasedItems,
    }
}

/// <summary>How often each thing was bought.</summary>
public sealed class SaveData_PurchaseHistory : UnnumberedRecord<SaveData_PurchaseHistory>
{
    public Dictionary<string, int> PurchasedItems = [];

    protected override RecordTable<SaveData_PurchaseHistory> Table => _table;

    static readonly RecordTable<SaveData_PurchaseHistory> _table = new RecordTable<SaveData_PurchaseHistory>(format: 0)
        .Field(Keys.PurchasedItems, r => ref r.PurchasedItems, FieldForms.Counts, since: 0);

    /// <summary>
    /// Copies the dictionary, so purchases made afterwards don't change a record that is waiting to
    /// be written.
    /// </summary>
    public static SaveData_PurchaseHistory GetSaveDataObject() => new() { PurchasedItems = new(PurchaseHistoryManager.PurchasedItems) };

    public void InitFromSaveData()
    {
        // Sets only the names in the record; counts under other names aren't reset here.
        foreach (var (name, count) in PurchasedItems) PurchaseHistoryManager.SetPurchaseCount(name, count);
    }
}
