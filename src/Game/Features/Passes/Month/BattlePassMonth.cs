namespace Corvalis.Brambleton;

/// <summary>Who a month's pass is about. Other sheets name him by the columns of this one.</summary>
[Sheet(Sheet)]
public sealed class BattlePassMonth
{
    const string Sheet = "BattlePassPrefabs_IndexTable";
    const string Icon = "BattlePass_Icon", Osso = "BattlePass_ElfOsso";

    public static readonly SheetColumns<BattlePassMonth> Columns = Declare(
        "BattlePass_Elf_0", "BattlePass_Elf_1", "BattlePass_Elf_2", "BattlePass_Elf_3", "BattlePass_Elf_4", "BattlePass_Elf_Nest", Icon, Osso);

    /// <summary>January comes first.</summary>
    static List<BattlePassMonth> s_months = [];

    readonly Dictionary<string, string> _names = [];

    public static void Load() => s_months = [.. Columns.ReadAll(Sheet)];

    /// <returns>Null where the month has nothing of this name.</returns>
    public static string? GetCustomReward(int month, string name)
    {
        var found = s_months.ElementAtOrDefault(month - 1)?._names.GetValueOrDefault(name);
        if (found is null) EngineLog.Error($"The pass of month {month} has no {name}.");
        return found;
    }

    /// <summary>The picture of the season.</summary>
    public static string? GetCustomIcon(int month) => GetCustomReward(month, Icon);

    /// <summary>Whom the season is about.</summary>
    public static string? GetCustomOsso(int month) => GetCustomReward(month, Osso);

    static SheetColumns<BattlePassMonth> Declare(params ReadOnlySpan<string> names)
    {
        var columns = new SheetColumns<BattlePassMonth>();
        foreach (string name in names) columns.Add(name, (month, cell) => month._names[name] = cell.String, Presence.Required);
        return columns;
    }
}
