/*
 * Clears what an event or festival has left behind in preferences, saved game data and memory. One
 * pair of resets ends the current one, the other pair the last one, and all four pass through
 * ForgetEvent or ForgetFestival, which tell the features and then empty the gifts and shipments
 * sent there. The island itself is left alone by them; ForgetIsland clears it when Feast asks.
 */
namespace Corvalis.Brambleton;

/// <remarks>An event or festival is over and settled: whatever it has left behind goes, and the next one begins with nothing.</remarks>
public static partial class LocalDB
{
    public static void ResetCurEventLevelData()
    {
        (Feast.Event.HasRead, Feast.Event.IsInvited, Feast.Event.HasGoals) = (false, false, false);
        UpdateEventLevelId(EventLevelID.Undefine);
        UpdateEventLevelStartTime("0");
        UpdateEventLevelRankId("");
        UpdateEventLevelTotalSec(0);
        // The last id still stands here, so the place cleared is the last event's.
        // ResetLastEventLevelData calls this too, so OnEventOver can come more than once for one
        // event.
        ForgetEvent();
        QVSaveLoad.ClearGameData(QVSaveLoad.EventScoreRewards);
        EventLevelScoreRewardManager.ResetEventLevelScoreRewardData();
    }

    public static void ResetLastEventLevelData()
    {
        // Must come before the id is overwritten: ForgetEvent names the place by lastEventLevelId,
        // and without it the shipments would stay.
        ForgetEvent();
        UpdateLastEventLevelId(EventLevelID.Undefine);
        UpdateLastEventLevelRankId("");
        UpdateLastEventLevelEndTime("0");
    }

    public static void ResetCurFestivalLevelData()
    {
        (Feast.Festival.HasRead, Feast.Festival.IsInvited, Feast.Festival.HasGoals) = (false, false, false);
        UpdateFestivalLevelId(FestivalLevelID.Undefine);
        UpdateFestivalLevelStartTime("0");
        UpdateFestivalLevelRankId("");
        UpdateFestivalLevelTotalSec(0);
        ForgetFestival();
        QVSaveLoad.ClearGameData(QVSaveLoad.FestivalScoreRewards);
        FestivalLevelScoreRewardManager.ResetFestivalLevelScoreRewardData();
    }

    public static void ResetLastFestivalLevelData()
    {
        ForgetFestival();
        UpdateLastFestivalLevelId(FestivalLevelID.Undefine);
        UpdateLastFestivalLevelRankId("");
        UpdateLastFestivalLevelEndTime("0");
    }

    static void ForgetEvent()
    {
        Feature.Tell(static it => it.OnEventOver(isFestival: false));
        ForgetPlace(Consts.SendItemsToEventLevel, lastEventLevelId > EventLevelID.NONE ? $"{lastEventLevelId}" : null);
    }

    static void ForgetFestival()
    {
        Feature.Tell(static it => it.OnEventOver(isFestival: true));
        ForgetPlace(Consts.SendItemsToFestivalLevel, lastFestivalLevelId > FestivalLevelID.NONE ? $"{lastFestivalLevelId}" : null);
    }

    /// <summary>All that was sent there. Its island stays until the player is on the next one.</summary>
    static void ForgetPlace(string gifts, string? name)
    {
        // Written only if the key exists, so no empty entry is made.
        if (Prefs.HasKey(gifts)) Prefs.SetString(gifts, "");
        if (name is null) return;
        GoodsShipManager.ClearLevelAllShipData($"Level_Event_{name}");
    }

    /// <summary>What was sent there stays.</summary>
    internal static void ForgetIsland(string name)
    {
        // Feast.ForgetIsland cuts the start time off first: Christmas1700 comes in as Christmas
        // and gives Level_Event_Christmas.
        string level = $"Level_Event_{name}";
        QVSaveLoad.ClearLevelData(level);
        QVSaveLoad.ClearLevelStats(level);
        LevelDataManager.LevelData.GetValueOrDefault(level)?.Forget();
    }
}
