namespace Corvalis.Brambleton;

/// <summary>The sale of the month. The publisher says when it is, what it holds and how it is dressed.</summary>
public sealed class UI_BlackFriday_Btn() : UI_BillingGroup_Btn_Item(UIPanel_BillingGroup.BillingGroupType.BlackFriday, rank: 70, "", "")
{
    bool hasInit;

    /// <summary>Null if the settings have a mistake: then nothing is sold.</summary>
    public BlackFridayRewardItem? blackFridayRewardItem
    {
        get
        {
            if (!hasInit) InitData();
            return field;
        }
        private set;
    }

    public override void AStart() => InitData();

    /// <summary>Sold out, it stays until it is over.</summary>
    public override bool IsOpen() =>
        Offer.IsTime && blackFridayRewardItem is { } sale && Clock.LocalDate > sale.startTime && Clock.LocalDate < sale.endTime;

    public override bool ShouldShowPip() => IsOpen() && Prefs.GetString(Consts.BillingGroup_NewBlackFriday) != DayOf(blackFridayRewardItem!);

    public void MarkSeen() => Prefs.SetString(Consts.BillingGroup_NewBlackFriday, DayOf(blackFridayRewardItem!));

    public override UI_BillingGroup_Item MakePage() => new UIPanel_BlackFriday(this);

    /// <summary>It is called by what it is about.</summary>
    public override UITab MakeTab()
    {
        string name = $"{blackFridayRewardItem?.FestivalBg ?? default}";
        return new(FestivalDress.Of(blackFridayRewardItem).Picture, $"UI/FestivalCarnival/{char.ToUpperInvariant(name[0])}{name[1..]}");
    }

    void InitData()
    {
        hasInit = true;
        blackFridayRewardItem = BlackFridayRewardItem.Parse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.festive_carniva, ForceRequst: true));
        blackFridayRewardItem?.Begin();
    }

    static string DayOf(BlackFridayRewardItem sale) => DateForm.Day.Write(sale.startTime);
}

/// <summary>What comes of it.</summary>
public sealed class SalePacks() : OfferFamily("Sale")
{
    public static readonly int[] Ids = [44, 45, 46, 47, 48, 49, 437];

    public override IEnumerable<int> BillingIds => Ids;

    static BlackFridayRewardItem? Sale => CommonUISystem.Instance.mainPanel.BillingGroupBtn.BlackFridayBtn.blackFridayRewardItem;

    public override BillingData? ContentsOf(int billingId, bool isFestival) => Sale?.payID == billingId ? Sale.Goods : null;

    /// <summary>An order of another sale takes nothing away from this one.</summary>
    public override void OnBought(BillingData bought)
    {
        BlackFridayRewardItem.CountPurchase(bought.billingId, Sale?.buyLimit ?? 0);
        UIPanel_BillingGroup.UpdateOpen();
    }

    protected override Widget? ShownAt(BillingData bought) => UIPanel_BillingGroup.OpenPage is UIPanel_BlackFriday page && page ? page.Things : null;
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_BlackFriday_Btn BlackFridayBtn { get; } = new();
}
