namespace Corvalis.Brambleton;

/// <summary>Opens the book of the island at the page of a kind.</summary>
public sealed class DiscoveryMenuNewIslandDefinition(MatchObjectDefinition? definition)
    : DiscoveryMenuNewDefinition(definition, UIPanel_Discovery_Island.Path);
