/*
 * Records purchases as a list of days, with a separate number for the app-open ads beside it. The
 * outer record owns the list, and its table names an entry by its DayID; a day in turn has a table
 * of its own for its figures. As both key enums are called Keys, the tables write them with their
 * class names.
 */
namespace Corvalis.Brambleton;

public static class SyncData_UserActions
{
    public enum Keys
    {
        DayActions, LastAppopenAdNum,
    }
}

public static class SyncData_UserDayAction
{
    public enum Keys
    {
        DayID, PurchaseMade, PurchasePrice, PurchaseKilnIDList,
    }
}

/// <summary>What the player has bought, day by day.</summary>
public sealed class SaveData_UserActions : SaveRecord<SaveData_UserActions>
{
    public List<SaveData_UserDayAction>? dayActions = [];
    public int lastAppopenAdNum;

    protected override RecordTable<SaveData_UserActions> Table => _table;

    /// <summary>
    /// The key of a day is its number as text, so DayID 12 gives "12". Two entries with the same
    /// DayID would get the same key, so keep one for a day.
    /// </summary>
    static readonly RecordTable<SaveData_UserActions> _table = new RecordTable<SaveData_UserActions>(format: 1)
        .List(SyncData_UserActions.Keys.DayActions, r => ref r.dayActions, static day => $"{day.DayID}")
        .Field(SyncData_UserActions.Keys.LastAppopenAdNum, r => ref r.lastAppopenAdNum);
}

public sealed class SaveData_UserDayAction : SaveRecord<SaveData_UserDayAction>
{
    public int DayID;
    public int PurchaseMade;
    public float PurchasePrice;
    /// <summary>
    /// Starts empty, so IDs can be added to a new day at once; the type still allows null.
    /// </summary>
    public List<string>? PurchaseKilnIDList = [];

    protected override RecordTable<SaveData_UserDayAction> Table => _table;

    static readonly RecordTable<SaveData_UserDayAction> _table = new RecordTable<SaveData_UserDayAction>(format: 1)
        .Field(SyncData_UserDayAction.Keys.DayID, r => ref r.DayID)
        .Field(SyncData_UserDayAction.Keys.PurchaseMade, r => ref r.PurchaseMade)
        .Field(SyncData_UserDayAction.Keys.PurchasePrice, r => ref r.PurchasePrice)
        .Field(SyncData_UserDayAction.Keys.PurchaseKilnIDList, r => ref r.PurchaseKilnIDList, FieldForms.PlainTexts);
}
