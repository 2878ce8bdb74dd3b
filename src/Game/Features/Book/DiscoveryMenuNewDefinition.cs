namespace Corvalis.Brambleton;

/// <summary>Opens the book at the page of a kind.</summary>
public class DiscoveryMenuNewDefinition(MatchObjectDefinition? definition, string path = UIPanel_Discovery_new.Path) : ModalDialogDefinition(path)
{
    public MatchObjectDefinition? Definition { get; } = definition;
}
