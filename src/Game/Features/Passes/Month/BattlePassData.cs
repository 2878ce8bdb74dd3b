namespace Corvalis.Brambleton;

/// <summary>A level of the pass of the month: what is to do for it, and what it pays.</summary>
[Sheet(Sheet)]
public sealed class BattlePassData
{
    public const int LEVEL_MAX = 30, VIP_LEVEL_MAX = 12;

    const string Sheet = "BattlePassNew";

    public static readonly SheetColumns<BattlePassData> Columns = Declare();

    static Dictionary<int, BattlePassData> dataConfig = [];

    readonly PaidCell[] _paid = [.. Enumerable.Range(0, VIP_LEVEL_MAX).Select(static _ => new PaidCell())];

    /// <summary>A paid column that says nothing pays what the one before it pays, and so many more.</summary>
    int _more;

    string _free = "";
    int _freeCount;

    public int level;
    public GameActionTypeID levelTaskType;
    public int levelTimesToComplete;
    public string levelTasklocKeyText = "";

    /// <summary>A thing that looks like what counts.</summary>
    public string IconPrefab = "";

    /// <summary>None for what isn't done to things, as waking land.</summary>
    public CategoryID TargetCategory;

    public RewardItem normalRewardMonthly { get; private set; } = null!;

    /// <summary>One for each VIP level.</summary>
    public RewardItem[] payRewardMonthly { get; } = new RewardItem[VIP_LEVEL_MAX];

    /// <summary>Where a VIP level pays better than the one before.</summary>
    public bool[] payRewardUpdateTip { get; } = new bool[VIP_LEVEL_MAX];

    /// <param name="month">Whose creatures can be won.</param>
    public static void Load(int month)
    {
        dataConfig = Columns.ReadAll(Sheet).ToDictionary(static row => row.level);
        foreach (var row in dataConfig.Values) row.Fill(month);
    }

    /// <returns>Null behind the last level.</returns>
    public static BattlePassData? GetData(int level) => dataConfig.GetValueOrDefault(level);

    void Fill(int month)
    {
        normalRewardMonthly = new(_free, _freeCount, RewardFromType.BigBattlePass);
        var (name, count) = ("", 0);
        for (int i = 0; i < VIP_LEVEL_MAX; i++)
        {
            var cell = _paid[i];
            if (cell.Name == "") count += _more;
            else (name, count) = (cell.IsCustom ? BattlePassMonth.GetCustomReward(month, cell.Name) ?? "" : cell.Name, cell.Count);
            payRewardMonthly[i] = new(name, count, RewardFromType.BigBattlePass);
            payRewardUpdateTip[i] = cell.IsBetter || (cell.Name == "" && _more > 0);
        }
    }

    static SheetColumns<BattlePassData> Declare()
    {
        var columns = new SheetColumns<BattlePassData>
        {
            { "Level", static row => ref row.level, Presence.Required },
            { "Objective Type", static (row, cell) => row.levelTaskType = cell.Enum<GameActionTypeID>(), Presence.Required },
            { "Object Target Category", static (row, cell) => row.TargetCategory = cell.Enum<CategoryID>(), Presence.Filled },
            { "Count", static row => ref row.levelTimesToComplete, Presence.Required },
            { "Key - Text", static row => ref row.levelTasklocKeyText, Presence.Required },
            { "Icon Prefab", static row => ref row.IconPrefab, Presence.Required },
            { "FreeItem", static row => ref row._free, Presence.Required },
            { "FreeItemCount", static row => ref row._freeCount, Presence.Required },
            { "More", static row => ref row._more, Presence.Filled },
        };
        for (int i = 0; i < VIP_LEVEL_MAX; i++)
        {
            int at = i;
            columns.Add($"Custom{i + 1}", (row, _) => row._paid[at].IsCustom = true, Presence.Filled);
            columns.Add($"BattlePassItem{i + 1}", (row, cell) => row._paid[at].Name = cell.String, Presence.Filled);
            columns.Add($"BattlePassItemCount{i + 1}", (row, cell) => row._paid[at].Count = cell.Int32, Presence.Filled);
            columns.Add($"Tip{i + 1}", (row, _) => row._paid[at].IsBetter = true, Presence.Filled);
        }
        return columns;
    }

    sealed class PaidCell
    {
        public string Name = "";
        public int Count;

        /// <summary>Then the name is a column of <see cref="BattlePassMonth"/>.</summary>
        public bool IsCustom;

        public bool IsBetter;
    }
}
