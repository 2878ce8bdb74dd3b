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

    /// <summary>Gifts come first. Tasks, pass, goals and gardens are shown one by one, whenever the player comes home. What has lain under this fog costs something, and waits for a tap.</summary>
    static void OpenDailyLife()
    {
        UI_TutorManager.MarkDone(Tip_Discovery, Tip_MergeAssist);
        ShowNewButtons();
        Prefs.SetInt(Consts.DeluxeNewbieChest_Popup, 1);
        Game.WhenNothingShows(CommonUISystem.TeachGifts);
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
