namespace Corvalis.Brambleton;

/// <remarks>Rewards for coming back: a calendar of seven days, then one of the month for ever.</remarks>
public static partial class LocalDB
{
    const int DaysOfFirstCalendar = 7;
    const string LastClaimDate = "LLoginDate";
    const string ClaimCount = "LoginRwd7Idx";
    const string MonthVideo = "VLoginRwd30.";
    const string ClaimedDays = "LoginData30";
    const string ClaimedMonth = "LoginMonth30";

    static DateTime? _rewardDay;

    public static bool hasNormalLoginReward30Day;
    public static bool hasVideoLoginReward30Day;

    public static int DayIdxInCurrentMonth => RewardDay.Day;

    public static int DayCountInCurrentMonth => GetCalendar().GetDaysInMonth(RewardDay.Year, RewardDay.Month);

    /// <summary>The day whose rewards are open. It stays the same until the game begins another.</summary>
    static DateTime RewardDay => _rewardDay ??= Clock.LocalDate.Date;

    /// <summary>How many rewards were claimed so far.</summary>
    public static int loginReward7DayIdx => Prefs.GetInt(ClaimCount);

    /// <summary>The days of this month whose reward was claimed.</summary>
    public static List<int> LoginRewardState30DayList => MonthOfClaims != MonthOf(RewardDay)
        ? []
        : [.. Prefs.GetString(ClaimedDays).Split(',').Where(it => int.TryParse(it, out _)).Select(int.Parse)];

    /// <summary>When the last reward was claimed; now, if there was none.</summary>
    public static DateTime GetLastLoginRewardTime() => TryReadDate(Prefs.GetString(LastClaimDate), out var last) ? last : Clock.LocalDate;

    /// <summary>The month to which the claimed days belong.</summary>
    static int MonthOfClaims => Prefs.GetInt(ClaimedMonth, MonthOf(GetLastLoginRewardTime()));

    /// <summary>Goes on with the calendar of another machine.</summary>
    public static void TakeOverLoginRewards(int count, DateTime last)
    {
        Prefs.SetInt(ClaimCount, count);
        SetDate(LastClaimDate, last);
        CheckLoginRewardState();
    }

    /// <summary>Finds out what can be claimed today.</summary>
    public static void CheckLoginRewardState()
    {
        var now = Clock.LocalDate;
        bool isOpen = IsNewRewardDay(now, out _);
        _rewardDay = now.Date;
        hasNormalLoginReward7Day = hasNormalLoginReward30Day = hasVideoLoginReward30Day = false; // another garden may be in the other calendar
        if (loginReward7DayIdx < DaysOfFirstCalendar)
        {
            hasVideoLoginReward7Day = false;
            hasNormalLoginReward7Day = isOpen;
            return;
        }
        hasVideoLoginReward30Day = GetFlag(MonthVideo) || isOpen;
        hasNormalLoginReward30Day = isOpen;
        if (hasVideoLoginReward30Day) SetFlag(MonthVideo, true);
    }

    public static void ClaimNormalLoginReward7Day()
    {
        hasNormalLoginReward7Day = false;
        Prefs.SetInt(ClaimCount, loginReward7DayIdx + 1);
        if (loginReward7DayIdx == DaysOfFirstCalendar) QVAnalyticsHelper.FirebaseTrackEvent("sign7day_complete");
        var now = Clock.LocalDate;
        SetDate(LastClaimDate, now.Date == RewardDay ? now : RewardDay.AddDays(1).AddSeconds(-1));
    }

    public static void ClaimVideoLoginReward7Day()
    {
        hasVideoLoginReward7Day = false;
        SetFlag("VLoginRwd7.", false);
        if (hasNormalLoginReward7Day) ClaimNormalLoginReward7Day();
    }

    public static void ClaimNormalLoginReward30Day()
    {
        hasNormalLoginReward30Day = false;
        AddLoginRewardStateData30Day(DayIdxInCurrentMonth);
        ClaimNormalLoginReward7Day();
        ClaimVideoLoginReward7Day();
    }

    public static void ClaimVideoLoginReward30Day()
    {
        hasVideoLoginReward30Day = false;
        SetFlag(MonthVideo, false);
        if (hasNormalLoginReward30Day) ClaimNormalLoginReward30Day();
    }

    public static void ClaimMissedLoginReward30Day(int dayIdx) => AddLoginRewardStateData30Day(dayIdx);

    /// <summary>Whether the reward of a day that has gone by can be had after all. Not so while the clock lies behind what was claimed.</summary>
    public static bool CanBuyMissedDay(int dayIdx) =>
        dayIdx < DayIdxInCurrentMonth && MonthOfClaims <= MonthOf(RewardDay) && !LoginRewardState30DayList.Contains(dayIdx);

    /// <summary>The first one in a month forgets those of the last.</summary>
    public static void AddLoginRewardStateData30Day(int dayIdx)
    {
        Prefs.SetString(ClaimedDays, string.Join(',', [.. LoginRewardState30DayList, dayIdx]));
        Prefs.SetInt(ClaimedMonth, MonthOf(RewardDay));
    }

    public static void ClearLoginRewardStateData30Day() => Prefs.SetString(ClaimedDays, "");

    static int MonthOf(DateTime day) => day.Year * 12 + day.Month;

    /// <summary>Whether the last claim was on an earlier day, or there was none.</summary>
    static bool IsNewRewardDay(DateTime now, out DateTime lastClaim)
    {
        string text = Prefs.GetString(LastClaimDate);
        if (text == "")
        {
            lastClaim = DateTime.MinValue;
            return true;
        }
        bool isDate = TryReadDate(text, out lastClaim);
        if (isDate && !Globals.IsFromWrongClock(lastClaim)) return lastClaim.Date < now.Date;

        if (!isDate) EngineLog.Error($"Error DateStr Parse, value : {text} , reset Time To vok TimeType");
        SetDate(LastClaimDate, now);
        return false;
    }
}
