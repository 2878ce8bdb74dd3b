/*
 * Turns a player's star count into sleeping times, action counts and gem prices, read from a sheet
 * with one row for each star threshold. LoadData has to run first. GetMasteryLevel counts the
 * thresholds reached, GetDataAtLevel makes a row of that, and the other getters pick a column of
 * the row by variant. The rows must stand in rising order of StarThreshold, because the search
 * stops at the first one that is greater.
 */
using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What sleep would be like for a player with so many stars. Houses and creatures have their own numbers, and don't ask here.</summary>
[Sheet(k_DataResourceFileName)]
public sealed class SleepingTimeData
{
    public const string k_DataResourceFileName = "SleepingTime";

    /// <summary>
    /// Empty until LoadData has run; until then the mastery level is 0, and the getters that need a
    /// row throw.
    /// </summary>
    static List<SleepingTimeData> _sleepingTimeData = [];

    public int StarThreshold;
    public int VeryLowActionCount;
    public int LowActionCount;
    public int MidActionCount;
    public int HighActionCount;
    public int LowSleepingTime;
    public int MidSleepingTime;
    public int HighSleepingTime;
    public int VeryLowGemSkipCost;
    public int LowGemSkipCost;
    public int MidGemSkipCost;
    public int HighGemSkipCost;

    public static readonly SheetColumns<SleepingTimeData> Columns = new()
    {
        { "STAR AMOUNT", d => ref d.StarThreshold },
        { "VERY LOW ACTION COUNT", d => ref d.VeryLowActionCount },
        { "LOW ACTION COUNT", d => ref d.LowActionCount },
        { "MID ACTION COUNT", d => ref d.MidActionCount },
        { "HIGH ACTION COUNT", d => ref d.HighActionCount },
        { "LOW SLEEP TIME", d => ref d.LowSleepingTime },
        { "MID SLEEP TIME", d => ref d.MidSleepingTime },
        { "HIGH SLEEP TIME", d => ref d.HighSleepingTime },
        { "VERY LOW COST", d => ref d.VeryLowGemSkipCost },
        { "LOW COST", d => ref d.LowGemSkipCost },
        { "MID COST", d => ref d.MidGemSkipCost },
        { "HIGH COST", d => ref d.HighGemSkipCost },
    };

    public enum WorkCapacityVariant
    {
        VeryLow,
        Low,
        Mid,
        High,
    }

    public enum SleepingTimeVariant
    {
        Low,
        Mid,
        High,
    }

    /// <summary>
    /// Replaces the whole list, so loading again doesn't double the rows.
    /// </summary>
    public static void LoadData() => _sleepingTimeData = [.. Columns.ReadAll(k_DataResourceFileName)];

    /// <summary>How many thresholds have been reached, one after the other.</summary>
    public static int GetMasteryLevel(int starCount)
    {
        // A threshold that is met exactly counts as reached. With thresholds 10, 30 and 60, 30
        // stars find 60 at index 2, so the level is 2; 60 stars find nothing, and the -1 becomes
        // the number of rows, 3.
        int next = _sleepingTimeData.FindIndex(row => row.StarThreshold > starCount);
        return next < 0 ? _sleepingTimeData.Count : next;
    }

    /// <param name="progressInTier">Stars since the last threshold.</param>
    /// <param name="pointsInTier">Stars from there to the next one; 0 after the last.</param>
    public static void GetMasteryLevelDataFromStarCount(int starCount, out int masteryLevel, out int progressInTier, out int pointsInTier)
    {
        masteryLevel = GetMasteryLevel(starCount);
        // The row before the level's index holds the last threshold reached. With 10, 30 and 60,
        // 35 stars are level 2: reached 30, progress 5, and 30 points in the tier. 70 stars are
        // level 3: progress 10, and 0 points, as no row follows.
        int reached = masteryLevel > 0 ? _sleepingTimeData[masteryLevel - 1].StarThreshold : 0;
        progressInTier = masteryLevel > 0 ? starCount - reached : 0;
        pointsInTier = masteryLevel < _sleepingTimeData.Count ? _sleepingTimeData[masteryLevel].StarThreshold - reached : 0;
    }

    /// <summary>
    /// Takes stars, not a level. The row is that of the next threshold, not of the last one
    /// reached: with 10, 30 and 60, 35 stars use the row of 60. Beyond the last threshold the index
    /// is capped, so 70 stars use the row of 60 too.
    /// </summary>
    public static SleepingTimeData GetDataAtLevel(int starCount) => _sleepingTimeData[Math.Min(GetMasteryLevel(starCount), _sleepingTimeData.Count - 1)];

    public static int GetSleepingTimeAtStarCount(int starCount, SleepingTimeVariant variant)
    {
        var row = GetDataAtLevel(starCount);
        return variant switch
        {
            SleepingTimeVariant.Low => row.LowSleepingTime,
            SleepingTimeVariant.Mid => row.MidSleepingTime,
            SleepingTimeVariant.High => row.HighSleepingTime,
            _ => 0,
        };
    }

    public static int GetBaseWorkCapacityAtStarCount(int starCount, WorkCapacityVariant variant) => GetDataAtLevel(starCount).ActionCount(variant);

    /// <summary>
    /// The level is used as the index itself and isn't capped as in GetDataAtLevel, so it must be
    /// from 0 to one less than the number of rows.
    /// </summary>
    public static int GetBaseWorkCapacityAtMasteryLevel(int masteryLevel, WorkCapacityVariant variant) =>
        _sleepingTimeData[masteryLevel].ActionCount(variant);

    public static int GetGemSkipCost(int starCount, WorkCapacityVariant variant)
    {
        var row = GetDataAtLevel(starCount);
        // VeryLow has no arm of its own and is served by the last one.
        return variant switch
        {
            WorkCapacityVariant.Low => row.LowGemSkipCost,
            WorkCapacityVariant.Mid => row.MidGemSkipCost,
            WorkCapacityVariant.High => row.HighGemSkipCost,
            _ => row.VeryLowGemSkipCost,
        };
    }

    int ActionCount(WorkCapacityVariant variant) => variant switch
    {
        WorkCapacityVariant.VeryLow => VeryLowActionCount,
        WorkCapacityVariant.Low => LowActionCount,
        WorkCapacityVariant.Mid => MidActionCount,
        WorkCapacityVariant.High => HighActionCount,
        _ => 0,
    };
}
