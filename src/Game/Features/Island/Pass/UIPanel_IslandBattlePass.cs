/*
 * Shows the island's pass through ScoredPassPanel, to which it gives the pass, the billing number
 * and the source of its rewards.
 */
namespace Corvalis.Brambleton;

/// <summary>The island's pass.</summary>
[Panel(Path)]
public sealed class UIPanel_IslandBattlePass : ScoredPassPanel
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_IslandBattlePass";

    public UIPanel_IslandBattlePass() : base("1f45c~190", "HUD/BeachBag") =>
        ShipSetting = new() { levelShipPos = ShipPlace(.9f, .86f), closeToCollectToShipImmediately = false };

    protected override ScoredPass Pass => IslandBattlePassSystem.Instance;

    protected override int BillingId => IslandPassOffer.BillingId;

    protected override RewardFromType Source => RewardFromType.IslandBattlePass;

    /// <summary>From the first look at it on, it has an end.</summary>
    public override void OnRefresh()
    {
        base.OnRefresh();
        // HasBegun looks at the same key. Without this check every refresh would call
        // UpdateReclaimTime again, not just the first.
        if (!Prefs.HasKey(Consts.IBP_Reclaim)) Pass.UpdateReclaimTime();
    }
}
