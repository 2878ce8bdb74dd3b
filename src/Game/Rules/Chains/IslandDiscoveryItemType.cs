namespace Corvalis.Brambleton;

/// <summary>The page of the island's collection book that shows a chain.</summary>
public enum IslandDiscoveryItemType
{
    None, Build2, Dig, Chest, Res2,
}
