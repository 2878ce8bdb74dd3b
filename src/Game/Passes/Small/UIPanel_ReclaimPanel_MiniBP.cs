namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in the small pass.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_ReclaimPanel_MiniBP")]
public sealed class UIPanel_ReclaimPanel_MiniBP : ScoredPassReclaimPanel
{
    protected override ScoredPass Pass => MiniBattlePassSystem.Instance;
}
