namespace Corvalis.Brambleton;

/// <summary>What comes of packs of the catalogue that bring more than what is in them.</summary>
public abstract class CataloguePack : PaidOffer
{
    public sealed override IEnumerable<int> BillingIds => PremiumCurrencyPackDefinition.Definitions.Where(Is).Select(static pack => pack.StoreId);

    public override bool IsTold => false;

    /// <summary>Whether nobody else needs to know that it was bought.</summary>
    public virtual bool RemembersItself => false;

    protected abstract bool Is(PremiumCurrencyPackDefinition pack);

    protected abstract void OnBought(PremiumCurrencyPackDefinition pack);

    /// <summary>The catalogue knows it.</summary>
    public sealed override BillingData? ContentsOf(int billingId, bool isFestival) => null;

    public sealed override void OnBought(BillingData bought)
    {
        if (PremiumCurrencyPackDefinition.FindByStoreId(bought.billingId) is { } pack) OnBought(pack);
    }
}

/// <summary>Newcomers get it once.</summary>
public sealed class BasketToBeginWith : CataloguePack
{
    const string TimeOver = "19010101";

    public override bool IsTold => true;

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID == PremiumCurrencyPackDefinition.StarterPackSaveId;

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        Prefs.SetString(Consts.NG_Time, TimeOver);
        LocalDB.BuyStarterPack();
    }
}

/// <summary>Who has come with a code sees what it was good for, ship or not.</summary>
public sealed class PackForACode : CataloguePack
{
    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.IsGooglePlayPack;

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        string thanks = Terms.Find("UI/ConfirmDailyPass/GoogleBuy_Title"), body = Terms.Find("UI/ConfirmDailyPass/GoogleBuy_Tip");
        Billing.ShowGoods(pack.Contents.goodsList ?? [], thanks, Terms.Fill(body, pack.NumberOfGems), thanks);
    }
}

/// <summary>A garden: its fog lifts where the player stands before it, and else when he comes there.</summary>
public sealed class LandForMoney : CataloguePack
{
    public override bool RemembersItself => true;

    protected override bool Is(PremiumCurrencyPackDefinition pack) => LandForSale.Of(pack) is not null;

    protected override void OnBought(PremiumCurrencyPackDefinition pack) => LandForSale.Of(pack)!.Complete();
}
