namespace Corvalis.Brambleton.Tests;

/// <summary>Does what lessons show, and nothing else: drags where the hand glides, taps where it taps, reads what he is told.</summary>
static class Newcomer
{
    /// <summary>Seconds that a lesson may take.</summary>
    const int Patience = 90;

    public static string Place => UI_TutorManager.CurrentRunningTutorData_ is { } lesson ? $"{lesson.Name} {UI_TutorManager.CurrentRunningDataIndex_}" : "";

    /// <summary>Plays until no lesson runs or comes, or until he is told to stop.</summary>
    /// <returns>Whether he was told to stop.</returns>
    public static bool Learn(GameRun game, Func<bool>? isEnough = null)
    {
        int idle = 0;
        for (int i = 0; i < Patience * Clock.Rate && idle < 6 * Clock.Rate; i++)
        {
            if (isEnough?.Invoke() == true) return true;
            game.Step(1);
            idle = UI_TutorManager.IsTutoring ? 0 : idle + 1;
            if (i % 60 != 59) continue;
            if (UIManager.GetLastShowingUI() is NewTaskPopup) Tap(game, new(Screen.Width * .9f, Screen.Height / 2f));
            else if (UI_TutorManager.CurrentRunningTutorData_?.GetDataByIndex(UI_TutorManager.CurrentRunningDataIndex_) is { } step) Do(game, step);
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

    static void Do(GameRun game, UI_TutorAtomBaseData step)
    {
        switch (step)
        {
            case UI_TutorShowWorldMask { point2: [var end] } mask:
                var carried = mask.elf == "" ? null : DrawnObject.GetDefObject(mask.elf)!.First();
                Drag(game, carried ? OnScreen(carried!.DrawnCenter) : MiddleOf(mask.point1[0]), MiddleOf(end));
                break;
            case UI_TutorShowWorldMask { fog: not FogGroupID.NONE and var fog }:
                Tap(game, OnScreen(Board.Instance.GetFogArea(fog)!.SceneObject.Position.AsVector2()));
                break;
            case UI_TutorShowWorldMask mask:
                var lit = UI_TutorCameraControl.Find(mask.highlightPrefabName, mask.focusCategory, mask.filter)[0];
                Tap(game, OnScreen(lit.m_meter && lit.m_meter.PlaceOfSpeedUpButton is { } button ? button : lit.DrawnCenter));
                break;
            case UI_TutorCodeWait when CommonUISystem.babyHome_Tutor is var home && home:
                Tap(game, OnScreen(home!.Place));
                break;
            case UI_TutorShowPanel { codeNextTutor: true }:
                var panel = UIManager.GetLastShowingUI();
                if (panel) panel.GoBack();
                break;
            case UI_TutorShowTips:
                Tap(game, Screen.Middle);
                break;
            case UI_TutorTouchUIObjet touch when TutorControl.Find(touch.ControlName_) is var control && control:
                Tap(game, control!.PlaceOnScreen);
                break;
        }
    }

    static void Drag(GameRun game, Vector2 from, Vector2 to)
    {
        Input.Press(from);
        game.Step(2);
        Input.Move(Vector2.Lerp(from, to, .5f));
        game.Step(5);
        Input.Move(to);
        game.Step(30);
        Input.Release(to);
    }

    static void Tap(GameRun game, Vector2 place)
    {
        Input.Press(place);
        game.Step(2);
        Input.Release(place);
    }

    static Vector2 MiddleOf((int X, int Y) cell) => OnScreen(Board.MapGridToWorld(cell.X + .5f, cell.Y + .5f));

    static Vector2 OnScreen(Vector2 world) => CameraManager.Instance.Camera.ToScreen(world);
}
