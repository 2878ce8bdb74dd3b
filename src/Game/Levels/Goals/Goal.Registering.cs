/*
 * Files a goal under its level when goals are registered. Fog is asked about first, so a fog
 * goal's chain doesn't matter. Otherwise a place that lasts requires a chain, and one that doesn't
 * forbids it; a goal that breaks this is logged and joins neither list.
 */
namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    /// <summary>Takes its place in its level: under its fog, in its chain, or among the level's stars.</summary>
    public void AddGoalToLevelData(LevelData level)
    {
        // This only logs; the goal is still added.
        if (PrefabName != "" && TargetCategory != CategoryID.NONE)
            EngineLog.Error($"A goal has both a Target Prefab Name AND and a Target Category ID. It can only have one or the other.{this}");
        if (DEBUG.PrintGoalsOnLoad) DEBUG.Log($"{this}");
        level.TryVerifyUniqueLocalID_AndAddToGoalIDMap(this);
        // A later goal with the same fog group replaces the earlier one.
        if (IsFogGoal) level.FogGoals[FogGroup] = this;
        else if (level.Place.Lasts) AddToChain(level);
        else AddToStars(level);
    }

    void AddToChain(LevelData level)
    {
        if (ChainID != GoalChainID.NONE) level.AddChainGoal(this);
        else EngineLog.Error("Home Levels require that the normal goals have a Chain ID set.需链Id的设置");
    }

    void AddToStars(LevelData level)
    {
        if (ChainID == GoalChainID.NONE) level.ActiveStarGoals.Add(this);
        else EngineLog.Error("Normal Levels aren't supposed to have goals with Chain IDs set! They are only supposed to have a max of 3 goals!");
    }
}
