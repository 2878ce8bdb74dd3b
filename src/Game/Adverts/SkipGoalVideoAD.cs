namespace Corvalis.Brambleton;

/// <summary>Films that make a goal cheaper to skip. The first of a day is enough for a whole goal.</summary>
public static class SkipGoalVideoAD
{
    const float SecondsUntilAgain = 2;

    static AdvertRule<Films> s_rule = new("task_video", new(Show: true, Times: 3, Reducegems: 3));
    static DailyBudget s_budget = new("SkipTaskADTimes", static () => s_rule.Settings.Times, "SkipTaskADTimes_Watch");
    static DailyBudget s_firstSkip = new("FirstSkipTaskVideo", static () => 1, "FirstSkipTaskVideo_Watch");
    static bool adShowing;

    public static bool CanShow() => s_rule.Settings.Show && s_budget.Left > 0;

    /// <summary>Whether the next one is enough: today's first, or one that covers the price.</summary>
    public static bool SkipsAll(Goal goal) => s_firstSkip.Left > 0 || InLevel_UIEventHandler.GetSkipCost(goal) <= s_rule.Settings.Reducegems;

    /// <returns>By how much dew one of them makes it cheaper.</returns>
    public static int GetReduceGemsCount() => s_rule.Settings.Reducegems;

    public static void ShowAD(Goal goal)
    {
        if (adShowing || !CanShow() || !AdManager.HasRewardAd()) return;
        adShowing = true;
        DelayInvoke.DelayDo(static () => adShowing = false, SecondsUntilAgain, ignoreTimeScale: true);
        InLevel_UIEventHandler.HideGoalInfoPanel();
        AdManager.PlayAd(ADTag.Default, () => Reward(goal));
    }

    /// <summary>What was done during the film needs none, and the next goal may have it.</summary>
    static void Reward(Goal goal)
    {
        bool isWhole = SkipsAll(goal);
        if (goal.m_completed || !s_budget.TryTake()) return;
        s_firstSkip.TryTake();
        if (isWhole) goal.Skip();
        else LocalDB.UpdateGoalWatchVideoReduceCost(goal.LocalID, s_rule.Settings.Reducegems);
        QVAnalyticsHelper.FirebaseTrackEvent("task_video_success");
    }

    sealed record Films(bool Show, int Times, int Reducegems) : AdvertSettings(Show);
}
