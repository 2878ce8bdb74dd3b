using System.Text.Json;

namespace Corvalis.Brambleton.Content;

/// <summary>Says whose work is in the game, and on what terms. The texts of the licences come from an npm package.</summary>
public sealed class Credits
{
    readonly IReadOnlyList<(AuthoredValue Heading, AuthoredValue Works)> _sections;
    readonly string _licenceFolder;

    public Credits(AuthoredValue authored, string licenceFolder)
    {
        (_sections, _licenceFolder) = ([.. authored.Entries], licenceFolder);
        foreach (var terms in Terms)
            if (!File.Exists(FileOf(LicenceOf(terms)))) terms.Reject($"there is no licence '{LicenceOf(terms)}'");
    }

    IEnumerable<AuthoredValue> Terms => _sections.SelectMany(section => section.Works.Entries).Select(work => work.Value);

    /// <summary>Paragraphs; those that begin with a # are headings.</summary>
    public string Write() => string.Join('\n', _sections.SelectMany(WriteSection).Concat(Terms.Select(LicenceOf).Distinct().SelectMany(WriteLicence)));

    static IEnumerable<string> WriteSection((AuthoredValue Heading, AuthoredValue Works) section) =>
        section.Works.Entries.Select(work => $"{work.Key.Text}: {work.Value.Text}").Prepend($"# {section.Heading.Text}");

    static string LicenceOf(AuthoredValue terms) => terms.Text.Split(',')[0];

    string FileOf(string licence) => Path.Combine(_licenceFolder, licence + ".json");

    /// <summary>The game breaks the lines itself. What has blanks to fill in, or follows the terms, is meant for authors.</summary>
    IEnumerable<string> WriteLicence(string name)
    {
        using var licence = JsonDocument.Parse(File.ReadAllText(FileOf(name)));
        string title = licence.RootElement.GetProperty("name").GetString()!;
        string text = licence.RootElement.GetProperty("licenseText").GetString()!;
        var paragraphs = text.Replace("\r", "").Split("\n\n", StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return paragraphs
            .TakeWhile(static paragraph => !paragraph.StartsWith("END OF TERMS"))
            .Where(paragraph => paragraph != title && !paragraph.Contains("<year>"))
            .Select(static paragraph => string.Join(' ', paragraph.Split('\n', StringSplitOptions.TrimEntries)))
            .Prepend($"# {title}");
    }
}
