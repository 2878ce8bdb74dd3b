namespace Corvalis.Brambleton.Content;

/// <summary>What falls out of what: tables that are drawn from, and things that come together.</summary>
public sealed class LootBook
{
    const string Steps = "steps";
    const int MostEntries = 11, MostItems = 5;

    readonly ObjectBook _objects;
    readonly Dictionary<string, (string Item, int Percent)[]> _tables = [];

    /// <param name="files">Tables by name: what they give, in percent.</param>
    /// <param name="bundles">Lists by name: what is in them, and how many.</param>
    public LootBook(IEnumerable<AuthoredValue> files, AuthoredValue bundles, ObjectBook objects)
    {
        _objects = objects;
        foreach (var (name, table) in files.SelectMany(static file => file.Entries)) ReadTable(name, table);
        foreach (var (name, bundle) in bundles.Entries) ReadBundle(name, bundle);
    }

    /// <summary>Rows of the sheet of tables.</summary>
    public List<IReadOnlyDictionary<string, string>> Tables { get; } = [];

    /// <summary>Rows of the sheet of lists.</summary>
    public List<IReadOnlyDictionary<string, string>> Lists { get; } = [];

    /// <summary>Whether a table or an object has this name.</summary>
    public bool Knows(string name) => _tables.ContainsKey(name) || _objects.Find(name) is not null;

    public string Suggest(string name) => Suggestion.For(name, _tables.Keys.Concat(_objects.Entries.Select(static entry => entry.Template)));

    /// <summary>What a table gives, in percent.</summary>
    public IReadOnlyList<(string Item, int Percent)> SharesOf(string table) => _tables.GetValueOrDefault(table) ?? [];

    /// <summary>A table with several steps is a row of tables: in each next one, everything is a step further in its chain.</summary>
    void ReadTable(AuthoredValue name, AuthoredValue table)
    {
        var shares = table.Entries.Where(entry => entry.Key.Text != Steps).Select(entry => (entry.Key, Percent: Number(entry.Value))).ToList();
        int sum = shares.Sum(share => share.Percent);
        if (sum != 100) name.Reject($"what {name.Text} gives adds up to {sum} %, not to 100");
        if (shares.Count > MostEntries + 1) name.Reject($"{name.Text} gives {shares.Count} things; {MostEntries + 1} are the most");
        foreach (var (item, _) in shares)
            if (!Knows(item.Text)) item.Reject($"there is no object or table above with the name '{item.Text}'{Suggest(item.Text)}");

        int steps = table[Steps] is { } count ? Number(count) : 1;
        for (int step = 0; step < steps; step++)
        {
            string stepName = table[Steps] is null ? name.Text : $"{name.Text}_{step + 1}";
            _tables[stepName] = [.. shares.Select(share => (_objects.StepUp(share.Key.Text, step), share.Percent))];
            Tables.Add(MakeRow(stepName, _tables[stepName]));
        }
    }

    /// <summary>The game tries one thing after the other, so each gets its share of what is left by then. The last comes when no other does.</summary>
    static Dictionary<string, string> MakeRow(string name, (string Item, int Percent)[] shares)
    {
        var row = new Dictionary<string, string> { ["Loot Table Name"] = name, ["Default Item"] = shares.LastOrDefault().Item ?? "" };
        float left = 100;
        for (int i = 1; i < shares.Length; i++)
        {
            var (item, percent) = shares[i - 1];
            row[$"Item {i}"] = item;
            row[$"Chance {i}"] = $"{percent / left:0.#####}";
            left -= percent;
        }
        return row;
    }

    void ReadBundle(AuthoredValue name, AuthoredValue bundle)
    {
        var row = new Dictionary<string, string> { ["List ID"] = name.Text };
        int i = 0;
        foreach (var (item, count) in bundle.Entries)
        {
            if (_objects.Find(item.Text) is null) item.Reject($"there is no object '{item.Text}'{_objects.Suggest(item.Text)}");
            i++;
            (row[$"Item {i}"], row[$"Count {i}"]) = (item.Text, $"{Number(count)}");
        }
        if (i > MostItems) name.Reject($"{name.Text} has {i} kinds of things; {MostItems} are the most");
        Lists.Add(row);
    }

    static int Number(AuthoredValue value)
    {
        if (int.TryParse(value.Text, out int number)) return number;
        value.Reject($"'{value.Text}' is no whole number");
        return 0;
    }
}
