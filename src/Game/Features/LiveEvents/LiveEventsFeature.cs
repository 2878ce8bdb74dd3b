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

    static void LoadEvents()
    {
        if (!QVEventManager.ShouldTryLoadEvent()) return;
        QVEventManager.Init();
        QVEventManager.LoadEvent();
    }
}
