using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Tests;

public sealed partial class FeatureTests
{
    /// <summary>What the core still names. Nobody adds to it.</summary>
    static readonly string[] Unsettled =
    [
        "Alarms", "Birthday", "Book", "EggBank", "Events", "Forest", "Friends", "Gifts", "GlassCases", "Island", "Leaves", "Lessons", "LiveEvents", "Newcomers",
        "Nursery", "Offers", "Shop", "Suitcases", "Wardrobe", "Wind",
    ];

    static readonly string[] Core = ["Core", "Board", "Objects", "Rules", "Creatures", "Levels", "Economy", "Save", "Hud", "Arriving"];

    [Fact]
    public void TheCoreNamesNoSettledFeature()
    {
        string game = Path.Combine(FindRoot(), "src", "Game");
        var core = Core.SelectMany(folder => Read(game, folder)).ToList();
        var settled = Directory.EnumerateDirectories(Path.Combine(game, "Features")).Where(static folder => !Unsettled.Contains(Path.GetFileName(folder)));
        var names = settled.SelectMany(folder => NamesIn(Read(game, folder))).Except(NamesIn(core)).ToHashSet(); // parts of the core's own classes may lie in a feature's folder
        var named = from file in core
                    from Match word in Word().Matches(file.Text)
                    where names.Contains(word.Value)
                    select $"{file.Name} names {word.Value}";
        Assert.Empty(named);
    }

    static IEnumerable<(string Name, string Text)> Read(string game, string folder) =>
        Directory.EnumerateFiles(Path.Combine(game, folder), "*.cs", SearchOption.AllDirectories).Select(static file => (Path.GetFileName(file), File.ReadAllText(file)));

    static IEnumerable<string> NamesIn(IEnumerable<(string Name, string Text)> files) =>
        files.SelectMany(static file => Declared().Matches(file.Text)).Select(static it => it.Groups[1].Value);

    static string FindRoot()
    {
        string? folder = AppContext.BaseDirectory;
        while (folder is not null && !File.Exists(Path.Combine(folder, "Brambleton.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException();
    }

    [GeneratedRegex(@"^public (?:static |sealed |abstract |partial )*(?:class|record|enum) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    /// <summary>Whose member is used, or what is made. Keys and texts may have the same words.</summary>
    [GeneratedRegex(@"(?<![\w.""])\w+(?=[.(])")]
    private static partial Regex Word();
}
