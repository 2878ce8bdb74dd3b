/*
 * Reports player properties through VantorSdk and measures time spent in levels and on the island.
 * Each clock has a start in memory and a total in Prefs; a Start method notes the uptime, and its
 * Stop method adds the difference to the total through the shared Stop.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>What is known of a player, and how long he plays.</remarks>
public static partial class QVAnalyticsHelper
{
    public const string IN_LEVEL_TIME = "in.level.time";
    public const string IN_ISLAND_TIME = "in.island.time";

    const double NotRunning = -1;

    static double startTime = NotRunning;
    static double islandStartTime = NotRunning;

    /// <summary>Only what has grown is told.</summary>
    public static void SetUserPropertyIfGreater(string key, int value)
    {
        // The last value told is kept in Prefs, so an equal or lower one is dropped after a
        // restart too.
        string known = $"UserProperty.{key}";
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
        // Without purchases the average is 0, as dividing by none would give no usable number.
        VantorSdk.SetUserProperty("avg_order_price", Write(purchases > 0 ? paid / purchases : 0, "N2"));
    }

    public static void StartInLevelTime() => startTime = Clock.Uptime;

    public static void StopInLevelTime() => Stop(ref startTime, IN_LEVEL_TIME);

    public static void StartInIslandTime() => islandStartTime = Clock.Uptime;

    public static void StopInIslandTime() => Stop(ref islandStartTime, IN_ISLAND_TIME);

    /// <summary>The day's seconds add up until they are reported.</summary>
    static void Stop(ref double start, string key)
    {
        // A stop without a start, or a second stop, adds nothing.
        if (start < 0) return;
        // Fractions are cut off: 40 stored, started at 10.0 and stopped at 72.9 makes 102.
        Prefs.SetInt(key, (int)(Prefs.GetInt(key) + Clock.Uptime - start));
        start = NotRunning;
    }

    static string Write(IFormattable number, string? format = null) => number.ToString(format, CultureInfo.InvariantCulture);
}
