namespace Corvalis.Brambleton;

/// <summary>What a chain is good for, in the eyes of whoever merges for the player.</summary>
public enum DiscoveryChainType
{
    None, Resource, Building, Wonder, Else, Elf, Event,
}
