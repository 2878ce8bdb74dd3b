/*
 * Answers a tap on the cub's home: UnlockBabyTaskTip shows the sign while the home is locked, and
 * otherwise opens the menu and sends the camera there. The fields hold the sign, the menu and the
 * camera's routine, and each is checked before a new one is made, so repeated taps don't pile up.
 * The two baby lessons pass the lock. NurseryFeature closes the menu again through CloseBabyMenu.
 */
namespace Corvalis.Brambleton;

/// <remarks>What can be done in the babies' home.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const string Wardrobe = "Prefabs/Plume/GameUI/UIPanel_ChangeClothes", UnlockTip = "Prefabs/Plume/InWorld/WorldUI_GlobalUnlockTips";
    const float ZoomOnBaby = 4.23f, TimeToBaby = .6f;

    FloatingTips? floatingBaby, floatingTips;
    Routine? BabyMenu;

    public static bool IsBabyMenuShowing => Exists && Instance.floatingBaby;

    static bool IsBabyLesson => UI_TutorManager.currentTutorStep is TutorStep.Tip_BabyHome or TutorStep.Tip_BabySuit;

    /// <summary>The little one's home was tapped: whoever has enough stars sees what he can do there.</summary>
    public static void UnlockBabyTaskTip(Vector2? babyHomePosition)
    {
        const int StepOfTap = 8; // the lessons wait for it there

        var scene = Instance;
        if (!IsBabyLesson && IsBabyHomeLocked)
        {
            if (!scene.floatingTips) scene.floatingTips = FloatingTips.CreateInfoTips(UnlockTip);
            return;
        }
        // During a baby lesson the tap does nothing until the tip on display is gone.
        if (IsBabyLesson && (CommonUISystem.Instance.TomeTipWindowComponent.IsShowing || UI_TutorManager.Instance.IsCurrentTutorShowingTip)) return;
        scene.OpenBabyMenu(babyHomePosition);
        // The lesson moves on after the menu is open, and only from this step, so further taps
        // don't skip later ones.
        if (IsBabyLesson && UI_TutorManager.CurrentRunningDataIndex_ == StepOfTap) UI_TutorManager.GoNextTutor();
    }

    public static void CloseBabyMenu()
    {
        if (Exists && Instance.floatingBaby) Instance.floatingBaby.Event_Hide();
    }

    /// <summary>Leads to what the little one can wear.</summary>
    public static void ClickBabyBtn(SceneObject? tapped) => UIManager.Instance.OpenUIPanel(Wardrobe, UILayer.Normal);

    void OpenBabyMenu(Vector2? babyHomePosition)
    {
        // A flight under way is kept and the new position ignored; otherwise a second tap would
        // start the zoom again from halfway.
        if (BabyMenu is null or { IsDone: true }) BabyMenu = StartRoutine(GuidingBabyMenu(babyHomePosition));
        if (!floatingBaby) floatingBaby = FloatingTips.CreateInfoTips("BabyHomeEnterPanel");
    }

    IEnumerator<Wait?> GuidingBabyMenu(Vector2? babyHomePosition)
    {
        var camera = CameraManager.Instance;
        // Read once, so the zoom runs evenly from a fixed start: from 6.23 it is at 5.23 after .3
        // seconds, half of the way to 4.23.
        float zoom = camera.Zoom;
        camera.SwoopTo(babyHomePosition ?? BabyHomeKeeper.Middle);
        for (float time = 0; time < TimeToBaby; time += Clock.FrameTime)
        {
            camera.Zoom = float.Lerp(zoom, ZoomOnBaby, time / TimeToBaby);
            yield return null;
        }
    }
}
