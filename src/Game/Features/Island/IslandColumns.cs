namespace Corvalis.Brambleton;

/// <summary>What the sheets of the island have in common.</summary>
static class IslandColumns
{
    /// <summary>Columns with a number at the end, such as Piece1. Each has a thing and how often it falls: "Main_A2,40".</summary>
    public static void Add<R>(this SheetColumns<R> columns, string name, int count, Func<R, WeightedList<string>> listOf) where R : new()
    {
        for (int i = 1; i <= count; i++)
            columns.Add($"{name}{i}", (row, cell) =>
            {
                if (cell.StringArray is [var thing, var weight]) listOf(row).Add(thing, new ExcelCell(weight, cell.ColumnHeader).Int32);
            }, Presence.Filled);
    }
}
