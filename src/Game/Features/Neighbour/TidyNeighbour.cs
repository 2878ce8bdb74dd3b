namespace Corvalis.Brambleton;

/// <summary>Merges for who pays him by the month, and brings eggs every day.</summary>
public sealed class TidyNeighbour : CataloguePack
{
    public static readonly BundleItem EggsOfTheDay = new("Mystery_Egg_1", Amount: 3);

    /// <summary>A month that follows the last one isn't a purchase of its own.</summary>
    public override bool IsCounted => !LocalDB.HasPaidThisMonth;

    /// <returns>Whether today's eggs still waited.</returns>
    public static bool ClaimToday() => Deal.Claim(LocalDB.subscribeState && !LocalDB.subscribeReceivedToday, GiveEggs, MarkToday);

    protected override bool Is(PremiumCurrencyPackDefinition pack) => pack.IsNeighbour;

    protected override void OnBought(PremiumCurrencyPackDefinition pack)
    {
        LocalDB.UpdateSubscribeState(state: true, isBuy: true);
        if (ClaimToday() && !Game.GoodsShipOn) UIPanel_ConfirmSubscribe.Open();
        PremiumShopSystem.RunOnce(ref PremiumShopSystem.BuySubscribeCardCallBack);
        if (UIManager.GetUIByPrefabName(UIPanel_MergeAssist_Subscribe.Path) is var offer && offer) UIManager.Instance.CloseUIPanel(offer);
    }

    static void GiveEggs() => UIGlobal.GiveReward(new(EggsOfTheDay.BundleItemID, EggsOfTheDay.Amount, RewardFromType.Subscription), ShowTip: false);

    static void MarkToday()
    {
        LocalDB.UpdateSubscribeReceiveState(true);
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.VipClaimBtn.CheckStatus();
    }
}
