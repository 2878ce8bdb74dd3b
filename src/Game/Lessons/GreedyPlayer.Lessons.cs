/*
 * Picks the gesture that the running lesson's current step asks for, so that the automatic player
 * gets through lessons by himself. FindLesson judges the step afresh at every call, and OnScreen
 * turns places on the board into places on the screen for his hand.
 */
using System.Collections;

namespace Corvalis.Brambleton;

/// <remarks>As a newcomer he does what lessons show: drags where the hand glides, taps where it taps, reads what he is told.</remarks>
public sealed partial class GreedyPlayer
{
    /// <returns>Null while nothing is asked of him.</returns>
    public IEnumerable? FindLesson()
    {
        if (UIManager.GetLastShowingUI() is NewTaskPopup) return _hand.Tap(new(Screen.Width * .9f, Screen.Height / 2f));
        switch (UI_TutorManager.CurrentRunningTutorData_?.GetDataByIndex(UI_TutorManager.CurrentRunningDataIndex_))
        {
            // The order of the mask cases counts: points to drag between come first, then fog, and
            // only what is left is looked up by name, where at least one thing has to be found.
            case UI_TutorShowWorldMask { point2.Count: > 0 } mask:
                // A thing that is carried is gripped where it stands now; the start of the way
                // serves only if the step names none.
                var carried = mask.elf == "" ? null : DrawnObject.GetDefObject(mask.elf)!.First();
                var (start, end) = mask.FindWay();
                return _hand.Drag(OnScreen(carried ? UI_TutorShowWorldMask.PlaceOf(carried!) : start), OnScreen(end));
            case UI_TutorShowWorldMask { fog: not FogGroupID.NONE and var fog }:
                return _hand.Tap(OnScreen(Board.Instance.GetFogArea(fog)!.SceneObject.Position.AsVector2()));
            case UI_TutorShowWorldMask mask:
                var lit = UI_TutorCameraControl.Find(mask.highlightPrefabName, mask.focusCategory, mask.filter)[0];
                return _hand.Tap(OnScreen(lit.m_meter && lit.m_meter.PlaceOfSpeedUpButton is { } button ? button : lit.DrawnCenter));
            case UI_TutorCodeWait when UI_TutorManager.AwaitedPlace is { } place:
                return _hand.Tap(OnScreen(place));
            case UI_TutorShowPanel { codeNextTutor: true } when UIManager.GetLastShowingUI() is var panel && panel:
                return Answer(panel!);
            case UI_TutorShowTips:
            // The step is null without a running lesson, or once the index is past its last step.
            case null when TomeTip.AnyTutorialShowing:
                return _hand.Tap(Screen.Middle);
            case UI_TutorTouchUIObjet touch when TutorControl.Find(touch.ControlName_) is var control && control:
                return _hand.Tap(control!.PlaceOnScreen);
            default:
                return null;
        }
    }

    static Vector2 OnScreen(Vector2 world) => CameraManager.Instance.Camera.ToScreen(world);
}
