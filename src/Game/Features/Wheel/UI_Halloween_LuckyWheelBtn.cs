/*
 * Shows the wheel's button in the HUD while an event is on, and opens the wheel from it.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to an event's wheel of fortune.</summary>
public sealed class UI_Halloween_LuckyWheelBtn() : OfferButton(order: 290, "1f3a1", "HUD/Wheel", HudPlace.Event)
{
    /// <summary>A film is worth a turn.</summary>
    public override void CheckStatus()
    {
        SceneObject.Active = Feast.Here is not null;
        // One piece of news as long as films are left for today, otherwise none.
        if (Feast.Here is { } feast) Face.News = new LuckyWheel(feast).FilmsToday < LuckyWheel.FilmsADay ? 1 : 0;
    }

    public override void Event_BtnClicked()
    {
        // Elsewhere a tap does nothing, even if the button is visible.
        if (Game.InAnEventArea && Game.GameState == GameStateID.InLevel) UIManager.Instance.OpenUIPanel(UIPanel_Halloween_LuckyWheel.Path, UILayer.PopupNear);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_LuckyWheelBtn HalloweenLuckyWheelBtn { get; } = new();
}
