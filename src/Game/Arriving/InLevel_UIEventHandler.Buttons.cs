namespace Corvalis.Brambleton;

/// <remarks>What the buttons of a place lead to.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const string LiveEvent = "Prefabs/Plume/LiveEvent/UIPanel_LiveEvent", EventEntry = "Prefabs/Plume/LiveEvent/UIPanel_EventEntry";

    public static void CampOptionsButtonClicked()
    {
        QVAnalyticsHelper.SendUIEvent("InLevel", "LevelOptionsButton");
        CommonUISystem.Instance.Modal_LevelOptions.ShowCampOptions();
    }

    public static void DevConsoleButtonClicked()
    {
        QVAnalyticsHelper.SendUIEvent("InLevel", "DevConsoleButton");
        DeveloperConsole.ShowConsoleButtonPressed = true;
    }

    /// <summary>Does what a tap on the thing would do that is being described.</summary>
    public static void ObjectInfoActionButtonClicked()
    {
        QVAnalyticsHelper.SendUIEvent("InLevel", "ObjectInfo");
        Hud.ObjectInfoBar.TryTriggerObjectAction();
    }

    public static void ShowDragonBook() => UIManager.Instance.OpenUIPanel(UIPanel_MainPanel.Book, UILayer.Normal);

    /// <summary>Leads to the event that runs, or says why there is no way.</summary>
    public static void EventButtonClicked()
    {
        if (QVEventManager.eventDefinition is not { } current) return;
        if (QVServices.GetTimerService().isDirty)
        {
            TellOfEvent(current, "Script/Event_Offline_Popup_Desc", closed: null);
            return;
        }
        QVAnalyticsHelper.SendEventFunnelEvent(current.EventName, "click");
        switch (current.GetEventState())
        {
            case QVEventDefinition.EventState.Finished:
                QVAnalyticsHelper.SendEventFunnelEvent(current.EventName, "over");
                TellOfEvent(current, "Script/Event_Event_Over_Popup_Desc", closed: null);
                break;
            case QVEventDefinition.EventState.Live:
                UIManager.Instance.OpenUIPanel(LiveEvent);
                break;
            default:
                QVAnalyticsHelper.SendEventFunnelEvent(current.EventName, "pre_event");
                UIManager.Instance.OpenUIPanel(EventEntry);
                break;
        }
    }

    /// <summary>Tells how the event goes in whose level the player is.</summary>
    public static void ToggleEventInfoPanel()
    {
        QVAnalyticsHelper.SendUIEvent("event", "event_info");
        if (Game.CurrentLevel is not { } level || QVEventManager.eventDefinition is not { } current) return;
        if (!QVServices.GetTimerService().isDirty || level.Data.EventType == EventTypeID.Type1_ResourceCollection) UIManager.Instance.OpenUIPanel(LiveEvent);
        else TellOfEvent(current, "Script/Event_Offline_Popup_Desc", closed: null);
    }

    /// <summary>Three of them, one after the other.</summary>
    public void PlayZezoFireworks() => StartRoutine(Co_PlayZezoFireworks());

    static IEnumerator<Wait?> Co_PlayZezoFireworks()
    {
        PlaySingleFirework(offset: false);
        for (int i = 0; i < 2; i++)
        {
            yield return Wait.Seconds(Globals.Random(.2f, .4f));
            if (!Game.InLevelOrHome) yield break;
            PlaySingleFirework(offset: true);
        }
    }

    /// <param name="offset">Beside the middle of the screen, mostly above it.</param>
    static void PlaySingleFirework(bool offset)
    {
        var place = GuiManager.GetScreenCenterInWorldSpace().AsVector2();
        if (offset) place += new Vector2(Globals.Random(-2f, 2), Globals.Random(-1f, 3));
        Globals.PlayFireworksAt(1, place);
    }
}
