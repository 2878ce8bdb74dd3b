using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>What is measured, however it came about.</summary>
public sealed partial class GoalManager
{
    /// <summary>Levels are won elsewhere. And where all land is awake, no more will wake: a game that was cut off may not have counted the last of it.</summary>
    public static void RefreshActiveGoals()
    {
        HaveHealedLandTotal();
        if (StarGoals is null) return;
        Measure(static goal => goal.GoalType == CompleteLevel, static _ => LevelDataManager.GetNumLevelsWon());
        if (Board.Exists && Board.Instance.IsAllAwake) SkipOpen(HealAllLand);
    }

    public static void ScoreUpdated()
    {
        if (ProgressAllowed()) Measure(goal => goal.GoalType == Score, _ => Game.CurrentLevel!.Points);
    }

    /// <summary>Fog measures the power of all creatures together.</summary>
    public static void DragonPowerChanged()
    {
        if (!ProgressAllowed()) return;
        foreach (var goal in FogGoals!)
            if (goal is { m_completed: false, GoalType: DragonPower or IslandStartLand or PremiumLand or PremiumLand2 or PremiumLand3 or PremiumLand0 or GemLand1 })
                goal.SetSatisfactionCount(DrawnObject.TotalDragonPower);
        if (Game.InAHomeArea) QVServices.TellFriends(DrawnObject.TotalDragonPower, LevelDataManager.TotalHomeStarsEarned);
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: true);
        Feature.Tell(static it => it.OnPluck());
    }

    /// <summary>Leaves fill one area of their fog after the other.</summary>
    public static void UpdateAllLeafFogGoalState()
    {
        int left = Game.CurrentLevel?.LeafPoints ?? 0;
        foreach (var area in FogMap.LeafActivityCurFogAreas)
        {
            if (left < 0) return;
            area.UpdateLeafFogArea(left);
            left -= area.m_fogGoal!.TimesToComplete;
        }
    }

    /// <summary>The player has more island power, or less.</summary>
    public static void CheckIslandFogUnLock()
    {
        if (!ProgressAllowed() || !Game.InDemonIsland) return;
        foreach (var goal in FogGoals!)
        {
            var area = goal.FogArea;
            if (area && !area.isHaveFogLock) goal.UpdateIslandFogsCount(goal.IsIslandLandForSale);
        }
    }

    /// <summary>The player has more dew, or less: some land is sold for it.</summary>
    public static void DewChanged()
    {
        if (!ProgressAllowed()) return;
        foreach (var goal in FogGoals!)
            if (goal.GoalType is GemLand1 or IslandGemLand1 or IslandGemLand2) goal.UpdateCountText();
    }

    /// <summary>There is one more of its kind on the board.</summary>
    public static void HaveObjects(DrawnObject obj)
    {
        if (ProgressAllowed())
            Measure(goal => CountsWhatIsThere(goal) && (goal.PrefabName == obj.Definition.PrefabName || IsOfCategory(obj, goal.TargetCategory)), CountOwned);
    }

    /// <summary>There is one less. Whatever took it away, what the player sees is counted anew.</summary>
    public static void ObjectGone(DrawnObject obj)
    {
        HaveObjects(obj);
        if (ProgressAllowed() && Game.InAwayLevel && obj.Definition.PrefabName == Game.CurrentLevel!.Data.LevelCompletion_PrefabName)
            InLevel_UIEventHandler.UpdateTopLevelGoal(CountAwake(DrawnObject.DrawnObjectLists.GetValueOrDefault(obj.Definition)));
    }

    /// <summary>Counts anew what stands on a board that was just built.</summary>
    public static void HomeLoaded_RefreshHaveObjectGoals()
    {
        if (StarGoals is not null) Measure(CountsWhatIsThere, CountOwned);
    }

    /// <summary>Nobody can make a second one of what there is only once.</summary>
    static bool CountsWhatIsThere(Goal goal) =>
        goal.GoalType == Have || goal.GoalType == Create && MatchObjectDefinition.GetDefinition(goal.PrefabName) is { IsUnique: true };

    /// <summary>A level is won by having enough of one thing awake, never by its goals.</summary>
    /// <param name="adjustment">-1 while one of them is being sold: it still counts, but isn't shown any more.</param>
    public static void CheckForLevelCompletion(MatchObjectDefinition kind, int adjustment = 0)
    {
        if (!ProgressAllowed() || Game.CurrentLevel!.Data is not { } level || level.LevelCompletion_PrefabName != kind.PrefabName) return;
        int count = CountAwake(DrawnObject.DrawnObjectLists.GetValueOrDefault(kind));
        if (Game.InAwayLevel) InLevel_UIEventHandler.UpdateTopLevelGoal(count + adjustment);
        if (count <= 0 || count < level.LevelCompletion_PrefabAmount) return;
        Game.LevelCompleted();
        HideTomeTip();
    }

    static void HaveHealedLandTotal()
    {
        if (StarGoals is null || !Board.Exists) return;
        Measure(goal => goal.GoalType == HaveHealedLand, _ => Board.Instance.LivingCells.Count);
        if (!Board.Instance.IsAllLandHealed_ExcludingFoggedPremium()) return;
        SkipOpen(GameActionTypeID.HealLandCell, HealAllLand);
    }

    static void SkipOpen(params GameActionTypeID[] kinds)
    {
        foreach (var goal in StarGoals!.FindAll(goal => !goal.m_completed && kinds.Contains(goal.GoalType))) goal.Skip();
    }

    static void Measure(Func<Goal, bool> isMeant, Func<Goal, int> measure)
    {
        foreach (var goal in StarGoals!.FindAll(goal => !goal.m_completed && isMeant(goal))) goal.SetSatisfactionCount(measure(goal));
    }

    static int CountOwned(Goal goal)
    {
        if (goal.TargetCategory != CategoryID.NONE) return CountAwake(DrawnObject.CategoryObjects.GetValueOrDefault(goal.TargetCategory));
        return MatchObjectDefinition.Definitions.TryGetValue(goal.PrefabName, out var kind)
            ? CountAwake(DrawnObject.DrawnObjectLists.GetValueOrDefault(kind)) : 0;
    }

    static int CountAwake(List<DrawnObject>? objects) =>
        objects?.Count(it => it && !it.Dead && !it.IsIcon && it.MatchState != MatchStateID.Keyhole) ?? 0;
}
