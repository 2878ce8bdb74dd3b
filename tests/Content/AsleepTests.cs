using System.Reflection;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Tests;

/// <summary>What the code can do, but no content asks for, would never happen. 'asleep.yaml' names what may sleep, and why.</summary>
public sealed partial class AsleepTests
{
    static readonly string Root = Path.Combine(Resources.Folder, "..");

    /// <summary>Stands before what the content or the code would have to say to wake something up.</summary>
    const string Unsaid = "Unsaid: ";

    /// <summary>Stands before what no test can find.</summary>
    const string Unseen = "Unseen: ";

    /// <summary>Kinds stand in several sheets, and what none of them has is missing everywhere.</summary>
    static readonly string[] Kinds = [.. MatchObjectDefinition.k_DataResourceFileNames, .. MonsterDefinition.k_DataResourceFileNames, .. EnemyDefinition.k_DataResourceFileNames];

    /// <summary>Others are read as one, too. It is all the same in which of them the rows stand.</summary>
    static readonly string[] Joined = [.. Kinds, .. MatchRecipe.k_ComboDataResourceFileNames, .. LootTable.k_DataResourceFileNames, .. LootListDefinition.k_DataResourceFileNames];

    static IEnumerable<string> Sheets => Directory.GetFiles(Path.Combine(Resources.Folder, "Data"), "*_encry").Select(static path => Path.GetFileName(path)[..^"_encry".Length]).Order();

    [Fact]
    public void NothingSleepsForWantOfContent()
    {
        var mistakes = new Mistakes();
        var file = AuthoredFile.Read(Path.Combine(Root, "content", "asleep.yaml"), mistakes)!;
        string[] allowed = [.. file.Entries.SelectMany(static reason => reason.Value.Items).Select(static it => it.Text)];
        string code = TextOf("src", "*.cs"), content = TextOf("content", "*.yaml");
        string all = $"{code}{content}{TextOf("tools/Content", "*.cs")}";
        var unsaid = allowed.Where(may => may.StartsWith(Unsaid) && !Regex.IsMatch(all, PatternOf(may[Unsaid.Length..])));
        string[] asleep =
        [
            .. EmptySheets(), .. Columns(), .. ColumnsOfOneSort(), .. Calls(), .. CategoriesAndComponents(code, content), .. Terms(code),
            .. unsaid, .. allowed.Where(static may => may.StartsWith(Unseen)),
        ];
        Assert.DoesNotContain(asleep, name => !allowed.Any(may => Fits(may, name)));
        Assert.DoesNotContain(allowed, may => !asleep.Any(name => Fits(may, name))); // it has woken up
    }

    static bool Fits(string pattern, string name) => AnyOf([pattern]).IsMatch(name);

    static Regex AnyOf(IEnumerable<string> patterns) => new($"^({string.Join('|', patterns.Select(PatternOf))})$");

    static string PatternOf(string words) => Regex.Escape(words).Replace("\\*", ".*");

    /// <summary>All that people have written in a folder, but for this list and what it says in each language.</summary>
    static string TextOf(string folder, string files) => string.Join('\n', Directory.EnumerateFiles(Path.Combine(Root, folder), files, SearchOption.AllDirectories)
        .Where(static it => !it.EndsWith("asleep.yaml") && !Made().IsMatch(it)).Select(File.ReadAllText));

    static IEnumerable<string> EmptySheets() => Sheets.Except(Joined).Where(static sheet => new ExcelTextDatabase(sheet).Rows.Count == 0);

    /// <summary>Those that only rows of one sort fill, though the sheet has others: goals for land, say. A row's sort is the first word of its name, and what has a name of its own is no sort.</summary>
    static IEnumerable<string> ColumnsOfOneSort() =>
        from sheet in Sheets.Except(Kinds)
        let table = new ExcelTextDatabase(sheet)
        let name = table.Headers[sheet == "Goals" ? 1 : 0]
        let sorts = table.Rows.GroupBy(row => Sort().Match(row[name].String).Value).ToArray()
        where sorts.Length > 1
        from column in table.Headers
        where sorts.Where(sort => sort.Any(row => row[column].HasValue)).Take(2).ToArray() is [var only] && only.Count() > 1
        select $"{sheet}: {column}, but for some";

