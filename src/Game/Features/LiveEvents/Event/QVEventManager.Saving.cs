/*
 * Keeps one record per event in a list shared with the player's saved data, and answers from it
 * what he has seen, started and earned. SaveEventData creates or refreshes the record when an
 * event arrives; the Set and Add methods then mark it through Mark, and points are added to the
 * same object elsewhere.
 */
namespace Corvalis.Brambleton;

/// <remarks>What the player has done in each event that he has met. Old ones stay.</remarks>
public static partial class QVEventManager
{
    static List<SaveData_Event> userEventData = [];

    public static void OnSave(SaveData_PlayerData record) => record.eventsData = userEventData;

    /// <summary>
    /// A save without events gets a new list, which the record and this class then share.
    /// </summary>
    public static void OnLoad(SaveData_PlayerData record) => userEventData = record.eventsData ??= [];

    /// <summary>What is saved of the running event; null without one.</summary>
    public static SaveData_Event? GetEventSaveDataForCurrentEvent() => eventDefinition is { } current ? GetEventSaveData(current) : null;

    /// <summary>An event that the player has begun, and that still runs.</summary>
    public static SaveData_Event? GetEventUnderWay() => userEventData.Find(static it => it.m_hasUserStartedEvent && !it.IsEventOver());

    public static int GetCurrentEventCurrency() => GetEventSaveDataForCurrentEvent()?.m_eventProgress ?? 0;

    public static bool HasEventBeenTeased() => GetEventSaveDataForCurrentEvent() is { m_hasTeaserBeenShown: true };

    /// <summary>
    /// Whoever has started the event counts as having seen its promo, even if that was never
    /// marked.
    /// </summary>
    public static bool HasEventStartPromoBeenShown() => GetEventSaveDataForCurrentEvent() is { m_hasEventStartedBeenShown: true } or { m_hasUserStartedEvent: true };

    public static bool HasEventBeenStarted() => GetEventSaveDataForCurrentEvent() is { m_hasUserStartedEvent: true };

    public static void SetLevelToTeaserShown() => Mark(static it => it.m_hasTeaserBeenShown = true);

    public static void SetEventStartPromoShown() => Mark(static it => it.m_hasEventStartedBeenShown = true);

    public static void AddLevelToStartedList() => Mark(static it => it.m_hasUserStartedEvent = true);

    static void Mark(Action<SaveData_Event> mark)
    {
        if (GetEventSaveDataForCurrentEvent() is { } saved) mark(saved);
        QVSaveLoad.SavePlayerData();
    }

    /// <summary>
    /// New records carry the level's id, but one under the event's own id is found too. An empty
    /// event id is left out, lest it match a record whose id is empty.
    /// </summary>
    static SaveData_Event? GetEventSaveData(QVEventDefinition current) =>
        userEventData.Find(it => it.m_eventId == current.GetLevelId() || current.GetID() != "" && it.m_eventId == current.GetID());

    /// <summary>Its days and prizes may change while it is on; what the player has done stays.</summary>
    static void SaveEventData(QVEventDefinition current)
    {
        var saved = GetEventSaveData(current);
        // The end time alone tells whether anything is new: name, pictures and prizes are copied
        // only when it differs. Without a record the left side is null, so the method goes on and
        // adds one.
        if (saved?.m_timeOfEventEnd == current.GetEventEndTimeEpoch()) return;
        if (saved is null) userEventData.Add(saved = new() { m_eventId = current.GetLevelId() });
        (saved.m_eventName, saved.m_timeOfEventEnd) = (current.GetEventName(), current.GetEventEndTimeEpoch());
        (saved.m_eventAtlasName, saved.m_eventIconName) = (current.GetEventAtlasName(), current.GetEventIconSpriteName());
        saved.m_rewardIds = [.. current.GetRewardTiers().Select(static tier => tier.rewardId)];
        // Runs parallel to m_rewardIds, in the order of the bar. CountReached counts from the
        // front: thresholds 10, 30, 60 with 30 points give 2.
        saved.m_rewardProgressThresholds = [.. current.GetRewardTiers().Select(static tier => tier.scoreThreshold)];
        QVSaveLoad.SavePlayerData();
    }
}
