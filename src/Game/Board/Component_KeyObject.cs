namespace Corvalis.Brambleton;

/// <summary>The silhouette of a key on its keyhole.</summary>
public sealed partial class Component_KeyObject : Component;
