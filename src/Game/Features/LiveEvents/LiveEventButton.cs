namespace Corvalis.Brambleton;

/// <summary>The way to an event of the old kind, as long as there is one.</summary>
public sealed class LiveEventButton() : OfferButton(order: 195, "1f9f9", "HUD/WhatsOn")
{
    protected override TimeSpan? TimeLeft => QVEventManager.eventDefinition?.GetTimeUntilEventEnds();

    public override void CheckStatus() => SceneObject.Active = QVEventManager.eventDefinition?.GetEventState() is QVEventDefinition.EventState.Countdown or QVEventDefinition.EventState.Live;

    public override void Event_BtnClicked() => InLevel_UIEventHandler.EventButtonClicked();
}

public sealed partial class UIPanel_MainPanel
{
    public LiveEventButton LiveEventBtn { get; } = new();
}
