namespace Corvalis.Brambleton;

/// <summary>A pack that is paid for by the month, and brings something every day. Its card in the shop, and whoever leads there, ask it how it stands.</summary>
public abstract class MonthlyPack : CataloguePack
{
    static MonthlyPack[]? s_all;

    public static MonthlyPack[] All => s_all ??= [.. OneOfEach.Of<MonthlyPack>()];

    /// <summary>What comes each day besides dew.</summary>
    public virtual BundleItem? ThingOfTheDay => null;

    /// <summary>Whether today's gift is paid for, and still waits.</summary>
    public abstract bool HasGift { get; }

    /// <summary>The term that calls for it from outside the shop; empty if nothing does.</summary>
    public abstract string Call { get; }

    /// <summary>The term that says why he can't buy it now; empty if he can.</summary>
    public abstract string Refusal { get; }

    /// <summary>How long it takes until there is another gift.</summary>
    public abstract TimeSpan ComesBackIn { get; }

    public static MonthlyPack? Of(PremiumCurrencyPackDefinition pack) => Array.Find(All, it => it.Is(pack));

    /// <summary>One of them was fetched. The shop's button has counted it, and its banner may have pointed there.</summary>
    internal static void StopCalling()
    {
        Currencies.UpdateShopPips();
        Currencies.UpdateShopBanners(CurrencyID.Emblems, isFirstLoad: false);
    }

    /// <summary>A month is a long time: the player reads first what he gets.</summary>
    public abstract void Introduce(PremiumCurrencyPackDefinition pack);

    /// <param name="card">Where it comes from.</param>
    public abstract void FetchGift(Vector3 card);

    /// <summary>What waits for him outside the shop may have come or gone.</summary>
    public abstract void RefreshHud();
}

/// <summary>Its dew comes day by day; what else is in it, at once.</summary>
public sealed class MonthOfDew : MonthlyPack
{
    public override bool HasGift => DailyPass.HasGemsToCollectToday;

    public override string Call => HasGift ? "UI/Shop/Month Card_Reward" : "";

    public override string Refusal => DailyPass.Instance is { IsRunning: true } ? "TaskResult/Received" : "";

    public override TimeSpan ComesBackIn => DailyPass.Instance?.NextAvailableTime ?? TimeSpan.Zero;

    public override void Introduce(PremiumCurrencyPackDefinition pack) => InLevel_UIEventHandler.ShowDailyPassConfirmation(pack);

    public override void FetchGift(Vector3 card) => DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();

    public override void RefreshHud() => HUDButtonSpotManager.UpdateButtonVisibility();

    public override void Give(BillingData bought) =>
        Globals.ClaimGoodsReward([.. (bought.goodsList ?? []).Where(static it => it.goodsType != GoodsType.Premium)], RewardFromType.Billing);

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.IsSubscription;

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        DailyPass.NewDailyPassPurchased(pack);
        RefreshHud();
    }
}
