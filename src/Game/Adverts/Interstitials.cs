using static Corvalis.Brambleton.VantorSdk;

namespace Corvalis.Brambleton;

/// <summary>The advert at the beginning of a run.</summary>
public static class OpenGameInterstitialAD
{
    const float SecondsAfterwards = 2;

    static AdvertRule<Pause> s_rule = new("inter_start", new(Show: false, Level: 4, Times: 5, Time: 2.6f));
    static DailyBudget s_budget = new("OpenGameADTimes", static () => s_rule.Settings.Times);
    static bool adShowing;

    public static bool CanShow() => s_rule.CanInterrupt && s_budget.Left > 0;

    public static void ShowAD()
    {
        if (adShowing || !CanShow() || !AdManager.HasRewardedInterstitial() || !s_rule.Settings.IsUnlocked || !s_budget.TryTake()) return;
        adShowing = true;
        float delay = s_rule.Settings.Time;
        DelayInvoke.DelayDo(static () => ShowAd(Interstitials.Tag), delay, ignoreTimeScale: true);
        DelayInvoke.DelayDo(static () => adShowing = false, delay + SecondsAfterwards, ignoreTimeScale: true);
    }

    /// <param name="Times">A day.</param>
    /// <param name="Time">Seconds until it comes.</param>
    sealed record Pause(bool Show, int Level, int Times, float Time) : LevelRule(Show, Level);
}

/// <summary>The advert for whoever goes back from the way up the hill.</summary>
public static class InterstitialAD_BackHome
{
    static AdvertRule<ADay> s_rule = new("inter_garden", new(Show: false, Level: 6, Times: 3));
    static DailyBudget s_budget = new("InterAD_GardenTimes", static () => s_rule.Settings.Times, "InterAD_GardenTimes_Watch");

    public static bool ReadyToShowAD() => Game.InAHomeArea && s_rule.CanInterrupt && s_rule.Settings.IsUnlocked;

    /// <summary>It counts as one of today's even if none is ready.</summary>
    public static void ShowAD()
    {
        if (s_rule.CanInterrupt && s_rule.Settings.IsUnlocked && s_budget.TryTake()) Interstitials.ShowIfReady();
    }
}

/// <summary>The advert for whoever leaves. In the first run of a new version there is none.</summary>
public static class InterstitialAD_Exit
{
    static AdvertRule<ADay> s_rule = new("inter_exit", new(Show: false, Level: 4, Times: 5));
    static DailyBudget s_budget = new("InterAD_ExitTimes", static () => s_rule.Settings.Times);
    static bool? isNewPlayer;

    public static bool ReadyToShowAD() => s_rule.CanInterrupt && s_rule.Settings.IsUnlocked && s_budget.Left > 0 && isNewPlayer == false;

    public static void ShowAD()
    {
        if (AdManager.HasRewardedInterstitial() && s_budget.TryTake()) AdManager.ShowInterstitialAD(Interstitials.Tag);
    }

    /// <summary>Finds out when it may be shown, while the last run's version is still known.</summary>
    public static void CheckData() => isNewPlayer ??= LocalDB.GetLastVersionCode() < LocalDB.GetCurrentVersionCode();
}

/// <summary>The advert for whoever comes home from every so many finished levels.</summary>
public static class InterstitialAD_FinishLevel
{
    const string Remaining = "InterAD_passlevelTimes";
    const int UsualTimes = 2;

    static AdvertRule<Bands> s_rule = new("inter_passlevel", new(Show: false, Level: [new(5, 50, UsualTimes)]));

    static int? s_times;

    /// <summary>It stays as it is in this run, however far the player comes.</summary>
    static int Times => s_times ??= Here?.Times ?? UsualTimes;

    static Band? Here => s_rule.Settings.Level.FirstOrDefault(static band =>
        LevelManager.TryGetUnLockMaxLevel() is var level && level >= band.Start_level && level <= band.End_level);

    public static bool ReadyToShowAD() => s_rule.CanInterrupt && Here is not null;

    public static void ShowAD()
    {
        int left = Math.Max(0, Prefs.GetInt(Remaining, Times) - 1);
        if (left == 0 && ReadyToShowAD())
        {
            Interstitials.ShowIfReady();
            left = Times;
        }
        Prefs.SetInt(Remaining, left);
    }

    sealed record Bands(bool Show, Band[] Level) : AdvertSettings(Show);

    /// <param name="Times">After so many levels.</param>
    sealed record Band(int Start_level, int End_level, int Times);
}

/// <summary>The advert for whoever comes back to the game after a while.</summary>
public static class BackHomeInterstitialAD
{
    const float SecondsUntilAgain = 2;

    static AdvertRule<Absence> s_rule = new("inter_homecostem", new(Show: false, Level: 8, Time: 60));
    static bool adSetting;

    public static void SetBackHomeInterstitialAD()
    {
        BACK_HOME_AD_ENABLE = false;
        if (adSetting || !s_rule.CanInterrupt || !s_rule.Settings.IsUnlocked) return;
        adSetting = true;
        DelayInvoke.DelayDo(static () => adSetting = false, SecondsUntilAgain, ignoreTimeScale: true);
        BACK_HOME_AD_ENABLE = true;
        InitBackHomeAd(Interstitials.Tag, s_rule.Settings.Time * 1000);
    }

    /// <param name="Time">So many seconds away, at least.</param>
    sealed record Absence(bool Show, int Level, int Time) : LevelRule(Show, Level);
}

/// <param name="Level">How far up the hill the player has to be.</param>
record LevelRule(bool Show, int Level) : AdvertSettings(Show)
{
    public bool IsUnlocked => LevelManager.TryGetUnLockMaxLevel() >= Level;
}

sealed record ADay(bool Show, int Level, int Times) : LevelRule(Show, Level);

static class Interstitials
{
    public const string Tag = "default";

    public static void ShowIfReady()
    {
        if (AdManager.HasRewardedInterstitial()) AdManager.ShowInterstitialAD(Tag);
    }
}
