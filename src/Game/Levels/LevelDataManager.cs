namespace Corvalis.Brambleton;

/// <summary>Knows all levels and their order.</summary>
public static partial class LevelDataManager
{
    /// <summary>Every level by its id.</summary>
    public static OrderedDictionary<string, LevelData> LevelData { get; private set; } = [];

    /// <summary>The numbered levels in their order, from 1.</summary>
    public static Dictionary<int, LevelIndexInfo> LevelIndexInfoDict { get; private set; } = [];
}
