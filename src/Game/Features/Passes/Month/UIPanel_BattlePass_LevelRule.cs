/*
 * Shows the rules of VIP levels by handing two text keys to PassRules.
 */
namespace Corvalis.Brambleton;

/// <summary>What VIP levels are.</summary>
[Panel(Path)]
public sealed class UIPanel_BattlePass_LevelRule() : PassRules("UI/Pass/Levels", "UI/Pass/LevelRule")
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass_LevelRule";
}
