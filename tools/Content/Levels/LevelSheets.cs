namespace Corvalis.Brambleton.Content;

/// <summary>The sheets that the levels fill: what is known of each, their order, and the pages on which the player chooses one.</summary>
sealed class LevelSheets(IReadOnlyList<LevelMap> levels)
{
    const string Unlocks = "LevelUnlocks";
    const string OnlyPage = "ChooseLevelPage_1";
    const int PageWidth = 1500;

    /// <summary>Numbered levels follow each other as their files do; each opens the next.</summary>
    readonly List<LevelMap> _numbered = [.. levels.Where(level => !level.Cells.ContainsKey("Is a Home Area"))];

    public IEnumerable<Dictionary<string, string>> Levels => levels.Select(level => new Dictionary<string, string>(level.Cells)
    {
        ["Level ID"] = level.Id,
        ["Key - Banner"] = level.BannerKey,
        [Unlocks] = NextOf(level),
    });

    public IEnumerable<Dictionary<string, string>> Order => _numbered.Select(level => new Dictionary<string, string> { ["Level ID"] = level.Id });

    public IEnumerable<Dictionary<string, string>> Pages =>
    [
        new()
        {
            ["Level Page Prefab"] = OnlyPage,
            ["Page Pixel Size"] = $"{PageWidth}",
            ["Level Capacity"] = $"{_numbered.Count + 1}",
        },
    ];

    string NextOf(LevelMap level)
    {
        int next = _numbered.IndexOf(level) + 1;
        return next > 0 && next < _numbered.Count ? _numbered[next].Id : "";
    }
}
