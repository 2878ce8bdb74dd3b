namespace Corvalis.Brambleton;

/// <remarks>How a level begins: its goal and its tip.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    ModalDialogDefinition? _waitingForTutorialComplete;

    /// <summary>From the arrival in a level until the player has been told what wins it.</summary>
    public static bool IsAnnouncingGoal { get; private set; }

    /// <summary>Says in a popup what wins the level. When that has closed, the goal slides into its place on the HUD.</summary>
    /// <param name="closed">Called also when there is nothing to be said.</param>
    static IEnumerator<Wait?> SetLevelGoalPopup(Action closed)
    {
        if (!IsAnnouncingGoal)
        {
            closed();
            yield break;
        }
        var hud = CommonUISystem.Instance.mainPanel;
        hud.TopLevelGoal.Alpha = 0;
        for (int i = 0; i < 2; i++) yield return null;
        var popup = UIManager.Instance.OpenUIPanel(new ModalDialogDefinition_LevelGoalPopup { CloseCallback = closed }, UILayer.Normal);
        do yield return null;
        while (UIManager.HasUI || (popup && popup.SceneObject.Active));
        IsAnnouncingGoal = false;
        hud.ShowTopLevelTween(); // he may be playing already, and against the clock
    }

    public static void OnLevelIntroClose() => Game.CurrentLevel?.ShowLevelStartTipAndStartMusic();

    /// <summary>The countdown of a challenge waits until the level's tip was read.</summary>
    public void OnChallengeIntroClose()
    {
        if (Game.CurrentLevel is not { } level) return;
        var countdown = new ModalDialogDefinition_ChallengeCountDown(level.Data.DisplayStars + 1);
        if (level.ShowLevelStartTipAndStartMusic()) _waitingForTutorialComplete = countdown;
        else UIManager.Instance.OpenUIPanel(countdown, UILayer.Normal, hideOpenUI: false);
    }

    /// <summary>A tip was read to its end.</summary>
    public void OnTomeTipFinish()
    {
        if (_waitingForTutorialComplete is not { } waiting) return;
        _waitingForTutorialComplete = null;
        UIManager.Instance.OpenUIPanel(waiting, UILayer.Normal);
    }

    /// <summary>Nobody leaves the first level before it is won, and nothing turns his eyes from it.</summary>
    static void UpdateNewPlayerLevelIcon(LevelData level)
    {
        if (!level.IsLevelStart1 || level.EverCompleted) return;
        var hud = CommonUISystem.Instance.mainPanel;
        hud.btn_Level_Exit.SceneObject.Active = hud.ObjectInfoBar.SceneObject.Active = false;
    }
}
