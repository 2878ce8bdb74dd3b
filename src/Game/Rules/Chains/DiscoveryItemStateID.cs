namespace Corvalis.Brambleton;

/// <summary>Whether the player has seen an object of a kind.</summary>
public enum DiscoveryItemStateID
{
    NONE,
    Undiscovered,

    /// <summary>He has, but hasn't looked it up in the book.</summary>
    JustDiscoveredAndUnlockable,

    Discovered,
}
