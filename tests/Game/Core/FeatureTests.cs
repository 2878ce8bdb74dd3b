using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Tests;

public sealed partial class FeatureTests
{
    /// <summary>The only ones that the core may name, and why.</summary>
    static readonly Dictionary<string, string> Answers = new()
    {
        ["BabyHomeKeeper"] = "whether there is a way to the wardrobe on the HUD",
        ["BattlePassActivity"] = "whether jars and baskets hold more for the player",
        ["BookGuide"] = "whether the book has a page for what is being described",
        ["Component_WindCarried"] = "whether the wind carries a thing just now, which isn't saved then",
        ["DemonIslandFogDefinition"] = "which fog is the island's, and what lifts it",
        ["TouchGate"] = "what the running lesson lets the player touch",
        ["WindLoot"] = "the columns that the wind has in the table of levels",
        ["Offer"] = "methods of the core are called like that, too",
        ["OfferChest"] = "methods of the core are called like that, too",
    };

    static readonly string[] Core = ["Core", "Board", "Objects", "Rules", "Creatures", "Levels", "Economy", "Save", "Hud", "Arriving", "Taps", "Adverts", "Audio", "Foundation", "Localization", "Ui", "Money", "Look", "Platform", "Debugging"];

    [Fact]
    public void TheCoreNamesNoFeature()
    {
        var core = CoreFiles.ToList();
        var names = NamesIn(Read("Features")).Except(NamesIn(core)) // parts of the core's own classes may lie in a feature's folder
            .Except(Answers.Keys).ToHashSet();
        var named = from file in core
                    from Match word in Word().Matches(file.Text)
                    where names.Contains(word.Value)
                    select $"{file.Name} names {word.Value}";
        Assert.Empty(named);
    }

    /// <summary>When a lesson begins stands in its own YAML. The core tells what has happened, and asks what is due.</summary>
    [Fact]
    public void TheCoreBeginsNoLesson() => Assert.Empty(CoreFiles.Where(static file => file.Text.Contains("RunTutorWith")).Select(static file => file.Name));

    /// <summary>The gallery names what it opens, which is every panel of every feature.</summary>
    static IEnumerable<(string Name, string Text)> CoreFiles => Core.SelectMany(Read).Where(static file => !file.Name.EndsWith("Gallery.cs", StringComparison.Ordinal));

    static IEnumerable<(string Name, string Text)> Read(string folder) =>
        Directory.EnumerateFiles(Path.Combine(FindRoot(), "src", "Game", folder), "*.cs", SearchOption.AllDirectories).Select(static file => (Path.GetFileName(file), File.ReadAllText(file)));

    static IEnumerable<string> NamesIn(IEnumerable<(string Name, string Text)> files) =>
        files.SelectMany(static file => Declared().Matches(file.Text)).Select(static it => it.Groups[1].Value);

    static string FindRoot()
    {
        string? folder = AppContext.BaseDirectory;
        while (folder is not null && !File.Exists(Path.Combine(folder, "Brambleton.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException();
    }

    [GeneratedRegex(@"^(?:public )?(?:static |sealed |abstract |partial )*(?:class|record|enum) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declared();

    /// <summary>Whose member is used, or what is made. Keys and texts may have the same words.</summary>
    [GeneratedRegex(@"(?<![\w.""])\w+(?=[.(])")]
    private static partial Regex Word();
}
