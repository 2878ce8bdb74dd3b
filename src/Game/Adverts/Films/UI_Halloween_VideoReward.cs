namespace Corvalis.Brambleton;

/// <summary>The way to the films of an event, and to those of the island.</summary>
public sealed class UI_Halloween_VideoReward() : OfferButton(order: 340, "1f3ac", "HUD/Videos", HudPlace.Event | HudPlace.Island)
{
    public override void CheckStatus() => SceneObject.Active = Game.Place.Films is not null;

    public override void Event_BtnClicked()
    {
        if (Game.GameState == GameStateID.InLevel && Game.Place.Films is { } panel) UIManager.Instance.OpenUIPanel(panel);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_VideoReward IslandVideoFreeRewardBtn { get; } = new();
}
