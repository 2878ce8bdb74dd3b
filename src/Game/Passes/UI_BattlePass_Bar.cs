namespace Corvalis.Brambleton;

/// <summary>How far the player has come in the pass of the month.</summary>
public sealed class UI_BattlePass_Bar() : HudFeature(HudGroup.Tallies, order: 160)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public void CheckStatus() { }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_BattlePass_Bar BattlePassBar { get; } = new();
}
