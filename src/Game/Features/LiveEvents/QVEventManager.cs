using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Events that the publisher starts from afar. One is on at a time; of each, the game remembers how far the player came.</summary>
[Listens(nameof(Listen))]
public static partial class QVEventManager
{
    /// <summary>So many prizes have to be won before the farewells come.</summary>
    const int PrizesForOffers = 4;

    const double SecondsBetweenFetches = 1800;

    static double _lastWaitAndFetchTime;

    /// <summary>The latest event that was announced.</summary>
    public static QVEventDefinition? eventDefinition { get; private set; }

    public static EventRequestState FetchStatus { get; private set; }

    /// <summary>Whether nobody has asked for one yet.</summary>
    public static bool ShouldTryLoadEvent() => FetchStatus == EventRequestState.None;

    /// <summary>Whether there may be another one than the player knows.</summary>
    public static bool ShouldTryFetchNewEvent() =>
        FetchStatus is not (EventRequestState.InProgress or EventRequestState.Success) || eventDefinition?.GetEventState() is null or QVEventDefinition.EventState.Finished;

    /// <summary>Asks the publisher. He may answer at once.</summary>
    public static void LoadEvent()
    {
        if (FetchStatus == EventRequestState.InProgress) return;
        FetchStatus = EventRequestState.InProgress;
        if (GameBackend.LiveEventModule is { } module) module.GetActiveLiveEvent(OnEventSuccess, static _ => FetchStatus = EventRequestState.Failed);
        else FetchStatus = EventRequestState.Failed;
    }

    public static void OnEventSuccess(LiveEventRO told)
    {
        eventDefinition = new(told);
        Remember(eventDefinition);
        FetchStatus = EventRequestState.Success;
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.LiveEventBtn.CheckStatus();
    }

    /// <summary>What is saved of the running event; null without one.</summary>
    public static SaveData_Event? GetEventSaveDataForCurrentEvent() => eventDefinition is { } current ? Find(current) : null;

    public static int GetCurrentEventCurrency() => GetEventSaveDataForCurrentEvent()?.m_eventProgress ?? 0;

    /// <summary>Whether the player's creatures are brave enough for it.</summary>
    public static bool AreEventsUnlockedForPlayer() => eventDefinition is { } current && EventLevelConfig.HomePower >= current.CustomData.dragon_power_threshold;

    public static bool IsPlayerInEventLevelAndEventIsPlayable(string levelID) =>
        levelID != "" && eventDefinition is { } current && current.GetLevelId() == levelID && AreEventsUnlockedForPlayer() && current.GetEventState() == QVEventDefinition.EventState.Live;

    public static bool HasEventBeenStarted() => GetEventSaveDataForCurrentEvent() is { m_hasUserStartedEvent: true };

    public static void AddLevelToStartedList()
    {
        if (GetEventSaveDataForCurrentEvent() is { } saved) saved.m_hasUserStartedEvent = true;
        QVSaveLoad.SavePlayerData();
    }

    /// <summary>Adds to what the player has in it, and pays what he has reached. Nobody collects beyond the last prize.</summary>
    public static void RecieveEventCurrency(int amount, Vector2 place)
    {
        if (eventDefinition is not { } current || Find(current) is not { } saved) return;
        int before = current.GetEventProgress(saved.m_eventProgress).Level;
        if (before == current.RewardTiers.Count) return;
        Deal.Close(() =>
        {
            saved.m_eventProgress += amount;
            int now = current.GetEventProgress(saved.m_eventProgress).Level;
            Give(current.RewardTiers.Take(now).Skip(before).Select(static tier => tier.RewardObjectID), RewardFromType.Default);
            Sounds.Play(now > before ? static it => it.SFX_Moon_RewardObtained : static it => it.SFX_Moon_GaugeUp);
        });
        RefreshEventUI();
    }

    /// <summary>Shows how far the player has come in it.</summary>
    public static void RefreshEventUI()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.LiveEventBtn.CheckStatus();
    }

    /// <summary>The player was away: there may be another event by now.</summary>
    public static IEnumerator<Wait?> WaitAndFetchEventData()
    {
        if (Clock.Uptime < _lastWaitAndFetchTime + SecondsBetweenFetches) yield break;
        _lastWaitAndFetchTime = Clock.Uptime;
        yield return Wait.Seconds(1);
        if (ShouldTryFetchNewEvent()) LoadEvent();
    }

    /// <summary>An event that is over, and whose next prize was near; null if there is none. Those who missed too much aren't asked.</summary>
    public static SaveData_Event? ShouldShowUpSellPopup() => FindFarewell(static it => !it.m_hasUserSeenEventUpSellPopup, static (reached, all) => reached < all);

    /// <summary>An event that is over, and whose prizes may come again.</summary>
    public static SaveData_Event? ShouldShowEventDoublePopup() => FindFarewell(static it => !it.m_hasUserSeenDoubleOffer, static (_, _) => true);

    /// <summary>How many prizes of an event the player has.</summary>
    public static int CountReached(SaveData_Event saved) => saved.m_rewardProgressThresholds?.TakeWhile(threshold => threshold <= saved.m_eventProgress).Count() ?? 0;

    /// <summary>By ship, wherever he is.</summary>
    internal static void Give(IEnumerable<string> things, RewardFromType from) => GoodsShipManager.SendHome(
        [.. things.Where(MatchObjectDefinition.ContainsKey).Select(static thing => new GoodsData(GoodsType.Item, thing, 1))], from, GoodsShipType.World);

    static SaveData_Event? FindFarewell(Func<SaveData_Event, bool> isNew, Func<int, int, bool> isMeant) => QVServices.GetTimerService().isDirty
        ? null
        : userEventData.Find(it => it.m_rewardIds is { Count: > 0 } prizes && it.IsEventOver() && isNew(it) && CountReached(it) is >= PrizesForOffers and var reached && isMeant(reached, prizes.Count));

    static SaveData_Event? Find(QVEventDefinition current) =>
        userEventData.Find(it => it.m_eventId == current.GetLevelId() || current.GetID() != "" && it.m_eventId == current.GetID());

    /// <summary>Its days and prizes may change while it is on; what the player has done stays.</summary>
    static void Remember(QVEventDefinition current)
    {
        var saved = Find(current);
        if (saved?.m_timeOfEventEnd == current.EndTime) return;
        if (saved is null) userEventData.Add(saved = new() { m_eventId = current.GetLevelId() });
        (saved.m_eventName, saved.m_timeOfEventEnd) = (current.GetEventName(), current.EndTime);
        saved.m_rewardIds = [.. current.RewardTiers.Select(static tier => tier.RewardObjectID)];
        saved.m_rewardProgressThresholds = [.. current.RewardTiers.Select(static tier => tier.Tier)];
    }

    static void Listen() => GameActionHandler.OnAction += static (action, thing) =>
    {
        if (eventDefinition?.CustomData is not { points_for_action: > 0 and var points } rule || action != rule.action) return;
        if (IsPlayerInEventLevelAndEventIsPlayable(Game.CurrentLevelID)) RecieveEventCurrency(points, thing ? thing.Position2D : default);
    };
}
