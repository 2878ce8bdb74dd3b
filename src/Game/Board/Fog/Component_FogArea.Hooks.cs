using static Corvalis.Brambleton.FogGroupID;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>The first areas of the home camp open up the game, step by step. That happens only when power lifts them.</summary>
public sealed partial class Component_FogArea
{
    static readonly TutorStep[] EarlySteps =
        [SD_TapBall, SD_TapBall_02, SD_MergeStep1, SD_MergeStep2, Tome_Essence, Tome_Essence_drag, Tome_DeadLand, SD_MergeStep3];

    void Unfog_CallBack()
    {
        switch (m_fogGroup)
        {
            case NONE or B0:
                break;
            case A0:
                Game.WhenNothingShows(static () => RunIfPending(SD_MergeStep1));
                break;
            case A:
                Game.WhenNothingShows(static () => NewTutorTaskSystem.AddNewTaskFromCoding("ClickCoins"));
                CloseEarlySteps();
                InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
                break;
            case B:
                Game.WhenNothingShows(static () => NewTutorTaskSystem.AddNewTaskFromCoding("ElfHarvest"));
                break;
            case C:
                Game.WhenNothingShows(static () => RunFirstPending(Tip_SoulEgg1, Tip_SoulEgg2, Tip_Discovery, Tip_MergeAssist, Tip_BattlePass));
                break;
            case D:
                Game.WhenNothingShows(static () => DelayInvoke.DelayDo(RecommendLevelFour, 1));
                break;
            case E:
                foreach (var step in new[] { Tip_FreeReward, Tip_DailyTask, Tip_Discovery, Tip_MergeAssist, Tip_BattlePass })
                    Game.WhenNothingShows(() => RunIfPending(step));
                Game.WhenNothingShows(ShowHomeGoals);
                Game.WhenNothingShows(static () => RunIfPending(Tip_PaidLand));
                break;
            default:
                CloseEarlySteps();
                InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
                break;
        }
    }

    /// <summary>From now on they are there, whatever the newcomer's tasks say.</summary>
    static void ShowHomeGoals()
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(Consts.LEVEL_HOME) is not { } home) return;
        home.TryUpdateActiveGoalSetIfChainsExist(force: true);
        GoalManager.SetLevelGoalsTextAndState(home.ActiveStarGoals, home.LevelID);
        RunIfPending(Tip_HomeLevelGoal);
    }

    static void CloseEarlySteps()
    {
        foreach (var step in EarlySteps) UI_TutorManager.UpdateTutorState(step, isPending: false);
    }

    static void RunIfPending(TutorStep step)
    {
        if (UI_TutorManager.GetTutorState(step)) UI_TutorManager.RunTutorWithTutorStep(step);
    }

    static void RunFirstPending(params TutorStep[] steps)
    {
        var next = Array.Find(steps, UI_TutorManager.GetTutorState);
        if (UI_TutorManager.GetTutorState(next)) UI_TutorManager.RunTutorWithTutorStep(next);
    }

    static void RecommendLevelFour()
    {
        string level = LevelManager.Level_BTest ? "Level_1_4B" : "Level_1_4";
        if (LevelDataManager.LevelData.GetValueOrDefault(level) is { EverCompleted: true }) RunIfPending(Tip_CompleteLevel_hard);
        else NewTutorTaskSystem.NotFinishedLevelFour = true;
    }
}
