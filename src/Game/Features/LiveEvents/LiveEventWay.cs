namespace Corvalis.Brambleton;

/// <summary>The event of the old kind, as one sees it from the hill.</summary>
sealed class LiveEventWay() : MapWay("1f38f", "HUD/WhatsOn")
{
    public override bool IsThere => QVEventManager.eventDefinition?.GetEventState() is QVEventDefinition.EventState.Countdown or QVEventDefinition.EventState.Live;

    public override void Go() => InLevel_UIEventHandler.EventButtonClicked();
}
