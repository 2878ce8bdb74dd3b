using static Corvalis.Brambleton.FogGroupID;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>The first areas of the home camp open up the game, step by step. That happens only when power lifts them.</summary>
static class LessonsOfFog
{
    static readonly TutorStep[] EarlySteps =
        [SD_TapBall, SD_TapBall_02, SD_MergeStep1, SD_MergeStep2, Tome_Essence, Tome_Essence_drag, Tome_DeadLand, SD_MergeStep3];

    public static void Begin(FogGroupID fog)
    {
        if (fog == C) Game.WhenNothingShows(TeachSoulEggs);
        else if (fog == D) Game.WhenNothingShows(static () => DelayInvoke.DelayDo(RecommendLevelFour, 1));
        else if (fog is not (NONE or B0 or A0 or B or E)) EndBeginnings();

        foreach (var lesson in UI_TutorManager.LessonsAt("fog", $"{fog}")) Game.WhenNothingShows(() =>
        {
            if (!UI_TutorManager.IsTutoring && UI_TutorManager.IsDue(lesson) && UI_TutorManager.CanBeTaught(lesson)) RunIfPending(lesson);
        });
        if (fog == E) OpenDailyLife();
    }

    /// <summary>Whoever has come so far needs no first steps any more, and is somebody.</summary>
    static void EndBeginnings()
    {
        UI_TutorManager.MarkDone(EarlySteps);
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

    /// <summary>Gifts come first. Tasks, pass, goals and gardens are shown one by one, whenever the player comes home.</summary>
    static void OpenDailyLife()
    {
        UI_TutorManager.MarkDone(Tip_Discovery, Tip_MergeAssist);
        ShowNewButtons();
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
