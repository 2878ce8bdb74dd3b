/*
 * Adds the craftsmen's tally to the main panel for the island and, once the place is ready, checks
 * its status before refreshing the count.
 */
namespace Corvalis.Brambleton;

/// <summary>How many craftsmen are free.</summary>
public sealed class UIWorker() : HudFeature(HudGroup.Tallies, order: 20, HudPlace.Island)
{
    public override void OnPlaceReady()
    {
        CheckStatus();
        RefreshWorkerCount();
    }

    [NotBuilt]
    public void CheckStatus() { }

    [NotBuilt]
    public void RefreshWorkerCount() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UIWorker IslandWorkerUI { get; } = new();
}
