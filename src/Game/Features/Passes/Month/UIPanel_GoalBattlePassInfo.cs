namespace Corvalis.Brambleton;

/// <summary>How the pass of the month works.</summary>
[Panel(Path)]
public sealed class UIPanel_GoalBattlePassInfo() : PassRules("UI/Pass/Help", "UI/Pass/Rule")
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GoalBattlePassInfo";
}
