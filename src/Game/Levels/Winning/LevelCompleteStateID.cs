namespace Corvalis.Brambleton;

/// <summary>How far the celebration of a win is.</summary>
public enum LevelCompleteStateID
{
    NONE,
    PauseBeforeHealDeadLand,
    HealDeadLand,
    BringDeadThingsToLife,
    CreateLifeOnEmptyTiles,
    UnSummon,
    LevelWinBanner,
    PauseBeforeLevelStatsScreen,
    StarTally,
    TimeTally,
    PointsTally,
    BringHomeMenu,

    /// <summary>Counts the win, and leaves.</summary>
    ReturnToWorldMap,
}
