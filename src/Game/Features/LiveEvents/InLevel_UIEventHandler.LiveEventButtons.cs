namespace Corvalis.Brambleton;

/// <remarks>The ways to the event that runs.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Leads to the event that runs, or says why there is no way.</summary>
    public static void EventButtonClicked()
    {
        if (QVEventManager.eventDefinition is not { } current) return;
        if (QVServices.GetTimerService().isDirty)
        {
            TellOfEvent(current, "Script/Event_Offline_Popup_Desc", closed: null);
            return;
        }
        switch (current.GetEventState())
        {
            case QVEventDefinition.EventState.Finished:
                TellOfEvent(current, "Script/Event_Event_Over_Popup_Desc", closed: null);
                break;
            case QVEventDefinition.EventState.Live:
                UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent.Path);
                break;
            default:
                UIManager.Instance.OpenUIPanel(Modal_EventEntry.Path);
                break;
        }
    }

    /// <summary>Tells how the event goes in whose level the player is.</summary>
    public static void ToggleEventInfoPanel()
    {
        if (Game.CurrentLevel is not { } level || QVEventManager.eventDefinition is not { } current) return;
        if (!QVServices.GetTimerService().isDirty || level.Data.EventType == EventTypeID.Type1_ResourceCollection) UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent.Path);
        else TellOfEvent(current, "Script/Event_Offline_Popup_Desc", closed: null);
    }
}
