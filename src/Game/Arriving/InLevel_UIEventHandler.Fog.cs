namespace Corvalis.Brambleton;

/// <remarks>What fog answers to a tap.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Tells what a fog asks for, and where to get it.</summary>
    public static void TryShowFogGoalInfoPanel(Component_FogArea fogArea)
    {
        if (UI_TutorManager.IsTutoring || fogArea.m_fogGoal is not { } goal) return;
        UIManager.Show(new ModalDefinition_GoalFogInfo(goal.CountLabelText, goal.Text, Terms.Find("UI/Challenge/ElfPower")));
    }

    /// <summary>Offers the land under a fog for sale. Newcomers have to win their first level before.</summary>
    public static void TryShowPremiumLandFogGoalInfoPanel(Component_FogArea fogArea)
    {
        if (LevelDataManager.WasWon(Consts.LEVEL_START_1) || LevelDataManager.WasWon(Consts.LEVEL_START_1B))
            UIManager.Show(new UIPanelData_PremiumLand(fogArea), hideFirstUI: false);
    }
}
