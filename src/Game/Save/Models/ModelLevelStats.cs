using Merge.Proto.SyncLevelStatsProto;

namespace Corvalis.Brambleton;

/// <summary>How well a level was played, as far as the game server knows. What is known here stays.</summary>
public static class ModelLevelStats
{
    public static SaveData_LevelStats? Latest { get; private set; }

    public static void Load() =>
        ResponseManager.RegisterMode<SyncLevelStats>(MergeModelConstant.MODEL_LEVEL_STATS, static message => Latest = SyncDataParse.ParseS2C<SaveData_LevelStats>(message));
}
