namespace Corvalis.Brambleton;

/// <summary>What waits on each floor of the forest.</summary>
public static class ForestConfig
{
    static Dictionary<int, ForestLevelData>? s_floors;

    static Dictionary<int, ForestLevelData> Floors => s_floors ??= Load();

    /// <summary>Whoever asks next has the sheet read anew. Most days, nobody does.</summary>
    public static void LoadForestConfig() => s_floors = null;

    /// <summary>Null where the forest has no such floor.</summary>
    public static ForestLevelData? GetForestDataByIndex(int index) => Floors.GetValueOrDefault(index);

    /// <summary>Whether nobody can lose anything there: in the cottages and at the top.</summary>
    public static bool IsSafe(int floor) => floor == ForestRun.Top || GetForestDataByIndex(floor) is { IsSafeLevel: true };

    /// <summary>Each cottage promises the best of a rare kind. They take turns.</summary>
    static Dictionary<int, ForestLevelData> Load()
    {
        var floors = ForestLevelData.Columns.ReadAll(ForestLevelData.Sheet).ToDictionary(static floor => floor.index);
        foreach (var cottage in floors.Values.Where(static floor => floor.IsSafeLevel))
        {
            var loots = cottage.rewardLootList;
            loots[^(1 + cottage.index / ForestGoalItem.Floors % (loots.Length - 1))].isPromised = true;
        }
        return floors;
    }
}
