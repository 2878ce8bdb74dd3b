/*
 * Gathers facts from the board, the scene, the interface and the tasks into plain values, which
 * Objects, Land and State hand to Write to be turned into text. Nothing is kept between calls, so
 * an answer shows the moment of its call. Objects and Land give an empty list while there is no
 * board. PlayTargets finds things through CellOf too, so both agree on where a thing stands.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Tells whoever plays by a script how the game stands, in one line of JSON.</summary>
static class PlayReport
{
    static readonly JsonSerializerOptions Form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Whatever stands on the board.</summary>
    /// <param name="template">Only those of this kind; all, if it is empty.</param>
    public static string Objects(string template) => Write(Standing()
        .Where(it => template == "" || it.Definition.PrefabName == template)
        .Select(static it => (Object: it, Cell: CellOf(it)))
        .Select(static it => new { template = it.Object.Definition.PrefabName, x = it.Cell.X, y = it.Cell.Y, dead = it.Object.Dead }));

    /// <summary>The board's rows from the top: awake, asleep, in fog, or sea.</summary>
    public static string Land() => Write(!Board.Exists ? [] : Enumerable.Range(0, Board.Instance.m_heightInCells).Reverse().Select(RowOfLand));

    /// <summary>
    /// The property names become the JSON keys, so renaming one changes what a reader finds. A
    /// panel is named by what follows its last slash: "A/B/Shop" gives "Shop".
    /// </summary>
    public static string State() => Write(new
    {
        seconds = (int)Clock.RealTime,
        scene = Scenes.Loaded,
        level = Game.CurrentLevelID,
        paused = Game.IsSimulationPaused(),
        lesson = $"{UI_TutorManager.currentTutorStep}",
        panels = UIManager.GetAllShowingUI().Select(static panel => panel.prefabName.Split('/')[^1]),
        currencies = Enum.GetValues<CurrencyID>().Where(Currencies.IsCurrencyCaps).ToDictionary(static it => $"{it}", Currencies.GetCurrencyAmount),
        power = DrawnObject.TotalDragonPower,
        awake = $"{Monster.ActiveMonsters.Count} of {Monster.NumMonsters}",
        tasks = NewTutorTaskSystem.activeTasks.Select(static task => $"{task.LocalID} {task.TimesDoneSoFar}/{task.TimesToComplete}"),
        goals = Game.CurrentLevel?.Data.ActiveStarGoals.Select(static goal => new
        {
            id = goal.LocalID,
            text = goal.Text,
            done = goal.TimesDoneSoFar,
            needed = goal.TimesToComplete,
            completed = goal.m_completed,
        }) ?? [],
    });

    static string RowOfLand(int y) => string.Concat(Enumerable.Range(0, Board.Instance.m_widthInCells).Select(x => SignOf(x, y)));

    /// <summary>
    /// Fog is asked about only where GetCell gives no cell; a cell that exists shows by its Dead
    /// flag alone.
    /// </summary>
    static char SignOf(int x, int y) => Board.Instance.GetCell(x, y) switch
    {
        null => Board.Instance.m_fogMap.FoggedAt(x, y) ? '?' : ' ',
        { Dead: true } => ':',
        _ => '.',
    };

    static string Write<T>(T report) => JsonSerializer.Serialize(report, Form);

    /// <summary>What flies stands on no cell, but over one.</summary>
    static IEnumerable<DrawnObject> Standing() => Board.Exists
        ? Board.Instance.AllCells.Select(static cell => cell.Occupant).OfType<DrawnObject>()
            .Concat(DrawnObject.GetAllDrawnObjects()).Distinct().Where(static it => it && !it.IsIcon && !it.InFog)
        : [];

    public static (int X, int Y) CellOf(DrawnObject it)
    {
        // However many cells a block covers, its lower left one stands for it.
        if (it.m_metaCell is { } block) return (block.m_xCellIndexLowerLeft, block.m_yCellIndexLowerLeft);
        // Floor, not a bare cast: -0.3 has to give -1, where a cast gives 0.
        var grid = Board.MapWorldToGrid(it.Position2D);
        return ((int)MathF.Floor(grid.X), (int)MathF.Floor(grid.Y));
    }
}
