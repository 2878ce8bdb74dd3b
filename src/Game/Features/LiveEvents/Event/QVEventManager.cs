using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Events that the publisher starts from afar. One is on at a time; of each, the game remembers how far the player came.</summary>
[Listens(nameof(Listen))]
public static partial class QVEventManager
{
    const double WAIT_AND_FETCH_INTERVAL = 1800;

    /// <summary>Whoever is less brave at home doesn't even hear of them.</summary>
    const int EVENT_POPUP_DRAGON_POWER = 7;

    static double _lastWaitAndFetchTime;
    static int retry;

    /// <summary>The latest event that was announced.</summary>
    public static QVEventDefinition? eventDefinition { get; private set; }

    public static EventFetchStatus eventFetchStatus { get; private set; }

    /// <summary>Whether there is an event that this player may see.</summary>
    public static bool DoesCurrentAndActiveEventExist() => CanSeeEventPopup() && !IsTimeUnknown && eventDefinition?.GetEventState() is QVEventDefinition.EventState.Countdown or QVEventDefinition.EventState.Live;

    static bool IsTimeUnknown => QVServices.GetTimerService().isDirty;

    /// <summary>Whether nobody has asked for one yet.</summary>
    public static bool ShouldTryLoadEvent() => eventFetchStatus == EventFetchStatus.NotInitialized;

    /// <summary>Whether there may be another one than the player knows.</summary>
    public static bool ShouldTryFetchNewEvent() =>
        eventFetchStatus is not (EventFetchStatus.InProgress or EventFetchStatus.Success) || eventDefinition?.GetEventState() is null or QVEventDefinition.EventState.Finished;

    public static bool IsEventLoaded() => eventFetchStatus == EventFetchStatus.Success;

    public static bool CanSeeEventPopup() => UIPanel_MainPanel.HomePower >= EVENT_POPUP_DRAGON_POWER;

    /// <summary>Whether the player's creatures are brave enough to take part.</summary>
    public static bool AreEventsUnlockedForPlayer() => eventDefinition is { } current && UIPanel_MainPanel.HomePower >= current.GetDragonPowerThreshold();

    public static bool IsPlayerInEventLevelAndEventIsPlayable(string levelID) =>
        IsEventLoaded() && levelID != "" && eventDefinition is { } current && current.GetLevelId() == levelID && AreEventsUnlockedForPlayer() && current.GetEventState() == QVEventDefinition.EventState.Live;

    /// <summary>Asks the publisher. He may answer at once.</summary>
    public static void LoadEvent()
    {
        if (eventFetchStatus == EventFetchStatus.InProgress) return;
        eventFetchStatus = EventFetchStatus.InProgress;
        if (GameBackend.LiveEventModule is { } module) module.GetActiveLiveEvent(OnEventSuccess, static _ => OnEventError());
        else OnEventError();
    }

    /// <summary>The player was away: there may be another event by now.</summary>
    public static IEnumerator<Wait?> WaitAndFetchEventData()
    {
        if (Clock.Uptime < _lastWaitAndFetchTime + WAIT_AND_FETCH_INTERVAL) yield break;
        _lastWaitAndFetchTime = Clock.Uptime;
        yield return Wait.Seconds(1);
        if (ShouldTryFetchNewEvent()) LoadEvent();
    }

    /// <summary>Takes the player to where it is.</summary>
    public static void EnterEvent()
    {
        if (eventDefinition is not { } current) return;
        LevelManager.EnterLevelAndChargeEnergy(current.GetLevelId());
    }

    /// <summary>If it is over, he is asked once more: the next one may just have begun.</summary>
    public static void OnEventSuccess(LiveEventRO told)
    {
        if (IsEventOver(told) && retry < 1)
        {
            retry++;
            OnEventError();
            LoadEvent();
            return;
        }
        retry = 0;
        try
        {
            eventDefinition = new(told);
            QVTimedEventOfferManager.LoadTimedOffer(eventDefinition);
            SaveEventData(eventDefinition);
        }
        catch (Exception mistake)
        {
            EngineLog.Error($"Failed to parse event data from server: {mistake.Message}");
            OnEventError();
            return;
        }
        FetchPictures(eventDefinition);
        eventFetchStatus = EventFetchStatus.Success;
        RefreshEventUI();
    }

    static void OnEventError() => eventFetchStatus = EventFetchStatus.Error;

    static bool IsEventOver(LiveEventRO told) => LocalDB.GetServerSecTimeNow() > told.EndDateTimestamp;

    static void FetchPictures(QVEventDefinition current)
    {
        string teaser = current.GetEventTeaserPath(), icon = current.GetEventButtonIconPath();
        if (teaser + icon == "") return;
        var imageDownloader = new CRMImageDownloader(QVServices.GetDB());
        if (teaser != "") imageDownloader.GetImage(teaser, picture => current.TeaserTexture = picture);
        if (icon != "") imageDownloader.GetImage(icon, picture => current.IconTexture = picture);
    }
}

/// <summary>How the question for the current event stands.</summary>
public enum EventFetchStatus
{
    NotInitialized,
    InProgress,
    Success,
    Error,
}
