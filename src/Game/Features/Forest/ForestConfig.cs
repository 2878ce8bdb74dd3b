namespace Corvalis.Brambleton;

/// <summary>What waits on each floor of the forest.</summary>
public static class ForestConfig
{
    static Dictionary<int, ForestLevelData>? s_floors;

    static Dictionary<int, ForestLevelData> Floors => s_floors ??= ForestLevelData.Columns.ReadAll(ForestLevelData.Sheet).ToDictionary(static floor => floor.index);

    /// <summary>Whoever asks next has the sheet read anew. Most days, nobody does.</summary>
    public static void LoadForestConfig() => s_floors = null;

    /// <summary>Null where the forest has no such floor.</summary>
    public static ForestLevelData? GetForestDataByIndex(int index) => Floors.GetValueOrDefault(index);

    /// <summary>Whether nobody can lose anything there: in the cottages and at the top.</summary>
    public static bool IsSafe(int floor) => floor == ForestRun.Top || GetForestDataByIndex(floor) is { IsSafeLevel: true };
}
