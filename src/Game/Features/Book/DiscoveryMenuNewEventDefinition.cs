namespace Corvalis.Brambleton;

/// <summary>Opens the book of an event at the page of a kind.</summary>
public sealed class DiscoveryMenuNewEventDefinition(MatchObjectDefinition? definition)
    : DiscoveryMenuNewDefinition(definition, UIPanel_Discovery_new.EventPath);
