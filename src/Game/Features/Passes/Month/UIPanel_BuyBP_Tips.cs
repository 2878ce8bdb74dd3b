/*
 * Gives PassReminder what it needs for the monthly pass: the golden prizes at the player's VIP
 * level, the billing id, and whether the season is over. Open shows it without hiding the panels
 * beneath, and tracks that.
 */
namespace Corvalis.Brambleton;

/// <summary>Reminds of the month's golden prizes.</summary>
[Panel(Path)]
public sealed class UIPanel_BuyBP_Tips : PassReminder
{
    const string Path = "Prefabs/Plume/GameUI/UIPanel_BuyBP_Tips";

    protected override IEnumerable<(string Name, int Count)> Rewards =>
        BattlePassActivity.GetRewardPaysByLevel(BattlePassActivity.VipLevel).Select(static reward => (reward.PrefabName, reward.Num));

    protected override int BillingId => MonthlyPassOffer.GoldPass;

    protected override bool IsOver => CompetitionSeason.ReclaimReady;

    public static void Open()
    {
        UIManager.Instance.OpenUIPanel(Path, UILayer.MostTop, hideOpenUI: false);
        BattlePassActivity.Track("fulllevel_purchase");
    }

    public static void AfterPurchase() => AfterPurchase(Path);

    protected override void ClickBuyBtn()
    {
        // Set before the purchase starts; UIPanel_BattlePass_Purchase clears it when removed.
        BattlePassActivity.fromBuyBPTip = true;
        BattlePassSystem.BuyGoldPass();
    }
}
