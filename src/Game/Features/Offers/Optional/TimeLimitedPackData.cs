using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>The offer that ends soon. Its clock is kept, but the offer rests: whoever asks hears that no time is left.</summary>
public static class TimeLimitedPackData
{
    const string Start = "TimeLimitDate.";

    static bool s_isRead, s_isReset;
    static TimeLimitedData? s_first, s_second;
    static int s_limitedSeconds;

    /// <summary>What would be left if it weren't at rest.</summary>
    public static int remainSeconds { get; private set; }

    public static TimeLimitedData? GetPos1Data => Read(ref s_first);

    public static TimeLimitedData? GetPos2Data => Read(ref s_second);

    public static int GetLimitedTime() => 0;

    public static float GetRemainSeconds() => 0;

    /// <summary>Begins its time, once a day, or takes up what is left of it.</summary>
    public static void ResetRemainSeconds()
    {
        Request();
        bool isRunning = s_isReset || !LocalDB.isNewDay;
        if (isRunning && DateTime.TryParse(Prefs.GetString(Start), CultureInfo.InvariantCulture, out var start))
        {
            remainSeconds = Math.Clamp(s_limitedSeconds - (int)(Clock.LocalDate - start).TotalSeconds, 0, s_limitedSeconds);
            return;
        }
        (s_isReset, remainSeconds) = (true, s_limitedSeconds);
        Prefs.SetString(Start, Clock.LocalDate.ToString(CultureInfo.InvariantCulture));
    }

    internal static void BeginDay() => Prefs.DeleteKey(Start);

    static TimeLimitedData? Read(ref TimeLimitedData? pack)
    {
        Request();
        return pack;
    }

    static void Request()
    {
        if (s_isRead) return;
        s_isRead = true;
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.daliy_shop, ForceRequst: true) is not JsonObject settings) return;
        _ = int.TryParse($"{settings["time"]}", CultureInfo.InvariantCulture, out s_limitedSeconds);
        s_limitedSeconds = Math.Max(0, s_limitedSeconds);
        (s_first, s_second) = (TimeLimitedData.ParseData(settings["pos1"]), TimeLimitedData.ParseData(settings["pos2"]));
    }
}

/// <summary>One of its two packs.</summary>
public sealed record TimeLimitedData(int billingId, List<GoodsData> goodsList)
{
    public int GetPremiumGoodsCount => goodsList.Find(static it => it.goodsType == GoodsType.Premium)?.goodsCount ?? 0;

    /// <summary>Dew comes first, the last of it before the others.</summary>
    public BillingData Goods => new(billingId,
        [.. goodsList.Where(static it => it.goodsType == GoodsType.Premium).Reverse(), .. goodsList.Where(static it => it.goodsType != GoodsType.Premium)]);

    public static TimeLimitedData? ParseData(JsonNode? pack) => pack is not JsonObject ? null : new(
        int.TryParse($"{pack["payID"]}", CultureInfo.InvariantCulture, out int id) ? id : 0,
        [.. (pack["items"] as JsonObject ?? []).Select(static item => GoodsData.ParseData($"{item.Value}", Choose)).OfType<GoodsData>()]);

    static string Choose(string name) => GroupLibData.GetRandomName(name, GroupLibUseType.TimeLimitPack, (int)TimeLimitedPackData.GetRemainSeconds(), name);
}
