namespace Corvalis.Brambleton;

/// <summary>The way into the island's pass.</summary>
public sealed class UI_IslandBattlePass_Btn : HudFeature
{
    [NotBuilt]
    public void CheckStats(bool refreshBar) { }
}
