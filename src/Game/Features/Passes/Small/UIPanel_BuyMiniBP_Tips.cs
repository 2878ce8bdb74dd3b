/*
 * Ties the shared reminder to the small pass; the billing number is read anew each time, as it
 * differs between usual and plus passes.
 */
namespace Corvalis.Brambleton;

/// <summary>Reminds of the small pass's golden prizes.</summary>
[Panel(Path)]
public sealed class UIPanel_BuyMiniBP_Tips : ScoredPassReminder
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BuyMiniBP_Tips";

    protected override ScoredPass Pass => MiniBattlePassSystem.Instance;

    protected override int BillingId => MiniBattlePassSystem.Instance.BillingId;

    public static void AfterPurchase() => AfterPurchase(Path);
}
