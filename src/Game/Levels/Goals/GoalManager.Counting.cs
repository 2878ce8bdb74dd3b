/*
 * Turns single events on the board into one step of progress for the open star goals that ask for
 * them. The public methods choose goals by kind, MatchOnDeadLand also by prefab and category, and
 * the choice goes through SatisfyOpen, which does nothing while ProgressAllowed says no. What is
 * registered with GameActionHandler lies outside that check. Init also subscribes
 * PrefabBasedGoalAction and CategoryBasedGoalAction to GameActionHandler.OnAction, so their
 * parameters have to fit that event.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>What counts once each time it happens.</summary>
public sealed partial class GoalManager
{
    public static void HealLandCell()
    {
        if (ProgressAllowed())
        {
            // The type is written out because the method of the same name hides the imported
            // value. HealAllLand goals get no count here, just the feedback below.
            CountOnce(GameActionTypeID.HealLandCell);
            foreach (var goal in StarGoals!.FindAll(static goal => goal is { m_completed: false, GoalType: HealAllLand }))
                InLevel_UIEventHandler.GoalProgressedButNotComplete(goal.UIIndex, playProgressFeedback: true, goal);
            // Comes last, as it may skip the land goals that are still open once all land is
            // healed.
            HaveHealedLandTotal();
        }
        GameActionHandler.RegisterCount(GameActionTypeID.HealLandCell);
    }

    /// <summary>Goals count what the winning merge wakes, but not what a won level wakes by itself.</summary>
    public static void AllLandHealed()
    {
        CountOnce(HealAllLand);
        GameActionHandler.RegisterCount(HealAllLand);
    }

    public static void IslandUseWorker()
    {
        if (IsPlaying) CountOnce(GameActionTypeID.IslandUseWorker);
    }

    public static void IslandClearFog()
    {
        if (IsPlaying) CountOnce(GameActionTypeID.IslandClearFog);
    }

    public static void DevodavKilled()
    {
        CountOnce(KillDevodavs);
        GameActionHandler.RegisterCount(KillDevodavs);
    }

    /// <param name="merged">What has left sleeping land.</param>
    public static void MatchOnDeadLand(DrawnObject merged)
    {
        CountOnce(HealDeadLandWithMatch);
        PrefabBasedGoalAction(GameActionTypeID.MatchOnDeadLand, merged);
        CategoryBasedGoalAction(GameActionTypeID.MatchOnDeadLand, merged);
        GameActionHandler.RegisterGain(GameActionTypeID.MatchOnDeadLand, merged);
    }

    static void PrefabBasedGoalAction(GameActionTypeID id, DrawnObject? target)
    {
        if (!target)
        {
            EngineLog.Error($"GoalManager.PrefabBasedGoalAction, targetObject is Null, actionType:::{id}");
            return;
        }
        SatisfyOpen(goal => goal.GoalType == id && goal.PrefabName == target.CountedKind.PrefabName);
    }

    /// <summary>
    /// A missing target still counts for goals that take ANY category; for others IsOfCategory
    /// refuses it.
    /// </summary>
    static void CategoryBasedGoalAction(GameActionTypeID id, DrawnObject? target) => SatisfyOpen(goal =>
        goal.GoalType == id && (goal.TargetCategory == CategoryID.ANY || IsOfCategory(target, goal.TargetCategory)));

    static bool IsOfCategory(DrawnObject? target, CategoryID category) =>
        category != CategoryID.NONE && target && target.CountedKind.HasCategory(category);

    static void CountOnce(GameActionTypeID kind) => SatisfyOpen(goal => goal.GoalType == kind);

    /// <summary>A goal that is reached may bring the next one of its chain, so the list is copied.</summary>
    static void SatisfyOpen(Func<Goal, bool> isMeant)
    {
        // ProgressAllowed is asked first: it implies a level, so StarGoals isn't null after it.
        if (!ProgressAllowed() || !StarGoals!.Exists(goal => !goal.m_completed && isMeant(goal))) return;
        foreach (var goal in StarGoals.FindAll(goal => !goal.m_completed && isMeant(goal))) goal.SatisfyOnce();
    }
}
