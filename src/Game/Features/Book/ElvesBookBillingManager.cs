using System.Globalization;
using System.Text.Json.Nodes;
using Corvalis.Brambleton.ElvesBook;
using XUtils;

namespace Corvalis.Brambleton;

/// <summary>The sale on the pages of the book: on one day of the week, who has bought something before may buy eggs that only feasts bring.
/// How many, and at what price, follows from what he has paid so far.</summary>
public static class ElvesBookBillingManager
{
    const string Name = nameof(ElvesBookBillingManager);
    const int FirstBillingId = 431, FewestBreeds = 3;

    /// <summary>Whoever pays less than this on average is offered the pack in the same place; the last one is for all others.</summary>
    static readonly double[] Averages = [4.98, 9.98, 19.98, 29.98];

    static readonly (int Count, bool IsNest)[] Packs = [(3, false), (6, false), (2, true), (4, true), (10, true)];

    static bool isOpen;

    /// <summary>Monday is 1.</summary>
    static int weekIndex = 1;

    static int countEveryType = 1;
    static TimeSpan keepTime;
    static DateTime startTime = DateTime.UnixEpoch;

    /// <summary>Runs once, when what the player pays for has come.</summary>
    public static Action? billingCallBack { get; set; }

    /// <summary>What this player is offered; 0 for who has never paid.</summary>
    public static int UserLevel { get; private set; }

    public static int billingID { get; private set; } = FirstBillingId;

    /// <summary>What the sale costs this player, as the store tells it.</summary>
    public static string Price => UIGlobal.GetPaymentDataByBillingId(billingID)?["price"]?.ToString() ?? "";

    /// <summary>Whether it goes on now, for this player.</summary>
    public static bool IsOpen => isOpen && LocalDB.serverTimeRequestedBefore && InnerMetrics.NumPurchasesMade > 0 && IsTimeOpen && IsElfOpen;

    static bool IsTimeOpen => Now >= startTime && GetRemainTime() > TimeSpan.Zero;

    /// <summary>It isn't worth opening the book for fewer, nor for festivals alone, since their eggs aren't sold.</summary>
    static bool IsElfOpen
    {
        get
        {
            MatchObjectDefinition[] eggs = [.. ElvesBookBuilder.GetAllObjs().Select(Brambleton.ElvesBook.ElvesBook.GetBreedId).Distinct()
                .Select(ElvesBookBuilder.GetEggPrefab).Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>().Where(IsEventEgg)];
            return eggs.Length >= FewestBreeds && Array.Exists(eggs, static egg => egg.HasCategory(CategoryID.NormalEventEggs));
        }
    }

    /// <summary>Nobody gets a sale by setting his clock: without the server's time there is none.</summary>
    static DateTime Now => Tools.ConvertTimeStampToDateTime(LocalDB.GetServerSecTimeNow());

    public static TimeSpan GetRemainTime() => startTime + keepTime - Now;

    /// <summary>Takes what the publisher has set. What can't be read closes the sale, or sells one of each.</summary>
    public static void Parse(JsonObject? setting)
    {
        if (setting is null)
        {
            EngineLog.Error($"{Name} 没值啊");
            (isOpen, weekIndex, countEveryType, keepTime) = (false, 1, 1, TimeSpan.FromDays(1));
            return;
        }
        if (Read("week") is { } week) (isOpen, weekIndex) = (week is >= 1 and <= 7, week);
        if (Read("type_count") is { } count) countEveryType = count < 0 ? 1 : count;
        if (Read("time") is { } seconds) keepTime = TimeSpan.FromSeconds(Math.Max(0, seconds));

        int? Read(string key)
        {
            if (setting[key] is not { } value) EngineLog.Error($"{Name} 下发丢失Key: {key}");
            else if (int.TryParse($"{value}", CultureInfo.InvariantCulture, out int number)) return number;
            else EngineLog.Error($"{Name} 下发数据解析失败");
            return setting.ContainsKey(key) ? -1 : null;
        }
    }

