/*
 * Ties the shared scored-pass panel to MiniBattlePassSystem, which supplies the pass and its
 * billing id, and shows the daily popup again on each refresh before the base refreshes.
 */
namespace Corvalis.Brambleton;

/// <summary>The small pass.</summary>
[Panel(Path)]
public sealed class UIPanel_MiniBattlePass : ScoredPassPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_MergeChallenge";

    readonly UI_DailyPopupItem UI_DailyPopup;

    public UIPanel_MiniBattlePass() : this(new(UI_DailyPopupItem.UI_DailyPopupType.UIPanelMiniBP)) { }

    /// <summary>
    /// The popup comes in as a parameter because the base constructor and the field need the same
    /// object.
    /// </summary>
    UIPanel_MiniBattlePass(UI_DailyPopupItem popup) : base("1f392", "HUD/Outing", popup) =>
        (UI_DailyPopup, ShipSetting) = (popup, new() { homeShipPos = ShipPlace(.9f, .86f), closeToCollectToShipImmediately = false });

    protected override ScoredPass Pass => MiniBattlePassSystem.Instance;

    protected override int BillingId => MiniBattlePassSystem.Instance.BillingId;

    protected override RewardFromType Source => RewardFromType.MiniBattlePass;

    public override void OnRefresh()
    {
        UI_DailyPopup.ShowIn(this);
        base.OnRefresh();
    }
}
