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
    }

    /// <summary>Counts the stars and the pluck anew. A player without a star has nothing to show yet.</summary>
    public void ResetGoal()
    {
        var goals = mainPanel.GoalContainer;
        goals.StarTally_Obj.SceneObject.Active = LevelDataManager.TotalStarsEarned > 0 && (Game.InAHomeArea || Game.InDemonIsland);
        goals.StarTally_Label.Text = $"x{LevelDataManager.TotalStarsEarned}";
        goals.ElfTally_Label.Text = $"x{DrawnObject.TotalDragonPower}";
    }
}
