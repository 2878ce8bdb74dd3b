/*
 * Answers for the forest among the happenings by asking ForestManager, and keeps nothing itself.
 */
namespace Corvalis.Brambleton;

/// <summary>The forest among all that is on.</summary>
sealed class ForestHappening() : Happening(order: 30)
{
    public override bool IsOpen => ForestManager.CheckForestOpen();

    /// <summary>
    /// IsOpen looks at the player's progress, IsOpenNow at the dates; news needs both.
    /// </summary>
    public override IEnumerable<string> News => IsOpen && ForestManager.IsOpenNow ? ["forest on"] : [];

    public override bool IsKnown => ForestManager.RequestState == EventRequestState.Success;

    public override void Ask() => ForestManager.RequestForestConfigs();

    public override RemoteItem MakeCard() => new RemoteForestItem();
}
