namespace Corvalis.Brambleton;

/// <summary>The small pass.</summary>
[Panel(Path)]
public sealed class UIPanel_MiniBattlePass : ScoredPassPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeChallenge";

    public UIPanel_MiniBattlePass() : base(new UI_DailyPopupItem(UI_DailyPopupItem.UI_DailyPopupType.UIPanelMiniBP)) => ShipSetting = new() { homeShipPos = ShipPlace(.9f, .86f), closeToCollectToShipImmediately = false };

    protected override ScoredPass Pass => MiniBattlePassSystem.Instance;

    protected override int BillingId => MiniBattlePassSystem.Instance.BillingId;

    protected override RewardFromType Source => RewardFromType.MiniBattlePass;
}
