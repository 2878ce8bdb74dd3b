/*
 * Decides whether the player has returned after a long absence, and keeps the first day, the
 * chosen presents and the number of days reached. CheckReturn is the way in: it runs the full
 * check once until AskAgain, then counts the days anew on each call. The full check either goes on
 * with a stored start or lets Begin open a new round. The pages and the welcome pack button read
 * the resulting state from here.
 */
namespace Corvalis.Brambleton;

/// <remarks>Whoever was away for a month finds a present on each of eight days. All of it goes by the device's clock.</remarks>
public sealed partial class UI_FreeRewards_Btn
{
    const int DaysOpen = 8, DaysAway = 30, LastReportedDay = 7;
    const int PowerWanted = 40;

    /// <summary>He is asked once on each day of a run whether he was away.</summary>
    bool isChecked;

    public ReturnRewardDataGroup? ReturnRewardDataGroup { get; private set; }

    public bool returnRewardOpen { get; private set; }

    /// <summary>The first of the days.</summary>
    public DateTime returnDate { get; private set; }

    /// <summary>How many of the days have come.</summary>
    public int rewardUnlockCount { get; private set; }

    public int RewardDataCount => ReturnRewardDataGroup?.ReturnRewardDataItems.Count ?? 0;

    static int HomePower => Game.InAHomeArea ? DrawnObject.TotalDragonPower : LocalDB.GetHomeDataBeforeEnterLevel()[0];

    public static bool WasReceived(int day) => LocalDB.GetFlag($"{Consts.ReturnReward_Reward_}{day}");

    /// <summary>
    /// Looks only at days that have both come and have a present: with 5 days reached but 3 items,
    /// it asks for 1 to 3.
    /// </summary>
    public bool CanReceiveToday()
    {
        for (int day = 1; day <= Math.Min(rewardUnlockCount, RewardDataCount); day++)
            if (!WasReceived(day)) return true;
        return false;
    }

    /// <summary>Whether he is to be welcomed today.</summary>
    public bool ShouldPushedToday() => returnRewardOpen && !LocalDB.GetFlag(Consts.ReturnReward_Popup);

    public long SecondsLeft => (long)(returnDate.AddDays(RewardDataCount + 1) - Clock.LocalDate).TotalSeconds;

    public string TimeLeftString() => UIGlobal.GetFormatTime(SecondsLeft);

    public void CheckAndOpenReturnRewardSystem()
    {
        var today = Clock.LocalDate.Date;
        returnRewardOpen = false;
        // A start that cannot be read, or comes from a wrong clock, is treated like none, so only
        // the absence test below decides.
        if (Prefs.HasKey(Consts.ReturnReward_StartTime) && TryReadStart(out var start) && !Globals.IsFromWrongClock(start))
        {
            returnDate = start;
            int days = (today - start).Days;
            // Open on days 0 to 7 after the start, which are the eight days.
            returnRewardOpen = days < DaysOpen;
            if (returnRewardOpen)
            {
                LoadReturnRewardData();
                ReportDay(days + 1);
            }
            // Up to 30 days after the last start no new round can begin. From day 31 on, the
            // absence test is made again.
            if (days <= DaysAway) return;
        }
        if (HomePower > PowerWanted && Clock.LocalDate - LocalDB.GetLastLoginRewardTime() > TimeSpan.FromDays(DaysAway)) Begin(today);
    }

    /// <summary>Whoever has more pluck gets more.</summary>
    public void LoadReturnRewardData()
    {
        // Without usable data the group stays as it was; if it was null, RewardDataCount is 0.
        if (DataAsset.Load<ReturnRewardData>() is not { ReturnRewardDataGroups: { Count: > 0 } groups })
        {
            EngineLog.Error("vok >,< ReturnRewardData Error Check Asset Plz ");
            return;
        }
        // Power 200 gives rank 0, 201 gives 1 and 2501 gives 2. A rank beyond the list falls back
        // to the first group.
        int rank = HomePower switch { <= 200 => 0, <= 2500 => 1, _ => 2 };
        ReturnRewardDataGroup = groups[rank < groups.Count ? rank : 0];
        // RewardList is not read from the asset; it stays null until this call parses the reward
        // text.
        foreach (var item in ReturnRewardDataGroup.ReturnRewardDataItems) item.InitRewardData();
    }

    /// <summary>The player has another save now, or another day.</summary>
    internal void AskAgain() => isChecked = false;

    void CheckReturn()
    {
        if (!isChecked) CheckAndOpenReturnRewardSystem();
        isChecked = true;
        // Outside the one-time check, so a day that begins while the game runs is counted too.
        if (returnRewardOpen) rewardUnlockCount = Globals.DaysAgo(returnDate) + 1;
    }

    void Begin(DateTime today)
    {
        returnRewardOpen = true;
        returnDate = today;
        // Must come before the loop, whose end is the number of items loaded here.
        LoadReturnRewardData();
        DateForm.Day.Store(Consts.ReturnReward_StartTime, today);
        for (int day = 1; day <= RewardDataCount; day++)
        {
            LocalDB.SetFlag($"{Consts.ReturnReward_Reward_}{day}", false);
            // Day 1 needs no report flag, because ReportDay skips days below 2.
            if (day > 1) LocalDB.SetFlag($"{Consts.ReturnReward_TrackEvent_}{day}", false);
        }
        UI_WelcomeBack_Btn.Refill();
        LocalDB.SetFlag(Consts.ReturnReward_Popup, false);
        QVAnalyticsHelper.TrackItems("comeback", "unlock_player", 1);
    }

    static void ReportDay(int day)
    {
        string key = $"{Consts.ReturnReward_TrackEvent_}{day}";
        // Only days 2 to 7 are reported, and the flag keeps each from being sent twice in one
        // round.
        if (day is < 2 or > LastReportedDay || LocalDB.GetFlag(key)) return;
        LocalDB.SetFlag(key, true);
        QVAnalyticsHelper.TrackItems("comeback", $"unlock_player_d{day}", 1);
    }

    static bool TryReadStart(out DateTime start)
    {
        string text = Prefs.GetString(Consts.ReturnReward_StartTime);
        var read = DateForm.Day.Read(text);
        start = read ?? default;
        if (read is not null) return true;
        EngineLog.Error($"vok >,< ReturnReward_StartTime Parse Failed > {text}");
        return false;
    }
}
