namespace Corvalis.Brambleton;

/// <remarks>The publisher may begin and end an event while its level is played.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Whether the level belongs to an event that can be played now.</summary>
    bool _isEvent;

    /// <summary>The event's own picture behind the land, if it has one.</summary>
    SceneObject? _eventBackdrop;

    /// <summary>Whether enough land is awake there for its surprises.</summary>
    public static bool IsGachaUnlocked => QVGachaManager.gachaDefinition is not null && Board.Instance.GetHealedCellCount() > QVEventManager.eventDefinition!.GetGachaUnlockThreshold();

    /// <summary>The server's time may be another when the player is back, and so may the event.</summary>
    protected override void OnPaused(bool isPaused)
    {
        if (!QVServices.isReady) return;
        QVServices.GetTimerService().MarkRemoteTimeDirty();
        if (isPaused) return;
        QVServices.GetTimerService().UpdateRemoteTime();
        StartRoutine(QVEventManager.WaitAndFetchEventData());
    }

    internal void FollowEvent(LevelData place)
    {
        UpdateEventUIState(force: true);
        StartRoutine(EventStatusChecker(place));
    }

    /// <param name="force">Also where nothing has changed.</param>
    void UpdateEventUIState(bool force)
    {
        bool isPlayable = QVEventManager.IsPlayerInEventLevelAndEventIsPlayable(Game.CurrentLevelID);
        if (isPlayable == _isEvent && !force) return;
        _isEvent = isPlayable;
        CommonUISystem.Instance.Modal_LevelOptions.SetResetButtonEnabled(!isPlayable);
        Hud.Bar_Energy.SceneObject.Active = !isPlayable && Game.InAHomeArea;
        if (_eventBackdrop) _eventBackdrop.Destroy();
        if (!isPlayable || QVEventManager.eventDefinition is not { } current) return;
        if (current.GetEventBackdropSpriteName() is { Length: > 0 } backdrop)
            PrefabDB.GetPrefabAsync(backdrop, template => _eventBackdrop = template?.Copy(HomeAreaDecoration));
        if (!QVEventManager.HasEventBeenStarted()) QVEventManager.AddLevelToStartedList();
        QVEventManager.RefreshEventUI();
    }

    /// <summary>Looks every second whether the event still runs.</summary>
    IEnumerator<Wait?> EventStatusChecker(LevelData level)
    {
        double nextLook = 0;
        var untilThen = Wait.Until(() => Clock.Time >= nextLook); // one for all, since a board at rest makes no garbage
        for (; ; )
        {
            nextLook = Clock.Time + 1;
            yield return untilThen;
            if (QVEventManager.eventDefinition is not { } current) continue;
            if (_isEvent && current.GetEventState() == QVEventDefinition.EventState.Finished)
            {
                TellOfEvent(current, "Script/Event_Event_Over_Popup_Desc", level.EventType == EventTypeID.NONE ? null : Game.Request_LoadWorldMap);
            }
            if (level.EventType == EventTypeID.Type1_ResourceCollection && QVServices.GetTimerService().isDirty)
            {
                TellOfEvent(current, "Script/Event_Offline_Popup_Desc", Game.Request_LoadWorldMap);
                yield break;
            }
            UpdateEventUIState(force: false);
        }
    }

    static void TellOfEvent(QVEventDefinition current, string words, Action? closed) => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Say("Script/Event_Title", current.EventName), Terms.Find(words), Terms.Find("Script/Button_Okay"),
        obscureScreen: true, modalClosedCallback: closed));
}
