/*
 * Holds the sheet rows of the daily tasks and the large chests, with the lookups that
 * OldDailyChestTask draws on. The load methods fill static collections, and they have to run
 * before a saved list is restored or a task is drawn; OldDailyChestTask.Initialize keeps that
 * order. Tasks are then found by ID, or drawn at random from a chain by the player's stars, while
 * chests are found by their times value.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton.Activity;

/// <summary>A task of the first daily list. Each chain offers one at a time, as long as the player has stars that fit.</summary>
[Sheet("Quest")]
public sealed class OldDailyTaskData
{
    /// <summary>
    /// Count is raised to at least 1, so that progress can be divided by it. A maxstar of 0 or less
    /// becomes int.MaxValue, which leaves the row without an upper limit.
    /// </summary>
    public static readonly SheetColumns<OldDailyTaskData> Columns = new()
    {
        { "Goal ID", d => ref d.GoalID, Required },
        { "Chain", (d, cell) => d.ChainID = cell.Enum<TaskChainID>(), Filled },
        { "Key - Text", d => ref d.m_locKey_text, Required },
        { "Objective Type", (d, cell) => d.GoalType = cell.Enum<GameActionTypeID>(), Filled },
        { "Object Target Prefab Name", d => ref d.PrefabName, Required },
        { "Object Target Category", (d, cell) => d.TargetCategory = cell.Enum<CategoryID>(), Filled },
        { "Icon Prefab", d => ref d.IconPrefabName, Required },
        { "Count", (d, cell) => d.TimesToComplete = Math.Max(1, cell.Int32), Filled },
        { "minstar", d => ref d.minStar },
        { "maxstar", (d, cell) => d.maxStar = cell.Int32 > 0 ? cell.Int32 : int.MaxValue, Filled },
        { "score", d => ref d.addScore },
        { "reward", (d, cell) => d.rewardList = ReadReward(cell.String), Filled },
    };

    /// <summary>
    /// Saved as the taskID of a running task: if it is renamed in the sheet, InitFromSaveData drops
    /// that task.
    /// </summary>
    public string GoalID = "";
    public TaskChainID ChainID;
    public string m_locKey_text = "";
    public GameActionTypeID GoalType;
    public string PrefabName = "";
    public CategoryID TargetCategory;
    public string IconPrefabName = "";
    public int TimesToComplete = 1;
    public int minStar;
    public int maxStar = int.MaxValue;

    /// <summary>Points towards the large chest.</summary>
    public int addScore;

    /// <summary>One of them is drawn for each task.</summary>
    public Dictionary<CurrencyID, int> rewardList = [];

    public static Dictionary<string, OldDailyTaskData> GoalIDDict { get; private set; } = [];

    public string Text => new Goal { m_locKey_text = m_locKey_text, PrefabName = PrefabName, TimesToComplete = TimesToComplete }.Text;

    public Deed Deed => new(GoalType, PrefabName, TargetCategory);

    /// <summary>
    /// Two rows with the same Goal ID make ToDictionary throw.
    /// </summary>
    public static void LoadTaskData() => GoalIDDict = Columns.ReadAll("Quest").ToDictionary(static row => row.GoalID);

    /// <returns>Null where nothing fits.</returns>
    public static OldDailyTaskData? GetRandomGoalByChainID(TaskChainID chain, int stars) =>
        Globals.RandomElement([.. GoalIDDict.Values.Where(row => row.ChainID == chain && row.minStar <= stars && stars <= row.maxStar)]);

    /// <returns>None where there is no reward.</returns>
    public CurrencyID RandomReward() => Globals.RandomElement([.. rewardList.Keys]);

    /// <summary>
    /// Splits by semicolon, then by comma: "gold,50;gem,2" gives 50 Emblems and 2 Premium. A
    /// currency that is repeated keeps its last count.
    /// </summary>
    static Dictionary<CurrencyID, int> ReadReward(string text)
    {
        Dictionary<CurrencyID, int> rewards = [];
        foreach (string part in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = part.Split(',');
            int count = UExt.Int32(words.ElementAtOrDefault(1));
            // Comes before the words are compared, so a part without a positive count is dropped
            // with no error, even if its word is unknown.
            if (count <= 0) continue;
            if (words[0] == "gold") rewards[CurrencyID.Emblems] = count;
            else if (words[0] == "gem") rewards[CurrencyID.Premium] = count;
            else if (words[0] != "stone") EngineLog.Error($"LoadExcelRowData Error! data:{text}");
        }
        return rewards;
    }
}

/// <summary>One of the large chests, and the points that it wants.</summary>
[Sheet("QuestChest")]
public sealed class OldDailyChestData
{
    public static readonly SheetColumns<OldDailyChestData> Columns = new()
    {
        { "times", d => ref d.times, Required },
        { "score", d => ref d.conditionScore, Required },
        { "chest", d => ref d.chestName, Required },
    };

    /// <summary>
    /// Saved as chestIndex. It is a value to search for, not a position in All.
    /// </summary>
    public int times;
    public int conditionScore;
    public string chestName = "";

    /// <summary>In the order in which they come.</summary>
    public static List<OldDailyChestData> All { get; private set; } = [];

    /// <summary>
    /// Sorted because GetDataByNextTimes takes the first greater value: with rows 1, 2 and 5, 5
    /// follows 2, and 1 follows 5.
    /// </summary>
    public static void LoadChestData() => All = [.. Columns.ReadAll("QuestChest").OrderBy(static row => row.times)];

    public static OldDailyChestData? GetDataByTimes(int times) => All.Find(row => row.times == times);

    /// <summary>After the last one comes the first again.</summary>
    public static OldDailyChestData? GetDataByNextTimes(int times) => All.Find(row => row.times > times) ?? All.FirstOrDefault();
}

/// <summary>
/// NextTask tries the chains in this order and takes the first one that is not in the list and has
/// a fitting row.
/// </summary>
public enum TaskChainID
{
    NONE, A, B, C, D, E, F,
}
