using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>What each day of a calendar pays. It is read once in a run; the publisher can change it from afar.</summary>
public abstract class LoginRewardData
{
    const int ShortestText = 10;

    bool hasInit;

    /// <summary>In the order of the days.</summary>
    public List<GoodsData> goodsList { get; } = [];

    /// <summary>What the publisher calls it.</summary>
    protected abstract RemoteConfigKey Key { get; }

    public virtual List<GoodsData> GetGoodsList()
    {
        if (!hasInit) Request();
        return goodsList;
    }

    /// <summary>What is given as long as he says nothing.</summary>
    public string GetInitData() => RemoteConfigData.DefaultOf(Key)?.ToJsonString() ?? "{}";

    /// <summary>A mistake costs the days after it, not those before.</summary>
    public void Request()
    {
        hasInit = true;
        string text = VantorSdk.GetRemoteConfigString($"{Key}");
        if (text.Length < ShortestText) text = GetInitData();
        try
        {
            using var days = JsonDocument.Parse(text);
            foreach (var day in days.RootElement.EnumerateObject())
                if (GoodsData.ParseData(day.Value.GetString()) is { } good) goodsList.Add(good);
        }
        catch (Exception mistake) when (mistake is JsonException or InvalidOperationException)
        {
            EngineLog.Error($"{GetType().Name}, Parse Data Error, jsonStr as follow:::\n{text}\nerror as follow:::\n{mistake.StackTrace}");
        }
    }

    /// <param name="day">Counted from 0; a calendar that is too short begins again.</param>
    /// <returns>Null where nothing is written for any day.</returns>
    public GoodsData? Of(int day) => GetGoodsList() is { Count: > 0 } goods && day >= 0 ? goods[day % goods.Count] : null;

    /// <summary>The same as a promise, several times if need be.</summary>
    public RewardItemSystem.RewardGroup PrizeOf(int day, int times = 1)
    {
        var prize = new RewardItemSystem.RewardGroup();
        if (Of(day) is { goodsType: not GoodsType.None, goodsCount: var count } good)
            prize.groupData.Add(good.goodsType == GoodsType.Premium
                ? new(nameof(RewardItemSystem.RewardType.Premium), IconOf(good), count * times)
                : new(IconOf(good), count * times));
        return prize;
    }

    /// <summary>What stands for it in a calendar.</summary>
    public static string IconOf(GoodsData? good) => good?.goodsType switch
    {
        GoodsType.Premium => "Premium_Currency_Root",
        GoodsType.Item => good.goodsName ?? "",
        _ => "",
    };
}

/// <summary>A new player's first seven claims, on whatever days he makes them.</summary>
public sealed class LoginReward7DayData : LoginRewardData
{
    public const RemoteConfigKey CONFIG_KEY = RemoteConfigKey.starter_sign_in;

    static LoginReward7DayData? s_instance;

    public static LoginReward7DayData Instance => s_instance ??= new();

    protected override RemoteConfigKey Key => CONFIG_KEY;
}

/// <summary>The days of the month. Short months lose their first presents, so that the last day always pays best.</summary>
public sealed class LoginReward30DayData : LoginRewardData
{
    public const RemoteConfigKey CONFIG_KEY = RemoteConfigKey.sign_in_rewards;

    static LoginReward30DayData? s_instance;

    public static LoginReward30DayData Instance => s_instance ??= new();

    protected override RemoteConfigKey Key => CONFIG_KEY;

    public override List<GoodsData> GetGoodsList() => [.. base.GetGoodsList().TakeLast(LocalDB.DayCountInCurrentMonth)];
}
