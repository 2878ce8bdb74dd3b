/*
 * Gives the level chooser its own suitcase button, and starts the lesson on it if the button has
 * something to show.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <remarks>The suitcases that wait to be opened.</remarks>
public sealed partial class UIPanel_ChooseLevel
{
    public Component_Plume_VictoryChestsEntryButton victoryChestsInventory { get; } = new();

    partial void AddSuitcases() => Pin(mainContainer, 0, 1, victoryChestsInventory);

    partial void ShowSuitcases()
    {
        victoryChestsInventory.SceneObject.Active = true;
        // CheckActiveState can hide but not show, so the button is switched on first.
        victoryChestsInventory.CheckActiveState();
        CommonUISystem.Instance.mainPanel.SetVictoryChestDepth(showFront: false, enableBtn: true);
    }

    partial void TeachOfSuitcases()
    {
        if (victoryChestsInventory.CheckActiveState()) UI_TutorManager.Teach("hill");
    }
}
