namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    const int LastGuidedLevel = 5;

    /// <summary>What holds here. Whoever wants to know more than which kind it is asks that.</summary>
    public Place Place => Place.Of(this);

    public bool IsALevel => !IsAHomeArea;

    /// <summary>The island is none.</summary>
    public bool IsEventLevel => EventType is not (EventTypeID.NONE or EventTypeID.DemonIsland);

    public bool IsEventLevel_Type1_ResourceCollection => EventType == EventTypeID.Type1_ResourceCollection;

    public bool IsEventLevel_Type2_ScorePuzzle => EventType == EventTypeID.Type2_ScorePuzzle;

    public bool IsCommonEventLevel => EventType == EventTypeID.CommonScoreCollection;

    public bool IsFestivalLevel => EventType == EventTypeID.FestivalScoreCollection;

    public bool IsDemonIsland => EventType == EventTypeID.DemonIsland;

    /// <summary>In his first levels nobody may lose his way, or throw away what would win them, until they are won.</summary>
    public bool IsFirstTry => IsALevel && !EverCompleted && LevelIndex is > 0 and <= LastGuidedLevel;

    public bool IsLevelStart1 => LevelID == Consts.LEVEL_START_1;
}
