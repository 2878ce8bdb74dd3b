/*
 * Ties the events to the rest of the game. An event is loaded in a step at the start, and looked
 * for again when the player comes to the home camp. Loading and saving pass the player's record on
 * to QVEventManager, and each place that is ready is handed to InLevel_UIEventHandler, which then
 * watches the event. The greetings open the four event panels when their conditions hold.
 */
namespace Corvalis.Brambleton;

/// <summary>Events that the publisher starts from afar.</summary>
sealed class LiveEventsFeature() : Feature(order: 200)
{
    protected internal override bool GoesOnIn(LevelData level) =>
        QVEventManager.eventDefinition is { } it && it.GetLevelId() == level.LevelID && it.GetEventState() == QVEventDefinition.EventState.Live;

    internal override IEnumerable<StartUpStep> GetSteps() => [new("Events", LoadScriptID.Events, LoadEvents)];

    /// <summary>
    /// Only the beginning of the key; the event's ID follows it, so there is one entry for each
    /// event.
    /// </summary>
    protected override IEnumerable<string> Memories => [DoubledPrizes.Key];

    /// <summary>An event that the player is in goes on, even if the save that he takes over has never heard of it.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        saved ??= new();
        var known = saved.eventsData ??= [];
        // Has to come before OnLoad, so that the list it receives already holds the running event.
        // The ID is compared first, to keep an event that the save knows from being listed twice.
        if (QVEventManager.GetEventSaveDataForCurrentEvent() is { } running && !known.Exists(it => it.m_eventId == running.m_eventId)) known.Add(running);
        QVEventManager.OnLoad(saved);
    }

    protected override (string Header, string Body)? GetLootInfo(LootInfoType kind) =>
        kind is >= LootInfoType.GACHA_SMALL and <= LootInfoType.GACHA_EXTRA_LARGE && QVGachaManager.TierOf((QVGachaManager.GachaLevel)(kind - LootInfoType.GACHA_SMALL)) is { } tier
            ? (Component_Plume_LootInfoButton.NameOf(tier.PrefabName), Component_Plume_LootInfoButton.GetGachaLootInfo(tier)) : null;

    protected override void OnSaving(SaveData_PlayerData record) => QVEventManager.OnSave(record);

    protected internal override void OnPlaceReady(LevelData place) => InLevel_UIEventHandler.Instance.FollowEvent(place);

    protected internal override void OnHome(bool isNewcomer)
    {
        if (Game.InHomeCampArea && QVEventManager.ShouldTryFetchNewEvent()) QVEventManager.LoadEvent();
    }

    /// <summary>
    /// The two panels for an event that is over mark themselves as seen when they refresh; the
    /// teaser and the promo are marked here, before their panels open.
    /// </summary>
    protected internal override IEnumerable<Turn> GetGreetings() =>
    [
        new(Moment.Price, static () => UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent_Upsell.Path, UILayer.Normal)) { Rank = 90, IsDue = static () => QVEventManager.ShouldShowUpSellPopup() is not null },
        new(Moment.Price, static () => UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent_DoubleItems.Path, UILayer.Normal)) { Rank = 91, IsDue = static () => QVEventManager.ShouldShowEventDoublePopup() is not null },
        new(Moment.Offer, static () =>
        {
            QVEventManager.SetLevelToTeaserShown();
            UIManager.Instance.OpenUIPanel(Modal_EventEntry.Path, UILayer.Normal);
        }) { Rank = 92, IsDue = QVEventManager.ShouldShowEventTeaser },
        new(Moment.Offer, static () =>
        {
            QVEventManager.SetEventStartPromoShown();
            UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent.Path, UILayer.Normal);
        }) { Rank = 93, IsDue = QVEventManager.ShouldShowEventPromo },
    ];

    static void LoadEvents()
    {
        if (!QVEventManager.ShouldTryLoadEvent()) return;
        QVEventManager.LoadEvent();
    }
}
