namespace Corvalis.Brambleton;

/// <summary>A building of the maple-leaf event that is still to be finished.</summary>
public sealed partial class Component_LeafConstructible : Component;
