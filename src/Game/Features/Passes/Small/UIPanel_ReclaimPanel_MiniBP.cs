/*
 * Gives the shared reclaim panel the small pass and its gem purpose, and tracks each refresh and
 * each completed purchase.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in the small pass.</summary>
[Panel(Path)]
public sealed class UIPanel_ReclaimPanel_MiniBP : ScoredPassReclaimPanel
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ReclaimPanel_MiniBP";

    protected override ScoredPass Pass => MiniBattlePassSystem.Instance;

    protected override GemSpendTo? SpentFor => GemSpendTo.MiniBattlePassReclaim;

    public override void OnRefresh()
    {
        base.OnRefresh();
        Pass.Track("show_replenish");
    }

    protected override void Complete()
    {
        // Tracked before the base completes, so the cost is read before that can change anything.
        Pass.Track("buy_replenish", $"{GemCost}");
        base.Complete();
    }
}
