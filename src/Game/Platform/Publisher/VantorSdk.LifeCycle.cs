namespace Corvalis.Brambleton;

/// <remarks>Start, pause and end, and the advert that greets a player who has been away.</remarks>
public static partial class VantorSdk
{
    const int LeastPauseAfterGreeting = 2000;

    static string BACK_HOME_ADPOS = "custom";

    /// <summary>When the game itself last led the player elsewhere; 0 if it has not.</summary>
    static double BACK_HOME_AD_TIME;

    static bool canShowBackHomeAd;
    static int homeAdMinPauseMillisecond = 1000;
    static int homeAdMinDeltaMillisecond = 1000;
    static double pauseTime;

    /// <summary>Whether an advert may greet whoever comes back.</summary>
    public static bool BACK_HOME_AD_ENABLE { get; set; }

    static double Now => (Clock.UtcDate - DateTime.UnixEpoch).TotalMilliseconds;

    /// <param name="minPauseMillisecond">Who was away for less is not greeted.</param>
    public static void InitBackHomeAd(string adPos, int minPauseMillisecond) =>
        (BACK_HOME_ADPOS, homeAdMinPauseMillisecond) = (adPos, minPauseMillisecond);

    public static void OnStart() => Tell("onStart");

    public static void OnPause()
    {
        Tell("onPause");
        if (!BACK_HOME_AD_ENABLE) return;
        pauseTime = Now;
        canShowBackHomeAd = pauseTime - BACK_HOME_AD_TIME > homeAdMinDeltaMillisecond;
        if (canShowBackHomeAd) BACK_HOME_AD_TIME = 0;
    }

    public static void OnResume()
    {
        Tell("onResume");
        if (!BACK_HOME_AD_ENABLE || !canShowBackHomeAd || BACK_HOME_AD_TIME > 0) return;
        canShowBackHomeAd = false;
        if (Now - pauseTime <= homeAdMinPauseMillisecond) return;
        homeAdMinDeltaMillisecond = LeastPauseAfterGreeting;
        ShowAd(BACK_HOME_ADPOS);
    }

    public static void OnStop() => Tell("onStop");

    public static void OnDestroy() => Tell("onDestroy");

    public static void OnExit() => TellAndStamp("onQuit");

    /// <summary>For what takes the player out of the game: he isn't greeted when he comes back from there.</summary>
    static void TellAndStamp(string method, params object?[] arguments)
    {
        BACK_HOME_AD_TIME = Now;
        Tell(method, arguments);
    }
}
