/*
 * Puts an offer's state on the main panel: the button shows the time left, hides itself once the
 * offer isn't open, and opens the offer's window when pressed.
 */
namespace Corvalis.Brambleton;

/// <summary>Leads to one of the packs of tea, as long as that is open.</summary>
public sealed class IslandOfferButton(IslandOffer offer, int order, string picture, string name, HudPlace places = HudPlace.Island)
    : OfferButton(order, picture, name, places)
{
    public IslandOffer Offer => offer;

    protected override TimeSpan? TimeLeft => offer.TimeLeft;

    /// <summary>
    /// IsOpen is no mere look: it may begin the offer and store its start.
    /// </summary>
    public override void CheckStatus() => SceneObject.Active = offer.IsOpen;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(offer.Panel, UILayer.Normal);
}

public sealed partial class UIPanel_MainPanel
{
    public IslandOfferButton WeekendVigorPackBtn { get; } = new(IslandOffer.Weekend, order: 200, "1f9fa", "HUD/Picnic");
    public IslandOfferButton WorkdayVigorPackBtn { get; } = new(IslandOffer.Workday, order: 210, "1f9f0", "HUD/Shift");
    public IslandOfferButton VigorSupplyPackBtn { get; } = new(IslandOffer.Supply, order: 220, "1f375", "HUD/Refill");
    /// <summary>
    /// It can only begin on the island, but once it runs its button has a place at home too.
    /// </summary>
    public IslandOfferButton QuickBuildPackBtn { get; } = new(IslandOffer.QuickBuild, order: 360, "1f3d7-fe0f", "HUD/Hurry", HudPlace.Home | HudPlace.Island);
}
