namespace Corvalis.Brambleton;

/// <summary>Knows all levels and their order.</summary>
public static partial class LevelDataManager
{
    public const string k_DataResourceFileName = "Levels";
    public const string LevelData_LevelIndex = "LevelIndex";
    public const string LevelData_LevelPage = "LevelPage";

    /// <summary>Every level by its id.</summary>
    public static OrderedDictionary<string, LevelData> LevelData { get; private set; } = [];

    /// <summary>The numbered levels in their order, from 1.</summary>
    public static Dictionary<int, LevelIndexInfo> LevelIndexInfoDict { get; private set; } = [];

    /// <summary>The pages on which the player chooses a level, from 1.</summary>
    public static Dictionary<int, LevelPageData> LevelPageDataDict { get; private set; } = [];

    public static int MaxLevelIndex => LevelIndexInfoDict.Count;

    public static bool WasWon(string levelID) => LevelData.GetValueOrDefault(levelID) is { EverCompleted: true };

    /// <summary>What was won in one form is won in the other, too, and counts once.</summary>
    public static int GetNumLevelsWon() => LevelData.Values.Count(static level => level.EverCompleted && (level.LevelIndex < 1 || IsActive(level)));

    public static void LoadLevelData()
    {
        LevelManager.ReadSwitches();
        LoadSheet();
        ReTallyNumStarsEarned();
    }

    /// <summary>Reads everything anew, with the statistics of a save that has taken the place of the old one.</summary>
    public static void ReloadFromSave()
    {
        LevelData.Clear();
        LevelIndexInfoDict.Clear();
        LevelPageDataDict.Clear();
        LoadSheet();
        ReLoadFromSaveTallyNumStarsEarned();
    }

    static void LoadSheet()
    {
        foreach (var row in new ExcelTextDatabase(k_DataResourceFileName).Rows)
        {
            if (!row["Level ID"].HasValue) continue;
            var level = Brambleton.LevelData.Columns.Read(row);
            level.LoadSaveFileData();
            LevelData[level.LevelID] = level;
        }
        foreach (var level in LevelData.Values) level.PostLoadProcess();
        LoadOrder();
        LoadPages();
        SetLevelPageAndBtnIndexData();
        LocalDB.LevelDataLoadTime = (float)Clock.Uptime;
    }

    static void LoadOrder()
    {
        foreach (var row in new ExcelTextDatabase(LevelData_LevelIndex).Rows)
        {
            var ids = LevelIndexInfo.Columns.Read(row);
            if (ids.Level == "") continue;
            int index = LevelIndexInfoDict.Count + 1;
            LevelIndexInfoDict[index] = ids;
            foreach (string id in ids.All)
                if (LevelData.TryGetValue(id, out var level)) level.LevelIndex = index;
                else EngineLog.Error($"The order of levels names {id}, which there isn't.");
        }
    }

    static void LoadPages()
    {
        foreach (var row in new ExcelTextDatabase(LevelData_LevelPage).Rows)
            LevelPageDataDict[LevelPageDataDict.Count + 1] = LevelPageData.Columns.Read(row);
    }
}
