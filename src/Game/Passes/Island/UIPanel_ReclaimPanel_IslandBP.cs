namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in the island's pass.</summary>
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_ReclaimPanel_IslandBP")]
public sealed class UIPanel_ReclaimPanel_IslandBP : ScoredPassReclaimPanel
{
    protected override ScoredPass Pass => IslandBattlePassSystem.Instance;
}
