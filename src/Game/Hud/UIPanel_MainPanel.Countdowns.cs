namespace Corvalis.Brambleton;

/// <remarks>What runs out: the ranks of an event.</remarks>
public sealed partial class UIPanel_MainPanel
{
    /// <summary>The way to the ranks of the event that is played.</summary>
    public HudFeature eventLevelRankBtn { get; } = new(HudGroup.Offers, order: 0, HudPlace.Event);

    [NotBuilt]
    public void StartCountDownEventLevelRankTime() { }

    [NotBuilt]
    public void StartCountDownFestivalLevelRankTime() { }

    /// <summary>Says at which place the player is.</summary>
    [NotBuilt]
    public void UpdateEventLevelRankIdxTxt() { }

    [NotBuilt]
    public void UpdateFestivalLevelRankIdxTxt() { }
}
