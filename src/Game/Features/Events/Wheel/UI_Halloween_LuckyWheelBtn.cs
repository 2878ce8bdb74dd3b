/*
 * Opens the wheel from the HUD and marks when a turn can be had without paying. Both the mark and
 * the time left come from a LuckyWheel made anew for each look, so they follow what is stored.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to an event's wheel of fortune.</summary>
public sealed class UI_Halloween_LuckyWheelBtn() : OfferButton(order: 290, "1f3a1", "HUD/Wheel", HudPlace.Event)
{
    /// <summary>Until the next film, which is worth a turn.</summary>
    protected override TimeSpan? TimeLeft => Feast.Here is { } feast && new LuckyWheel(feast) is { FilmsToday: < LuckyWheel.FilmsADay, UntilFilm: var pause } && pause > TimeSpan.Zero ? pause : null;

    public override void CheckStatus()
    {
        SceneObject.Active = Feast.Here is not null;
        // News is 1 for a free turn, or when films are left today and the wait is over.
        if (Feast.Here is { } feast) Face.News = new LuckyWheel(feast) is { HasFreeTurn: true } or { FilmsToday: < LuckyWheel.FilmsADay, UntilFilm.Ticks: 0 } ? 1 : 0;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A wait can end without any call from outside, so the status is looked up again every
        // Clock.Rate frames.
        if (Clock.Frame % Clock.Rate == 0) CheckStatus();
    }

    public override void Event_BtnClicked()
    {
        if (Game.InAnEventArea && Game.GameState == GameStateID.InLevel) UIManager.Instance.OpenUIPanel(UIPanel_Halloween_LuckyWheel.Path);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_LuckyWheelBtn HalloweenLuckyWheelBtn { get; } = new();
}
