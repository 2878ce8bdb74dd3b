using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>Keeps the goals of the level that is played.</summary>
public sealed partial class GoalManager : Singleton<GoalManager>
{
    /// <summary>Every goal of every level.</summary>
    public static List<Goal> AllGoals = [];

    public static void LoadGoals()
    {
        GameActionHandler.OnAction -= CountForFog;
        GameActionHandler.OnAction += CountForFog;
        AllGoals = [.. new ExcelTextDatabase("Goals").Rows.Select(Goal.Columns.Read)];
        foreach (var goal in AllGoals)
            if (goal.FogGroup != FogGroupID.NONE) LevelDataManager.LevelData.GetValueOrDefault(goal.LevelID)?.FogGoals[goal.FogGroup] = goal;
    }

    /// <summary>Fog measures the power of all creatures together.</summary>
    public static void DragonPowerChanged()
    {
        if (Game.CurrentLevel is not { } level) return;
        foreach (var goal in level.Data.FogGoals.Values)
            if (goal is { m_completed: false, GoalType: DragonPower or PremiumLand or PremiumLand2 or PremiumLand3 or PremiumLand0 or GemLand1 })
                goal.SetSatisfactionCount(DrawnObject.TotalDragonPower);
    }

    /// <summary>In levels, fog may lift once something was made.</summary>
    static void CountForFog(GameActionTypeID action, DrawnObject target)
    {
        foreach (var goal in Game.CurrentLevel?.Data.FogGoals.Values ?? Enumerable.Empty<Goal>())
            if (!goal.m_completed && goal.GoalType == action && goal.PrefabName == target.Definition.PrefabName)
                goal.SetSatisfactionCount(goal.TimesDoneSoFar + 1);
    }

    /// <summary>Some goals ask for things that are there, however they came.</summary>
    [NotBuilt]
    public static void HaveObjects(DrawnObject obj) { }

    /// <summary>There is one more of the kind that may win the level.</summary>
    [NotBuilt]
    public static void CheckForLevelCompletion(MatchObjectDefinition kind) { }

    [NotBuilt]
    public static void HealLandCell() { }

    [NotBuilt]
    public static void AllLandHealed() { }

    /// <param name="merged">What has left sleeping land.</param>
    [NotBuilt]
    public static void MatchOnDeadLand(DrawnObject merged) { }
}
