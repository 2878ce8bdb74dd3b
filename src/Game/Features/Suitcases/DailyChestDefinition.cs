using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>Which box stands on the doorstep, one day after the other. After the last comes the first again.</summary>
[Sheet("DailyChests")]
public sealed class DailyChestDefinition
{
    public static readonly SheetColumns<DailyChestDefinition> Columns = new()
    {
        { "Step", d => ref d.Step, Required },
        { "Chest ID", d => ref d.ChestId, Required },
    };

    static List<DailyChestDefinition> _all = [];

    public int Step;
    public string ChestId = "";

    public static void LoadDailyChestDefinitions() =>
        _all = [.. new ExcelTextDatabase("DailyChests").Rows.Where(static row => row["Step"].HasValue).Select(Columns.Read)];

    /// <param name="n">How many the player has had.</param>
    /// <returns>Null when there are none at all.</returns>
    public static DailyChestDefinition? GetChestDefinitionAfterDays(int n) => _all.Count == 0 ? null : _all[n % _all.Count];
}
