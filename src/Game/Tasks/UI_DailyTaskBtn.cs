/*
 * Adds the daily tasks' button to the main panel's HUD; once placed, it has the tasks chosen if
 * the player is in a home area, then checks its state.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to the tasks of the day.</summary>
public sealed class UI_DailyTaskBtn() : HudFeature(HudGroup.Tasks, order: 100)
{
    public override void OnPlaceReady()
    {
        if (Game.InAHomeArea) CommonUISystem.Instance.ChooseDailyTasks();
        CheckStats();
    }

    [NotBuilt]
    public void CheckStats() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_DailyTaskBtn DailyTaskBtn { get; } = new();
}
