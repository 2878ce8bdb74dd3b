namespace Corvalis.Brambleton;

/// <summary>Reminds of the golden prizes of a pass of a few days.</summary>
public abstract class ScoredPassReminder() : PassReminder(pass: "UI/Event/Reclaim/Ticket")
{
    protected abstract ScoredPass Pass { get; }

    protected override IEnumerable<(string Name, int Count)> Rewards => Enumerable.Range(0, Pass.LevelCount)
        .SelectMany(level => Pass.RewardsOf(level, isGolden: true)).Select(static reward => (reward.name, reward.count));

    protected override bool IsOver => Pass.ReclaimReady;

    protected override void ClickBuyBtn() => Billing.PayWithPayload(new(BillingId));
}
