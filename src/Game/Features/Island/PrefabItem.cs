namespace Corvalis.Brambleton;

/// <summary>So many of something: a price, if the name is a currency's.</summary>
public sealed record PrefabItem(string name, int num)
{
    /// <param name="cell">Such as "islandenergy,5".</param>
    /// <returns>Null where nothing is wanted.</returns>
    public static PrefabItem? Read(ExcelCell cell) =>
        cell.StringArray is [var name, var count] ? new(name, new ExcelCell(count, cell.ColumnHeader).Int32) : null;
}
