/*
 * Console commands that change the land, the fog, and the progress in levels and goals. Each
 * checks first whether the player is where it makes sense, and otherwise returns quietly or prints
 * a notice. Commands for the whole and for a part share one path: HealAllLand goes through
 * HealTiles, and both camp star commands go through CompleteCampGoals with a different filter.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    public static void HealAllLand() => HealTiles(int.MaxValue);

    public static void HealTiles(int count)
    {
        if (!Game.InLevelOrHome) return;
        // The cells are copied to a list first, because healing them changes the collection that
        // they come from.
        foreach (var cell in Board.Instance.DeadCells.Take(count).ToList()) cell.TryInstantHeal();
    }

    public static void KillTiles(int count)
    {
        if (!Game.InLevelOrHome) return;
        // Takes the first living cell each time, counting on MakeDead to remove it from the list.
        // The loop ends early when none is left, so a count that is too large does no harm.
        for (int i = 0; i < count && Board.Instance.LivingCells.Count > 0; i++) Board.Instance.LivingCells[0].MakeDead(1);
    }

    public static void UnfogAll()
    {
        if (!Game.InLevelOrHome) return;
        foreach (var area in Board.Instance.m_fogMap.FogAreas.Values.ToList()) area.DEBUG_UnfogInstantly();
    }

    /// <param name="group">Such as DI1.</param>
    public static void Unfog(string group)
    {
        // A name that isn't a fog group, or a group that this board lacks, is passed over in
        // silence.
        if (Game.InLevelOrHome && Enum.TryParse(group, out FogGroupID id) && Board.Instance.m_fogMap.FogAreas.TryGetValue(id, out var area)) area.DEBUG_UnfogInstantly();
    }

    public static void Win()
    {
        if (!Game.InAwayLevel) return;
        // The land is healed before the level is reported as completed.
        HealAllLand();
        Game.LevelCompleted();
    }

    /// <summary>As if the player had won the first level that is still open, though barely.</summary>
    public static void WinNextLevel()
    {
        // Goes by the order of the dictionary. An active level without data gives null, which the
        // pattern skips just like a completed one.
        var level = LevelDataManager.LevelIndexInfoDict.Values
            .Select(static ids => LevelDataManager.LevelData.GetValueOrDefault(ids.ActiveLevel)).FirstOrDefault(static it => it is { EverCompleted: false });
        if (level is null)
        {
            EngineLog.Notice(" ==> DEBUG ==> Failed to auto-win level: couldn't choose a level!");
            return;
        }
        EngineLog.Notice($" ==> DEBUG ==> auto-win selected level: {level.LevelID}");
        (level.TimesWon, level.BestTime, level.MaxStarsAchieved, level.HighScore) = (1, 1, 1, 100);
        // Winning the one start level also counts the other as won.
        if (level.LevelID == Consts.LEVEL_START_1B) LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        // The stats are saved before the world map is asked for.
        QVSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
        Game.Request_LoadWorldMap();
    }

    public static void SetTimesWonSinceLastReward(int number)
    {
        if (Game.CurrentLevel is { } level) level.Data.TimesWonSinceLastReward = number;
    }

    public static void AddCampStars(int number)
    {
        if (Game.InAHomeArea) CompleteCampGoals(number, static _ => true);
        else EngineLog.Notice("NOTICE: Add Camp Stars must be called while in Camp.");
    }

    public static void AddCampStars_ForChain(string chain, int number)
    {
        if (!Game.InAHomeArea) EngineLog.Notice("NOTICE: Cheating camp quest stars must be called while in Camp.");
        else if (!Enum.TryParse(chain, out GoalChainID id) || id == GoalChainID.NONE)
            EngineLog.Notice("The first argument should be A or B or C to specify a chain, the second argument is the number of quests to complete.");
        else CompleteCampGoals(number, goal => goal.ChainID == id);
    }

    public static void SkipQuestFromChain(int index)
    {
        // Outside home areas only; the index counts from 0 and has to lie within the active star
        // goals, or the access throws.
        if (Game.CurrentLevel is not { } level) EngineLog.Notice("CurrentLevel is null");
        else if (!level.Data.IsAHomeArea) level.Data.ActiveStarGoals[index].Skip();
    }

    public static void DisableGoalProgress() => GoalManager.DisableGoalProgression();

    public static void EnableGoalProgress() => GoalManager.EnableGoalProgression();

    public static void DiscoverAll()
    {
        foreach (var kind in MatchObjectDefinition.Definitions.Values) kind.m_discoveryState = DiscoveryItemStateID.Discovered;
    }

    /// <summary>One at least.</summary>
    static void CompleteCampGoals(int number, Func<Goal, bool> isMeant)
    {
        var open = GoalManager.AllGoals.Where(goal => !goal.m_completed && goal.LevelID == Consts.LEVEL_HOME && !goal.IsFogGoal && isMeant(goal));
        // A number of 0 or less still skips one goal, as Math.Max(1, 0) is 1. The list is made
        // before the first Skip, since the query looks at m_completed, which skipping changes.
        foreach (var goal in open.Take(Math.Max(1, number)).ToList()) goal.Skip();
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: true);
    }
}
