using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>A long shelf that is emptied from one end: some things on it are free, some are sold, and whoever has taken one can reach the next.</summary>
public sealed class UI_EndlessTreasure_Btn() : OfferButton(order: 240, "1fad9", "HUD/Shelf")
{
    const int EnoughPower = 11;

    bool isInit;
    DateTime startTime, endTime;

    /// <summary>How many steps of it are taken.</summary>
    public static int Index
    {
        get => Prefs.GetInt(Consts.ETN_ItemBuyIndex);
        set => Prefs.SetInt(Consts.ETN_ItemBuyIndex, value);
    }

    /// <summary>All steps, in their order; none where the settings have a mistake.</summary>
    public List<EndlessRewardItem> EndlessRewardItems
    {
        get
        {
            if (!isInit) InitData();
            return field;
        }
        private set;
    } = [];

    /// <summary>The step that can be taken now.</summary>
    public EndlessRewardItem? Current => EndlessRewardItems.ElementAtOrDefault(Index);

    /// <summary>Each period begins at the first step again.</summary>
    public bool isOpen
    {
        get
        {
            var now = LocalDB.GetServerSecTimeByZone();
            if (!Game.InAHomeArea || !CanOpen() || now < startTime || now >= endTime) return false;
            BeginPeriod(now);
            return Current is not null;
        }
    }

    protected override TimeSpan? TimeLeft => endTime - LocalDB.GetServerSecTimeByZone();

    public long SecondsLeft => (long)(endTime - LocalDB.GetServerSecTimeByZone()).TotalSeconds;

    public override void CheckStatus()
    {
        SceneObject.Active = isOpen;
        Face.News = SceneObject.Active && Current!.freeReward ? 1 : 0;
    }

    public bool ShouldPopup() => isOpen;

    /// <summary>There may be another one by now.</summary>
    internal void AskAgain() => isInit = false;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_EndlessTreasure_v1.Path, UILayer.Normal);

    /// <summary>Whoever had the pluck once needn't have it again.</summary>
    bool CanOpen()
    {
        if (!LocalDB.GetFlag(Consts.ETN_CanOpen))
        {
            if (DrawnObject.TotalDragonPower < EnoughPower) return false;
            LocalDB.SetFlag(Consts.ETN_CanOpen, true);
        }
        return EndlessRewardItems.Count > 0;
    }

    void BeginPeriod(DateTime now)
    {
        var last = DateForm.Day.Past(Consts.ETN_DayTime, now);
        if (startTime.Date <= last) return;
        DateForm.Day.Store(Consts.ETN_DayTime, last is null ? now : startTime);
        Index = 0;
        Prefs.SetInt(Consts.ETN_BuyTimes, 0);
    }

    void InitData()
    {
        isInit = true;
        try
        {
            var settings = RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.endless_bundle, ForceRequst: true)!;
            (startTime, endTime) = (ReadDay("start_time"), ReadDay("end_time"));
            if (!$"{settings["type"]}".Equals("common", StringComparison.OrdinalIgnoreCase)) throw new FormatException($"There is no type {settings["type"]}.");
            EndlessRewardItems = [.. settings["rewardList"]!.AsArray().Select(EndlessRewardItem.Read)];

            DateTime ReadDay(string key) => DateForm.Day.Read($"{settings[key]}") ?? throw new FormatException($"{key} is no date.");
        }
        catch (Exception mistake) when (mistake is NullReferenceException or FormatException or InvalidOperationException or OverflowException)
        {
            EngineLog.Error($"无尽计费点远程下发数据读取失败{mistake}");
        }
    }
}

/// <summary>A step of the shelf.</summary>
/// <param name="BillingID">-1 for what is free.</param>
public sealed record EndlessRewardItem(int BillingID, RewardItemSystem.RewardGroup rewardGroup)
{
    public bool freeReward => BillingID < 0;

    /// <summary>A step without a number of the store is free, one without things is a mistake.</summary>
    public static EndlessRewardItem Read(JsonNode? step) => new(
        step!["payId"] is { } id ? int.Parse($"{id}", CultureInfo.InvariantCulture) : -1,
        Offer.Read(string.Join(';', step["itemList"]!.AsArray()), GroupLibUseType.EndlessTreasure));
}

/// <summary>What comes of its paid steps.</summary>
public sealed class EndlessSteps() : OfferFamily("EndlessTreasure")
{
    const int First = 470, Count = 9;

    public override IEnumerable<int> BillingIds => Enumerable.Range(First, Count);

    static UI_EndlessTreasure_Btn Button => CommonUISystem.Instance.mainPanel.EndlessTreasureBtn;

    static UIPanel_EndlessTreasure_v1? OpenPanel => UIManager.GetUIByPrefabName(UIPanel_EndlessTreasure_v1.Path) as UIPanel_EndlessTreasure_v1;

    public override BillingData? ContentsOf(int billingId, bool isFestival) =>
        Button.EndlessRewardItems.Find(step => step.BillingID == billingId) is { } step ? Offer.Pack(billingId, step.rewardGroup.groupData) : null;

    /// <summary>An order that comes late doesn't take away a step that was never had.</summary>
    public override void OnBought(BillingData bought)
    {
        int count = Prefs.GetInt(Consts.ETN_BuyTimes) + 1;
        Prefs.SetInt(Consts.ETN_BuyTimes, count);
        QVAnalyticsHelper.TrackItems("endless", $"purchase{count}", 1);
        if (Button.Current?.BillingID != bought.billingId) return;
        UI_EndlessTreasure_Btn.Index++;
        if (Game.GoodsShipOn || !OpenPanel) MoveUp();
    }

    /// <summary>Without a ship, a window has told him what he got. Nobody would have seen the others move behind it.</summary>
    public override void OnTold(BillingData bought) => MoveUp();

    protected override Widget? ShownAt(BillingData bought) => OpenPanel is var panel && panel ? panel.FirstCard : null;

    static void MoveUp()
    {
        if (OpenPanel is var panel && panel) panel.UpdateItemTween();
        else Button.CheckStatus();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EndlessTreasure_Btn EndlessTreasureBtn { get; } = new();
}
