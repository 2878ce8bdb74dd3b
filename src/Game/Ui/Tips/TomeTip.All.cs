namespace Corvalis.Brambleton;

/// <remarks>All tips, and which of them the player knows.</remarks>
public sealed partial class TomeTip
{
    const int k_rowsToLoadPerFrame = 5000;

    static ExcelTextDatabase? dbForLoad;
    static int s_currentLoadRow;

    public static Dictionary<string, TomeTip> Tips { get; private set; } = [];

    /// <summary>The ids of all that were read, in that order.</summary>
    public static List<string> TipsShownBefore { get; private set; } = [];

    /// <summary>Reads a part of the tips, so that the loading bar can move.</summary>
    /// <param name="scriptLoadPercent">How much of them is read.</param>
    public static void LoadTips(out float scriptLoadPercent)
    {
        dbForLoad ??= new(k_DataResourceFileName);
        int end = Math.Min(dbForLoad.Rows.Count, s_currentLoadRow + k_rowsToLoadPerFrame);
        while (s_currentLoadRow < end) LoadRow(dbForLoad.Rows[s_currentLoadRow++]);
        scriptLoadPercent = end == dbForLoad.Rows.Count ? 1 : (float)end / dbForLoad.Rows.Count;
    }

    public static void CleanUpAfterLoad() => dbForLoad = null;

    /// <returns>Null when there is none.</returns>
    public static TomeTip? GetTip(string tipId) => Tips.GetValueOrDefault(tipId);

    public static TomeTip? GetTip(GameTipTypeID tip) => GetTip($"{tip}");

    public static bool EverShown(GameTipTypeID tip) => GetTip(tip) is { } found && TipsShownBefore.Contains(found.ID);

    public static SaveData_Tutorial GetSaveDataObject() => new() { m_tipsShownBefore = TipsShownBefore };

    public static void InitFromSaveData(SaveData_Tutorial data)
    {
        TipsShownBefore = data.m_tipsShownBefore ?? [];
        foreach (var tip in Tips.Values) tip.EverViewed = TipsShownBefore.Contains(tip.ID);
    }

    /// <summary>Everything is told again.</summary>
    public static void ResetAllProgress()
    {
        TipsShownBefore.Clear();
        foreach (var tip in Tips.Values) tip.EverViewed = false;
    }

    /// <summary>A row without an id is another page of the tip above it.</summary>
    static void LoadRow(ExcelRow row)
    {
        if (!row["Key - Body"].HasValue) return;
        var read = Columns.Read(row);
        if (read.ID != "") Tips[read.ID] = read;
        else Tips.Values.Last().AddStep(read.Steps[0]);
    }

    void AddStep(TomeTipStep page)
    {
        page.PageNumber = NumPages + 1;
        Steps.Add(page);
    }
}