    /// <summary>Those that no row fills, of all sheets that have rows.</summary>
    static IEnumerable<string> Columns() =>
        from sheet in Sheets
        let table = new ExcelTextDatabase(sheet)
        where table.Rows.Count > 0
        from column in table.Headers
        let isFilled = table.Rows.Any(row => row[column].HasValue)
        group isFilled by $"{(Kinds.Contains(sheet) ? "Kinds" : sheet)}: {column}" into column
        where !column.Contains(true)
        select column.Key;

    /// <summary>What a kind may call when it comes, goes or is tapped.</summary>
    static IEnumerable<string> Calls()
    {
        string[] columns = ["On Created: Custom Function", "On Destroyed: Custom Function", "Adjacent Tile Restored Callback", "On Tap: Custom Script"];
        var called = Cells(columns).ToHashSet();
        var hooks = typeof(CustomCalls).GetMethods(BindingFlags.Public | BindingFlags.Static).Where(static it => it.GetParameters() is [{ } thing, ..] && thing.ParameterType == typeof(DrawnObject));
        var taps = typeof(Component_OnTapBehavior).GetMethods(BindingFlags.Public | BindingFlags.Instance).Where(static it => it.Name.StartsWith("CustomCall_", StringComparison.Ordinal));
        return hooks.Concat(taps).Select(static it => it.Name).Distinct().Where(name => !called.Contains(name));
    }

    /// <summary>Those that the code knows, but no kind has.</summary>
    static IEnumerable<string> CategoriesAndComponents(string code, string content)
    {
        var categories = Cells("Categories").SelectMany(static cell => cell.Split(',')).ToHashSet();
        var asked = AskedCategory().Matches(code).Select(static it => it.Groups[1].Value).Distinct().Where(name => !categories.Contains(name));
        var words = Word().Matches(code).Select(static it => it.Value).CountBy(static it => it).ToDictionary();
        var components = typeof(DrawnObject).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract)
            .Select(static type => type.Name).Where(name => words.GetValueOrDefault(name) == 1 && !content.Contains(name));
        return asked.Concat(components);
    }

    /// <summary>Texts that nobody asks for: neither a sheet, nor another asset, nor the code, where a gap may be anything.</summary>
    static IEnumerable<string> Terms(string code)
    {
        var texts = Resources.Text(ScriptLocalization.ResourceOf(TextBook.English))!.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var sheets = Sheets.Select(static sheet => UEncryptionUtil.Decrypt(Resources.Bytes(ExcelTextDatabase.ResourcePath(sheet))!));
        var data = Directory.GetFiles(Path.Combine(Resources.Folder, "ORRINData")).Select(File.ReadAllText);
        var asked = sheets.Concat(data).Append(code).SelectMany(static it => Term().Matches(it)).Select(static it => it.Value).ToHashSet();
        var askedWithGaps = AnyOf(Literal().Matches(code).Select(static it => Gap().Replace(it.Groups[1].Value, "*")).Where(static it => Part().IsMatch(it)).Distinct());
        return texts.Select(static text => text.Split(" = ")[0]).Where(term => !asked.Contains(term) && !askedWithGaps.IsMatch(term));
    }

    static IEnumerable<string> Cells(params string[] columns) => from sheet in Kinds
                                                                let table = new ExcelTextDatabase(sheet)
                                                                from row in table.Rows
                                                                from column in columns
                                                                where table.Headers.Contains(column) && row[column].HasValue
                                                                select row[column].String;

    /// <summary>Folders in which nobody writes, and those of the languages.</summary>
    [GeneratedRegex(@"[/\\](node_modules|bin|obj|texts)[/\\]")]
    private static partial Regex Made();

    /// <summary>"Fog" of "Fog_X3".</summary>
    [GeneratedRegex(@"^[^_\d]*")]
    private static partial Regex Sort();

    [GeneratedRegex(@"\bCategoryID\.(\w+)")]
    private static partial Regex AskedCategory();

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Word();

    /// <summary>A cell, or whatever looks like a term.</summary>
    [GeneratedRegex(@"(?<=^d:)[^|\r\n]+|[\w/]+", RegexOptions.Multiline)]
    private static partial Regex Term();

    /// <summary>What stands in quotes, with whatever is in its gaps.</summary>
    [GeneratedRegex("""
        "((?:[^"\\{\n]|\{[^{}]*\})*)"
        """)]
    private static partial Regex Literal();

    [GeneratedRegex(@"\{[^{}]*\}")]
    private static partial Regex Gap();

    /// <summary>Enough of a term to know it by.</summary>
    [GeneratedRegex(@"[\w/]{3}")]
    private static partial Regex Part();
}
