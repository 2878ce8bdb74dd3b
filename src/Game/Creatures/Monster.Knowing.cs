namespace Corvalis.Brambleton;

public partial class Monster
{
    /// <summary>The kinds of creatures that the player has met.</summary>
    public static int GetTotalDragonsDiscovered() => MatchObjectDefinition.Definitions.Values.Count(static kind =>
        kind.IsAMonsterDef && kind.m_discoveryState is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered);
}
