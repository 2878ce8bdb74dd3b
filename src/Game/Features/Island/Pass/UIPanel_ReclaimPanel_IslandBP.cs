namespace Corvalis.Brambleton;

/// <summary>Offers the level that was missed in the island's pass.</summary>
[Panel(Path)]
public sealed class UIPanel_ReclaimPanel_IslandBP : ScoredPassReclaimPanel
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_ReclaimPanel_IslandBP";

    protected override ScoredPass Pass => IslandBattlePassSystem.Instance;
}
