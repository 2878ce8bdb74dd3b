namespace Corvalis.Brambleton;

/// <summary>The page of the collection book that shows a chain.</summary>
public enum DiscoveryItemType
{
    None, Elf, EventElf, DemonElf, Building, Resource, Else,
}
