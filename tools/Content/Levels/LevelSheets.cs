using System.Globalization;

namespace Corvalis.Brambleton.Content;

/// <summary>The sheets that the levels fill: what is known of each, their order, and the pages on which the player chooses one.
/// A numbered level gives suitcases and the stars of its page, has a B form, which differs only in its name, and may have a challenge.</summary>
sealed class LevelSheets(IReadOnlyList<LevelMap> levels)
{
    const string Page = "ChooseLevelPage_1";
    const int PageWidth = 1500, LevelsOnAPage = 8;

    /// <summary>Before, newcomers have enough to look at.</summary>
    const int FirstWithStars = 4;

    const string B = "B", Challenge = "_Challenge", Star = "Goal Reward Prefab";

    /// <summary>They follow each other as their files do; each opens the next.</summary>
    readonly List<LevelMap> _numbered = [.. levels.Where(static level => level.IsNumbered)];

    /// <summary>Every map by the name of its resource.</summary>
    public IEnumerable<(string Name, LevelMap Level)> Maps => levels.SelectMany(FormsOf, static (level, form) => (level.Id + form, level));

    public IEnumerable<Dictionary<string, string>> Goals =>
        levels.SelectMany(FormsOf, static (level, form) => level.Goals.Select(goal => new Dictionary<string, string>(goal) { ["Level ID"] = level.Id + form })).SelectMany(static rows => rows);

    public IEnumerable<Dictionary<string, string>> Levels
    {
        get
        {
            foreach (var level in levels)
                foreach (string form in FormsOf(level))
                {
                    yield return RowOf(level, level.Id + form, form, level.Cells);
                    if (level.Challenge is { } challenge) yield return RowOf(level, level.Id + form + Challenge, form, level.Cells.Concat(challenge));
                }
        }
    }

    public IEnumerable<Dictionary<string, string>> Order => _numbered.Select(static level => new Dictionary<string, string>
    {
        ["Level ID"] = level.Id,
        ["Level ID_B"] = level.Id + B,
        ["Challenge Level ID"] = level.Challenge is null ? "" : level.Id + Challenge,
        ["Challenge Level ID_B"] = level.Challenge is null ? "" : level.Id + B + Challenge,
    });

    /// <summary>After the last level there is always room for one that is still to come.</summary>
    public IEnumerable<Dictionary<string, string>> Pages => Enumerable.Repeat(new Dictionary<string, string>
    {
        ["Level Page Prefab"] = Page,
        ["Page Pixel Size"] = $"{PageWidth}",
        ["Level Capacity"] = $"{LevelsOnAPage}",
    }, _numbered.Count / LevelsOnAPage + 1);

    /// <summary>Finds pages that want a star of their own and have none yet.</summary>
    public void CheckStars(ObjectBook objects)
    {
        foreach (var level in _numbered)
            if (RowOf(level, level.Id, "", level.Cells).GetValueOrDefault(Star) is { } star && objects.Find(star) is null)
                level.Source.Reject($"the goals on this page of the hill bring '{star}', which there isn't; another one can stand in 'about', as its 'goal reward prefab'");
    }

    static string[] FormsOf(LevelMap level) => level.IsNumbered ? ["", B] : [""];

    /// <param name="cells">The later of two with one name counts.</param>
    Dictionary<string, string> RowOf(LevelMap level, string id, string form, IEnumerable<KeyValuePair<string, string>> cells)
    {
        var row = new Dictionary<string, string>();
        int place = _numbered.IndexOf(level);
        if (level.IsNumbered) row["Timed Chest Prefix"] = "Suitcase_";
        if (place >= FirstWithStars) row[Star] = $"Fallen_Star_{place / LevelsOnAPage + 1}";
        foreach (var (column, cell) in cells) row[column] = cell;
        if (IsWonByWaking(level, row)) row["Level Completion: Asleep"] = "x";
        (row["Level ID"], row["Key - Banner"]) = (id, level.BannerKey);
        int next = place + 1;
        row["LevelUnlocks"] = next > 0 && next < _numbered.Count ? _numbered[next].Id + form : "";
        return row;
    }

    /// <summary>Whether all that is wanted lies there from the start.</summary>
    static bool IsWonByWaking(LevelMap level, Dictionary<string, string> row) =>
        row.GetValueOrDefault("Level Completion: Prefab Needed") is { } wanted
        && level.Objects.Count(thing => thing == wanted) >= int.Parse(row.GetValueOrDefault("Level Completion: Prefab Count", "1"), CultureInfo.InvariantCulture);
}
