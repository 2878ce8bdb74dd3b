using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Tests;

public sealed partial class FeatureTests
{
    /// <summary>The core needs their answer at once.</summary>
    static readonly string[] Answers =
    [
        "BabyHomeKeeper", "Component_WindCarried", "DemonIslandFogDefinition", "EventObjectConfig", "Feast", "Offer", "OfferChest", "QVAlarmClockManager", "TouchGate",
        "WindLoot",
    ];

    /// <summary>From before features heard of moments. The list only gets shorter.</summary>
    static readonly string[] StillNamed =
    [
        "DemonIslandManager", "FirestoreSocialDataManager", "GuidePlayManager", "KeyholeGuide", "LeafActivityManager", "NewTutorTaskSystem",
    ];

    static readonly string[] Core = ["Core", "Board", "Objects", "Rules", "Creatures", "Levels", "Economy", "Save", "Hud", "Arriving"];

    [Fact]
    public void TheCoreNamesNoFeature()
    {
        string game = Path.Combine(FindRoot(), "src", "Game");
        var core = Core.SelectMany(folder => Read(game, folder)).ToList();
        var names = NamesIn(Read(game, "Features")).Except(NamesIn(core)) // parts of the core's own classes may lie in a feature's folder
            .Except(Answers).Except(StillNamed).ToHashSet();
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
