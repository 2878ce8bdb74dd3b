namespace Corvalis.Brambleton;

/// <summary>Reminds of the golden prizes of the island's pass.</summary>
[Panel(Path)]
public sealed class UIPanel_BuyIslandBP_Tips : ScoredPassReminder
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_BuyIslandBP_Tips";

    protected override ScoredPass Pass => IslandBattlePassSystem.Instance;

    protected override int BillingId => IslandPassOffer.BillingId;

    public static void AfterPurchase() => AfterPurchase(Path);
}
