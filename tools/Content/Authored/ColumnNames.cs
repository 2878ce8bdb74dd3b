namespace Corvalis.Brambleton.Content;

/// <summary>Finds the columns of a sheet by names as authors write them.</summary>
/// <param name="sheets">Several, where authors needn't know which of them a column belongs to.</param>
sealed class ColumnNames(params ISheetColumns[] sheets)
{
    readonly Dictionary<string, string> _columns = sheets.SelectMany(static columns => columns).Distinct().ToDictionary(Suggestion.Plain);

    public string? Find(AuthoredValue name)
    {
        if (_columns.TryGetValue(Suggestion.Plain(name.Text), out var column)) return column;
        name.Reject($"there is no column '{name.Text}'{Suggestion.For(name.Text, _columns.Values)}");
        return null;
    }

    /// <summary>Lets the game itself read the cell, and passes on what it says.</summary>
    public void Check(string column, string text, AuthoredValue source)
    {
        EngineLog.Written += Reject;
        Array.Find(sheets, columns => columns.Contains(column))!.Try(new ExcelCell(text, column));
        EngineLog.Written -= Reject;

        void Reject(LogLine line) => source.Reject(string.Join(' ', line.Text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)));
    }

    /// <summary>The filled cells of a row.</summary>
    /// <param name="other">A row that is "like" another one takes its cells over from it.</param>
    public Dictionary<string, string> ReadRow(AuthoredValue? row, Func<AuthoredValue, Dictionary<string, string>?>? other = null)
    {
        var cells = new Dictionary<string, string>(other is not null && row?["like"] is { } like ? other(like) ?? [] : []);
        foreach (var (key, value) in row?.Entries ?? [])
        {
            if (other is not null && key.Text == "like" || Find(key) is not { } column) continue;
            Check(column, value.Text, value);
            cells[column] = value.Text;
        }
        return cells;
    }
}
