/*
 * Turns deeds on the board into progress of goals. Each public method reports a deed, which ends
 * in SatisfyOpen; that calls SatisfyOnce on the open star goals that match by type alone, by
 * prefab or by category. Fog goals are reached here only through PrefabBasedGoalAction. Nothing
 * counts while ProgressAllowed() is false.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>What counts once each time it happens.</summary>
public sealed partial class GoalManager
{
    public static void HealLandCell()
    {
        // The enum's name is written out because the bare word would mean this method, in spite of
        // the using static.
        CountOnce(GameActionTypeID.HealLandCell);
        if (ProgressAllowed()) HaveHealedLandTotal();
    }

    public static void AllLandHealed() => CountOnce(HealAllLand);

    public static void IslandUseWorker() => CountOnce(GameActionTypeID.IslandUseWorker);

    public static void IslandClearFog() => CountOnce(GameActionTypeID.IslandClearFog);

    public static void DevodavKilled() => CountOnce(KillDevodavs);

    /// <param name="merged">What has left sleeping land.</param>
    public static void MatchOnDeadLand(DrawnObject merged)
    {
        // The two passes below suit goals that name either a prefab or a category; one with both
        // could count twice for a single merge.
        CountOnce(HealDeadLandWithMatch);
        PrefabBasedGoalAction(GameActionTypeID.MatchOnDeadLand, merged);
        CategoryBasedGoalAction(GameActionTypeID.MatchOnDeadLand, merged);
    }

    static void PrefabBasedGoalAction(GameActionTypeID id, DrawnObject? target)
    {
        if (!target)
        {
            EngineLog.Error($"GoalManager.PrefabBasedGoalAction, targetObject is Null, actionType:::{id}");
            return;
        }
        SatisfyOpen(IsMeant);
        if (!ProgressAllowed()) return;
        foreach (var goal in FogGoals!) // in levels, fog may lift once something was made
            if (!goal.m_completed && IsMeant(goal)) goal.SatisfyOnce();

        // An empty PrefabName matches nothing, so a category goal of the same type isn't counted
        // here.
        bool IsMeant(Goal goal) => goal.GoalType == id && goal.PrefabName != "" && goal.PrefabName == target.Definition.PrefabName;
    }

    /// <summary>
    /// ANY counts even without a target; another category needs one.
    /// </summary>
    static void CategoryBasedGoalAction(GameActionTypeID id, DrawnObject? target) => SatisfyOpen(goal =>
        goal.GoalType == id && (goal.TargetCategory == CategoryID.ANY || IsOfCategory(target, goal.TargetCategory)));

    static bool IsOfCategory(DrawnObject? target, CategoryID category) =>
        category != CategoryID.NONE && target && target.Definition.Categories.Contains(category);

    static void CountOnce(GameActionTypeID kind) => SatisfyOpen(goal => goal.GoalType == kind);

    /// <summary>A goal that is reached may bring the next one of its chain, so the list is copied.</summary>
    static void SatisfyOpen(Func<Goal, bool> isMeant)
    {
        // ProgressAllowed() has to come first, since StarGoals is read as not null after it.
        if (!ProgressAllowed() || !StarGoals!.Exists(goal => !goal.m_completed && isMeant(goal))) return;
        foreach (var goal in StarGoals.FindAll(goal => !goal.m_completed && isMeant(goal))) goal.SatisfyOnce();
    }
}
