using System.Reflection;

namespace Corvalis.Brambleton.Content;

/// <summary>The sheets that features declare by <see cref="SheetAttribute"/>. One without a file is written without rows.</summary>
public sealed class SheetBook
{
    readonly SortedDictionary<string, ISheetColumns> _columns = new(StringComparer.Ordinal);
    readonly Dictionary<string, List<Dictionary<string, string>>> _rows = [];

    /// <param name="files">Each is a list of rows, or a map whose keys stand in the first column.</param>
    public SheetBook(IEnumerable<AuthoredValue> files)
    {
        foreach (var type in typeof(SheetAttribute).Assembly.GetTypes())
            foreach (var sheet in type.GetCustomAttributes<SheetAttribute>())
                _columns[sheet.Name] = (ISheetColumns)type.GetField("Columns", BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)!.GetValue(null)!;
        foreach (var file in files) Read(file);
    }

    public IEnumerable<(string Sheet, IEnumerable<string> Columns, IEnumerable<IReadOnlyDictionary<string, string>> Rows)> All =>
        _columns.Select(sheet => (sheet.Key, (IEnumerable<string>)sheet.Value, (IEnumerable<IReadOnlyDictionary<string, string>>)_rows.GetValueOrDefault(sheet.Key, [])));

    void Read(AuthoredValue file)
    {
        if (!_columns.TryGetValue(file.FileName, out var columns))
        {
            file.Reject($"no class reads a sheet '{file.FileName}'{Suggestion.For(file.FileName, _columns.Keys)}");
            return;
        }
        var names = new ColumnNames(columns);
        string first = columns.First();
        _rows[file.FileName] = [.. file.Items.Select(names.ReadRow), .. file.Entries.Select(ReadNamed)];

        Dictionary<string, string> ReadNamed((AuthoredValue Key, AuthoredValue Value) entry)
        {
            names.Check(first, entry.Key.Text, entry.Key);
            return new(names.ReadRow(entry.Value)) { [first] = entry.Key.Text };
        }
    }
}
