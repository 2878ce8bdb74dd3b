/*
 * Tells the SDK what kind of player this is and measures the time spent in levels and on the
 * island. Properties are written as text through Write, which the other parts of the class use
 * too. Each Start method notes the uptime, and its Stop method adds the seconds since then to a
 * sum in Prefs, which TellLastDay takes and empties.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What is known of a player, and how long he plays.</remarks>
public static partial class QVAnalyticsHelper
{
    public const string IN_LEVEL_TIME = "in.level.time";
    public const string IN_ISLAND_TIME = "in.island.time";

    /// <summary>
    /// Below 0, because 0 could be a real uptime.
    /// </summary>
    const double NotRunning = -1;

    static double startTime = NotRunning;
    static double islandStartTime = NotRunning;

    /// <summary>Only what has grown is told.</summary>
    public static void SetUserPropertyIfGreater(string key, int value)
    {
        string known = $"UserProperty.{key}";
        // With 5 known, a 4 or another 5 is ignored, while 7 is stored and sent.
        if (Prefs.GetInt(known) >= value) return;
        Prefs.SetInt(known, value);
        VantorSdk.SetUserProperty(key, Write(value));
        DEBUG.Log($"{known}:::{value}");
    }

    public static void OnEnterCampSetUserPropertys()
    {
        int purchases = InnerMetrics.NumPurchasesMade;
        float paid = InnerMetrics.TotalPurchasePrice;
        VantorSdk.SetUserProperty("unlock_levels", Write(LevelManager.TryGetUnLockMaxLevel()));
        VantorSdk.SetUserProperty("gems", Write(Currencies.GetCurrencyAmount(CurrencyID.Premium)));
        VantorSdk.SetUserProperty("all_pay_num", Write(purchases));
        VantorSdk.SetUserProperty("all_payment", Write(paid, "N2"));
        // Without a purchase there is nothing to divide by, so 0 is told; 10 paid in 3 purchases
        // gives 3.33. N2 also groups thousands, as in 1,234.50, unlike the F2 used at login.
        VantorSdk.SetUserProperty("avg_order_price", Write(purchases > 0 ? paid / purchases : 0, "N2"));
    }

    /// <summary>What the player did and paid lately.</summary>
    public static void OnFirstStartSetUserPropertys()
    {
        const float AnyDay = -1, PaidDay = .01f;

        // Asked apart from the paid days, since a day without a payment still counts as active.
        LocalDB.GetPayDataBeforeToday(5, out int activeDays, out _, out _, AnyDay);
        LocalDB.GetPayDataBeforeToday(5, out int days, out int purchases, out float paid, PaidDay);
        LocalDB.GetPayDataBeforeToday(3, out _, out _, out float paidLately, PaidDay);
        VantorSdk.SetUserProperty("last_5d_active", Write(activeDays));
        VantorSdk.SetUserProperty("last_5d_pay_days", Write(days));
        VantorSdk.SetUserProperty("last_5d_pay_num", Write(purchases));
        VantorSdk.SetUserProperty("last_5d_payment", Write(paid));
        VantorSdk.SetUserProperty("last_3d_payment", Write(paidLately));
        VantorSdk.SetUserProperty("total_score", Write(Level.TryGetCampHighScore()));
        DEBUG.Log($"last_5d_active:::{activeDays}");
        DEBUG.Log($"last_5d_pay_days:::{days}, last_5d_pay_num:::{purchases}, last_5d_payment:::{Write(paid)}");
        DEBUG.Log($"last_3d_payment:::{Write(paidLately)}");
    }

    /// <summary>
    /// Starting again without a stop moves the start, and the time before it isn't counted.
    /// </summary>
    public static void StartInLevelTime() => startTime = Clock.Uptime;

    public static void StopInLevelTime() => Stop(ref startTime, IN_LEVEL_TIME);

    public static void StartInIslandTime() => islandStartTime = Clock.Uptime;

    public static void StopInIslandTime() => Stop(ref islandStartTime, IN_ISLAND_TIME);

    /// <summary>The day's seconds add up until they are reported.</summary>
    static void Stop(ref double start, string key)
    {
        // Without a start there is nothing to add, so stopping twice does no harm.
        if (start < 0) return;
        // Whole seconds are kept and the fraction is cut off: 100 stored and 12.7 played make 112.
        Prefs.SetInt(key, (int)(Prefs.GetInt(key) + Clock.Uptime - start));
        start = NotRunning;
    }

    /// <summary>
    /// The invariant culture keeps the decimal point the same whatever the device's language;
    /// without a format the number takes its general form.
    /// </summary>
    static string Write(IFormattable number, string? format = null) => number.ToString(format, CultureInfo.InvariantCulture);
}
