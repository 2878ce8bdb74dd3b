namespace Corvalis.Brambleton;

/// <remarks>What the player knows of the kind. It is saved.</remarks>
public partial class MatchObjectDefinition
{
    public DiscoveryItemStateID m_discoveryState = DiscoveryItemStateID.Undiscovered;
    public DiscoveryItemStateID m_islandDiscoveryState = DiscoveryItemStateID.Undiscovered;

    /// <summary>Whether he has ever tapped one; then no arrow points at it any more.</summary>
    public bool EverTapped;
}
