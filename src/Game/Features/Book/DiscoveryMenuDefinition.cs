namespace Corvalis.Brambleton;

/// <summary>Opens a single chain: that of a kind.</summary>
public sealed class DiscoveryMenuDefinition(MatchObjectDefinition? definition, DiscoveryMenuTypeID type) : ModalDialogDefinition(Menu_ItemsDiscovered.Path)
{
    public MatchObjectDefinition? Definition { get; } = definition;

    public DiscoveryMenuTypeID Type { get; } = type;
}

/// <summary>What a chain is opened for.</summary>
public enum DiscoveryMenuTypeID
{
    Discovery,
    ChainInfo,
}
