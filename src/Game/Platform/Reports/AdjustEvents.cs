/*
 * Turns launches, purchases, won levels and opened chests into marks that stay set once they are.
 * The marks and the chest count live in the record behind InnerMetrics, whose members return
 * references, so that |= and ++ write straight into what is saved. OnPurchase reads the purchase
 * count and doesn't raise it, so the count must already be 1 when the first purchase is announced.
 */
namespace Corvalis.Brambleton;

/// <summary>Marks on a newcomer's way. Each is remembered once, and nobody is told.</summary>
public static class AdjustEvents
{
    public const string EVENT__DAY_7 = "event_day_7", EVENT__DAY_30 = "event_day_30", EVENT__FIRST_PURCHASE = "event_first_purchase";
    public const string EVENT__LEVEL_1_COMPLETE = "event_level_1_complete", EVENT__LEVEL_5_COMPLETE = "event_level_5_complete";
    public const string EVENT__LEVEL_10_COMPLETE = "event_level_10_complete", EVENT__LEVEL_20_COMPLETE = "event_level_20_complete";
    public const string EVENT__LEVEL_30_COMPLETE = "event_level_30_complete", EVENT__LEVEL_100_COMPLETE = "event_level_100_complete";
    public const string EVENT__HOME_UNLOCKED = "event_home_unlocked";
    public const string EVENT__CHEST_OPEN5PLUS = "event_chest_open5plus", EVENT__CHEST_OPEN7PLUS = "event_chest_open7plus";

    const int MilestoneLevels = 6, DaysOfNewcomers = 3;

    /// <summary>
    /// Without a first session this is 0, which counts as a newcomer's first day.
    /// </summary>
    static double DaysSinceFirstPlay => InnerMetrics.FirstSession is { } first ? (Clock.UtcDate - first.ConvertUtcTime()).TotalDays : 0;

    public static void OnLaunch()
    {
        double days = DaysSinceFirstPlay;
        // Only a launch within the day itself counts: 7.5 days sets the mark, 8.2 days leaves it
        // as it was.
        InnerMetrics.eventSentDay7 |= days is >= 7 and < 8;
        InnerMetrics.eventSentDay30 |= days is >= 30 and < 31;
    }

    /// <summary>Only the very first purchase counts.</summary>
    public static void OnPurchase() => InnerMetrics.eventSentFirstPurchase |= InnerMetrics.NumPurchasesMade == 1;

    /// <summary>Which levels are milestones is said from afar.</summary>
    public static void OnLevelComplete(string levelId)
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(levelId) is not { LevelIndex: > 0 and var index }) return;
        // The number i is the milestone's place, not a level: if sent_event_level2 holds 5,
        // winning the level with index 5 sets the second mark.
        for (int i = 1; i <= MilestoneLevels; i++) MilestoneOf(i) |= VantorSdk.GetRemoteConfigInt($"sent_event_level{i}") == index;
    }

    /// <summary>The player has found home.</summary>
    public static void OnHomeUnlock() => InnerMetrics.eventSentHomeUnlocked = true;

    public static void OnChestOpenedWithGem()
    {
        // Counted before the check for newcomers, so later chests still raise the number but set
        // no mark.
        int count = ++InnerMetrics.ChestOpenWithGem;
        if (DaysSinceFirstPlay > DaysOfNewcomers) return;
        InnerMetrics.EventSent5PlusChestsOpenedWithGem |= count >= 5;
        InnerMetrics.EventSent7PlusChestsOpenedWithGem |= count >= 7;
    }

    /// <summary>
    /// Returns the flag itself, not its value, so that the caller's |= reaches the record.
    /// </summary>
    static ref bool MilestoneOf(int number)
    {
        switch (number)
        {
            case 1: return ref InnerMetrics.eventSentLevel1Complete;
            case 2: return ref InnerMetrics.eventSentLevel5Complete;
            case 3: return ref InnerMetrics.eventSentLevel10Complete;
            case 4: return ref InnerMetrics.eventSentLevel20Complete;
            case 5: return ref InnerMetrics.eventSentLevel30Complete;
            default: return ref InnerMetrics.eventSentLevel100Complete;
        }
    }
}
