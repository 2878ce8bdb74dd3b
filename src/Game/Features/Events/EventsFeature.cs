namespace Corvalis.Brambleton;

/// <summary>Events and festivals: places of their own, with points, rewards and ranks.</summary>
sealed class EventsFeature() : Feature(order: 210)
{
    internal override IEnumerable<StartUpStep> GetSteps() => [new("Event Objects", LoadScriptID.EventObjectConfig, EventObjectConfig.LoadEventObjConfig)];

    /// <summary>Another save may know others. At the start, the way home asks for them.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (!Game.IsLoaded) return;
        EventLevelFirestoreConfig.RequestEventLevelConfigs();
        FestivalLevelFirestoreConfig.RequestFestivalLevelConfigs();
    }

    protected internal override void OnPaused() => EventLevelScoreRewardManager.SaveScoreRewardData();

    protected internal override void OnArriving(LevelData place)
    {
        if (place.IsEventLevel) InLevel_UIEventHandler.PrepareEventScore(place);
    }

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsEventLevel) InLevel_UIEventHandler.ShowEventRules(place);
    }

    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival)
        {
            UIPanel_Common_DiamondPack.ResetFestivalInfo();
            UIPanel_Setting_activity.ResetFestivalSetting();
        }
        else
        {
            UIPanel_Common_DiamondPack.ResetInfo();
            UIPanel_Setting_activity.ResetEventSetting();
        }
    }
}
