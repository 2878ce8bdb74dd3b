/*
 * Looks every two seconds whether a film may be offered, shows or hides a button beside the
 * progress meter accordingly, and wakes a sleeper once the film is over. OnCreated makes the
 * button and hangs it on the meter, OnUpdate decides its visibility, and a click opens a dialog
 * that is given WakeForFilm as its callback. ShowRewardBtn merely notes the house and shows
 * nothing itself; without a house, a click hides the button.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers, beside the clock over a house, a film in exchange for an early morning: to whoever knows films already, and only while a tap is heard.</summary>
public sealed class Component_SleepingBar : Component
{
    const float SecondsBetweenLooks = 2;

    WorldButton rewardedVideoButton = null!;
    float timer = SecondsBetweenLooks;

    public Component_MonsterHome? showingForHome { get; private set; }

    public void ShowRewardBtn(Component_MonsterHome home) => showingForHome = home;

    public void HideRewardedVideoButton() => Show(false);

    public void OnRewardedButtonClicked()
    {
        // During a lesson or while packing the click is ignored and the button stays.
        if (UI_TutorManager.IsTutoring || UIManager.IsPacking) return;
        // Asked again here, since up to two seconds may have passed since the last look.
        if (!showingForHome || !AdManager.CanShowAD())
        {
            HideRewardedVideoButton();
            return;
        }
        QVAnalyticsHelper.FirebaseTrackEvent("wake_video_click");
        UIManager.Show(new ModalDefinition_AD(
            Terms.Find("Script/RV_Wake_GetDialog_Header"), Terms.Find("SceneUI/AD/AwakeElf/Desc"), ADTag.WakeUpElf, WakeForFilm), uiLayer: UILayer.Normal);
    }

    protected override void OnCreated()
    {
        const float BesideTheSpeedUp = 1.15f;
        rewardedVideoButton = WorldButton.Create(SceneObject, new(BesideTheSpeedUp, 0), "1f3ac", Tokens.Blue, OnRewardedButtonClicked);
        SceneObject.Get<Component_ProgressMeter>()!.SecondButton = rewardedVideoButton;
        Show(false);
    }

    /// <summary>
    /// The timer starts full, so the first update looks at once.
    /// </summary>
    protected override void OnEnabled() => timer = SecondsBetweenLooks;

    protected override void OnUpdate()
    {
        if (Component_MonsterHome.pauseProgressUpdate)
        {
            Show(false);
            return;
        }
        timer += Clock.FrameTime;
        if (timer < SecondsBetweenLooks) return;
        timer = 0;
        bool isOffered = AdManager.CanShowAD() && LocalDB.GetVideoShopPushedState() && !UI_TutorManager.IsTutoring;
        // Must come before Show, which changes Active: the event counts the step from hidden to
        // shown, not each look.
        if (isOffered && !rewardedVideoButton.SceneObject.Active) QVAnalyticsHelper.FirebaseTrackEvent("wake_video_show");
        Show(isOffered);
    }

    void WakeForFilm()
    {
        Component_MonsterHome.currentWaveSleeperHome = showingForHome;
        Component_MonsterHome.WakeForFilm();
        QVAnalyticsHelper.FirebaseTrackEvent("wake_video_success");
    }

    void Show(bool on)
    {
        if (rewardedVideoButton.SceneObject.Active != on) rewardedVideoButton.SceneObject.Active = on;
    }
}
