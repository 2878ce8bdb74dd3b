/*
 * Decides which rewards for coming back are open and records the claims. CheckLoginRewardState
 * compares today with the last claim date and sets the public flags; the Claim methods clear them
 * and write to Prefs. Both calendars share the claim count and the last claim date: below 7 claims
 * the first is served, from then on the month's. The flags start false in each run, so the check
 * must come before they are read.
 */
namespace Corvalis.Brambleton;

/// <remarks>Rewards for coming back: a calendar of seven days, then one of the month for ever.</remarks>
public static partial class LocalDB
{
    const int DaysOfFirstCalendar = 7;
    const string LastClaimDate = "LLoginDate";
    const string ClaimCount = "LoginRwd7Idx";
    const string MonthVideo = "VLoginRwd30.";
    const string ClaimedDays = "LoginData30";

    public static bool hasNormalLoginReward7Day;
    public static bool hasVideoLoginReward7Day;
    public static bool hasNormalLoginReward30Day;
    public static bool hasVideoLoginReward30Day;

    /// <summary>How many rewards were claimed so far.</summary>
    public static int loginReward7DayIdx => Prefs.GetInt(ClaimCount);

    /// <summary>The days of this month whose reward was claimed.</summary>
    public static List<int> LoginRewardState30DayList =>
        [.. Prefs.GetString(ClaimedDays).Split(',').Where(it => int.TryParse(it, out _)).Select(int.Parse)];

    /// <summary>Finds out what can be claimed today.</summary>
    public static void CheckLoginRewardState()
    {
        var now = Clock.LocalDate;
        bool isOpen = IsNewRewardDay(now, out var lastClaim);
        if (loginReward7DayIdx < DaysOfFirstCalendar)
        {
            hasVideoLoginReward7Day = false;
            hasNormalLoginReward7Day |= isOpen;
            return;
        }
        // Saved as a flag because claiming the normal reward moves the last claim date; without
        // it, a video reward still unclaimed would be gone after a restart.
        hasVideoLoginReward30Day = GetFlag(MonthVideo) || isOpen;
        hasNormalLoginReward30Day |= isOpen;
        // The year is compared first, so December counts as earlier than the next January and the
        // claimed days are cleared.
        if (isOpen && (lastClaim.Year, lastClaim.Month).CompareTo((now.Year, now.Month)) < 0) ClearLoginRewardStateData30Day();
        if (hasVideoLoginReward30Day) SetFlag(MonthVideo, true);
    }

    public static void ClaimNormalLoginReward7Day()
    {
        hasNormalLoginReward7Day = false;
        Prefs.SetInt(ClaimCount, loginReward7DayIdx + 1);
        // Read after the increment, so the claim that takes the count from 6 to 7 is reported;
        // claims in the month's calendar raise it further and are not.
        if (loginReward7DayIdx == DaysOfFirstCalendar) QVAnalyticsHelper.FirebaseTrackEvent("sign7day_complete");
        SetDate(LastClaimDate, Clock.LocalDate);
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
        // In this order the count rises by one: this call clears hasNormalLoginReward7Day, so the
        // next one doesn't claim it again.
        ClaimNormalLoginReward7Day();
        ClaimVideoLoginReward7Day();
    }

    public static void ClaimVideoLoginReward30Day()
    {
        hasVideoLoginReward30Day = false;
        SetFlag(MonthVideo, false);
        // Takes the day's normal reward along if it is still open; claiming the normal one leaves
        // the month's video reward open.
        if (hasNormalLoginReward30Day) ClaimNormalLoginReward30Day();
    }

    /// <summary>
    /// Marks the day alone. The count and the last claim date stay, so today's reward remains open.
    /// </summary>
    public static void ClaimMissedLoginReward30Day(int dayIdx) => AddLoginRewardStateData30Day(dayIdx);

    public static void AddLoginRewardStateData30Day(int dayIdx) =>
        Prefs.SetString(ClaimedDays, string.Join(',', [.. LoginRewardState30DayList, dayIdx]));

    public static void ClearLoginRewardStateData30Day() => Prefs.SetString(ClaimedDays, "");

    /// <summary>Whether the last claim was on an earlier day, or there was none.</summary>
    static bool IsNewRewardDay(DateTime now, out DateTime lastClaim)
    {
        string text = Prefs.GetString(LastClaimDate);
        if (text == "")
        {
            lastClaim = DateTime.MinValue;
            return true;
        }
        if (TryReadDate(text, out lastClaim)) return lastClaim.Date < now.Date;

        // An unreadable date is replaced by today's: nothing opens today, but the next day does.
        EngineLog.Error($"Error DateStr Parse, value : {text} , reset Time To vok TimeType");
        SetDate(LastClaimDate, now);
        return false;
    }
}
