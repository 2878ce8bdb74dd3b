namespace Corvalis.Brambleton;

/// <remarks>What a goal asks for, and how it is bought.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const int DearestGoal = 88888888;

    /// <summary>A tap on a goal: a finished one hands over its reward, an open one says what it asks for.</summary>
    public static void GoalTapped(int index)
    {
        if (Game.CurrentLevel?.Data is not { } level || index >= level.ActiveStarGoals.Count) return;
        if (level.Place.Lasts && level.ActiveStarGoals[index].m_completed)
        {
            Goals.HideAllGoalProgressPopup();
            OnNextQuestClick(index, ignoreIncomplete: false);
        }
        else ToggleGoalInfoPanel(index);
    }

    /// <summary>Opens the panel of a goal.</summary>
    public static void ToggleGoalInfoPanel(int index)
    {
        var goal = Game.CurrentLevel!.Data.ActiveStarGoals[index];
        Goals.HideAllGoalProgressPopup();
        CommonUISystem.Instance.mainPanel.ToWinPanel.Hide();
        goal.EverViewed = true;
        GoalManager.SetGoalButtonState(index, goal);
        CommonUISystem.Instance.m_activeGoalInfoPanel = index;
        UIManager.Show(new ModalDefinition_GoalInfo(goal, isTask: false), uiLayer: UILayer.Normal);
    }

    public static void HideGoalInfoPanel()
    {
        CommonUISystem.Instance.m_activeGoalInfoPanel = CommonUISystem.NoGoal;
        if (UIManager.GetUIByPrefabName(UIPanelGoalInfo.Path) is var panel && panel) UIManager.Instance.CloseAssignUI(panel);
    }

    /// <summary>Called by the panel of a goal: the player goes on.</summary>
    public static void OnNextQuestClick()
    {
        if (ActiveGoal is { m_completed: true }) ShowNextGoals(Game.CurrentLevel!.Data);
        HideGoalInfoPanel();
    }

    /// <summary>Adverts that the player has watched for a goal make it cheaper.</summary>
    public static int GetSkipCost(Goal goal) => Math.Clamp(goal.SkipCostGems - LocalDB.GetGoalWatchVideoReducedCost(goal.LocalID), 0, DearestGoal);

    /// <summary>Has the goal done whose panel is open, for gems.</summary>
    /// <returns>Whether it is. Bramblings may have done it meanwhile.</returns>
    public static bool SkipQuest()
    {
        if (ActiveGoal is not { CanPayToSkip: true, m_completed: false } goal) return false;
        int cost = GetSkipCost(goal);
        if (!Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.SKIP_GOAL, give: goal.Skip))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return false;
        }
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.SkipMapGoal, cost);
        return true;
    }

    static Goal? ActiveGoal => Game.CurrentLevel?.Data.ActiveStarGoals.ElementAtOrDefault(CommonUISystem.Instance.m_activeGoalInfoPanel);
}
