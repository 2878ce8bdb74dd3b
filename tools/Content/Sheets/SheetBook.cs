using System.Reflection;

namespace Corvalis.Brambleton.Content;

/// <summary>The sheets that features declare by <see cref="SheetAttribute"/>. One without a file is written without rows.</summary>
public sealed class SheetBook
{
    readonly SortedDictionary<string, ISheetColumns> _columns = new(StringComparer.Ordinal);
    readonly Dictionary<string, List<Dictionary<string, string>>> _rows = [];

    /// <param name="files">Each is a list of rows, or a map whose keys stand in the first column. There, a row may be "like" one above it.</param>
    public SheetBook(IEnumerable<AuthoredValue> files)
    {
        foreach (var type in typeof(SheetAttribute).Assembly.GetTypes())
            foreach (var sheet in type.GetCustomAttributes<SheetAttribute>())
                _columns[sheet.Name] = (ISheetColumns)type.GetField("Columns", BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)!.GetValue(null)!;
        foreach (var file in files) Read(file);
    }

    public IEnumerable<(string Sheet, IEnumerable<string> Columns, IEnumerable<IReadOnlyDictionary<string, string>> Rows)> All =>
        _columns.Select(sheet => (sheet.Key, (IEnumerable<string>)sheet.Value, (IEnumerable<IReadOnlyDictionary<string, string>>)_rows.GetValueOrDefault(sheet.Key, [])));

    /// <summary>What stands in its first column.</summary>
    public IReadOnlyList<string> KeysOf(string sheet) => [.. _rows.GetValueOrDefault(sheet, []).Select(row => row[_columns[sheet].First()])];

    /// <summary>Whether a class reads this column.</summary>
    public bool Has(string sheet, string column) => _columns.GetValueOrDefault(sheet)?.Contains(column) == true;

    /// <summary>Fills one cell.</summary>
    /// <param name="sheet">A file with the sheet's name.</param>
    /// <param name="row">What stands in the first column.</param>
    public void Set(AuthoredValue sheet, AuthoredValue row, AuthoredValue column, AuthoredValue cell)
    {
        if (ColumnsOf(sheet) is not { } columns || new ColumnNames(columns) is var names && names.Find(column) is not { } name) return;
        names.Check(name, cell.Text, cell);
        string first = columns.First();
        var rows = _rows.GetValueOrDefault(sheet.FileName) ?? (_rows[sheet.FileName] = []);
        var filled = rows.Find(it => it[first] == row.Text);
        if (filled is null) rows.Add(filled = new() { [first] = row.Text });
        filled[name] = cell.Text;
    }

    ISheetColumns? ColumnsOf(AuthoredValue file)
    {
        if (!_columns.TryGetValue(file.FileName, out var columns)) file.Reject($"no class reads a sheet '{file.FileName}'{Suggestion.For(file.FileName, _columns.Keys)}");
        return columns;
    }

    void Read(AuthoredValue file)
    {
        if (ColumnsOf(file) is not { } columns) return;
        var names = new ColumnNames(columns);
        string first = columns.First();
        var rows = _rows[file.FileName] = [.. file.Items.Select(row => names.ReadRow(row))];
        foreach (var (key, row) in file.Entries)
        {
            names.Check(first, key.Text, key);
            rows.Add(new(names.ReadRow(row, FindRow)) { [first] = key.Text });
        }

        Dictionary<string, string>? FindRow(AuthoredValue like)
        {
            var found = rows.Find(row => row[first] == like.Text);
            if (found is null) like.Reject($"there is no row '{like.Text}' above");
            return found;
        }
    }
}
