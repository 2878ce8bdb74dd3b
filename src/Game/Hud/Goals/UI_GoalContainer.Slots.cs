namespace Corvalis.Brambleton;

public sealed partial class UI_GoalContainer
{
    /// <summary>The goals of the place, as far as there are any.</summary>
    public IReadOnlyList<GoalSlot> GoalButtons_Group { get; }

    /// <param name="goalIndex">All slots, if it is below 0.</param>
    public void ShowGoalBtn(int goalIndex) => SetShown(goalIndex, isShown: true);

    public void HideGoalBtn(int goalIndex) => SetShown(goalIndex, isShown: false);

    public void UpdateGoalBtnsState(int goalIndex, Goal goal) => GoalButtons_Group[goalIndex].Show(goal);

    public void HideAllGoalProgressPopup()
    {
        foreach (var slot in GoalButtons_Group) slot.Popup.HideImmediate();
    }

    /// <summary>A slot that has no goal here still holds one of the last place, and isn't shown.</summary>
    void SetShown(int goalIndex, bool isShown)
    {
        for (int i = 0; i < GoalButtons_Group.Count; i++)
            if (goalIndex < 0 || i == goalIndex) GoalButtons_Group[i].SceneObject.Active = isShown && GoalManager.VerifyGoalIndex(i);
    }
}
