namespace Corvalis.Brambleton.Tests;

/// <summary>Does what lessons show, and nothing else.</summary>
static class Newcomer
{
    /// <summary>Seconds that a lesson may take.</summary>
    const int Patience = 90;

    public static string Place => UI_TutorManager.CurrentRunningTutorData_ is { } lesson ? $"{lesson.Name} {UI_TutorManager.CurrentRunningDataIndex_}" : "";

    public static UI_TutorAtomBaseData? Step => UI_TutorManager.CurrentRunningTutorData_?.GetDataByIndex(UI_TutorManager.CurrentRunningDataIndex_);

    /// <summary>Plays until no lesson runs or comes, or until he is told to stop.</summary>
    /// <returns>Whether he was told to stop.</returns>
    public static bool Learn(GameRun game, Func<bool>? isEnough = null)
    {
        var player = new GreedyPlayer();
        int idle = 0;
        for (int i = 0; i < Patience * Clock.Rate && idle < 6 * Clock.Rate; i++)
        {
            if (isEnough?.Invoke() == true) return true;
            game.Step(1);
            idle = UI_TutorManager.IsTutoring || TomeTip.AnyTutorialShowing ? 0 : idle + 1;
            if (i % 60 != 59) continue;
            game.Do(player.FindLesson());
        }
        return false;
    }

    /// <summary>What has to be so whenever no lesson runs, however the last one has ended.</summary>
    public static void AssertThatAllIsFree(GameRun game)
    {
        game.Until(static () => !CommonUISystem.Instance.InputBlock && !Game.IsFlyDragonToUnFog);
        Assert.Equal(TutorStep.None, UI_TutorManager.currentTutorStep);
        Assert.DoesNotContain(Scenes.Components, static it => it is Component_FingelGuide);
        Assert.False(UI_TutorManager.Instance.IsCurrentTutorShowingTip);
        Assert.False(CameraManager.Instance.isLocked || InputManager.IsZoomDisabled);
        Assert.False(Monster.PausedByGuide || Monster.PauseMonsterUpdateByGuide);
        Assert.Equal((null, null, null), (MergeRules.ChainReactionsForced, MergeRules.OverlapForced, MergeRules.OnlyFivesForced));
        Assert.Equal(0, CommonUISystem.Instance.mainPanel.btn_Home_ChooseLevel.SceneObject.Depth);
    }
}
