namespace Corvalis.Brambleton;

/// <summary>Events that the publisher starts from afar.</summary>
sealed class LiveEventsFeature() : Feature(order: 200)
{
    internal override IEnumerable<StartUpStep> GetSteps() => [new("Events", LoadScriptID.Events, LoadEvents)];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => QVEventManager.OnLoad(saved ?? new());

    protected override void OnSaving(SaveData_PlayerData record) => QVEventManager.OnSave(record);

    protected internal override void OnPlaceReady(LevelData place) => InLevel_UIEventHandler.Instance.FollowEvent(place);

    protected internal override void OnHome(bool isNewcomer)
    {
        if (Game.InHomeCampArea && QVEventManager.ShouldTryFetchNewEvent()) QVEventManager.LoadEvent();
    }

    /// <summary>An event that has ended says goodbye twice: with its next prize, and with those that were won.</summary>
    protected internal override IEnumerable<Greeting> GetGreetings() =>
    [
        new(Rank: 90, static () => QVEventManager.ShouldShowUpSellPopup() is not null, static () => UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent_Upsell.Path, UILayer.Normal)) { HasPrice = true },
        new(Rank: 91, static () => QVEventManager.ShouldShowEventDoublePopup() is not null, static () => UIManager.Instance.OpenUIPanel(Component_Plume_ModalLiveEvent_DoubleItems.Path, UILayer.Normal)) { HasPrice = true },
    ];

    static void LoadEvents()
    {
        if (!QVEventManager.ShouldTryLoadEvent()) return;
        QVEventManager.LoadEvent();
    }
}
