namespace Corvalis.Brambleton;

/// <summary>How far the player has come in the pass of the month.</summary>
public sealed class UI_BattlePass_Bar : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}
