using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A sale of a few days, as the publisher has thought it up.</summary>
public sealed class BlackFridayRewardItem
{
    int? _limit;

    public DateTime startTime { get; private set; }

    public DateTime endTime { get; private set; }

    public int payID { get; private set; }

    /// <summary>For where the store says none.</summary>
    public string price { get; private set; } = "";

    public RewardItemSystem.RewardGroup rewardGroup { get; private set; } = new();

    /// <summary>Where its things are drawn from, if they are.</summary>
    public List<string> RewardItemGroups { get; private set; } = [];

    /// <summary>How its page is dressed.</summary>
    public FestivalBg FestivalBg { get; private set; }

    /// <summary>Whether the player only sees what its things may turn out to be.</summary>
    public bool useGroup { get; private set; } = true;

    /// <summary>How often it can be bought.</summary>
    public int buyLimit => _limit ?? 0;

    /// <summary>Below 0 if more orders have come than there should have.</summary>
    public int Left => Prefs.GetInt(CounterOf(payID), buyLimit);

    public BillingData Goods => Offer.Pack(payID, rewardGroup.groupData);

    /// <returns>Null where something can't be read, or nothing would be sold; that is reported.</returns>
    public static BlackFridayRewardItem? Parse(JsonNode? settings)
    {
        try
        {
            var sale = new BlackFridayRewardItem();
            sale.Read(settings ?? throw new FormatException("没值啊"));
            return sale;
        }
        catch (FormatException mistake)
        {
            EngineLog.Error(mistake.Message);
        }
        catch (InvalidOperationException mistake)
        {
            EngineLog.Error($"黑五计费点远程下发数据读取失败{mistake.StackTrace}");
        }
        return null;
    }

    /// <summary>With another first day, whatever was ever bought of it is there again. Where the publisher sets no limit, none is changed.</summary>
    public void Begin()
    {
        string start = DateForm.Day.Write(startTime);
        if (_limit is not { } limit || Prefs.GetString(Consts.BlackFriday_StartTime) == start) return;
        Prefs.SetString(Consts.BlackFriday_StartTime, start);
        foreach (string counter in SalePacks.Ids.Select(CounterOf))
            if (Prefs.HasKey(counter)) Prefs.SetInt(counter, limit);
    }

    public static void CountPurchase(int billingId, int limit) => Prefs.SetInt(CounterOf(billingId), Prefs.GetInt(CounterOf(billingId), limit) - 1);

    static string CounterOf(int billingId) => $"{Consts.BlackFriday_BuyTimes_}{billingId}";

    void Read(JsonNode settings)
    {
        if (TextOf("start_time") is { } start) startTime = ReadDay(start, "黑五 开始时间读取失败");
        if (TextOf("end_time") is { } end) endTime = ReadDay(end, "黑五 结束时间读取失败");
        payID = ReadNumber(TextOf("payID"), "黑五 计费点读取失败");
        price = TextOf("price") ?? "";
        Check(price != "", "黑五 价格读取失败");
        string items = TextOf("item") ?? "";
        RewardItemGroups = [.. items.Split(';').Select(static item => item.Split(',')).Where(static item => item is [not "gems", _]).Select(static item => item[0])];
        rewardGroup = new RewardItemSystem.ParseRewardGroup().ParseData(items, GroupLibUseType.BlackFriday, differentEveryTime: true) ?? new();
        Check(rewardGroup.groupData.Count > 0, "黑五 物品读取失败");
        if (TextOf("show") is { } show)
        {
            Check(show != "", "黑五 背景读取失败");
            Check(Enum.TryParse<FestivalBg>(show, out var dress) && Enum.IsDefined(dress), "黑五 背景解析失败");
            FestivalBg = dress;
        }
        if (TextOf("usegroup") is { } isHidden)
        {
            Check(bool.TryParse(isHidden, out bool value), "黑五 问号读取失败");
            useGroup = value;
        }
        if (TextOf("buy_limit") is { } limit) _limit = ReadNumber(limit, "黑五 限购次数读取失败");

        string? TextOf(string name) => settings[name]?.ToString();
    }

    static DateTime ReadDay(string text, string complaint)
    {
        var day = DateForm.Day.Read(text);
        Check(day is not null, complaint);
        return day ?? default;
    }

    static int ReadNumber(string? text, string complaint)
    {
        Check(int.TryParse(text, CultureInfo.InvariantCulture, out int number), complaint);
        return number;
    }

    static void Check(bool isRight, string complaint)
    {
        if (!isRight) throw new FormatException(complaint);
    }
}

/// <summary>What a sale is about.</summary>
public enum FestivalBg
{
    blackfriday, halloween, thanksgiving, christmas, newyear, cybermonday, lover, patrick, easterday, tulip, midsummer, birthday, schooldays, oktoberfest,
}
