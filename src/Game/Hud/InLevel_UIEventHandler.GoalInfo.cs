namespace Corvalis.Brambleton;

/// <remarks>What a goal asks for, and how it is bought.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const string GoalPanel = "Prefabs/Plume/GameUI/UIPanel_HomeTask";
    const int DearestGoal = 88888888;

    /// <summary>A tap on a goal: a finished one hands over its reward, an open one says what it asks for.</summary>
    public static void GoalTapped(int index)
    {
        if (Game.CurrentLevel?.Data is not { } level || index >= level.ActiveStarGoals.Count) return;
        bool isClaimed = level.IsAHomeArea || level.EventType != EventTypeID.NONE;
        if (isClaimed && level.ActiveStarGoals[index].m_completed)
        {
            Goals.HideAllGoalProgressPopup();
            OnNextQuestClick(index, ignoreIncomplete: false);
        }
        else ToggleGoalInfoPanel(index);
    }

    /// <summary>Opens the panel of a goal. Until there is one, a notice says what the goal asks for.</summary>
    public static void ToggleGoalInfoPanel(int index)
    {
        var goal = Game.CurrentLevel!.Data.ActiveStarGoals[index];
        Goals.HideAllGoalProgressPopup();
        CommonUISystem.Instance.mainPanel.ToWinPanel.Hide();
        goal.EverViewed = true;
        GoalManager.SetGoalButtonState(index, goal);
        CommonUISystem.Instance.m_activeGoalInfoPanel = index;
        if (UIManager.CanOpen(GoalPanel)) UIManager.Instance.OpenUIPanel(GoalPanel, UILayer.Normal, hideOpenUI: true);
        else Goals.GoalButtons_Group[index].Popup.Tell(goal.Text);
    }

    public static void HideGoalInfoPanel()
    {
        CommonUISystem.Instance.m_activeGoalInfoPanel = CommonUISystem.NoGoal;
        if (UIManager.CanOpen(GoalPanel)) UIManager.Instance.CloseAssignUI(GoalPanel);
    }

    /// <summary>Called by the panel of a goal: the player goes on.</summary>
    public static void OnNextQuestClick()
    {
        if (ActiveGoal is { m_completed: true }) ShowNextGoals(Game.CurrentLevel!.Data);
        HideGoalInfoPanel();
    }

    /// <summary>Has the goal done whose panel is open, for gems. Adverts that the player has watched for it make it cheaper.</summary>
    /// <returns>Whether it is.</returns>
    public static bool SkipQuest()
    {
        if (ActiveGoal is not { CanPayToSkip: true } goal) return false;
        int cost = Math.Clamp(goal.SkipCostGems - LocalDB.GetGoalWatchVideoReducedCost(goal.LocalID), 0, DearestGoal);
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
