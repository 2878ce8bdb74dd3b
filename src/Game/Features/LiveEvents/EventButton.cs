namespace Corvalis.Brambleton;

/// <summary>The way to an event of the old kind, as long as there is one, and as long as the player isn't there yet.</summary>
public sealed class EventButton() : OfferButton(order: 195, "1f38f", "HUD/WhatsOn")
{
    public override bool IsOfUse => true;

    /// <summary>Without a network nobody knows it.</summary>
    protected override TimeSpan? TimeLeft => QVEventManager.eventDefinition is not { } current || QVServices.GetTimerService().isDirty ? null
        : current.GetEventState() == QVEventDefinition.EventState.Countdown ? current.GetTimeUntilEventStarts() : current.GetTimeUntilEventEnds();

    protected override string NoTimeYet => "Script/Event_Camp_Side_Button_Offline";

    /// <summary>It waits for its picture, if it has one; not once it has begun.</summary>
    public override void CheckStatus() => SceneObject.Active = QVEventManager.IsEventLoaded() && QVEventManager.CanSeeEventPopup()
        && !QVEventManager.IsPlayerInEventLevelAndEventIsPlayable(Game.CurrentLevelID) && QVEventManager.eventDefinition is { } current
        && current.GetEventState() is var state && (state == QVEventDefinition.EventState.Live
            || state == QVEventDefinition.EventState.Countdown && (current.TeaserTexture is not null || current.GetEventTeaserPath() == ""));

    public override void Event_BtnClicked() => InLevel_UIEventHandler.EventButtonClicked();
}

public sealed partial class UIPanel_MainPanel
{
    public EventButton LiveEventBtn { get; } = new();
}
