/*
 * Puts the subscribers' button among the main panel's offers. HasReceivedToDay is true while a
 * subscriber in a home area has not yet received today's gift.
 */
namespace Corvalis.Brambleton;

/// <summary>What subscribers get today.</summary>
public sealed class UI_VipClaim_Btn() : HudFeature(HudGroup.Offers, order: 90)
{
    /// <summary>Whether today's gift still waits.</summary>
    public static bool HasReceivedToDay => Game.InAHomeArea && LocalDB.subscribeState && !LocalDB.subscribeReceivedToday;

    public override void OnPlaceReady() => CheckStats();

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_VipClaim_Btn VipClaimBtn { get; } = new();
}