    /// <summary>Finds this week's sale, or last week's if that still goes on. With a new one, all eggs can be bought again.</summary>
    public static void UpdateBillingData()
    {
        Parse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.eventelf) as JsonObject);
        if (isOpen && LocalDB.serverTimeRequestedBefore) FindSale();
    }

    public static void FindSale()
    {
        var today = Now.Date;
        var monday = today.AddDays(-(((int)today.DayOfWeek + 6) % 7));
        startTime = monday.AddDays(weekIndex - 8);
        if (GetRemainTime() <= TimeSpan.Zero) startTime = monday.AddDays(weekIndex - 1);
        string sale = DateForm.Day.Write(startTime);
        if (GetRemainTime() <= TimeSpan.Zero || Prefs.GetString(Consts.ElvesBookBilling_LastTime) == sale) return;
        ResetData();
        Prefs.SetString(Consts.ElvesBookBilling_LastTime, sale);
    }

    public static void CountUserLevel()
    {
        int count = InnerMetrics.NumPurchasesMade;
        double average = count > 0 ? InnerMetrics.TotalPurchasePrice / count : 0;
        UserLevel = count == 0 ? 0 : average < .01 ? 2 : 1 + Averages.Count(limit => average >= limit);
    }

    public static void LoadBillingDictionary() => billingID = FirstBillingId + Math.Max(0, UserLevel - 1);

    /// <summary>The pack that he gets for an egg.</summary>
    public static BillingData LoadBillingDataByUserLevel(string egg)
    {
        var (count, isNest) = Packs[billingID - FirstBillingId];
        return new(billingID, [new(GoodsType.Item, isNest && GetEggNest(egg) is { Length: > 0 } nest ? nest : egg, count)]);
    }

    public static string GetEggNest(string egg)
    {
        string nest = egg.Replace("_0", "_Nest");
        return MatchObjectDefinition.ContainsKey(nest) ? nest : "";
    }

    /// <param name="left">How often he may buy this egg until the sale ends.</param>
    public static bool CheckEggCanBuy(string egg, out int left)
    {
        bool isSold = MatchObjectDefinition.GetDefinition(egg) is { } kind && kind.HasCategory(CategoryID.NormalEventEggs);
        left = isSold ? LeftToBuy(egg) : 0;
        return left > 0;
    }

    public static void EggPurchasedCount(string egg) => Prefs.SetInt(Consts.ElvesBookBilling_EggTag_ + egg, LeftToBuy(egg) - 1);

    static int LeftToBuy(string egg) => Prefs.GetInt(Consts.ElvesBookBilling_EggTag_ + egg, countEveryType);

    static bool IsEventEgg(MatchObjectDefinition kind) => kind.Categories.Contains(CategoryID.NormalEventEggs) || kind.Categories.Contains(CategoryID.FestivalEventEggs);

    static void ResetData()
    {
        foreach (string egg in MatchObjectDefinition.Definitions.Values.Where(IsEventEgg).Select(static kind => kind.PrefabName))
        {
            if (Prefs.HasKey(Consts.ElvesBookBilling_EggTag_ + egg)) Prefs.SetInt(Consts.ElvesBookBilling_EggTag_ + egg, countEveryType);
            if (Prefs.HasKey(Consts.ElvesBookBilling_EggFirstTrack_ + egg)) Prefs.SetInt(Consts.ElvesBookBilling_EggFirstTrack_ + egg, 0);
        }
    }

    /// <summary>Counts what has come, be it in a later run, when nobody waits for it any more.</summary>
    public sealed class EggSale : PaidOffer
    {
        public override IEnumerable<int> BillingIds => Enumerable.Range(FirstBillingId, Packs.Length);

        /// <summary>Only the player can say which egg.</summary>
        public override BillingData? ContentsOf(int billingId, bool isFestival) => null;

        public override void OnBought(BillingData bought)
        {
            if (bought.goodsList is [{ goodsName: { } name }, ..]) EggPurchasedCount(name.Replace("_Nest", "_0"));
            var waiting = billingCallBack;
            billingCallBack = null;
            waiting?.Invoke();
        }
    }
}
