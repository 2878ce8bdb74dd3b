namespace Corvalis.Brambleton.Content;

/// <summary>Things, levels and tables that many rows have in common. Each pattern is filled in with the words of each row.</summary>
/// <param name="name">The row's own name among its words: patterns have it in braces.</param>
/// <param name="folder">It has a folder for each kind of pattern.</param>
public sealed class PatternBook(string name, string folder, IReadOnlyList<IReadOnlyDictionary<string, string>> rows, Mistakes mistakes)
{
    readonly string _gap = $"{{{name}}}";

    /// <summary>English words that names are made of, by the terms under which other languages have theirs.</summary>
    public IEnumerable<KeyValuePair<string, string>> Texts => rows.SelectMany(
        static words => words.Where(static word => word.Key.Contains('/')), (words, word) => KeyValuePair.Create(word.Key.Replace(_gap, words[name]), word.Value));

    /// <summary>The patterns of one kind, filled in.</summary>
    public IEnumerable<AuthoredValue> All(string kind)
    {
        var patterns = AuthoredFile.ReadAll(Path.Combine(folder, kind), mistakes).ToList();
        return rows.SelectMany(words => patterns.Select(pattern => pattern.With(words)));
    }

    /// <summary>An entry that is a pattern stands for one of each row.</summary>
    public IEnumerable<(AuthoredValue Key, AuthoredValue Value)> Multiply((AuthoredValue Key, AuthoredValue Value) entry) =>
        entry.Key.Text.Contains(_gap) ? rows.Select(words => (entry.Key.With(words), entry.Value.With(words))) : [entry];

    /// <summary>Sheets in which each row has a column of its own, as far as they know it, or a row.</summary>
    public void FillSheets(SheetBook sheets)
    {
        foreach (var sheet in AuthoredFile.ReadAll(Path.Combine(folder, "sheets"), mistakes))
            foreach (var words in rows)
                foreach (var (pattern, cells) in sheet.Entries)
                {
                    var column = pattern.With(words);
                    if (column.Text != pattern.Text && !sheets.Has(sheet.FileName, column.Text)) continue;
                    foreach (var (row, cell) in cells.Entries) sheets.Set(sheet, row.With(words), column, cell.With(words));
                }
    }
}
