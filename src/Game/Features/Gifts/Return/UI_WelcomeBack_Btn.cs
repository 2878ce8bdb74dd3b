namespace Corvalis.Brambleton;

/// <summary>For whoever was away for long: his chair was kept, and for a week there is something on it.</summary>
public sealed class UI_WelcomeBack_Btn()
    : UI_BillingGroup_Btn_Item(UIPanel_BillingGroup.BillingGroupType.WelcomeBack, rank: 80, "1fa91", "UI/WelcomeBack/Tab")
{
    const int Days = 7;

    /// <summary>By their packs: how often each can be bought, and whether that is each day or once and for all.</summary>
    static readonly (string Left, int Times, bool IsDaily)[] Limits =
    [
        (Consts.WelcomeBack_Limit1, 1, false), (Consts.WelcomeBack_Limit2, 1, false),
        (Consts.WelcomeBack_Limit3, 3, true), (Consts.WelcomeBack_Limit4, 3, true), (Consts.WelcomeBack_Limit5, 1, true),
    ];

    public static List<OfferPack> Packs => OfferPack.Family(WelcomeBackPacks.Family);

    public static TimeSpan TimeLeft => Gifts.returnDate.AddDays(Days) - Clock.LocalDate;

    static UI_FreeRewards_Btn Gifts => CommonUISystem.Instance.mainPanel.FreeRewardsBtn;

    public static int LeftOf(OfferPack pack) => Prefs.GetInt(LimitOf(pack).Left, LimitOf(pack).Times);

    public static bool IsDaily(OfferPack pack) => LimitOf(pack).IsDaily;

    public static void CountPurchase(OfferPack pack) => Prefs.SetInt(LimitOf(pack).Left, LeftOf(pack) - 1);

    /// <summary>He has come back once more: all of it is there again.</summary>
    public static void Refill()
    {
        foreach (var (left, times, _) in Limits) Prefs.SetInt(left, times);
    }

    internal static void BeginDay()
    {
        if (!Prefs.HasKey(Consts.ReturnReward_StartTime)) return;
        Prefs.SetInt(Consts.WelcomeBack_Pip, 0);
        foreach (var (left, times, isDaily) in Limits)
            if (isDaily) Prefs.SetInt(left, times);
    }

    public override bool IsOpen() => Gifts.returnRewardOpen && TimeLeft > TimeSpan.Zero;

    public override bool ShouldShowPip() => IsOpen() && !LocalDB.GetFlag(Consts.WelcomeBack_Pip);

    public override UI_BillingGroup_Item MakePage() => new UIPanel_WelcomeBack();

    static (string Left, int Times, bool IsDaily) LimitOf(OfferPack pack) => Limits[pack.BillingID - WelcomeBackPacks.First];
}

/// <summary>What comes of them.</summary>
public sealed class WelcomeBackPacks() : OfferFamily(Family)
{
    public const string Family = "WelcomeBack";

    /// <summary>The store numbers them one after the other.</summary>
    public const int First = 442;

    /// <summary>Whoever has taken the first one has had enough of offers for now.</summary>
    public override void OnBought(BillingData bought)
    {
        UI_WelcomeBack_Btn.CountPurchase(OfferPack.Sold(bought.billingId)!);
        if (bought.billingId == First) UIPanel_BillingGroup.CloseOpen();
        else UIPanel_BillingGroup.UpdateOpen();
    }

    protected override Widget? ShownAt(BillingData bought) => UIPanel_BillingGroup.OpenPage is UIPanel_WelcomeBack page && page ? page.CardOf(bought.billingId) : null;
}

public sealed partial class UI_BillingGroup_Btn
{
    public UI_WelcomeBack_Btn WelcomeBackBtn { get; } = new();
}
