/*
 * Adds the newcomer's goals to the HUD; once placed, it checks its status and then, in a home area
 * only, has NewTutorTaskSystem check for incomplete tasks.
 */
namespace Corvalis.Brambleton;

/// <summary>The newcomer's tasks on the HUD.</summary>
public sealed class UI_GoalContainer_Tutor() : HudFeature(HudGroup.Tasks, order: 230)
{
    public override void OnPlaceReady()
    {
        CheckStatus();
        if (Game.InAHomeArea) NewTutorTaskSystem.CheckAnyIncompleteTask();
    }

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_GoalContainer_Tutor GoalContainer_Tutor { get; } = new();
}
