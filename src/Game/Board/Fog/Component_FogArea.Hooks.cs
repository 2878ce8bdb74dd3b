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
                Game.WhenNothingShows(CheckMergeStepTutor);
                break;
            case A:
                Game.WhenNothingShows(static () => NewTutorTaskSystem.AddNewTaskFromCoding("ClickCoins"));
                EndBeginnings();
                break;
            case B:
                Game.WhenNothingShows(static () => NewTutorTaskSystem.AddNewTaskFromCoding("ElfHarvest"));
                break;
            case C:
                Game.WhenNothingShows(TeachSoulEggs);
                break;
            case D:
                Game.WhenNothingShows(static () => DelayInvoke.DelayDo(RecommendLevelFour, 1));
                break;
            case E:
                Game.WhenNothingShows(OpenDailyLife);
                break;
            default:
                EndBeginnings();
                break;
        }
    }

    /// <summary>The first merge is of grass.</summary>
    static void CheckMergeStepTutor()
    {
        if (!UI_TutorManager.IsTutoring && CommonUISystem.CanBeTaught(SD_MergeStep1)) RunIfPending(SD_MergeStep1);
    }

    /// <summary>Whoever has come so far needs no first steps any more, and is somebody.</summary>
    static void EndBeginnings()
    {
        foreach (var step in EarlySteps) UI_TutorManager.UpdateTutorState(step, isPending: false);
        ShowNewButtons();
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
    }

    static void TeachSoulEggs()
    {
        RunIfPending(Tip_SoulEgg1);
        Currencies.UpdateShopPips();
        if (UI_TutorManager.GetTutorState(Tip_SoulEgg1) || UI_TutorManager.GetTutorState(Tip_SoulEgg2)) return;
        if (!RunIfPending(Tip_Discovery) && !RunIfPending(Tip_MergeAssist)) RunIfPending(Tip_BattlePass);
    }

    static void RecommendLevelFour()
    {
        if (LevelDataManager.WasWon(LevelManager.FormOf(Consts.LEVEL_START_4))) CommonUISystem.TeachHardLevel();
        else NewTutorTaskSystem.NotFinishedLevelFour = true;
    }

    /// <summary>Gifts, tasks, book, pass and goals come one after the other.</summary>
    static void OpenDailyLife()
    {
        if (UI_TutorManager.GetTutorState(Tip_FreeReward)) Game.WhenNothingShows(OfferFreeRewards);
        Game.WhenNothingShows(static () => RunIfPending(Tip_DailyTask));
        UI_TutorManager.UpdateTutorState(Tip_Discovery, isPending: false);
        UI_TutorManager.UpdateTutorState(Tip_MergeAssist, isPending: false);
        ShowNewButtons();
        Game.WhenNothingShows(static () => RunIfPending(Tip_BattlePass));
        Game.WhenNothingShows(ShowHomeGoals);
        Game.WhenNothingShows(static () => RunIfPending(Tip_PaidLand));
        Game.WhenNothingShows(OpenNewbieChest);
    }

    static void OfferFreeRewards()
    {
        RunIfPending(Tip_FreeReward);
        if (HasLoginReward) Game.WhenNothingShows(static () =>
        {
            if (HasLoginReward) UIManager.Instance.OpenUIPanel(Component_Plume_FreeRewards.Path, UILayer.Normal);
        });
    }

    static bool HasLoginReward => LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day;

    /// <summary>From now on they are there, whatever the newcomer's tasks say.</summary>
    static void ShowHomeGoals()
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(Consts.LEVEL_HOME) is not { } home) return;
        home.TryUpdateActiveGoalSetIfChainsExist(force: true);
        GoalManager.SetLevelGoalsTextAndState(home.ActiveStarGoals, home.LevelID);
        RunIfPending(Tip_HomeLevelGoal);
    }

    /// <summary>The fog has hidden a chest with an offer. From now on it may come up by itself once in a while.</summary>
    static void OpenNewbieChest()
    {
        Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, 1);
        if (DeluxeNewbieChest.IsOpen(out var chest)) chest.Event_ChestClicked();
    }

    static void ShowNewButtons()
    {
        if (Game.CurrentLevel?.Data is { } level) HudRules.Apply(CommonUISystem.Instance.mainPanel, level.Place.Hud);
    }

    static bool RunIfPending(TutorStep step)
    {
        if (!UI_TutorManager.GetTutorState(step)) return false;
        UI_TutorManager.RunTutorWithTutorStep(step);
        return true;
    }
}
