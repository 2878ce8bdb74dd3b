using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>From Wednesday to Sunday the player packs his own packs. Which three of the five he is offered depends on what he has spent so far.</summary>
public sealed class UI_BoosterPack_Btn() : UI_BillingGroup_Btn_Item(UIPanel_BillingGroup.BillingGroupType.BoosterPack, rank: 20, "1f381", "UI/Offer/Booster")
{
    /// <summary>How often each is sold in a week.</summary>
    public const int Limit = 3;

    const int Offered = 3;

    static readonly string[] Counters =
        [Consts.BPack_BuyTimes_A, Consts.BPack_BuyTimes_B, Consts.BPack_BuyTimes_C, Consts.BPack_BuyTimes_D, Consts.BPack_BuyTimes_E];

    List<BoosterPackItem> BoosterPackItems = [];

    /// <summary>In which colour the publisher wants its page.</summary>
    public int BgType { get; private set; }

    /// <summary>What the player may choose from, by his pluck; null where there is nothing for him.</summary>
    public BoosterPackItem? BoosterPackItem => BoosterPackItems.Find(static item => item.Includes(DrawnObject.TotalDragonPower));

    /// <summary>All five, from the smallest to the largest.</summary>
    public static List<OfferPack> Packs => OfferPack.Family("BoosterPack");

    /// <summary>The numbers of those that he is offered this week.</summary>
    public static IEnumerable<int> OfferedPacks => Enumerable.Range(Prefs.GetInt(Consts.BPack_BuyType), Offered);

    /// <summary>Until the week is over.</summary>
    public static TimeSpan TimeLeft => Clock.LocalDate.DayOfWeek is DayOfWeek.Monday or DayOfWeek.Tuesday
        ? TimeSpan.Zero
        : TimeSpan.FromDays((8 - (int)Clock.LocalDate.DayOfWeek) % 7) - Clock.LocalDate.TimeOfDay;

    public static int LeftOf(int pack) => Limit - Prefs.GetInt(Counters[pack]);

    public static void CountPurchase(int pack) => Prefs.SetInt(Counters[pack], Prefs.GetInt(Counters[pack]) + 1);

    public override void AStart()
    {
        var settings = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.booster_pack, ForceRequst: true);
        BoosterPackItems = [.. (settings?["1"] as JsonArray ?? []).OfType<JsonObject>().Select(static record => new BoosterPackItem(record))];
        if (settings?["show"] is { } show) BgType = BoosterPackItem.Read(show, "自选 背景解析失败");
    }

    public override bool IsOpen()
    {
        if (!Offer.IsTime || BoosterPackItem is null || TimeLeft <= TimeSpan.Zero) return false;
        if (DateForm.Second.Past(Consts.BPack_UpdateTime, Clock.LocalDate) is not { } begun) return false;
        if (!Offer.IsSameWeek(begun, Clock.LocalDate, DayOfWeek.Monday)) BeginWeek();
        return OfferedPacks.Any(static pack => LeftOf(pack) > 0);
    }

    public override bool ShouldShowPip() => IsOpen() && !LocalDB.GetFlag(Consts.BPack_Pop);

    public override UI_BillingGroup_Item MakePage() => new UIPanel_BoosterPack(this);

    static void BeginWeek()
    {
        foreach (string counter in Counters) Prefs.SetInt(counter, 0);
        Prefs.SetInt(Consts.BPack_BuyType, (double)InnerMetrics.TotalPurchasePrice switch
        {
            < 49.97 => 0,
            < 99.97 => 1,
            _ => 2,
        });
        LocalDB.SetFlag(Consts.BPack_Pop, false);
        DateForm.Second.Store(Consts.BPack_UpdateTime, Clock.LocalDate);
    }
}

/// <summary>What players of some pluck may choose from.</summary>
public sealed class BoosterPackItem
{
    readonly int PowerStart, PowerEnd;
    readonly List<RewardItemSystem.RewardID>[] _pools;

    public BoosterPackItem(JsonObject record)
    {
        (PowerStart, PowerEnd) = (Read(record["elfpower_start"], " elfpower_start 解析失败"), Read(record["elfpower_end"], " elfpower_end 解析失败"));
        _pools = [.. Enumerable.Range(1, 5).Select(pack =>
            Offer.Read(record[$"pack{pack}"]?.ToString(), GroupLibUseType.BoosterPack).groupData)];
    }

    /// <returns>0 for what is no number; that is reported.</returns>
    public static int Read(JsonNode? number, string complaint)
    {
        if (int.TryParse($"{number}", CultureInfo.InvariantCulture, out int value)) return value;
        EngineLog.Error(complaint);
        return 0;
    }

    public bool Includes(int power) => power >= PowerStart && power <= PowerEnd;

    public List<RewardItemSystem.RewardID> PoolOf(int pack) => _pools[pack];
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_BoosterPack_Btn BoosterPackBtn { get; } = new();
}
