using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>Five chests, one for each day on which all is done. After the fifth it begins again, and no day that is missed takes one away.</remarks>
public static partial class DailyTaskSystem
{
    const int Chests = 5;

    /// <summary>Which of the chests is today's, from 0.</summary>
    public static int ChestStep
    {
        get
        {
            int taken = Prefs.GetInt(Consts.DT_ChestIndex), count = Math.Max(1, DailyTaskData.DayReward.Length);
            return IsChestReceived ? Math.Clamp(taken - 1, 0, count - 1) : taken % count;
        }
    }

    /// <summary>Whether the player has today's.</summary>
    public static bool IsChestReceived => LastReceiveChest.Date >= Clock.LocalDate.Date || LocalDB.IsClockSetBack;

    public static bool CanReceiveChest => IsOpen && FinishedAllTasksToday && !IsChestReceived;

    /// <summary>On the clock that the player had there: on a trip, the day stays the same.</summary>
    static DateTime LastReceiveChest => long.TryParse(Prefs.GetString(Consts.DT_ChestReceiveTime), CultureInfo.InvariantCulture, out long time) && time > 0
        ? DateTime.FromFileTimeUtc(time) : default;

    /// <param name="shownAt">Where it flies from.</param>
    public static void ReceiveChest(Widget shownAt)
    {
        int step = ChestStep;
        if (!MatchObjectDefinition.ContainsKey(DailyTaskData.DayReward[step]))
        {
            EngineLog.Error($"Cannot find Definition for item: {DailyTaskData.DayReward[step]}");
            return;
        }
        var chest = new RewardItemSystem.RewardGroup { groupData = { new(DailyTaskData.DayReward[step], DailyTaskData.DayCount[step]) } };
        bool isReceived = RewardItemSystem.Claim(CanReceiveChest, chest, RewardFromType.DailyTask, shownAt, mark: () =>
        {
            Prefs.SetInt(Consts.DT_ChestIndex, step + 1);
            RememberChest();
        });
        if (!isReceived) return;
        QVAnalyticsHelper.FirebaseTrackEvent($"dailytask_dailyreward_claim{step + 1}");
        UpdateMainPanelUI();
    }

    static void RememberChest() =>
        Prefs.SetString(Consts.DT_ChestReceiveTime, DateTime.SpecifyKind(Clock.LocalDate, DateTimeKind.Utc).ToFileTimeUtc().ToString(CultureInfo.InvariantCulture));
}
