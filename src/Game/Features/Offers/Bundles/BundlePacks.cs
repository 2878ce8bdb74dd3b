namespace Corvalis.Brambleton;

/// <summary>Chests that fall from the sky and cost money.</summary>
public sealed class TimedBundlePack : CataloguePack
{
    public override bool RemembersItself => true;

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID.StartsWith("timedbundlechest_", StringComparison.Ordinal);

    protected override void OnBought(PremiumCurrencyPackDefinition pack) => QVServices.GetBundleService()?.MarkPurchased(pack.SaveID);
}

/// <summary>The vault of newcomers.</summary>
public sealed class StarterVault : CataloguePack
{
    public override bool RemembersItself => true;

    /// <summary>It is open from now on, as are all others of its kind.</summary>
    public static void Open()
    {
        ShopSaveManager.DidPurchaseStarterPack = true;
        QVServices.GetBundleService()?.StopBundleTimer(KHConsts.BUNDLE__STARTER_PACK__ID);
        foreach (var vault in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.StarterBundle_1)) BundleService.Unlock(vault);
    }

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.SaveID == KHConsts.BUNDLE__STARTER_PACK__PREMIUM_PACK_ID;

    protected override void OnBought(PremiumCurrencyPackDefinition pack) => Open();
}
