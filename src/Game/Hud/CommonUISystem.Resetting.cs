namespace Corvalis.Brambleton;

/// <remarks>The HUD as each kind of place needs it.</remarks>
public sealed partial class CommonUISystem
{
    /// <summary>Called when a place has loaded.</summary>
    public void ResetMainPanel_ForLevelOrHome(LevelData levelData)
    {
        UIManager.QuitBgBlur();
        mainPanel.SceneObject.Active = true;
        HudRules.Apply(mainPanel, HudRules.PlaceOf(levelData));
        mainPanel.RefreshBars();
        mainPanel.SetLockScreenBtn();
        ResetGoal();
        mainPanel.ObjectInfoBar.ClearInfo();
    }

    /// <summary>Shows the goals of the place, and counts stars and pluck anew.</summary>
    public void ResetGoal()
    {
        if (Game.CurrentLevel?.Data is { } level) GoalManager.SetLevelGoalsTextAndState(level.ActiveStarGoals, level.LevelID);
        mainPanel.GoalContainer.HideAllGoalProgressPopup();
        mainPanel.TopLevelGoal.ShowLevelGoal();
        mainPanel.ToWinPanel.ResetInfo();
        mainPanel.ToWinPanel.Hide();
        InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
    }
}
